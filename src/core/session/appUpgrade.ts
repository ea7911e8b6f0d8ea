import { device } from '@/platform/device';

/** What some replies tell beside their subject: whether this version still serves, and what to search for first. */
export interface AppUpgradeInfo {
  msgUpgradeApp: string;
  /** This version must be replaced. */
  upgradeApp: boolean;
  title: string;
  suggestions: string[];
  onboardingPollId: number;
}

export const extractAppUpgradeInfo = (data?: Partial<AppUpgradeInfo>): AppUpgradeInfo => ({
  msgUpgradeApp: (data?.msgUpgradeApp ?? '').replaceAll('{{app_name}}', device.applicationName),
  upgradeApp: data?.upgradeApp ?? false,
  title: data?.title ?? '',
  suggestions: data?.suggestions ?? [],
  onboardingPollId: data?.onboardingPollId ?? -1,
});
