import type { SocialType } from '@/auth/session/loginTypes';

import { members } from './members';

/** The people who have an account at each of the services. */
const people = [
  { id: 'june', title: 'June Abernathy, a member', email: 'june.abernathy@example.org', displayName: 'June Abernathy' },
  { id: 'nora', title: 'Nora Lindqvist, new here', email: 'nora.lindqvist@example.org', displayName: 'Nora Lindqvist' },
  { id: 'walt', title: 'Walt Pemberton, new here, gives no address', email: '', displayName: 'Walt Pemberton' },
];

/** The field of a member that holds the number of the account. */
const idField = { facebook: 'facebookId', google: 'googleId', apple: 'appleId' } as const;

/** A service's accounts; the token proves one to the server, as the service's own token does. */
export const accountsOf = (type: SocialType) =>
  people.map((person) => ({ ...person, idField: idField[type], token: `${type}.${person.id}` }));

type OutsideAccount = ReturnType<typeof accountsOf>[number];

/** Whose account it is: the member who signed up with it, or who has its address. */
export const memberOfAccount = ({ idField, id, email }: OutsideAccount) =>
  members.find((member) => member[idField] === id || member.userName === email);
