/*
 * Holds the table of accessibility options and the rules for reading and switching them. Each
 * entry names a key of the setting and its value when on; the value when off comes from
 * `plainSetting`, so both must be kept in step.
 */
import type { AccessibilitySetting } from '@/ui/theme/accessibilitySetting';
import { fontDyslexia, fontFamily } from '@/ui/theme/fonts';

/** How everybody reads who has chosen nothing. */
export const plainSetting: AccessibilitySetting = {
  contrast: 1,
  highlightLink: 1,
  isHighlightLinks: false,
  textSpacing: 0,
  fontFamily,
};

/** What can be switched on, and what the analytics call it. */
export const accessibilityOptions = [
  { key: 'contrast', title: 'ACCESSIBILITY.DARK_MODE', on: 2, event: 'dark_mode' },
  { key: 'highlightLink', title: 'ACCESSIBILITY.HIGHLIGHT_LINK', on: 2, event: 'highlight_links' },
  { key: 'textSpacing', title: 'ACCESSIBILITY.TEXT_SPACING', on: 1.5, event: 'text_spacing' },
  { key: 'fontFamily', title: 'ACCESSIBILITY.DYSLEXIA_FRIENDLY', on: fontDyslexia, event: 'dyslexia_friendly' },
] as const;

export type AccessibilityOption = (typeof accessibilityOptions)[number];

/** What was never touched is 0. */
export const isOn = (setting: AccessibilitySetting, { key }: AccessibilityOption) =>
  setting[key] !== 0 && setting[key] !== plainSetting[key];

export const toggle = (setting: AccessibilitySetting, option: AccessibilityOption): AccessibilitySetting => {
  // Text spacing goes from 0 to 1.5 and back to 0. An untouched contrast of 0 counts as off and
  // becomes 2.
  const next = { ...setting, [option.key]: isOn(setting, option) ? plainSetting[option.key] : option.on };
  // Derived anew on each toggle, so that the flag cannot drift from `highlightLink`.
  return { ...next, isHighlightLinks: next.highlightLink === 2 };
};
