/*
 * Makes icon renderers in two steps: the route tables fix the name, and the tab bar supplies the
 * colour when it draws.
 */
import { Drawing } from '@/ui/icons/Drawing';
import type { DrawingName } from '@/ui/icons/drawings';
import { Icon } from '@/ui/icons/Icon';

/** The icons of the sub-menu bars. */
export const icon = (name: string) => (props: { color: string }) => <Icon name={name} size={22} {...props} />;
export const drawing = (name: DrawingName) => (props: { color: string }) => (
  <Drawing name={name} width={22} height={22} {...props} />
);
