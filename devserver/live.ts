import { members } from './data/members';
import { type Endpoints, Refusal } from './endpoints';
import { write } from './realtime/documents';

export const live: Endpoints = {
  'POST /v2/chat/get-token-login-firebase': ({ member }) => `realtime.${member.userId}`,

  /** Changes realtime documents: curl localhost:8081/dev/realtime -d '{ "recommendations/1": { "at": 1 } }' */
  'POST /dev/realtime': ({ body }) => {
    write(body);
    return Object.keys(body);
  },
  /** Blocks an account: curl localhost:8081/dev/ban -d '{ "userId": 1 }', and lifts it with "banned": false. */
  'POST /dev/ban': ({ body: { userId, banned = true } }) => {
    const member = members.find((one) => one.userId === userId);
    if (!member) throw new Refusal(`There is no member ${userId}`);
    member.banned = banned;
    if (banned) write({ 'events/banned': { userId } });
    return { userId, banned };
  },
};
