import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз.': 'One.',
  'ФИНАЛ ТУРНИРА': 'THE GRAND FINAL',
  'КУЛАЧНЫЙ РИНГ БРИГЕВРО': 'BRIGEVRO FIST RING',
  'ДЕРЖИ КУЛАК ВОТ ТАК!': 'HOLD YOUR FIST LIKE SO!',
})
