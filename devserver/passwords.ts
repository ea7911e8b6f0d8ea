/*
 * Changes passwords in two ways. Somebody signed in gives the current password; somebody who
 * forgot it goes through three requests in order, where a code is made, then exchanged for a
 * confirmation, which the reset uses up. Both ways end in the same rules for the new password.
 */
import { members } from './data/members';
import { type Endpoints, Refusal } from './endpoints';

/** The codes that were sent, and the accounts whose code was entered: each serves once. */
const codes = new Map<number, number>();
const confirmed = new Set<number>();

/**
 * Eight characters with one digit just pass: "velmora1" does, "velmora" does not.
 */
const checkRules = (password: string) => {
  if (password.length < 8 || !/\d/.test(password)) throw new Refusal('Password is too weak');
};

export const passwords: Endpoints = {
  'POST /v2/auth/verify-information': ({ body: { email } }) => {
    const member = members.find(({ userName }) => userName === email.toLowerCase());
    if (!member) throw new Refusal('Email not found', 'E003', 'email');
    // From 100000 to 999999, so the code has six digits and no leading zero that a number would
    // lose.
    const code = Math.floor(100_000 + Math.random() * 900_000);
    codes.set(member.userId, code);
    console.log(`The code for ${email} is ${code}`);
    return { userId: member.userId };
  },
  'POST /v2/auth/validate-confirmation-code': ({ body: { confirmationCode, userId } }) => {
    if (codes.get(userId) !== confirmationCode) throw new Refusal('Wrong code', 'E003', 'confirmationCode');
    codes.delete(userId);
    confirmed.add(userId);
    return { userId };
  },
  'PUT /v2/auth/reset-password': ({ body: { userId, newPassword } }) => {
    checkRules(newPassword);
    const member = members.find((candidate) => candidate.userId === userId);
    // The rules were checked before this, so a weak password does not use up the confirmation.
    if (!member || !confirmed.delete(userId)) throw new Refusal('No code was confirmed', 'E003', 'userId');
    member.password = newPassword;
    return { userId };
  },
  'PUT /v2/users/change-password': ({ member, body: { currentPassword, password } }) => {
    if (member.password !== currentPassword) throw new Refusal('The current password is not right.');
    checkRules(password);
    member.password = password;
    return { userId: member.userId };
  },
};
