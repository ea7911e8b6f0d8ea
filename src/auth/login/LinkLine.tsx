import { TextCustom } from '@/ui/text/TextCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './loginStyles';

interface Props {
  text: string;
  /** The words of the text that can be pressed, in any case. */
  link: string;
  hint?: string;
  /** The page follows the member's theme, which most signed-out pages do not. */
  isThemed?: boolean;
  onPress: () => void;
}

/** A line such as "Not a member yet? Sign Up!". */
export function LinkLine({ text, link, hint, isThemed, onPress }: Props) {
  const color = useColor(isThemed ? undefined : 'default');
  const start = text.toLowerCase().indexOf(link.toLowerCase());
  const end = start + link.length;
  return (
    <TextCustom
      font="fontBold"
      fontFamilyCustom={signInFont}
      style={[styles.line(color), isThemed && { color: color.fillEmailPlainText }]}
    >
      {text.slice(0, start)}
      <TextCustom accessibilityHint={hint} onPress={onPress} style={styles.link(color)}>
        {text.slice(start, end)}
      </TextCustom>
      {text.slice(end)}
    </TextCustom>
  );
}
