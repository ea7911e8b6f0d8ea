/*
 * Answers the article routes from arrays in memory. A route finds its article or activity, refuses
 * if there is none, changes the shared activities list where needed, and then counts afresh, so
 * that the answer holds the change. Counts are not stored anywhere after a change: they are
 * derived from that list for the calling member. Reactions, comments and shares are the same kind
 * of record, told apart by communityType.
 */
import type { ArticleActivity, ArticleEntry, CommunityActivity } from '@/article/records/articleTypes';

import { type Activity, activities, newActivity } from './data/activities';
import { articles } from './data/articles';
import { type Member, members } from './data/members';
import { saved } from './data/notebook';
import { type Call, type Endpoints, pageOf, Refusal } from './endpoints';

/** The articles that each member has opened. */
const read = new Set<string>();

/**
 * The comparison is strict, so articleId must be a number: callers convert what comes from a path
 * or a body first.
 */
const activityOn = (articleId: number, member: Member) => {
  const all = activities.filter((activity) => activity.articleId === articleId);
  const mine = all.filter(({ userId }) => userId === member.userId);
  const count = (list: Activity[], type: string) => list.filter(({ communityType }) => communityType === type).length;
  return { all, mine, count };
};

/** An article's counts, and what of them this member did. */
const activityFor = (member: Member, entry: ArticleEntry): ArticleActivity => {
  // Comments and shares are counted from the activities alone, since the list already starts with
  // as many comments as commentedCount says. Reactions are added to the entry's own number: with
  // 40 there and one activity, the answer is 41.
  const { all, mine, count } = activityOn(entry.article.articleId, member);
  return {
    reactedCount: entry.reactedCount + count(all, 'reacted'),
    commentedCount: count(all, 'commented'),
    sharedCount: count(all, 'shared'),
    isMyReact: count(mine, 'reacted') > 0,
    isMyCommented: count(mine, 'commented') > 0,
    isMyShare: count(mine, 'shared') > 0,
  };
};

/** An article as this member gets it. */
export const entryFor =
  (member: Member) =>
  (entry: ArticleEntry): ArticleEntry => {
    // Expects an entry straight from articles. One that has been through here already holds the
    // added reactions, and a second pass would add them again.
    const { articleId } = entry.article;
    const folder = saved.find((item) => item.userId === member.userId && item.articleId === articleId);
    // Later fields win, so the member's own values must come after the spread of the shared entry,
    // which itself stays unchanged.
    return {
      ...entry,
      ...activityFor(member, entry),
      newArticle: entry.newArticle && !read.has(`${member.userId} ${articleId}`),
      communityId: ownReaction(member, articleId)?.communityId ?? 0,
      userNoteBookFolderId: folder?.userNoteBookFolderId ?? null,
      articleNote: folder?.articleNote,
    };
  };

const findEntry = (isIt: (entry: ArticleEntry) => boolean) => {
  const entry = articles.find(isIt);
  // A Refusal thrown here ends the route before it has changed anything.
  if (!entry) throw new Refusal('This article is no longer here');
  return entry;
};
/**
 * Number() lets "3" from a path and 3 from a body find the same article. A missing id becomes NaN,
 * which equals nothing, and is refused.
 */
const entryOf = (id: unknown) => findEntry(({ article }) => article.articleId === Number(id));

/**
 * Gives entryFor the communityId that the client needs to take a reaction back, and tells the
 * react route whether there is one already.
 */
const ownReaction = (member: Member, articleId: number) =>
  activityOn(articleId, member).mine.find(({ communityType }) => communityType === 'reacted');

const sentences: Record<string, string> = {
  reacted: 'found this article useful',
  shared: 'shared this article',
  commented: 'commented on this article',
};

