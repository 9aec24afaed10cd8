// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Засчитанные взмахи': 'Swings Counted',
  'Добавочный взмах сильнее на 5%.': 'The Extra Swing is 5% stronger.',
  'У навыка ещё 2 попытки Добавочного взмаха вполсилы.': 'The skill tries 2 more Extra Swings at half strength.',
})
