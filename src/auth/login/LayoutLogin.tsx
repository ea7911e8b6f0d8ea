import type { PropsWithChildren } from 'react';

import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './loginStyles';

interface Props extends PropsWithChildren {
  /** Leaves room for the back button, which floats above the page. */
  hasBackButton?: boolean;
  isLoading: boolean;
}

/** The frame of the signed-out pages: white in every theme, its content in the middle. */
export function LayoutLogin({ hasBackButton, isLoading, children }: Props) {
  const color = useColor('default');
  return (
    <>
      <SafeView
        scrollAble
        edges={['top', 'left', 'right', 'bottom']}
        scrollViewProps={{ contentContainerStyle: [styles.page, hasBackButton && styles.belowBackButton] }}
        style={{ backgroundColor: color.white }}
      >
        {children}
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}
