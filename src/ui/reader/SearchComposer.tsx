import { BookOpen, CornerDownLeft, Search } from 'lucide-react';
import { type KeyboardEvent, type ReactNode, useMemo, useState } from 'react';
import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { classes } from '../classes.ts';
import './search-composer.css';

interface SearchComposerProps {
  id: string;
  label: string;
  /** Accessible name of the search form. */
  searchLabel: string;
  value: string;
  onChange: (text: string) => void;
  /** Receives the query without blanks at its ends; never an empty one. */
  onSubmit: (query: string) => void;
  /** The verse that a query names, or `null` when it is to be searched for. */
  findTarget: (query: string) => Verse | null;
  disabled?: boolean;
  /** Stands beside the label. */
  labelAction?: ReactNode;
}

/** One field for Bible references and search words; it says beforehand what Enter will do. */
export function SearchComposer(props: SearchComposerProps) {
  const { id, value, onChange, onSubmit, findTarget, disabled = false } = props;
  const query = value.trim();
  const target = useMemo(() => (query ? findTarget(query) : null), [findTarget, query]);
  const [open, setOpen] = useState(false);
  const [active, setActive] = useState(false);
  const suggesting = open && query !== '' && !disabled;

  function submit() {
    if (!query || disabled) return;
    setOpen(false);
    onSubmit(query);
  }

  function pressKey(event: KeyboardEvent) {
    // While a word is being composed, Enter and the arrows belong to the input method.
    if (event.nativeEvent.isComposing || event.keyCode === 229) {
      if (event.key === 'Enter') event.preventDefault();
      return;
    }
    if (event.key === 'Escape') {
      event.preventDefault();
      setOpen(false);
    } else if (event.key === 'Enter') {
      event.preventDefault();
      submit();
    } else if (/^Arrow(Up|Down)$/.test(event.key) && query && !disabled) {
      event.preventDefault();
      setOpen(true);
      setActive(true);
    }
  }

  return (
    <search aria-label={props.searchLabel}>
      <form
        className="web-bible-search web-search-composer"
        data-suggestion-open={suggesting || undefined}
        onSubmit={(event) => {
          event.preventDefault();
          submit();
        }}
        onBlur={(event) => {
          if (!event.currentTarget.contains(event.relatedTarget)) setOpen(false);
        }}
      >
        <div className="web-bible-search-label">
          <label htmlFor={id}>{props.label}</label>
          {props.labelAction}
        </div>
        <div className="web-search-field">
          <input
            id={id}
            className="field"
            type="search"
            role="combobox"
            aria-autocomplete="list"
            aria-expanded={suggesting}
            aria-controls={suggesting ? `${id}-suggestions` : undefined}
            aria-activedescendant={suggesting && active ? `${id}-action` : undefined}
            placeholder="Bibelstelle oder Suchwörter eingeben …"
            maxLength={200}
            autoCapitalize="none"
            autoCorrect="off"
            autoComplete="off"
            spellCheck={false}
            enterKeyHint="search"
            disabled={disabled}
            value={value}
            onChange={(event) => {
              onChange(event.target.value);
              setOpen(true);
              setActive(false);
            }}
            onFocus={() => setOpen(true)}
            onKeyDown={pressKey}
          />
          <button
            type="submit"
            className="primary-button button button-primary"
            disabled={!query || disabled}
          >
            Suchen
          </button>
          {suggesting && (
            <div
              id={`${id}-suggestions`}
              className="web-search-suggestions"
              role="listbox"
              aria-label="Suchvorschlag"
            >
              <button
                id={`${id}-action`}
                type="button"
                role="option"
                aria-selected={active}
                tabIndex={-1}
                className={classes('web-search-suggestion', active && 'is-active')}
                onPointerDown={(event) => event.preventDefault()}
                onClick={submit}
              >
                <SuggestionText query={query} target={target} />
                <CornerDownLeft className="web-search-enter" aria-hidden size={16} />
              </button>
            </div>
          )}
        </div>
      </form>
    </search>
  );
}

function SuggestionText({ query, target }: { query: string; target: Verse | null }) {
  const Icon = target ? BookOpen : Search;
  return (
    <>
      <Icon aria-hidden size={18} />
      {target ? (
        <span>
          <strong>{formatVerseReference(target)}</strong> öffnen
        </span>
      ) : (
        <span>
          „<strong>{query}</strong>“ suchen
        </span>
      )}
    </>
  );
}
