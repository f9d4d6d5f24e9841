interface FileChoiceProps {
  label: string;
  disabled: boolean;
  onChoose(file: File): void;
}

/** Looks like the buttons beside it and opens the platform's file choice for JSON files. */
export function FileChoice({ label, disabled, onChoose }: FileChoiceProps) {
  return (
    <label className="button file-choice">
      {label}
      <input
        type="file"
        className="sr-only"
        accept=".json,application/json"
        disabled={disabled}
        onChange={(event) => {
          const file = event.target.files?.[0];
          // An emptied input reports the same file again when it is chosen twice.
          event.target.value = '';
          if (file) onChoose(file);
        }}
      />
    </label>
  );
}
