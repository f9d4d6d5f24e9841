/**
 * Evaluates a function once for each object and remembers the answer as long as the object lives.
 * Packs are never edited in place, so an answer about a verse or a chapter can't grow old.
 */
export function rememberFor<Subject extends object, Answer>(
  evaluate: (subject: Subject) => Answer,
): (subject: Subject) => Answer {
  const answers = new WeakMap<Subject, Answer>();
  return (subject) => {
    if (answers.has(subject)) return answers.get(subject) as Answer;
    const answer = evaluate(subject);
    answers.set(subject, answer);
    return answer;
  };
}

/** Works something out when it is first needed, so that it costs the start nothing. */
export function onceNeeded<Value>(make: () => Value): () => Value {
  let made: { value: Value } | null = null;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
}
