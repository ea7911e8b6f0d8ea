/*
 * Tests the entity store with a small reducer of its own: three maps, two made-up actions, and one
 * post and one comment by the same member. Each test starts from `stored` and compares what an
 * update, a replacement or a feature's action makes of it. The tests can share `stored` because
 * the reducer gives new objects and leaves the old ones alone.
 */
import { createAction, LOGOUT, payload } from '@/core/store/action';

import { entitiesReplace, entitiesUpdate } from './entities';
import { createEntitiesReducer } from './entitiesReducer';
import { entitySchemas, splitRecords } from './entitySchemas';
import { changeRecord, createMapReducer } from './mapReducer';

const rename = createAction('RENAME', payload<{ userId: number; displayName: string }>());
const closeComment = createAction('CLOSE_COMMENT', payload<{ postId: number; replyId: number }>());

const reduce = createEntitiesReducer({
  socialWallUser: createMapReducer((on) => {
    on(rename, (users, { payload: { userId, displayName } }) => changeRecord(users, userId, () => ({ displayName })));
  }),
  communityComments: createMapReducer((on) => {
    on(closeComment, (comments, { payload }) =>
      Object.fromEntries(Object.entries(comments).filter(([key]) => key !== String(payload.replyId))),
    );
  }),
  socialWallPost: createMapReducer((on) => {
    // The closed comment goes from the count together with its replies; one that is not in the
    // store counts as 1.
    on(closeComment, (posts, { payload }, { communityComments }) =>
      changeRecord(posts, payload.postId, ({ replyCount }) => ({
        replyCount: replyCount - 1 - (communityComments[payload.replyId]?.replyCount ?? 0),
      })),
    );
  }),
});

const media = (...ids: number[]) => ids.map((id) => ({ id, mediaUrl: `/media/${id}` }));
const user = { userId: 7, displayName: 'Theo' };
const post = { postId: 1, user, content: 'Hello', images: media(1, 2, 3), replyCount: 5, myLiked: true };
const comment = { replyId: 4, user, content: 'Hi', images: media(4, 5), replyCount: 2 };
/**
 * `kind` names a schema, not a map: 'communityComment' fills the map `communityComments`.
 */
const split = (records: object[], kind: keyof typeof entitySchemas) =>
  splitRecords(records, entitySchemas[kind] as never).entities;

/**
 * The explicit undefined makes the reducer start from its empty state; without it the first action
 * would be taken for the state.
 */
const stored = [split([post], 'socialWallPost'), split([comment], 'communityComment')]
  .map((entities) => entitiesUpdate(entities))
  .reduce(reduce, undefined as never);

test('an update fills in what is stored, and takes away pictures that are gone', () => {
  const { images, ...bare } = comment;
  const update = {
    ...split([{ postId: 1, user, content: 'Hello again', images: media(2) }], 'socialWallPost'),
    ...split([bare], 'communityComment'),
  };
  // Pictures 1, 2 and 3 give way to 2 alone, while `replyCount` and `myLiked`, which the update
  // leaves out, stay.
  const { socialWallPost, communityComments } = reduce(stored, entitiesUpdate(update));
  expect(socialWallPost[1]).toEqual({ ...post, user: 7, content: 'Hello again', images: media(2), videos: [] });
  expect(communityComments[4]).toMatchObject({ content: 'Hi', images: [] });
});

test('an edited post replaces the stored one; other records stay', () => {
  const edited = { postId: 1, user: { userId: 7, isAdvisoryCouncil: true }, content: 'Edited' };
  const next = reduce(stored, entitiesReplace(split([edited], 'socialWallPost'), 'socialWallPost.1'));
  // The old record is dropped before the merge, so `replyCount` and `myLiked` are gone.
  expect(next.socialWallPost[1]).toEqual({ postId: 1, user: 7, content: 'Edited', images: [], videos: [] });
  // Only the record named by the path is replaced; the member is merged and keeps the name.
  expect(next.socialWallUser[7]).toEqual({ ...user, isAdvisoryCouncil: true });
  expect(next.communityComments).toBe(stored.communityComments);
});

test('each map answers the actions of its feature and sees the other maps as they were', () => {
  const closed = reduce(stored, closeComment({ postId: 1, replyId: 4 }));
  // 5 - 1 - 2 = 2: the post's reducer still finds the comment's two replies, though the comment's
  // own map has already dropped it.
  expect([closed.socialWallPost[1]?.replyCount, closed.communityComments]).toEqual([2, {}]);
  expect(reduce(stored, { type: 'NOBODY_HANDLES_THIS' })).toBe(stored);

  const entitiesData = split([post], 'socialWallPost');
  const action = rename({ userId: 7, displayName: 'Ted' });
  const renamed = reduce(stored, entitiesUpdate({ entitiesData, listActions: [{ name: 'socialWallUser', action }] }));
  // The data is merged before the list action runs; the other way round, 'Theo' would overwrite
  // 'Ted'.
  expect(renamed.socialWallUser[7]?.displayName).toBe('Ted');
  expect(reduce(renamed, { type: LOGOUT }).socialWallUser).toEqual({});
});