/** An activity as the lists show it. */
const listed = (activity: Activity): CommunityActivity => {
  // An activity whose member cannot be found is still listed, with an empty name and no picture.
  const { displayName = '', userPhotoUrl } = members.find(({ userId }) => userId === activity.userId) ?? {};
  return {
    ...activity,
    communityReaction: `${displayName} ${sentences[activity.communityType]}`,
    userDisplayName: displayName,
    userPhotoUrl,
    isAdvisoryCouncil: activity.userId === 3,
  };
};

const countsOf = (member: Member, articleId: unknown) => activityFor(member, entryOf(articleId));

/** Adds an activity of the caller and answers with the article's new counts. */
const add = (communityType: string, { member, body }: Call) => {
  // Looked up before anything is stored, and taken from the entry so that the record holds a
  // number even if the body had "3".
  const { articleId } = entryOf(body.articleId).article;
  const communityFeedback = body.communityFeedback ?? '';
  const activity = newActivity({ articleId, userId: member.userId, communityType, communityFeedback });
  // Must come before countsOf, or the answer would lack the new activity.
  activities.push(activity);
  return { ...countsOf(member, articleId), communityActivity: listed(activity) };
};

const ownActivity = (member: Member, id: unknown) => {
  // An activity of somebody else gets the same refusal as one that does not exist. The type plays
  // no part, so both DELETE routes can share remove.
  const activity = activities.find(({ communityId, userId }) => communityId === Number(id) && userId === member.userId);
  if (!activity) throw new Refusal('This comment is no longer here');
  return activity;
};

const remove = ({ member, params }: Call) => {
  const activity = ownActivity(member, params.communityId);
  // Cut out in place, because the array is shared with its module; a filtered copy would leave the
  // old list in use.
  activities.splice(activities.indexOf(activity), 1);
  return countsOf(member, activity.articleId);
};

export const articleEndpoints: Endpoints = {
  'GET /v2/articles/reading-pane/:slug': ({ member, params }) => {
    const entry = findEntry(({ article }) => article.slug === params.slug);
    // Marked before entryFor runs, so this very answer already has newArticle false. The space
    // keeps the keys apart: without it, member 1 with article 13 and member 11 with article 3
    // would both give "113".
    read.add(`${member.userId} ${entry.article.articleId}`);
    return entryFor(member)(entry);
  },
  'GET /v2/articles/:articleId/article-reactions-formatted': ({ member, params, query }) =>
    pageOf(activityOn(Number(params.articleId), member).all.map(listed).reverse(), query),
  'GET /v2/articles/reading-left-side-bar': ({ query }) =>
    articles
      .filter(({ article }) => article.articleId !== Number(query.excludeId))
      .slice(-Number(query.limit))
      .map(({ article: { articleId, slug, title }, newsfeedThumbUrl }) => ({
        articleId,
        slug,
        title,
        newsfeedSquareUrl: newsfeedThumbUrl,
      })),
  'POST /v2/articles/share-by-link': ({ body }) =>
    entryOf(articles.find(({ article }) => article.slug === body.slug)?.id),

  'POST /v2/community/activities/react': (call) => {
    // A second tap on a slow connection is the same reaction.
    const { member, body } = call;
    const own = ownReaction(member, Number(body.articleId));
    return own ? { ...countsOf(member, body.articleId), communityActivity: listed(own) } : add('reacted', call);
  },
  'DELETE /v2/community/activities/react/:communityId': remove,
  'POST /v2/community/activities/comment': (call) => add('commented', call),
  'PUT /v2/community/activities/comment': ({ member, body }) => {
    const activity = ownActivity(member, body.communityId);
    // Changes the stored record itself, so later lists show the new text. Its createDate and its
    // place in the list stay as they were.
    Object.assign(activity, { communityFeedback: body.communityFeedback, updateDate: new Date().toISOString() });
    return { communityActivity: listed(activity) };
  },
  'DELETE /v2/community/activities/comment/:communityId': remove,
  'POST /v2/community/activities/share': (call) => add('shared', call),
};
