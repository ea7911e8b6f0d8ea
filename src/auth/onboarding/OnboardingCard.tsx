/*
 * Lays out one card of the introduction: picture and title, then whichever of subtitle, text and
 * menu sentence it has. Titles and text share one helper, so the marked words stand out in all of
 * them.
 */
import { Image, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Icon } from '@/ui/icons/Icon';
import { Highlighter } from '@/ui/text/Highlighter';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { Card } from './onboardingCards';
import { styles } from './onboardingStyles';

/** A picture, and below it what it is about. */
export function OnboardingCard({ image, title, subtitle, text, marked, menuSign, number }: Card & { number: number }) {
  const color = useColor();
  // Marked words differ by their bold font; colour and underline are set back to those of plain
  // text. Without a style of its own, a line gets that of body text.
  const line = (words: string, style = styles.text) => (
    <Highlighter
      textToHighlight={words}
      searchWords={marked}
      highlightFont="fontBold"
      highlightStyle={{ color: color.textColor, textDecorationLine: 'none' }}
      style={style}
    />
  );
  // The number counts from 1 and goes into the picture's spoken label, so a screen reader can tell
  // the pictures apart.
  return (
    <View style={styles.card}>
      <View style={styles.frame}>
        <Image source={image} accessible aria-label={`${t('GLOBAL.ACCESS_IMAGE')} ${number}`} style={styles.image} />
      </View>
      {line(title, styles.title)}
      {subtitle && line(subtitle, styles.title)}
      {text && line(text)}
      {menuSign && (
        <View style={styles.sentence}>
          <TextCustom>{menuSign[0]}</TextCustom>
          <Icon name="md-more" color={color.iconPrimaryWhite} />
          <TextCustom>{menuSign[1]}</TextCustom>
        </View>
      )}
    </View>
  );
}
