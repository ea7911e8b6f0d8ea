/**
 * What signs a member in: "Basic " and the Base64 of address and password, each character one byte. The server reads
 * UTF-8 where a character needs more than that.
 */
export const credentialOf = (userid: string, password: string) => {
  const text = `${userid}:${password}`;
  const isOneByteEach = [...text].every((character) => character <= '\u00ff');
  return `Basic ${btoa(isOneByteEach ? text : String.fromCharCode(...new TextEncoder().encode(text)))}`;
};
