type Props<Value extends string> = {
  label: string;
  value: Value;
  options: Partial<Record<NoInfer<Value>, string>>;
  onChoose: (value: Value) => void;
};

/** A few options side by side, one of them selected. */
export function Choice<Value extends string>({ label, value, options, onChoose }: Props<Value>) {
  return (
    <fieldset>
      <legend>{label}</legend>
      {(Object.entries(options) as [Value, string][]).map(([option, text]) => (
        <label key={option}>
          <input type="radio" name={label} checked={option === value} onChange={() => onChoose(option)} />
          {text}
        </label>
      ))}
    </fieldset>
  );
}
