// The English of Klidryfax's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лежать! Ещё раз: ЛЕЖАТЬ! А, уже.': 'Lie down! I repeat: DOWN! Oh. You are.',
  'Открыть! Ещё раз: ОТКРЫТЬ! ...Ручка?': 'Open! I repeat: OPEN! ...A handle?',
  'Стоять! Стоит. Образцовый гражданин.': 'Halt! It halts. A model citizen.',
  'Улыбка по уставу! Ещё раз: УЛЫБКА!': 'Regulation smile! I repeat: SMILE!',
  'Поезд осмотрен, нарушений нет. Аплодисменты! Ещё раз: АПЛОДИСМЕНТЫ!':
    'Train inspected, no offences found. Applause! I repeat: APPLAUSE!',
})
