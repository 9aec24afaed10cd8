// The English of info-tab.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Нет статуса': 'No status',
  'Положительные эффекты': 'Buffs',
  'Отрицательные эффекты': 'Debuffs',
  'Другие эффекты': 'Other effects',
  'не действует': 'inactive',
  Э1: 'E1',
  '▼ Все характеристики': '▼ All stats',
  '▲ Пять характеристик': '▲ Five stats',
  Уязвимости: 'Weaknesses',
  Сопротивления: 'Resistances',
  'сопр. 0%': '0% RES',
  'Остальные стихии': 'Other elements',
  'Контакт в этом бою недоступен.': 'No contact in this battle.',
  'Контакт: нельзя.': 'Contact: no.',
  'Контакт: нельзя, босс не слушает.': "Contact: no, the boss won't listen.",
  'Контакт: можно': 'Contact: possible',
  Настроение: 'Mood',
  'Изученные исходы': 'Known outcomes',
  'Исходы ещё не изучены.': 'No outcome known yet.',
  '5%  Щит 12': '5%  Shield 12',
  '100 / 200  Щит 12': '100 / 200  Shield 12',
  'Призыв героя': 'Summoned by',
  Пробит: 'Broken',
})
