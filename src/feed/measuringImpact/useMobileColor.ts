import { useAccessibility } from '@/ui/theme/accessibilitySetting';

interface Colored {
  mobileLightColor: string;
  mobileDarkColor: string;
}

/** Gives the colour that the server wants for a part of the poll under the member's theme; it may be empty. */
export const useMobileColor = () => {
  const isDark = useAccessibility().themeName === 'darkTheme';
  return ({ mobileLightColor, mobileDarkColor }: Colored) => (isDark ? mobileDarkColor : mobileLightColor);
};
