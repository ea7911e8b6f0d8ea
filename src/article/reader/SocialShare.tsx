/*
 * Offers two buttons that open another service's share page with the article's address filled in.
 * Each button is described by a label, an icon and a finished address; one loop then draws them
 * all with the same tracking. The edition's articleOptions choose the shape of the icons.
 */
import { View } from 'react-native';

import { api } from '@/core/config/api';
import { t } from '@/core/texts/translate';
import { openLink } from '@/services/links/openLink';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { useColor } from '@/ui/theme/useColor';

import type { ArticleEntry } from '../records/articleTypes';
import { urlSocialShare } from './articleAddress';
import { articleOptions } from './articleOptions';
import { articleReaderStyles as styles } from './articleReaderStyles';

/** Hands the article's address to another community. */
export function SocialShare({ entry }: { entry: ArticleEntry }) {
  const color = useColor();
  const isHighlightLinks = useHighlightLinks('WEB_LINK');
  const { title } = entry.article;
  // The address travels as a value inside another address, so its own reserved characters must be
  // escaped: an & would otherwise end the value, and becomes %26.
  const url = encodeURIComponent(urlSocialShare(entry));
  // Built on each render because labels and icons depend on the language and the colours. The
  // label is also the React key, so no two may be equal. Only the first address carries the title.
  const buttons = [
    {
      label: t('ARTICLE.ACCESS_SHARE_TWEET'),
      icon: <Icon type="font-awesome" name={articleOptions.iconTwitterName} size={35} color={color.twitter} />,
      address: `${api.twitterUrl}/intent/tweet?text=${encodeURIComponent(title)}&url=${url}`,
    },
    {
      label: t('ARTICLE.ACCESS_SHARE_FB'),
      icon: articleOptions.isCircleFacebook ? (
        <Icon name="logo-facebook" size={35} color={color.facebook} />
      ) : (
        <Icon type="font-awesome" name="facebook-square" size={35} color={color.facebook} />
      ),
      address: `${api.facebookUrl}/sharer/sharer.php?u=${url}`,
    },
  ];
  return (
    <View style={styles.social}>
      {buttons.map(({ label, icon, address }) => (
        <TrackedButton
          key={label}
          aria-label={label}
          isHighlightLinks={isHighlightLinks}
          eventAction={eventsAction.Article.social_share}
          eventCategory={actionCategory.Article.social_share}
          eventParam={{ eventLabel: title }}
          onPress={() => openLink(address)}
        >
          {icon}
        </TrackedButton>
      ))}
    </View>
  );
}
