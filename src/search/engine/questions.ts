const asking = /^(?:wann|warum|was|welche[mnrs]?|wer|weshalb|wie|wieso|wo)$/;
const verb = /^(?:darf|gibt|haben|hat|ist|kann|muss|sind|soll|war|waren|wird|wurde|wurden)$/;

/**
 * Whether words, in their compared form, ask for something. A question has its verb in the second
 * place, "wer Ohren hat" and "was ihr wollt" don't.
 */
export function isQuestion([first = '', second = '']: readonly string[]): boolean {
  return first === 'wieviel' || verb.test(first) || (asking.test(first) && verb.test(second));
}
