/*
 * Keeps the members' folders and the articles saved in them, both in shared arrays that are
 * changed in place. Routes that name a folder go through ownFolder, which finds it among the
 * caller's own and refuses otherwise. Saved entries point to their folder by id.
 */
import { articles } from './data/articles';
import type { Member } from './data/members';
import { backgrounds, type Folder, folders, type Saved, saved } from './data/notebook';
import { type Call, type Endpoints, Refusal } from './endpoints';

/**
 * Numbers folders and saved entries alike, starting above the ids in the data; the first one given
 * out is 101.
 */
let lastId = 100;

const foldersOf = ({ userId }: Member) => {
  // Makes the first folder when a member without any is asked about, so even a GET may add one.
  if (!folders.some((folder) => folder.userId === userId))
    folders.push({ userId, userNoteBookFolderId: ++lastId, userFolder: 'Saved', parent: true, background: 1 });
  return folders.filter((folder) => folder.userId === userId);
};

const ownFolder = ({ member, body, params }: Call) => {
  // The DELETE route has the id in its path, as a string; the others send it in the body.
  const id = Number(params.folderId ?? body.userNoteBookFolderId);
  const folder = foldersOf(member).find(({ userNoteBookFolderId }) => userNoteBookFolderId === id);
  if (!folder) throw new Refusal('This folder is no longer here');
  return folder;
};

/**
 * Backgrounds count from 1, so 1 is the first picture.
 */
const pictureOf = (background: number) => backgrounds[background - 1];

/** A folder as the lists show it. */
const listed = ({ userNoteBookFolderId, userFolder, parent, background }: Folder) => {
  // The folder id alone is enough here, as no two members share one. Entries with an empty note
  // count as articles but not as notes.
  const items = saved.filter((item) => item.userNoteBookFolderId === userNoteBookFolderId);
  return {
    userNoteBookFolders: {
      userNoteBookFolderId,
      userFolder,
      parent,
      noteBookForderImagePath: pictureOf(background),
    },
    articleCount: items.length,
    dictionaryCount: 0,
    topicCount: 0,
    libraryCount: 0,
    noteCount: items.filter(({ articleNote }) => articleNote).length,
    userNoteBookEntry: items[0] ?? { userNoteBookId: 0 },
  };
};

const topicsOf = (id: number) => articles.find(({ article }) => article.articleId === id)?.article.topic ?? '';

const remove = ({ member }: Call, id: unknown) => {
  const item = saved.find(({ userId, articleId }) => userId === member.userId && articleId === Number(id));
  if (!item) throw new Refusal('This article is in no folder');
  // Cut from the shared array itself, which the article routes also read to show the folder.
  saved.splice(saved.indexOf(item), 1);
  return { ...item, topic: topicsOf(item.articleId) };
};

export const notebook: Endpoints = {
  'GET /v2/usernotebookfolders': ({ member }) => foldersOf(member).map(listed),
  'POST /v2/usernotebookfolders': ({ member, body }) => {
    const name = String(body.userFolder).trim();
    // Names are compared trimmed and without case: " recipes " is refused beside "Recipes". As
    // foldersOf runs first, a new member cannot add a second "Saved" either.
    if (foldersOf(member).some(({ userFolder }) => userFolder.toLowerCase() === name.toLowerCase()))
      throw new Refusal(`You already have a folder called ${name}`);
    // The id is raised before the background is worked out from it: 101 gives 1 + 101 % 4 = 2, and
    // the result stays within 1 to 4.
    const folder = {
      userId: member.userId,
      userNoteBookFolderId: ++lastId,
      userFolder: name,
      parent: false,
      background: 1 + (lastId % backgrounds.length),
    };
    folders.push(folder);
    return listed(folder);
  },
  'PUT /v2/usernotebookfolders': (call) => {
    const { userNoteBookFolderId, userFolder } = Object.assign(ownFolder(call), { userFolder: call.body.userFolder });
    return { userNoteBookFolderId, userFolder };
  },
  'GET /v2/usernotebookfolders/image-background': () =>
    backgrounds.map((noteBookForderImagePath, index) => ({
      userNoteBookFolders: { noteBookForderImagePath },
      value: index + 1,
    })),
  'PUT /v2/usernotebookfolders/image-background': (call) =>
    listed(Object.assign(ownFolder(call), { background: call.body.value })),
  'DELETE /v2/usernotebookfolders/:folderId': (call) => {
    const folder = ownFolder(call);
    folders.splice(folders.indexOf(folder), 1);
    // The filter makes a separate list, so remove can cut entries from saved without the loop
    // skipping some.
    const items = saved.filter((item) => item.userNoteBookFolderId === folder.userNoteBookFolderId);
    return items.map((item) => remove(call, item.articleId).articleId);
  },

  'POST /v2/usernotebookfolders/articles': (call) => {
    // Checked first: an unknown folder is refused before anything is stored.
    const { userNoteBookFolderId } = ownFolder(call);
    const { articleId, articleNote } = call.body;
    const item: Saved = {
      userId: call.member.userId,
      articleId,
      articleNote,
      userNoteBookFolderId,
      userNoteBookId: ++lastId,
    };
    saved.push(item);
    return { ...item, topic: topicsOf(articleId) };
  },
  'DELETE /v2/usernotebookfolders/saved/:type': (call) => remove(call, call.body.articleId),
  'DELETE /v2/usernotebookfolders/article/:folderId/:articleId': (call) => remove(call, call.params.articleId),
};
