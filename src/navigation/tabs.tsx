/*
 * Builds the main tabs of the application out of the route tables. Four top-tab navigators are
 * made first and then nested, with the member's profile and settings, in one bottom-tab navigator.
 * Flags and the kind of device are read once, when the module loads, so the set of tabs stays
 * fixed while the application runs. Headers are worked out later, from the state of the
 * navigators.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { getFocusedRouteNameFromRoute, type ParamListBase, type RouteProp } from '@react-navigation/native';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';
import { device } from '@/platform/device';

import { entriesOf } from './entriesOf';
import { HeaderRightButtons } from './HeaderRightButtons';
import { MainTabBar } from './MainTabBar';
import { pages } from './routes';
import type { SidebarPage } from './routes/resourcesRoutes';
import { SubMenuTabBar } from './SubMenuTabBar';
import { TabHeader } from './TabHeader';

/**
 * `entriesOf` types each entry as any: a wrong name still fails to compile here, but the contents
 * of an entry are no longer checked. What one line does not take is passed on to the next in the
 * rest object.
 */
const { NewFeed, MyNotebook, MyTopic, MyDictionary, SuggestArticle, ...otherPages } = entriesOf(pages);
const { General, QuestionForMyEye, SocialWall, ChatList, ReferAFriend, MyProfile, Setting, ...resources } = otherPages;
const { ClinicalTrial, DunmereSupportNetwork, ZoretWarriors, TakeAction, FinancialAssistance, ReSources } = resources;

const topTabs = {
  screenOptions: { lazy: true },
  backBehavior: 'initialRoute',
  // By default the library also closes the keyboard of a screen that has just opened above the tabs.
  keyboardDismissMode: 'on-drag',
} as const;

/**
 * Back leads to the first tab, so from `MyTopic` it goes to `NewFeed`.
 */
const FeedTabs = createMaterialTopTabNavigator({
  ...topTabs,
  tabBar: (props) => <SubMenuTabBar {...props} focusedColor="newsfeed" />,
  screens: { NewFeed, MyNotebook, MyTopic, MyDictionary, SuggestArticle },
});
/**
 * When the flag is off, false is spread, which adds nothing, and `General` is the one tab.
 */
const CareTabs = createMaterialTopTabNavigator({
  ...topTabs,
  tabBar: (props) => <SubMenuTabBar {...props} focusedColor="careTab" />,
  screens: { General, ...(isGetProjectConfig(flags.projectShowQuestionForMyEyeDoctor) && { QuestionForMyEye }) },
});
const CommunityTabs = createMaterialTopTabNavigator({
  ...topTabs,
  tabBar: (props) => <SubMenuTabBar {...props} focusedColor="community" />,
  screens: { SocialWall, ChatList, ReferAFriend },
});
/**
 * The order decides where back leads: to `ClinicalTrial`, or to `DunmereSupportNetwork` where the
 * flag hides the trials.
 */
const ResourcesTabs = createMaterialTopTabNavigator({
  ...topTabs,
  tabBar: (props) => <SubMenuTabBar {...props} focusedColor="resource" />,
  screens: {
    ...(!flags.projectZoretHideClinicalTrial && { ClinicalTrial }),
    DunmereSupportNetwork,
    ZoretWarriors,
    TakeAction,
    FinancialAssistance,
    ReferAFriend,
  },
});

/**
 * Shared by Care, Community and Resources, which keep one sidebar whichever of their inner tabs is
 * open.
 */
const headerRight = () => <HeaderRightButtons page="Resource" />;

/** Each page of the feed has a sidebar of its own, but for the last one. */
const feedOptions = ({ route }: { route: RouteProp<ParamListBase> }) => {
  // The nested navigator has no state until it has first rendered, and the name is then undefined;
  // its first tab stands in until then.
  const page = getFocusedRouteNameFromRoute(route) ?? 'NewFeed';
  return {
    title: t('NEW_FEED.TITLE'),
    // On `MyTopic` the buttons get 'MyTopic'; on `SuggestArticle`, which `SidebarPage` does not
    // list, they get undefined.
    headerRight: () => <HeaderRightButtons page={page === 'SuggestArticle' ? undefined : (page as SidebarPage)} />,
  };
};

/** In a browser the keyboard would else wander through the tabs that are not shown. */
const hidden = { flex: 1, visibility: 'hidden' };

/**
 * Community and Resources exclude each other: the flag puts one or the other in third place. On a
 * tablet Resources is a single page instead of a row of tabs.
 */
export const AppTab = createBottomTabNavigator({
  tabBar: (props) => <MainTabBar {...props} />,
  backBehavior: 'initialRoute',
  // Runs for each tab's route. With Feed open, the key at `index` is Feed's, so Feed keeps its
  // normal style and Care gets `hidden`. Keys are compared because they identify a route within
  // the navigator's state.
  screenOptions: ({ navigation, route }) => {
    const { routes, index } = navigation.getState();
    return {
      header: (props) => <TabHeader {...props} />,
      sceneStyle: routes[index]?.key === route.key ? undefined : hidden,
    };
  },
  screens: {
    Feed: { screen: FeedTabs, options: feedOptions },
    Care: { screen: CareTabs, options: { title: t('CARE.TITLE'), headerRight } },
    ...(isGetProjectConfig(flags.showTabCommunity)
      ? { Community: { screen: CommunityTabs, options: { title: t('COMMUNITY.TITLE'), headerRight } } }
      : {
          Resources: {
            screen: device.isTablet ? ReSources.screen : ResourcesTabs,
            options: { title: t('RESOURCES.TITLE'), headerRight },
          },
        }),
    MyProfile,
    Setting,
  },
});
