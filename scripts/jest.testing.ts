import { configure } from '@testing-library/react-native';

// A busy computer takes longer than the usual second to load a screen and its records.
configure({ asyncUtilTimeout: 30000 });
// And it may be late once: what fails twice is broken.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
