/** A way out of an empty result. */
export interface RecoveryAction {
  label: string;
  run: () => void;
}

interface SearchRecoveryProps {
  message: string;
  actions: readonly RecoveryAction[];
}

export function SearchRecovery({ message, actions }: SearchRecoveryProps) {
  return (
    <div className="search-recovery">
      <p role="status">{message}</p>
      {actions.length > 0 && (
        <fieldset className="search-suggestions" aria-label="Suche anpassen">
          {actions.map(({ label, run }) => (
            <button key={label} type="button" className="button" onClick={run}>
              {label}
            </button>
          ))}
        </fieldset>
      )}
    </div>
  );
}
