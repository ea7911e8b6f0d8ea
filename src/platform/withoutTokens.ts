/** A copy of a report's part in which no address carries what would open the member's session. */
export const withoutTokens = <Part>(part: Part): Part =>
  part && JSON.parse(JSON.stringify(part).replace(/\b(refreshToken|sessionToken)=[^&#"\s]*/g, '$1=…'));
