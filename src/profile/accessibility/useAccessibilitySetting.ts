/*
 * Lets a member try out accessibility settings before they count. Changes go into local state,
 * which is previewed across the app while the screen has the focus; saving or resetting writes
 * them to the device, then to the store, and then switches the theme.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

import { setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNav } from '@/navigation/useNav';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { trackEvent } from '@/services/tracking/tracking';
import {
  type AccessibilitySetting,
  changeAccessibilitySettingAction,
  toStorage,
} from '@/ui/theme/accessibilitySetting';
import { PreviewContext } from '@/ui/theme/ThemeContext';
import { changeTheme } from '@/ui/theme/theme';

import { type AccessibilityOption, isOn, plainSetting, toggle } from './accessibilityOptions';

const themeOf = ({ contrast }: AccessibilitySetting) => (contrast === 2 ? 'darkTheme' : 'default');

/** Shows the settings everywhere while the screen is open, as if they were saved. */
const usePreview = (setting: AccessibilitySetting) => {
  const show = useContext(PreviewContext);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) show({ ...setting, themeName: themeOf(setting) });
    // Runs before each new preview, on losing the focus and on unmounting, so that no preview
    // outlasts its settings.
    return () => show();
  }, [isFocused, setting, show]);
};

/** The settings as the member tries them out; they count when they are saved. */
export const useAccessibilitySetting = () => {
  const dispatch = useAppDispatch();
  const { goBack } = useNav();
  const saved = useAppSelector((state) => state.accessibilitySetting);
  // The saved settings are only the starting point; later changes in the store do not overwrite
  // what is being tried out.
  const [setting, setSetting] = useState(saved);
  usePreview(setting);

  /** What the device cannot keep does not count either. */
  const keep = async (chosen: AccessibilitySetting) => {
    // Must stay first and awaited: if it rejects, neither dispatch below runs.
    await setObjectAsyncStorage(storeName.accessibilitySetting, toStorage(chosen));
    dispatch(changeAccessibilitySettingAction(chosen));
    dispatch(changeTheme(themeOf(chosen)));
  };

  return {
    setting,
    change: (option: AccessibilityOption) => {
      // Computed once for state and analytics, since `setting` keeps its old value until the next
      // render. Switching dark mode on thus reports `dark_mode_active`.
      const next = toggle(setting, option);
      setSetting(next);
      const event = `${option.event}_${isOn(next, option) ? 'active' : 'inactive'}` as const;
      trackEvent(eventsAction.Accessibility[event], actionCategory.Accessibility.change_accessibility);
    },
    // Unlike a single change this is stored at once, without a press on save, and the page stays
    // open.
    resetAll: () => {
      setSetting(plainSetting);
      return keep(plainSetting);
    },
    save: async () => {
      // A rejected write leaves the page open, with the choices still in it.
      await keep(setting);
      goBack();
    },
  };
};
