interface Props<Value extends string> {
  label: string;
  value: Value;
  options: readonly Value[];
  /** What to show in place of an option's own text. */
  names?: Record<string, string>;
  onChange: (value: Value) => void;
}

export const Select = <Value extends string>({ label, value, options, names, onChange }: Props<Value>) => (
  <label>
    {label}
    <select value={value} onChange={(event) => onChange(event.target.value as Value)}>
      {options.map((option) => (
        <option key={option} value={option}>
          {names?.[option] ?? option}
        </option>
      ))}
    </select>
  </label>
);
