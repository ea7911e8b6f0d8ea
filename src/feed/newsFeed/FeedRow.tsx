/*
 * Draws one row of the feed from nothing but its string. A string found in the table of own cards
 * gets that card; any other is taken as an entry's key and looked up in the store as a question or
 * an article. Closing hands the same string back to the parent.
 */
import { type ComponentType, memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { EditAccountTypeCard } from '@/profile/member/EditAccountTypeCard';
import { screensName } from '@/services/tracking/screensName';

import { CardArticle } from '../articleCard/CardArticle';
import { ClinicalTrialBanner } from '../headerCards/ClinicalTrialBanner';
import { DisplayNameCard } from '../headerCards/DisplayNameCard';
import { ResetPasswordWelcomeCard } from '../headerCards/ResetPasswordWelcomeCard';
import { CardQuestion } from '../questionCard/CardQuestion';
import type { OwnRow } from './feedRows';
import { NoArticle } from './NoArticle';
import { styles } from './newFeedStyles';
import { articleOf, questionOf } from './newsFeedSelectors';

interface CardProps {
  /** The card is closed for good. */
  onClose: () => void;
  containerStyle: StyleProp<ViewStyle>;
}

/**
 * The Record type makes the compiler ask for a card here whenever OwnRow gains a name.
 */
const ownCards: Record<OwnRow, ComponentType<CardProps>> = {
  welcome: ResetPasswordWelcomeCard,
  clinicalTrial: ClinicalTrialBanner,
  displayName: DisplayNameCard,
  accountType: EditAccountTypeCard,
  noArticle: NoArticle,
};

/** An article or a question. It reads its own record, so that it is drawn again only when that changes. */
function EntryCard({ feedKey, onClose }: { feedKey: string; onClose: () => void }) {
  // Both selectors run for each key, because hooks must not depend on what the key turns out to
  // be. A question goes before an article, and a key without either draws nothing.
  const article = useAppSelector((state) => articleOf(state, feedKey));
  const question = useAppSelector((state) => questionOf(state, feedKey));
  if (question) return <CardQuestion question={question} onClose={onClose} containerStyle={styles.row} />;
  return (
    article && (
      <CardArticle
        isShowFooter
        article={article}
        isNew={article.newArticle}
        page={screensName.NewFeed}
        containerStyle={styles.row}
      />
    )
  );
}

interface Props {
  row: string;
  close: (row: string) => void;
}

/**
 * The memo compares row and close by identity, so it saves work only while the parent passes the
 * same close function each time.
 */
export const FeedRow = memo(function FeedRow({ row, close }: Props) {
  // The cast is for the compiler alone: an entry's key finds nothing in the table, and the
  // undefined card leads to EntryCard.
  const Card = ownCards[row as OwnRow];
  const onClose = () => close(row);
  return Card ? <Card containerStyle={styles.row} onClose={onClose} /> : <EntryCard feedKey={row} onClose={onClose} />;
});
