import { Image } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { t } from '@/core/texts/translate';
import { BANNER_LOGIN } from '@/ui/media/images';

import { styles } from './loginStyles';

const label = functionByProject({
  base: undefined,
  Ostrel: `${t('DASHBOARD_LOGIN.WELCOME_COMMUNITY')} ${t('DASHBOARD_LOGIN.PARTNER_ORGANISATION')}`,
});

/** The edition's name and sign at the head of the signed-out pages. */
export const VelmoraBanner = () => (
  <Image source={BANNER_LOGIN} resizeMode="contain" style={styles.banner} accessible={!!label} aria-label={label} />
);
