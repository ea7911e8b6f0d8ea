/*
 * Shows one row of an article's activity list: avatar, folding text, and at the end a share sign
 * or a menu button. activityOf turns the record into a kind and a text, and the kind then decides
 * what else the row offers. The row changes nothing itself: the menu is opened by the caller
 * through onPressMenu.
 */
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { goToUserProfile } from '@/profile/member/goToUserProfile';
import { UserAvatar } from '@/profile/member/UserAvatar';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { FoldingText } from '@/ui/text/FoldingText';
import { Highlighter } from '@/ui/text/Highlighter';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import type { CommunityActivity } from '../records/articleTypes';
import { activityOf } from './activityText';

interface Props {
  item: CommunityActivity;
  /** Offers what the member may do with an own comment. */
  onPressMenu: () => void;
}

/** What one member did with the article: found it useful, shared it, or wrote about it. */
export function CommentItem({ item, onPressMenu }: Props) {
  const color = useColor();
  // Compared with the author's id by ===, so both must be of the same type. Only a comment whose
  // author is this member gets the menu; an own reaction or share gets none.
  const myUserId = useAppSelector((state) => state.login.key?.user.userId);
  // A lying screen has less height, so the text folds after 5 lines there and after 10 otherwise.
  const isLandscape = useAppSelector((state) => state.app.orientation === 'LANDSCAPE');
  const { userId, userDisplayName: displayName, userPhotoUrl, isAdvisoryCouncil } = item;
  // Gathers the author under the names that the avatar and goToUserProfile take. The name can be
  // pressed only when both displayName and userId are there, as a profile cannot be opened without
  // them.
  const user = { userId, displayName, userPhotoUrl, isAdvisoryCouncil };
  // The text already begins with the name, which the highlighter then finds through searchWords.
  // For "Ann" and the comment "Soup" it is "Ann", a line break and "Soup"; a reaction "Ann liked
  // it" loses its own "Ann " first, so the name is not said twice.
  const { kind, text } = activityOf(item);
  return (
    <View style={[styles.row, { borderBottomColor: color.cardArticleFooterBorderTop }]}>
      <UserAvatar user={user} size={40} rightBottom={-3} />
      <View style={styles.text}>
        <FoldingText lines={isLandscape ? 5 : 10} lineHeight={lineHeight}>
          <Highlighter
            decode
            textToHighlight={text}
            searchWords={[displayName]}
            highlightFont="fontMedium"
            highlightStyle={{ color: color.textNormalColor, textDecorationLine: 'none' }}
            onPressUserName={displayName && userId ? () => goToUserProfile(user) : undefined}
            hasParseText={kind === 'comment'}
            style={styles.words}
          />
        </FoldingText>
      </View>
      {kind === 'share' && <Icon name="md-share" color={color.iconColor} style={styles.sign} />}
      {kind === 'comment' && userId === myUserId && (
        <ButtonCustom
          aria-haspopup="menu"
          aria-label={t('GLOBAL.ACCESS_OPEN_MENU', { m: t('COMMENT_ARTICLE.COMMENT') })}
          onPress={onPressMenu}
          buttonStyle={styles.menu}
        >
          <Icon name="md-more" color={color.iconColor} />
        </ButtonCustom>
      )}
    </View>
  );
}

/**
 * Given both to the fold and to the style of the words, so that the two reckon with the same line.
 * Change it here and not in one of them.
 */
const lineHeight = 1.4 * variables.fontSizeNormal;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: variables.spacingSmall,
    paddingVertical: variables.spacingSmall,
    borderBottomWidth: 1,
  },
  text: { flex: 1, justifyContent: 'center', minHeight: 40 },
  words: { lineHeight },
  sign: { alignSelf: 'center', marginHorizontal: 10 },
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
