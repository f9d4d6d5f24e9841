import { CornerDownLeft, type LucideIcon } from 'lucide-react';
import type { KeyboardEvent, ReactNode } from 'react';
import { classes } from '../classes.ts';
import './search-composer.css';

/** What Enter can do with the text in the field. */
export interface SearchChoice {
  id: string;
  icon: LucideIcon;
  content: ReactNode;
  choose: () => void;
}

export interface SearchFieldProps {
  id: string;
  label: string;
  /** Accessible name of the search form. */
  searchLabel: string;
  value: string;
  onChange: (text: string) => void;
  disabled?: boolean;
  /** Stands beside the label. */
  labelAction?: ReactNode;
}

interface SearchFormProps extends SearchFieldProps {
  className?: string;
  placeholder: string;
  /** Read out with the field while there is something to choose. */
  hint?: string;
  /** Shown below the field; an empty list isn't shown. */
  choices: readonly SearchChoice[];
  choicesLabel: string;
  /** Place of the choice that the arrow keys have reached, -1 for none. */
  highlighted: number;
  onStep: (direction: 1 | -1) => void;
  onSubmit: () => void;
  /** Escape, or the focus went elsewhere. Returns whether there was anything to take back. */
  onDismiss: () => boolean;
  onFocus?: () => void;
}

/** A search field with choices below it. What the keys mean in detail is up to its owner. */
export function SearchForm(props: SearchFormProps) {
  const { id, choices, highlighted, onStep, onSubmit, onDismiss, disabled = false } = props;
  const isEmpty = !props.value.trim();
  const isOpen = choices.length > 0;

  function pressKey(event: KeyboardEvent) {
    // While a word is being composed, Enter and the arrows belong to the input method.
    if (event.nativeEvent.isComposing || event.keyCode === 229) {
      if (event.key === 'Enter') event.preventDefault();
      return;
    }
    if (event.key === 'Escape') {
      // A panel around the field closes with the next press; elsewhere Escape would empty the field.
      const isForPanel = !onDismiss() && event.currentTarget.closest('[data-study-resizable]');
      if (!isForPanel) event.preventDefault();
    } else if (event.key === 'Enter') {
      event.preventDefault();
      onSubmit();
    } else if (/^Arrow(Up|Down)$/.test(event.key) && !isEmpty && !disabled) {
      event.preventDefault();
      onStep(event.key === 'ArrowDown' ? 1 : -1);
    }
  }

  return (
    <search aria-label={props.searchLabel}>
      <form
        className={classes('web-bible-search web-search-composer', props.className)}
        data-suggestion-open={isOpen || undefined}
        onSubmit={(event) => {
          event.preventDefault();
          onSubmit();
        }}
        onBlur={(event) => {
          if (!event.currentTarget.contains(event.relatedTarget)) onDismiss();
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
            aria-expanded={isOpen}
            aria-controls={isOpen ? `${id}-suggestions` : undefined}
            aria-activedescendant={choices[highlighted]?.id}
            aria-description={isOpen ? props.hint : undefined}
            placeholder={props.placeholder}
            maxLength={200}
            autoCapitalize="none"
            autoCorrect="off"
            autoComplete="off"
            spellCheck={false}
            enterKeyHint="search"
            disabled={disabled}
            value={props.value}
            onChange={(event) => props.onChange(event.target.value)}
            onFocus={props.onFocus}
            onKeyDown={pressKey}
          />
          <button
            type="submit"
            className="primary-button button button-primary"
            disabled={isEmpty || disabled}
          >
            Suchen
          </button>
          {isOpen && (
            <div
              id={`${id}-suggestions`}
              className="web-search-suggestions"
              role="listbox"
              aria-label={props.choicesLabel}
            >
              {choices.map((choice, place) => (
                <ChoiceOption key={choice.id} {...choice} isHighlighted={place === highlighted} />
              ))}
            </div>
          )}
        </div>
      </form>
    </search>
  );
}

function ChoiceOption({
  id,
  icon: Icon,
  content,
  choose,
  isHighlighted,
}: SearchChoice & { isHighlighted: boolean }) {
  return (
    <button
      id={id}
      type="button"
      role="option"
      aria-selected={isHighlighted}
      tabIndex={-1}
      className={classes('web-search-suggestion', isHighlighted && 'is-active')}
      // The field keeps the focus, and with it the phone's keyboard.
      onMouseDown={(event) => event.preventDefault()}
      onClick={choose}
    >
      <Icon aria-hidden size={18} />
      <span>{content}</span>
      <CornerDownLeft className="web-search-enter" aria-hidden size={16} />
    </button>
  );
}
