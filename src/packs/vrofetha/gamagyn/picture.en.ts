// The English of Gamagyn's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Окно в приюте': 'A Window in the Shelter',
  'Койка номер девять': 'Bed Number Nine',
  'До тётки была одна зима в приюте. Койка у самого окна.':
    'Before the aunt there was one winter in a shelter. A bed by the window.',
  'Казённое одеяло': 'Borrowed Blanket',
  'Там всё давали даром и всё могли забрать. Даже одеяло.':
    'Everything there was free, and could be taken back. Even the blanket.',
  'Закат в окне': 'Sunset in the Window',
  'В четыре в окно приходил солнечный зайчик. Его забрать не могли.':
    'At four a spot of sun came in by the window. That they could not take.',
  'Зайчик на стене': 'The Spot on the Wall',
  'Она ловила его стаканом и сдавала соседкам. Минута — конфета.':
    'She caught it in a glass and hired it out. One sweet a minute.',
  'Подоконник в аренду': 'Windowsill for Hire',
  'Теперь приют получает конверты: «За аренду окна, с процентами».':
    'Now the shelter gets envelopes: "For hire of window, with interest."',
  'Рабочий стакан': 'The Working Glass',
  'Вот куда уходят гонорары. Условие одно: стакан не убирать.':
    'So that is where the fees go. On one condition: the glass stays put.',
})
