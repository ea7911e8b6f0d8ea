/** Phones draw the focus themselves. */
export const FocusRing = () => null;
