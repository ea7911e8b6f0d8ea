/*
 * Plays whole question cards against the development server, with a real store, and checks both
 * what the member sees and which requests go out. The store is created and signed in once and
 * shared by the tests, while the recorded calls are cleared before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { getObjectAsyncStorage, storeName } from '@/core/session/storage';
import { createAppStore } from '@/core/start/createAppStore';
import { OverlayHost } from '@/platform/Overlay';

import { questions } from '../../../devserver/data/questions';
import { runDevServer, signIn } from '../../../devserver/testing';
import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { CardQuestion } from './CardQuestion';

runDevServer();
const store = createAppStore();
const onClose = jest.fn();
/**
 * A spy without an implementation of its own lets the calls through, so requests are recorded and
 * still answered.
 */
const request = jest.spyOn(globalThis, 'fetch');

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const submit = () => screen.getByRole('button', { name: 'Submit' });
/**
 * The text has to be the beginning of a question in the server's data; the first that fits is
 * shown.
 */
const show = (text: string) => {
  const question = questions.find((candidate) => candidate.question.startsWith(text)) as FeedQuestion;
  render(
    <Provider store={store}>
      <CardQuestion question={question} onClose={onClose} />
      <OverlayHost />
    </Provider>,
  );
};
/**
 * Turns each recorded request into its path after /polling/ and its parsed body. A request without
 * a JSON body would make the parsing throw, so this suits only tests where each one has a body.
 */
const sent = () =>
  request.mock.calls.map(([url, options]) => [String(url).split('/polling/')[1], JSON.parse(String(options?.body))]);

beforeAll(() => signIn(store));
// Clears the calls but keeps the implementations. It runs after the sign-in, whose requests are
// therefore not counted.
beforeEach(() => jest.clearAllMocks());

test('an answer in own words stays when it is refused, and the next try shows the results', async () => {
  show('What reminds you');
  press('Other');
  // Choosing the option for own words is not enough while its field is empty.
  expect(submit()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Input Other'), 'refuse me');
  fireEvent.press(submit());
  expect(await screen.findByText('We could not take your answer')).toBeVisible();
  // A refused answer leaves no string in the storage; the check at the end finds one after the
  // accepted answer.
  expect(await getObjectAsyncStorage(storeName.localUniqueStringNewFeed)).toBeUndefined();

  fireEvent.changeText(screen.getByDisplayValue('refuse me'), 'My dog');
  fireEvent.press(submit());
  expect(await screen.findByText('53.49%')).toBeVisible();
  expect(screen.getByLabelText('Other: 6.98%')).toBeVisible();
  // Index 0 is the refused try, so the accepted one is at 1.
  expect(sent()[1]).toEqual([
    'popup-card/answer/v1',
    { questionId: 1, questionCard: '', answer: 'Other', otherAnswer: 'My dog' },
  ]);
  expect(await getObjectAsyncStorage(storeName.localUniqueStringNewFeed)).toMatch(/^[\da-f-]{36}$/);
});

test('several answers go out together, in the order of the question', async () => {
  show('Which other conditions');
  for (const name of ['Other', 'Asthma', 'Diabetes']) press(name);
  fireEvent.changeText(screen.getByLabelText('Input Other'), 'Gout');
  // The second press takes Asthma off again, while the words written for Other stay. Other was
  // pressed first but goes out last, since the list follows the order of the options.
  press('Asthma');
  fireEvent.press(submit());
  await screen.findByText('52.87%');
  expect(screen.getByText('This is how the community responded:')).toBeVisible();
  const [[path, list]] = sent() as [[string, object[]]];
  expect(path).toBe('poll-card-pos/answer/v1');
  expect(list).toMatchObject([
    { answer: 'Diabetes', otherAnswer: '', isOtherAnswer: false, postType: 2 },
    { answer: 'Other', otherAnswer: 'Gout', isOtherAnswer: true, postType: 2 },
  ]);
});

test('a fact and a reminder are done with one tap, which leads where it says', async () => {
  const browser = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  show('You blink');
  press('Close card question');
  // Renders a second card; from here on screen means this one.
  show('Somebody in the community');
  press('Read our guide');
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(browser).toHaveBeenCalledWith('https://example.org/guide');
  // Closing the fact is sent as well, but its body has no answer, hence the undefined.
  expect(sent().map(([, { answer }]) => answer)).toEqual([undefined, 'Read our guide']);
});
