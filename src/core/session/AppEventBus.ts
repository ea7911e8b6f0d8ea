import { useEffect } from 'react';

/** What screens tell each other that stands in no slice, and what comes along. */
interface Events {
  /** A screen with videos lost sight (true) or has it again (false). */
  EVENT_NOTIFY_PAUSE_VIDEO: boolean;
  /** A member was blocked or reported: lists that show them load again. -1 when nobody knows who. */
  EVENT_BLOCK_USER: number;
  /** The other one in the open chat room has blocked this member, or was banned. */
  EVENT_BLOCK_USER_CHAT: undefined;
}
type Listener<Name extends keyof Events> = (value: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
  EVENT_NOTIFY_PAUSE_VIDEO: new Set(),
  EVENT_BLOCK_USER: new Set(),
  EVENT_BLOCK_USER_CHAT: new Set(),
};

const notify = <Name extends keyof Events>(name: Name, value: Events[Name]) => {
  for (const listener of [...listeners[name]]) listener(value);
};

export const AppEventBus = {
  /** Gives the function that ends it. */
  addListener: <Name extends keyof Events>(name: Name, listener: Listener<Name>) => {
    listeners[name].add(listener);
    return () => void listeners[name].delete(listener);
  },
  notifyForcePauseVideo: (isPaused: boolean) => notify('EVENT_NOTIFY_PAUSE_VIDEO', isPaused),
  notifyBlockUser: (userId = -1) => notify('EVENT_BLOCK_USER', userId),
  notifyBlockChatUser: () => notify('EVENT_BLOCK_USER_CHAT', undefined),
};

/** Listens as long as the component is shown: useAppEvent('EVENT_BLOCK_USER', reload). */
export const useAppEvent = <Name extends keyof Events>(name: Name, listener: Listener<Name>) => {
  // Anew for every drawing, so that the listener sees what is shown.
  useEffect(() => AppEventBus.addListener(name, listener));
};
