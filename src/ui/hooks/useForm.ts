import { useRef, useState } from 'react';

/** What is wrong with each value, in words for the member. */
type Errors<Values> = Partial<Record<keyof Values, string | false>>;
type TextField<Values> = { [Field in keyof Values]: Values[Field] extends string ? Field : never }[keyof Values];

interface Options<Values> {
  initial: Values;
  /** Judges all values at once: `({ name }) => ({ name: !name && t('VALIDATION.REQUIRED', …) })`. */
  validate: (values: Values) => Errors<Values>;
  /** When that happens, besides on every submit. */
  validateOn?: 'change' | 'leave' | 'submit';
  onSubmit: (values: Values) => void;
}

/** The state of a form: `<InputCustom {...form.field('name')} />`. A field shows its error once it was left. */
export const useForm = <Values extends object>({
  initial,
  validate,
  validateOn = 'change',
  onSubmit,
}: Options<Values>) => {
  const [values, setValues] = useState(initial);
  const [judged, setJudged] = useState<Values>();
  const [left, setLeft] = useState<(keyof Values)[]>([]);
  const [refused, setRefused] = useState<Errors<Values>>({});
  const inputs = useRef<Partial<Record<string, { focus: () => void } | null>>>({});

  const toJudge = validateOn === 'change' ? values : judged;
  const found = Object.entries((toJudge && validate(toJudge)) ?? {});
  // A field that the member has yet to fill in is not wrong, and does not hold the button back; nor is one that the
  // member has changed since.
  const counts = (field: string) => {
    const name = field as keyof Values;
    return toJudge?.[name] === values[name] && (validateOn !== 'leave' || left.includes(name));
  };
  const errors: Errors<Values> = { ...Object.fromEntries(found.filter(([name]) => counts(name))), ...refused };

  const setValue = <Field extends keyof Values>(name: Field, value: Values[Field]) => {
    setValues((current) => ({ ...current, [name]: value }));
    setRefused(({ [name]: mended, ...others }) => others as Errors<Values>);
  };

  /** For a field that is no plain text: `ref={form.inputRef('place')}`. */
  const inputRef = (name: keyof Values) => (input: { focus: () => void } | null) => {
    inputs.current[name as string] = input;
  };

  return {
    values,
    setValues,
    setValue,
    errors,
    isValid: !Object.values(errors).some(Boolean),
    /** Shows what the server has against a value, until the member changes it. */
    refuse: setRefused,
    submit: () => {
      setLeft(Object.keys(values) as (keyof Values)[]);
      setJudged(values);
      const wrong = Object.entries(validate(values)).flatMap(([name, error]) => (error ? [name] : []));
      if (!wrong.length) return onSubmit(values);
      // The first field to mend may be scrolled out of sight; the cursor brings it back.
      wrong
        .map((name) => inputs.current[name])
        .find(Boolean)
        ?.focus();
    },
    inputRef,
    field: <Field extends TextField<Values>>(name: Field) => {
      const error: string | false | undefined = errors[name];
      return {
        ref: inputRef(name),
        value: values[name] as string,
        onChangeText: (text: string) => setValue(name, text as Values[Field]),
        onBlur: () => {
          setLeft((names) => [...names, name]);
          if (validateOn === 'leave') setJudged(values);
        },
        errorMessage: (left.includes(name) && error) || undefined,
      };
    },
  };
};
