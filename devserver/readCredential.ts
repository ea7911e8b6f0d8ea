/** Address and password; the application sends UTF-8 only where a character needs more than one byte. */
export const readCredential = (authorization: string) => {
  const bytes = Buffer.from(authorization.replace('Basic ', ''), 'base64');
  const text = bytes.toString('utf8');
  const [userName = '', ...password] = (text.includes('\ufffd') ? bytes.toString('latin1') : text).split(':');
  return { userName, password: password.join(':') };
};
