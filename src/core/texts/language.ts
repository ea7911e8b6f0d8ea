import { put } from 'redux-saga/effects';
import { call } from 'typed-redux-saga';

import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, payload } from '@/core/store/action';
import { createSliceReducer } from '@/core/store/reducer';
import { latest, watcher } from '@/core/store/watcher';

import { showTexts } from './translate';

/** A language is chosen by its number and remembered by its code. */
export enum enumLanguage {
  vi,
  en,
}

export const changeLanguage = createAction(actionTypes.LANGUAGE, payload<enumLanguage>());
const languageChanged = createAction('LANGUAGE_CHANGED', payload<string>());

export const language = createSliceReducer(
  { language: 'en' },
  (on) => {
    on(languageChanged, (_, { payload }) => ({ language: payload }));
  },
  { keepOnLogout: true },
);

/** The second table is loaded when it is first wanted; screens hear of the change when its texts can be shown. */
function* setI18nConfig({ payload }: ReturnType<typeof changeLanguage>) {
  showTexts(payload === enumLanguage.vi ? (yield* call(() => import('./vi'))).vi : undefined);
  yield put(languageChanged(enumLanguage[payload]));
}

export const languageSaga = watcher(latest(changeLanguage, setI18nConfig));
