import * as Application from 'expo-application';
import { Platform } from 'react-native';

import { lookUpVersion as askServer } from './storeVersion.web';

/** The version that the store offers. Apple tells it to anybody; for the other store our own server does. */
export const lookUpVersion = async (): Promise<string> => {
  if (Platform.OS !== 'ios') return askServer();
  const reply = await fetch(`https://itunes.apple.com/lookup?bundleId=${Application.applicationId}&country=us`);
  const { results } = await reply.json();
  return results[0]?.version ?? '';
};
