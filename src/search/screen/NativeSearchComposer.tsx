/*
 * Wraps the shared search form with a choice between reading a place and searching for a word. The
 * caller owns the text; this component keeps just the highlighted row, where -1 stands for none.
 * When the query offers a place, two rows appear, and Enter highlights the first before a second
 * Enter runs it. When it offers none, Enter submits at once in the mode 'auto'.
 */
import { BookOpen, Search } from 'lucide-react';
import { useMemo, useState } from 'react';
import type { TextPack } from '../../core/text-pack.ts';
import { classes } from '../../ui/classes.ts';
import {
  type SearchChoice,
  type SearchFieldProps,
  SearchForm,
} from '../../ui/reader/SearchForm.tsx';
import { findOfferedPlace, type SubmitMode } from '../query-target.ts';

interface NativeSearchComposerProps extends SearchFieldProps {
  pack: TextPack;
  /** Receives the query without blanks at its ends; never an empty one. */
  onSubmit: (query: string, mode: SubmitMode) => void;
  compact?: boolean;
}

/** The field of the search screen. What can mean a place or words, such as "Heb", it asks. */
export function NativeSearchComposer(props: NativeSearchComposerProps) {
  const { pack, onSubmit, compact, ...field } = props;
  const { id, value, onChange, disabled } = field;
  const query = value.trim();
  const place = useMemo(() => findOfferedPlace(pack, query), [pack, query]);
  const [highlighted, setHighlighted] = useState(-1);

  function submit(mode: SubmitMode) {
    // Rows and Enter both end here, so this one check keeps blank queries and a disabled field
    // from reaching onSubmit.
    if (!query || disabled) return;
    setHighlighted(-1);
    onSubmit(query, mode);
  }

  /** The first Enter on such a text only shows what the second one will do. */
  function submitHighlighted() {
    if (choices.length === 0) submit('auto');
    else if (highlighted < 0) setHighlighted(0);
    else choices[highlighted]?.choose();
  }

  function step(direction: 1 | -1) {
    // The fallback to 1 keeps the remainder below from dividing by zero when there are no rows.
    const count = choices.length || 1;
    setHighlighted((current) => {
      if (current < 0) return direction === 1 ? 0 : count - 1;
      // Adding count keeps the result from going negative: with two rows, stepping up from row 0
      // gives (0 - 1 + 2) % 2 = 1, the last one.
      return (current + direction + count) % count;
    });
  }

  const choices: SearchChoice[] =
    place && !disabled
      ? [
          {
            id: `${id}-action-0`,
            icon: BookOpen,
            content: (
              <>
                <strong>{place.name}</strong>{' '}
                <small>{place.isBook ? 'Suche Buch' : 'Suche Stelle'}</small>
              </>
            ),
            // A book needs its own mode; a more exact place goes out as 'auto'.
            choose: () => submit(place.isBook ? 'book' : 'auto'),
          },
          {
            id: `${id}-action-1`,
            icon: Search,
            content: (
              <>
                „<strong>{query}</strong>“ <small>Suche Stichwort</small>
              </>
            ),
            choose: () => submit('keyword'),
          },
        ]
      : [];

  const kind = place?.isBook === false ? 'Stelle' : 'Buch';

  return (
    <SearchForm
      {...field}
      className={classes(compact && 'web-search-compact')}
      placeholder="Bibelstelle oder Wörter"
      hint={`${kind} oder Stichwort auswählen. Pfeiltasten zum Auswählen, Eingabe zum Bestätigen.`}
      choices={choices}
      choicesLabel={`${kind} oder Stichwort wählen`}
      highlighted={highlighted}
      onChange={(text) => {
        onChange(text);
        // Changed text can bring other rows, so an old highlight must not decide what the next
        // Enter does.
        setHighlighted(-1);
      }}
      onStep={step}
      onDismiss={() => {
        setHighlighted(-1);
        // Still the value from this render, despite the reset above: true tells the form that
        // there was a highlight to dismiss.
        return highlighted >= 0;
      }}
      onSubmit={submitHighlighted}
    />
  );
}
