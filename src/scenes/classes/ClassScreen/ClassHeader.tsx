/*
 * Chooses between four bars by two flags: isCentred picks the pair, and changesBatch picks the one
 * of that pair that offers another batch. BatchHeader gets only the title and isGuest; the other
 * three share the title and the way back.
 */
import { useNavigation } from '@react-navigation/native';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { ToolBarNew } from '@/components/bars/ToolBarNew';

import type { Header } from './pages';
import { ToolBarMainYoga } from './ToolBarMainYoga';
import { BatchHeader } from '../shared/BatchHeader';
import { useBatchChange } from '../shared/useBatchChange';

/** The bar over a class screen. */
export function ClassHeader({ title, isCentred, changesBatch, isGuest }: Header & { isGuest: boolean }) {
  const navigation = useNavigation();
  // Called even when no batch can be changed, because a hook may not depend on a condition.
  const changeBatch = useBatchChange(isGuest);
  const bar = { titleName: title, onLeftImagePress: navigation.goBack };

  if (!isCentred)
    return changesBatch ? <BatchHeader title={title} isGuest={isGuest} /> : <ToolBarNew {...bar} />;
  return changesBatch ? (
    <ToolBarMainYoga {...bar} leftImage={pictures.ic_back} onRightSecondImagePress={changeBatch} />
  ) : (
    <ToolBarMain {...bar} leftImage={pictures.ic_back} />
  );
}
