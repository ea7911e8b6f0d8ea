type Key = 'Enter' | ' ' | 'Escape' | `Arrow${'Up' | 'Down' | 'Left' | 'Right'}`;
type Action = ((event: never) => void) | null | undefined;

/** For browsers: react-native-web lets keys press buttons, but neither Enter a link text nor Space a checkbox or a tab. */
export const onKeys = (...actions: [key: Key, act: Action][]) => ({
  onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
    const [, act] = actions.find(([key]) => key === event.key) ?? [];
    if (!act) return;
    event.preventDefault();
    act(event as never);
  },
});
