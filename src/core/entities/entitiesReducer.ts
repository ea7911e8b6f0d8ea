import type { Action, Reducer } from 'redux';

import { LOGOUT } from '@/core/store/action';

import {
  type Entities,
  type EntitiesUpdate,
  emptyEntities,
  entitiesReplace,
  entitiesUpdate,
  type Kind,
  type ListAction,
} from './entities';
import { mergeEntities, replaceEntity } from './mergeEntities';

/**
 * What a feature's own actions change in its map; the very map it was given when an action is not its own. The third
 * argument is the whole store as it was before the action.
 */
export type MapReducer<K extends Kind> = (map: Entities[K], action: Action, entities: Entities) => Entities[K];

/** The entity store, given what features change in their maps themselves. */
export const createEntitiesReducer = (mapReducers: { [K in Kind]?: MapReducer<K> }): Reducer<Entities> => {
  const names = Object.keys(mapReducers) as Kind[];
  const reduceMap = (state: Entities, name: Kind, action: Action) =>
    (mapReducers[name] as MapReducer<Kind> | undefined)?.(state[name], action, state) ?? state[name];

  const update = (state: Entities, payload: EntitiesUpdate) => {
    if (!('listActions' in payload)) return mergeEntities(state, payload);
    const apply = (merged: Entities, { name, action }: ListAction) => ({
      ...merged,
      [name]: reduceMap(merged, name, action),
    });
    return payload.listActions.reduce(apply, mergeEntities(state, payload.entitiesData));
  };

  return (state = emptyEntities, action) => {
    if (action.type === LOGOUT) return emptyEntities;
    if (action.type === entitiesUpdate.type)
      return update(state, (action as ReturnType<typeof entitiesUpdate>).payload);
    if (action.type === entitiesReplace.type) return replaceEntity(state, action as ReturnType<typeof entitiesReplace>);
    let next = state;
    for (const name of names) {
      const map = reduceMap(state, name, action);
      if (map !== state[name]) next = { ...next, [name]: map };
    }
    return next;
  };
};
