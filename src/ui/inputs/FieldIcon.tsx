import { Icon, type IconProps } from '@/ui/icons/Icon';
import { variables } from '@/ui/theme/variables';

/** Tells at the end of a field what a press opens. */
export const FieldIcon = (props: IconProps) => (
  <Icon size={20} {...props} style={{ marginEnd: variables.spacingSmall }} />
);
