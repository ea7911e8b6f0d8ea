import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';

import type { NotificationRegistration } from '@/core/session/app';
import type { PushMessage } from '@/platform/push';

/** Whose messages go to each token. */
const devices = new Map<string, number>();

export const registerDevice = (userId: number, { registrationToken }: NotificationRegistration) => {
  devices.set(registrationToken, userId);
  return {};
};
export const forgetDevice = ({ registrationToken }: NotificationRegistration) => {
  devices.delete(registrationToken);
  return {};
};
export const devicesOf = (userId: number) =>
  [...devices].filter(([, owner]) => owner === userId).map(([token]) => token);

type Send = (event: 'receive' | 'tap', message: PushMessage) => void;
const open = new Map<string, Set<Send>>();

/** Sends a message to all devices of a member, as if it had been tapped there if so wished. Gives their number. */
export const deliver = (userId: number, message: PushMessage, isTapped = false) => {
  const reached = devicesOf(userId).flatMap((token) => [...(open.get(token) ?? [])]);
  for (const send of reached) send(isTapped ? 'tap' : 'receive', message);
  return reached.length;
};

/** Plays the messaging service for browsers: each listens here with its token. */
export const pushMessages = new Hono().get('/dev/push/:token', (context) =>
  streamSSE(context, async (stream) => {
    const token = context.req.param('token');
    const send: Send = (event, message) => void stream.writeSSE({ event, data: JSON.stringify(message) });
    open.set(token, (open.get(token) ?? new Set()).add(send));
    await stream.writeSSE({ event: 'ready', data: '' });
    await new Promise<void>((done) => stream.onAbort(done));
    open.get(token)?.delete(send);
  }),
);
