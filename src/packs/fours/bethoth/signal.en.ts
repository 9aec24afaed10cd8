/*
 * Gives the English for the stamp, captions and diary lines of Bethoth's television spots.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  КАРА: 'GUILTY',
  'ВЕРДИКТ ВЫНЕСЕН': 'THE VERDICT IS IN',
  'Три допроса. Молчали.': 'Three hearings. Silence.',
  'Сказать сестрице:': 'Must tell my sister:',
  'над гротом есть небо': 'the grotto has a sky',
  ДНЕВНИК: 'THE DIARY',
})
