/*
 * Records the English of the captions and speech bubbles in signal.ts, each under its exact
 * Russian text.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Спину прямо!': 'Back straight!',
  'Вилка не та!': 'Wrong fork!',
  'Улыбку тише!': 'Smaller smile!',
  'СВЕТСКАЯ ХРОНИКА': 'SOCIETY PAGES',
  'ТЕЛЕСКОП «НЬЮЛ ИМАН»': 'NEWL IMAN TELESCOPE',
  'ПРЕДЗВЁЗДНОЕ ОБЛАКО · 100 А.Е.': 'PRESTELLAR CLOUD · 100 AU',
  'КАМ: НАБЛЮДЕНИЕ': 'CAM: CONTROL',
})
