import { Image } from 'react-native';

import { useIconColors } from './useIconColors';

interface Props {
  source: number;
  size: number;
  color: string;
}

/** A picture of a single shape, drawn in one colour as icons are. */
export function ImageIcon({ source, size, color }: Props) {
  const { color: tintColor } = useIconColors(color);
  return <Image aria-hidden source={source} tintColor={tintColor} style={{ width: size, height: size }} />;
}
