// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Живой Зеквекс: ход раньше': 'Living Zequex: earlier turn',
  'Засада! Враги атакуют первыми.': 'Ambush! The enemies strike first.',
  'Удар первым!': 'First strike!',
  Ослабление: 'Weaken',
  Оглушение: 'Stun',
  'Защита −20%': 'DEF −20%',
  Отзвук: 'Echo',
  Разморозка: 'Thaw',
  'Пропуск хода (лёд)': 'Turn skipped (ice)',
  'Пропуск хода': 'Turn skipped',
  'Уязвимость к огню': 'Fire Vulnerability',
})
