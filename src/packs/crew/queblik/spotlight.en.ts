// The English of Queblik's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Полбусины за три. Вторые за семь.': 'Half a bead is three. The other half, seven.',
  'Бег бесплатный! Догнать — триста!': 'Running is free! Catching me is three hundred!',
  'Подмигивание входит в счёт.': 'The wink is on the bill.',
  'Автограф бесплатно. Ручка двадцать. Чернила отдельно.': 'Autographs are free. The pen is twenty. Ink is extra.',
})
