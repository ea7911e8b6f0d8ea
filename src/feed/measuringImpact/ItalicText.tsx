import { TextCustom, type TextCustomProps } from '@/ui/text/TextCustom';

/** A text of the server in which a part may stand between <i> and </i>. */
export function ItalicText({ children, ...rest }: Omit<TextCustomProps, 'children'> & { children: string }) {
  const [, before = children, italic, after] = /^(.*?)<i>(.*)<\/i>(.*)$/s.exec(children) ?? [];
  return (
    <TextCustom {...rest}>
      {before}
      <TextCustom font="fontItalic">{italic}</TextCustom>
      {after}
    </TextCustom>
  );
}
