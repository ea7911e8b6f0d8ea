/*
 * Checks the accessibility settings and the theme through a real store and provider, by reading
 * the final styles of a text and a button on a small page. The first two tests run as one edition;
 * the last loads the settings module afresh as another.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { createAppStore } from '@/core/start/createAppStore';
import { restore } from '@/core/start/restore';
import { LOGOUT } from '@/core/store/action';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';

import { accessibilityHighlightLinks } from './accessibilitySetting';
import { colorsByTheme } from './colors';
import { fontDyslexia, fontFamily } from './fonts';
import { AccessibilityProvider } from './ThemeContext';
import { changeTheme } from './theme';

/**
 * Jest moves the mock call below above the imports, so this must be a function declaration, which
 * is hoisted too, and its name must begin with "mock" for the factory to be allowed to use it.
 */
function mockEdition(name: string) {
  return { __esModule: true, default: { expoConfig: { extra: { SHORT_NAME: name } } } };
}
jest.mock('expo-constants', () => mockEdition('Ostrel'));

/**
 * Counts how often a page is mounted. Each page keeps its number in state, so a page that was
 * mounted anew would show a higher one.
 */
let born = 0;
function Page() {
  const [title] = useState(() => `Page ${++born}`);
  return (
    <>
      <TextCustom>{title}</TextCustom>
      <ButtonCustom title="Save" onPress={() => undefined} />
    </>
  );
}

const openPage = () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <AccessibilityProvider>
        <Page />
      </AccessibilityProvider>
    </Provider>,
  );
  return store;
};
/**
 * Styles may be nested arrays; flattened, they show which value wins.
 */
const lookOf = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);

test('what the device has kept is how the member reads, also after logging out', async () => {
  const store = openPage();
  expect(lookOf(/Page/)).toMatchObject({ fontFamily: fontFamily.fontRegular, letterSpacing: 0 });

  // In the form in which the device keeps it: the font is a number here, and 2 must come back as
  // the dyslexia set.
  const kept = { contrast: 1, highlightLink: 2, isHighlightLinks: true, textSpacing: 1.5, fontFamily: 2 };
  await setObjectAsyncStorage(storeName.accessibilitySetting, kept);
  await act(() => restore(store.dispatch));
  // Logging out after the restore shows that the settings outlive the session.
  act(() => void store.dispatch({ type: LOGOUT }));

  expect(lookOf(/Page/)).toMatchObject({ fontFamily: fontDyslexia.fontRegular, letterSpacing: 1.5 });
  expect(lookOf('Save')).toMatchObject({ color: '#ffff00', textDecorationLine: 'underline' });
});

test('a change of theme draws the open page again and keeps what it holds', () => {
  const store = openPage();
  // Taken after rendering, so it is the open page's number. Had the change of theme mounted the
  // page again, its title would have moved on and the search below would throw.
  const number = born;
  act(() => void store.dispatch(changeTheme('darkTheme')));
  expect(lookOf(`Page ${number}`).color).toBe(colorsByTheme.darkTheme.textColor);
});

test('in an edition without the settings no control stands out', () => {
  expect(accessibilityHighlightLinks.UI_ACTION_LINK).toBe(true);
  // The edition is read when modules load, so the registry is emptied first. doMock, unlike mock,
  // stays in its place, and require then loads the settings with the new edition.
  jest.resetModules();
  jest.doMock('expo-constants', () => mockEdition('ilvo'));
  expect(require('./accessibilitySetting').accessibilityHighlightLinks.UI_ACTION_LINK).toBe(false);
});
