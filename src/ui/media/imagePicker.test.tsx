/*
 * Runs the picker's sheet, size check and permission dialog inside a rendered overlay host, with
 * expo-image-picker mocked to give set answers. `choose` opens the sheet, presses one row and
 * returns what the callbacks received. Timers are fake, so `press` has to move the clock itself
 * before it taps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Picker from 'expo-image-picker';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { OverlayHost } from '@/platform/Overlay';

import { ImagePickerCustom, type ImagePickerResult, optionsSelectAvatar } from './ImagePickerCustom';

jest.useFakeTimers();
jest.mock('expo-image-picker');
const system = jest.mocked(Picker);

/** A sheet or an alert keeps out taps that were meant for the screen below. */
const press = (element: Parameters<typeof fireEvent.press>[0]) => {
  act(() => jest.advanceTimersByTime(500));
  // The async act also lets promise work that the press starts go on, so that its outcome can be
  // looked at afterwards.
  return act(async () => fireEvent.press(element));
};

/** Opens the sheet, chooses a row and tells what came of it. */
const choose = async (row: string) => {
  // Both callbacks write into this one list, so comparing the whole of it also shows that a chosen
  // file brings no cancel along, and the other way round.
  const results: (ImagePickerResult | 'cancelled')[] = [];
  render(
    <Provider store={createAppStore()}>
      <OverlayHost />
    </Provider>,
  );
  act(() =>
    ImagePickerCustom.show(
      optionsSelectAvatar,
      (file) => results.push(file),
      () => results.push('cancelled'),
    ),
  );
  await press(screen.getByRole('button', { name: row }));
  return results;
};

/**
 * Matches the picker's default `maxSize` of 10: 10 * 1024 * 1024 = 10485760 bytes. The picker
 * compares with <=, so a file of exactly this size passes.
 */
const limit = 10 * 1024 * 1024;

test('files up to the limit are taken, larger ones are refused with a word', async () => {
  // Has no file name, so the expected "lake.jpg" must be cut from the uri after its last slash.
  const asset = { uri: 'file:///photos/lake.jpg', width: 400, height: 300 };
  // A file of unknown size counts as 0 and is taken. One byte over the limit leaves no file at
  // all, which is told as a cancel.
  for (const [fileSize, expected] of [
    [limit, [expect.objectContaining({ uri: asset.uri, fileName: 'lake.jpg', fileSize: limit })]],
    [undefined, [expect.objectContaining({ uri: asset.uri })]],
    [limit + 1, ['cancelled']],
  ] as const) {
    system.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets: [{ ...asset, fileSize }] });
    expect(await choose('Choose from Library')).toEqual(expected);
  }
  expect(await screen.findByText(/limit of 10MB/)).toBeOnTheScreen();
});

test('without access to the camera the way to the settings is offered', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  system.requestCameraPermissionsAsync.mockResolvedValue({ granted: false } as Picker.CameraPermissionResponse);
  expect(await choose('Take Photo')).toEqual(['cancelled']);
  // Permission is asked before the picker is launched, so a refusal must end the attempt without
  // opening the camera.
  expect(system.launchCameraAsync).not.toHaveBeenCalled();
  await press(await screen.findByText('Open settings'));
  expect(openSettings).toHaveBeenCalled();
});

test('the wish to have no photo is a result of its own', async () => {
  expect(await choose('Remove')).toEqual([{ isRemovePhoto: true }]);
});
