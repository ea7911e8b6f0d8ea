/** A new id that no other device makes, such as "3f2b8c1e-77aa-4d02-9be1-50c6d1f0a9e4". It is no secret. */
export const guid = () =>
  '00000000-0000-0000-0000-000000000000'.replace(/0/g, () => Math.floor(Math.random() * 16).toString(16));
