// The English of Veklaith's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  ИНФОРМАЦИЯ: 'INFORMATION',
  'Три маски. Один билет. Записано.': 'Three masks. One ticket. Noted.',
  'Снимок. Без спроса. Записано.': 'A photo. Unasked. Noted.',
  'Сцена. Два выхода. Записано.': 'A stage. Two exits. Noted.',
  'Вспышек двадцать. Улыбка одна, случайная. Вычеркнуто.': 'Flashes: twenty. Smiles: one, by accident. Struck out.',
})
