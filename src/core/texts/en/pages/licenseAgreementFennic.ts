import { maker } from '@/core/config/maker';

import { licenseAgreement } from './licenseAgreement';

/** On Android the Fennic edition has a name of its own. */
export const licenseAgreementFennic = {
  LICENSE_AGREEMENT_FENNIC: {
    ...licenseAgreement.LICENSE_AGREEMENT,
    MESSAGE_HEADER_ANDROID_FENNIC: `This agreement is between you and ${maker.name} It says how you may use the Velmora for Fennic application and what you can expect from it.`,
    TERM_1_ANDROID_FENNIC:
      'This agreement starts when you first use Velmora for Fennic. It lasts until you or we end it.',
  },
} as const;
