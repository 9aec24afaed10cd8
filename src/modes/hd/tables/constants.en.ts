// The English of constants.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  оружие: 'weapon',
  магия: 'magic',
  божественная: 'divine',
  'без брони': 'no armour',
  лёгкая: 'light',
  средняя: 'medium',
  тяжёлая: 'heavy',
  СИЛ: 'STR',
  ЛОВ: 'AGI',
  ИНТ: 'INT',
  Тренировка: 'Training',
  Обычная: 'Normal',
  Тяжёлая: 'Hard',
})
