import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

type Options = StackNavigationOptions & Pick<MaterialTopTabNavigationOptions, 'tabBarIcon'>;

/** All that is known of a feature's routes: for each name its screen, what tells two of them apart, its header. */
export type Entries<Params extends ParamListBase> = {
  [Name in keyof Params]: {
    screen: ComponentType<{ route: RouteProp<Params, Name> }> & { preload?: () => Promise<void> };
    /** What the analytics call it when that is not the route's name; nothing is reported under an empty name. */
    trackedName?: string | ((params: Params[Name]) => string);
    /** An id already open is returned to; without it a route of one name is open once. */
    getId?: (route: { params: Params[Name] }) => string;
    options?: Options | ((props: { route: RouteProp<Params, Name> }) => Options);
  };
};
