/*
 * Runs a change of language through a whole store, then compares the two tables of texts without
 * one. The steps of the first test build on each other, because the table that t reads is shared.
 */
import { createAppStore } from '@/core/start/createAppStore';
import { LOGOUT } from '@/core/store/action';

import { en } from './en';
import { changeLanguage, enumLanguage } from './language';
import { t } from './translate';
import { vi } from './vi';

test('another language takes the place of the English texts, and gives it back', async () => {
  const store = createAppStore();
  const change = async (language: enumLanguage) => {
    store.dispatch(changeLanguage(language));
    // The saga loads the Vietnamese table by a promise, so the state is read only after a turn of
    // the event loop.
    await new Promise(setImmediate);
    return store.getState().language.language;
  };

  expect(await change(enumLanguage.vi)).toBe('vi');
  store.dispatch({ type: LOGOUT });
  expect(t('GLOBAL.SAVE')).toBe('Lưu');
  expect(t('ARTICLE.ACCESS_SHARE_FB')).toBe('@@@THIẾU PHẦN DỊCH@@@');
  expect(await change(enumLanguage.en)).toBe('en');
  expect(t('GLOBAL.SAVE')).toBe('Save');
});

type Table = Record<string, Record<string, unknown>>;
/**
 * Going through JSON lets plural objects count too: '{{n}} x' gives ['{{n}}'], and a text without
 * values gives an empty list.
 */
const asked = (text: unknown) => [...new Set(JSON.stringify(text).match(/{{\w+}}|"(one|other|zero)"/g))].sort();

test('a translation asks for the values that its English text gets', () => {
  const english: Table = en;
  const translated = Object.entries(vi as Table).flatMap(([group, texts]) =>
    Object.entries(texts).map(([name, text]) => ({ key: `${group}.${name}`, text, original: english[group]?.[name] })),
  );
  const different = translated.filter(({ text, original }) => original && `${asked(text)}` !== `${asked(original)}`);
  expect(different.map(({ key }) => key)).toEqual(['SEARCH.NO_ITEM']);
});
