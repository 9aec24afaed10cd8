// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Восстанавливает HP, когда по герою бьют.': 'Restores HP when the hero is struck.',
  'Осталось раз: 2.': 'Times left: 2.',
})
