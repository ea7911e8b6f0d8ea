import { Highlighter, type HighlighterProps } from './Highlighter';

interface Props extends Omit<HighlighterProps, 'textToHighlight' | 'searchWords' | 'isWholeWord'> {
  text: string;
  highlighText: string[];
}

/** Marks whole words: "art" is found neither in "party" nor in "Art". */
export const WordHighlighter = ({ text, highlighText, ...rest }: Props) => (
  <Highlighter {...rest} isWholeWord textToHighlight={text} searchWords={highlighText} />
);
