import { useEffect, useRef, useState } from 'react';

import { useAppDispatch } from '@/core/store/hooks';

import { searchLocation } from '../member/myProfileActions';
import type { PlaceSuggestion } from '../member/myProfileTypes';

/** After so many characters a place is searched, when the member has paused for a moment. */
const enoughCharacters = 3;
const pause = 300;

/** Searches places as the member types; one that is written out exactly is chosen by itself. */
export const useLocationSearch = (choose: (place: PlaceSuggestion) => void) => {
  const dispatch = useAppDispatch();
  const [places, setPlaces] = useState<PlaceSuggestion[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const find = (searchName: string) => {
    const onSuccess = (found: PlaceSuggestion[]) => {
      setPlaces(found);
      // The server decides with the order of its fields what counts as written out.
      const exact = found.find((place) => Object.values(place)[0] === searchName);
      if (exact) choose(exact);
    };
    dispatch(searchLocation({ searchName, onSuccess }));
  };
  const search = (text: string) => {
    clearTimeout(timer.current);
    if (text.length >= enoughCharacters) timer.current = setTimeout(find, pause, text);
  };
  return { places, search };
};
