/*
 * Lets the member choose how to share an article and then start that way of sharing.
 * `useShareArticle` holds the choice and offers `share`; while that is undefined, the button is
 * disabled.
 */
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage, formTitle } from '@/ui/styles/formPage';
import { TextCustom } from '@/ui/text/TextCustom';

import { ShareOptionList } from './ShareOptionList';
import { useShareArticle } from './useShareArticle';

export default function ShareArticleScreen({ route: { params } }: ScreenProps<'ShareArticle'>) {
  const { options, way, setWay, isLoading, share } = useShareArticle(params);
  // Serves as the visible heading and as the spoken name of the option group, so the two agree.
  const question = t('SHARE_LIBRARY.HOW_TO_SHARE');
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <TextCustom role="heading" font="fontBold" style={formTitle}>
          {question}
        </TextCustom>
        <ShareOptionList label={question} options={options} selected={way} onSelected={setWay} />
        <ButtonCustom secondary title={t('GLOBAL.SHARE')} disabled={!share} onPress={share} />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}
