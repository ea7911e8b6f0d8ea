import type { WallEntry } from '../wall/socialWallTypes';

/** A comment on a post, or a reply to such a comment. `myReply` says that the signed-in member wrote it. */
export interface PostComment extends WallEntry {
  replyId: number;
  /** The comment that a reply answers. */
  parentReplyId?: number;
  postId: number;
  /** The signed-in member has a reply under this comment. */
  ishasMyReply?: boolean;
  /** How many comments the post has, as every record of a page tells. */
  totalComments?: number;
  id?: number;
}
