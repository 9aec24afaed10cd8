// The English of Gamagyn's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Окно в приюте': 'A Window in the Shelter',
  'Койка номер девять': 'Bed Number Nine',
  'До тётки была одна зима в приюте. Койка у самого окна.':
    'Before the aunt there was one winter in a shelter. A bed by the window.',
  'Казённый заяц': 'Borrowed Hare',
  'Там всё давали даром и всё могли забрать. Даже зайца.': 'Everything there was free, and could be taken back. Even the hare.',
  'Четыре часа': "Four O'Clock",
  'В четыре приходил другой зайчик, солнечный. Его забрать не могли.':
    'At four a spot of sun came hopping in. That one they could not take.',
  'Первая выручка': 'First Takings',
  'Она ловила его стаканом и сдавала соседкам. Минута — конфета.':
    'She caught it in a glass and hired it out. One sweet a minute.',
  'Розовый конверт': 'Pink Envelope',
  'Теперь приют получает конверты: «За аренду окна, с процентами».':
    'Now the shelter gets envelopes: "For hire of window, with interest."',
  'Рабочий стакан': 'The Working Glass',
  'Вот куда уходят гонорары. Условие одно: стакан не убирать.':
    'So that is where the fees go. On one condition: the glass stays put.',
})
