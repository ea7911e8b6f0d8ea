/*
 * Builds the settings menu as plain data: sections of entries, each with its text, its icon, what
 * tracking needs and the function that a press runs. The edition flags are read once, when the
 * module loads. The translated texts are looked up on each call of settingsMenu, so a caller that
 * keeps the result also keeps its language.
 */
import { api } from '@/core/config/api';
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { openLinkInBrowser } from '@/platform/openLink';
import { webUrl } from '@/services/links/linkTable';
import { openLink } from '@/services/links/openLink';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import type { TrackedEvent } from '@/ui/buttons/trackPress';

export interface SettingsMenuEntry extends TrackedEvent {
  text: string;
  icon: string;
  /** What the analytics call it. */
  eventLabel?: string;
  /** What a press opens; a screen if nothing is said. */
  opens?: 'web' | 'popup' | 'signIn';
  role?: 'link';
  /**
   * This does the work of a press, while opens merely describes it; the two have to be changed
   * together.
   */
  onPress: () => void;
}

interface SettingsMenuSection {
  /**
   * The first section of the menu has none.
   */
  title?: string;
  entries: SettingsMenuEntry[];
}

/**
 * Worked out on import, so a configuration that changes later does not reach the menu.
 */
const hasAccessibility = isGetProjectConfig(flags.projectShowAccessibilitySetting);
/**
 * The flag hides the guidelines, hence the negation: an edition where it is off shows them.
 */
const hasGuidelines = !isGetProjectConfig(flags.projectHideCommunityGuide);

const accessibility = (): SettingsMenuEntry => ({
  text: t('SETTING.ACCESSIBILITY'),
  icon: 'eye-slash',
  eventAction: eventsAction.Settings.accessibility_click,
  eventCategory: actionCategory.Settings.accessibility_click,
  eventLabel: 'accessibility',
  onPress: () => navigate('AccessibilitySetting'),
});

/**
 * Its text is not translated, so one constant object serves every call, where its neighbours need
 * a function.
 */
const resetRate: SettingsMenuEntry = {
  text: 'Reset rate the app (test)',
  icon: 'ios-build',
  eventLabel: 'Reset rate in app (test)',
  onPress: () => navigate('ResetRateInApp'),
};

const guidelines = (): SettingsMenuEntry => ({
  text: t('SETTING.COMMUNITY_GUIDELINE'),
  icon: 'users',
  eventLabel: 'community guidelines',
  role: 'link',
  onPress: () => navigate('CommunityGuideline'),
});

const supportEntries = (): SettingsMenuEntry[] => [
  {
    text: t('SETTING.REPORT_A_PROBLEM'),
    icon: 'headphones',
    role: 'link',
    onPress: () => navigate('ReportBug'),
  },
  {
    text: t('SETTING.VELMORA_FAQ'),
    icon: 'flag',
    eventLabel: 'faq',
    opens: 'web',
    role: 'link',
    onPress: () => openLink(webUrl.vlmFaq),
  },
];

/**
 * Optional entries are spread in as a list of none or one, so an absent one leaves no hole. A test
 * build with guidelines has six entries; a production build whose edition hides them has four. The
 * order here is the order in the menu.
 */
const aboutEntries = (): SettingsMenuEntry[] => [
  {
    text: t('SETTING.ABOUT_US'),
    icon: 'identification-badge',
    eventLabel: 'about us',
    opens: 'web',
    role: 'link',
    onPress: () => openLink(webUrl.aboutUs),
  },
  {
    text: t('SETTING.RATE'),
    icon: 'star',
    eventLabel: 'rate the app',
    opens: 'web',
    role: 'link',
    onPress: () => openLinkInBrowser(webUrl.rateAppLink),
  },
  ...(api.isProduction ? [] : [resetRate]),
  ...(hasGuidelines ? [guidelines()] : []),
  {
    text: t('SETTING.LICENSE_AGREEMENT'),
    icon: 'bookmarks',
    eventLabel: 'EULA',
    role: 'link',
    onPress: () => navigate('LicenseAgreement'),
  },
  {
    text: t('SETTING.PRIVACY_POLICY'),
    icon: 'shield-check',
    eventLabel: 'privacy policy',
    role: 'link',
    onPress: () => navigate('PrivacyPolicy'),
  },
];

/** The settings menu of this edition, but for what ends the session. */
export const settingsMenu = (): SettingsMenuSection[] => [
  {
    entries: [
      ...(hasAccessibility ? [accessibility()] : []),
      {
        text: t('SETTING.NOTIFICATIONS'),
        icon: 'bell',
        eventLabel: 'Notifications',
        onPress: () => navigate('NotificationSettings'),
      },
    ],
  },
  { title: t('SETTING.SUPPORT'), entries: supportEntries() },
  { title: t('SETTING.ABOUT'), entries: aboutEntries() },
];
