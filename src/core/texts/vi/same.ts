/** Vietnamese words have no plural. */
export const same = <Text extends string>(text: Text) => ({ one: text, other: text, zero: text });
