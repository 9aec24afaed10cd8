// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Удар по группе': 'Group Strike',
  'Удар по всем': 'Strike on All',
  Подмога: 'Backup',
  'Следующий приём врага известен.': "The enemy's next move is known.",
  'О тяжёлом ударе Тутуврак предупредит и даст щит.': 'Thutuvrak will warn of a heavy blow and give a shield.',
})
