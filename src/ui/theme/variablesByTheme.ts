/*
 * Keeps values that differ by theme as pairs, splits them into one object for each theme when the
 * module loads, and lets components pick theirs by the theme name in the context. A preview of
 * settings is followed too, since it passes through the same context.
 */
import { useContext } from 'react';

import type { ThemeName } from './colors';
import { ThemeContext } from './ThemeContext';
import { variables } from './variables';

const { spacingDefault, spacingExSmall } = variables;

/** What else than colours differs: the value of the default theme and that of the dark one. */
const table = {
  settingBorderWidth: [2, 0],
  settingBorderBottomWidth: [2, 1],
  settingSpacingBetweenButtons: [spacingDefault, 0],
  settingPaddingButtons: [spacingDefault, spacingDefault + 5],
  settingSpacingButtonSave: [0, spacingDefault],
  bottomMenuBarBorderTopWidth: [0, 0],
  boxBorderWidth: [1, 0],
  layoutLoginOpacityImage: [0.5, 0.18],
  userTypeBorderWidth: [0, 1],
  editProfileLocationBorderTopWidth: [0, 1],
  myProfileBorderEditWidth: [0.5, 0],
  borderRadiusDefault: [5, 0],
  cardArticleBorderTopWidth: [0, 1],
  shareArticleMarginBox: [0, 10],
  communityInputBorderWidth: [2, 1],
  articleItemMarginVertical: [0, 2.5],
  marginTopInputCreatePost: [0, spacingExSmall + 2],
  globalDisableButtonOpacity: [0.65, 1],
  saveArticleStatusBarColor: ['dark-content', 'light-content'],
  myProfileBorderWidth: [2, 0],
  marginTopPostItem: [0, 10],
  marginHorizontalPostItem: [10, 0],
  statusBarColor: ['dark-content', 'light-content'],
  marginVideo: [22, 0],
} as const;

/**
 * Each name allows just its two values: boxBorderWidth is 1 or 0.
 */
export type VariablesByTheme = { [Name in keyof typeof table]: (typeof table)[Name][number] };

/**
 * Takes one side of each pair: for articleItemMarginVertical, column(0) gives 0 and column(1)
 * gives 2.5. Object.fromEntries loses the names, hence the cast.
 */
const column = (index: 0 | 1) =>
  Object.fromEntries(Object.entries(table).map(([name, values]) => [name, values[index]])) as VariablesByTheme;

export const variablesByTheme: Record<ThemeName, VariablesByTheme> = { default: column(0), darkTheme: column(1) };

export const useVariablesByTheme = () => variablesByTheme[useContext(ThemeContext).themeName];
