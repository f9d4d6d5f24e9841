import { BookOpen, Search } from 'lucide-react';
import { useMemo, useState } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { type SearchChoice, type SearchFieldProps, SearchForm } from './SearchForm.tsx';

interface SearchComposerProps extends SearchFieldProps {
  /** Receives the query without blanks at its ends; never an empty one. */
  onSubmit: (query: string) => void;
  /** The verse that a query names, or `null` when it is to be searched for. */
  findTarget: (query: string) => Verse | null;
}

/** One field for Bible references and search words; it says beforehand what Enter will do. */
export function SearchComposer({ onSubmit, findTarget, ...field }: SearchComposerProps) {
  const { id, value, onChange, disabled = false } = field;
  const query = value.trim();
  const target = useMemo(() => (query ? findTarget(query) : null), [findTarget, query]);
  const [open, setOpen] = useState(false);
  const [active, setActive] = useState(false);

  function submit() {
    if (!query || disabled) return;
    setOpen(false);
    onSubmit(query);
  }

  const suggestion: SearchChoice = {
    id: `${id}-action`,
    icon: target ? BookOpen : Search,
    content: target ? (
      <>
        <strong>{formatVerseReference(target)}</strong> öffnen
      </>
    ) : (
      <>
        „<strong>{query}</strong>“ suchen
      </>
    ),
    choose: submit,
  };
  const isSuggesting = open && query !== '' && !disabled;
  return (
    <SearchForm
      {...field}
      placeholder="Bibelstelle oder Suchwörter eingeben …"
      choices={isSuggesting ? [suggestion] : []}
      choicesLabel="Suchvorschlag"
      highlighted={active ? 0 : -1}
      onChange={(text) => {
        onChange(text);
        setOpen(true);
        setActive(false);
      }}
      onFocus={() => setOpen(true)}
      onStep={() => {
        setOpen(true);
        setActive(true);
      }}
      onDismiss={() => {
        setOpen(false);
        return isSuggesting;
      }}
      onSubmit={submit}
    />
  );
}
