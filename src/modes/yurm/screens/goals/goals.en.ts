// The English of the guide, the expected income, the line-ups and the tracking.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Руководство для предпринимателей': "The Entrepreneur's Guide",
  '4 Путеводителя': '4 Guides',
  '6 Журналов приключений': '6 Adventure Logs',
  'Забрать главу': 'Claim chapter',
  'Не готово': 'Not ready',

  '20 нефрита, 3 Путеводителя': '20 jade, 3 Guides',
  '20 нефрита': '20 jade',
  '20 Обломков, 5000 кр.': '20 Remains, 5000 credits',
  '20 Обломков, 3 Журнала': '20 Remains, 3 Logs',
  Группа: 'Group',

  'На поле': 'On the field',
  'Вне поля': 'Off the field',
  'Ключевые предметы': 'Key items',
  'Применено · снять': 'Applied · remove',
  Применить: 'Apply',
  'Руководство снято': 'The line-up is no longer highlighted',

  Отслеживается: 'Tracked',
  'Отслеживать снаряжение': 'Track gear',
})
