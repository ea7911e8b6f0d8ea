import { createAction, payload } from '@/core/store/action';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { createSliceReducer } from '@/core/store/reducer';

/** Without a text nothing is kept any more. */
const keepDraft = createAction('KEEP_DRAFT', payload<{ place: string; text?: string }>());

type Drafts = Record<string, string | undefined>;
const initial: Drafts = {};

/** What the member has typed and the server does not have yet, by the place where it belongs. */
export const drafts = createSliceReducer(initial, (on) => {
  on(keepDraft, (_, { payload: { place, text } }): Drafts => ({ [place]: text }));
});

interface TextField {
  onChangeText: (text: string) => void;
}

/**
 * The words of a field that outlive its page, until `forget` says that they have arrived:
 * `useForm({ initial: { note: draft ?? '' }, … })`, `<InputCustom {...keep(form.field('note'))} />`.
 */
export const useDraft = (place: string) => {
  const dispatch = useAppDispatch();
  return {
    draft: useAppSelector((state) => state.drafts[place]),
    keep: <Field extends TextField>(field: Field): Field => ({
      ...field,
      onChangeText: (text: string) => {
        field.onChangeText(text);
        dispatch(keepDraft({ place, text }));
      },
    }),
    forget: () => dispatch(keepDraft({ place })),
  };
};
