import { View } from 'react-native';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { Drawing } from '@/ui/icons/Drawing';
import { Icon } from '@/ui/icons/Icon';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './questionCardStyles';
import type { CardQuestionType } from './questionCardTables';

const chart = { name: 'chart', width: 45, height: 45 } as const;
const drawings = {
  multi: chart,
  fact: { name: 'resources', width: 42, height: 21 },
  // Editions with accessibility settings have a sign of their own for the scale.
  scale: isGetProjectConfig(flags.projectShowAccessibilitySetting)
    ? ({ name: 'userWifi', width: 40, height: 30 } as const)
    : chart,
} as const;

/** The sign of a kind of card, white on its coloured head. */
export function QuestionIcon({ type = 'multi' }: { type?: CardQuestionType }) {
  const { white } = useColor();
  return (
    <View style={styles.icon}>
      {type === 'reminder' ? (
        <Icon name="ios-heart" size={30} color={white} />
      ) : (
        <Drawing {...drawings[type]} color={white} />
      )}
    </View>
  );
}
