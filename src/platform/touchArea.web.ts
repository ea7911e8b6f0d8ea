import type * as native from './touchArea';

/** `PageStyle` does it for the whole page. */
export const useTouchArea = () => ({}) as ReturnType<typeof native.useTouchArea>;
