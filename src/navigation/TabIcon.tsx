/*
 * Draws the icon of a navigation tab, either plainly in the menu bar's colour or on a coloured
 * disc. The tab's name picks both the drawing function and, in editions that have them, the disc;
 * theme and accessibility setting then decide which form is used. The community tab also carries a
 * badge, which asks for its count itself and reads it from the store.
 */
import { StyleSheet, View } from 'react-native';

import { getCountNewPostCommunity } from '@/community/wall/socialWallActions';
import { functionByProject } from '@/core/config/editions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useMount } from '@/ui/hooks/useMount';
import { Drawing } from '@/ui/icons/Drawing';
import { Icon } from '@/ui/icons/Icon';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import type { palette } from '@/ui/theme/palette';
import { useColor } from '@/ui/theme/useColor';

import { CountBadge } from './CountBadge';

/**
 * Returns a drawing function for a pair of icon names, so that colour and focus can be supplied at
 * render time.
 */
const glyph = (plain: string, focused: string) => (color: string, isFocused: boolean) => (
  <Icon name={isFocused ? focused : plain} size={27} color={color} />
);

/**
 * These are plain functions, not components: `TabIcon` calls them with the colour that suits the
 * chosen form.
 */
const icons: Record<string, (color: string, isFocused: boolean) => React.ReactNode> = {
  // Has no second drawing for the focused state, so colour alone shows it.
  Feed: (color) => <Drawing name="newFeed" width={25} height={25} color={color} />,
  Care: glyph('heart', 'heart-fill'),
  // The badge is positioned against the view that `TabIcon` puts around the icon.
  Community: (color, isFocused) => (
    <>
      {glyph('users', 'users-fill')(color, isFocused)}
      <CommunityBadge />
    </>
  ),
  Resources: (color) => <Drawing name="resourcesIcon" width={32} height={25} color={color} />,
  MyProfile: glyph('user', 'user-fill'),
  Setting: glyph('list-bold', 'list-bold'),
};

/** Each tab's own colour, in editions whose icons stand on discs. */
const discs = functionByProject<Partial<Record<string, keyof typeof palette>>>({
  base: {},
  ZORET: {
    Feed: 'greenRico',
    Care: 'pinkCare',
    Resources: 'yellowLightning',
    MyProfile: 'blueEndeavour',
    Setting: 'orangeTangerine',
  },
});

export function TabIcon({ name, isFocused }: { name: string; isFocused: boolean }) {
  const color = useColor();
  // A transparent value here is what lets the disc be drawn; with another colour the icon is drawn
  // plainly in it.
  const ink = isFocused ? color.bottomMenuBarIconSelectedColor : color.bottomMenuBarIconUnSelectedColor;
  const isHighlighted = useHighlightLinks('NAVIGATION_LINK');
  // A name without an entry gives undefined, and the optional call then leaves the view empty.
  const draw = icons[name];
  const disc = discs[name];
  // The dark theme has no discs: there the icons have colours. Nor has a tab that stands out as a whole.
  if (!disc || isHighlighted || ink !== color.transparent) return <View>{draw?.(ink, isFocused)}</View>;
  // Focus swaps the two colours. A focused `Care` in ZORET has a `pinkCare` disc with a
  // `grayAthens` icon; unfocused it is the other way round.
  const [ground, sign] = isFocused ? [color[disc], color.grayAthens] : [color.grayAthens, color[disc]];
  return <View style={[styles.disc, { backgroundColor: ground }]}>{draw?.(sign, isFocused)}</View>;
}

/** New posts and unread messages together. */
function CommunityBadge() {
  const dispatch = useAppDispatch();
  // Three new posts and two unread messages show as 5.
  const count = useAppSelector(({ socialWall }) => socialWall.countNewPostCommunity + socialWall.countUnreadMessage);
  // Requested once, on mounting; later changes reach the badge through the store.
  useMount(() => dispatch(getCountNewPostCommunity()));
  return <CountBadge count={count} above99="+99" style={styles.badge} />;
}

/**
 * The negative offsets push the badge beyond the icon's upper corner, and `end` moves it to the
 * other side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  badge: { top: -6, end: -8 },
});
