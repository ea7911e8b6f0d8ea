/*
 * Checks how a server reply becomes either data or an error, and which words the member reads for
 * a refusal. Replies are plain resolved promises, so no request is sent.
 */
import { type ApiReply, handleApiResolve, handleFunction, type ObjectError } from './apiResult';
import { checkAndRenderMessageError } from './errorTexts';

const reply = (part: Partial<ApiReply>) => Promise.resolve({ status: 'OK', ...part });

test('a reply fails by its status, its data or an error record anywhere in it', async () => {
  // Data comes first here, so an error text also proves that no data was handed on.
  const judge = async (part: Partial<ApiReply>) => {
    const { data, err } = await handleApiResolve(reply(part));
    return data ?? err?.message;
  };
  expect(await judge({ data: [1] })).toEqual([1]);
  expect(await judge({ data: { objectError: { errorDescription: 'Taken' } } })).toBe('Taken');
  for (const part of [{ data: 0 }, {}, { status: 'ERROR', data: [1] }])
    expect(await judge(part)).toBe('Error Undefined');
  // Unlike `handleApiResolve`, `handleFunction` lets a falsy answer such as a count of 0 through.
  expect(await handleFunction(reply({ data: 0 }))).toEqual({ data: 0 });
});

// 'constructor' is a name that plain objects inherit, yet it must count as having no text of ours.
test.each<[ObjectError, string]>([
  [{ errorCode: 'E004', fieldName: 'userName', value: 'june' }, 'UserName (june) already exists'],
  [{ errorCode: 'E001', fieldName: 'constructor', errorDescription: 'No such field' }, 'No such field'],
  [{ errorCode: 'E999', errorDescription: 'Unknown exception' }, 'Unknown exception'],
  [{ errorCode: 'E777', errorDescription: 'Stack trace' }, 'Something went wrong'],
])('the refusal %j reads "%s"', async (objectError, text) => {
  const { err } = await handleFunction(reply({ objectError }), checkAndRenderMessageError);
  expect(err?.message).toBe(text);
});
