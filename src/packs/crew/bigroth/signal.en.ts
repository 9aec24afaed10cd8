import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  ВУРТАНЫ: 'VURTANY',
  'новости Бригевро': 'the Brigevro news',
  'Задание дня: прятки!': "Today's task: hide-and-seek!",
  'Роботам надеть одежду побольше': 'Robots, wear your biggest coats',
  'дядюшка Кранжо': 'Uncle Kranzho',
  'СЕМЬЯ!': 'FAMILY!',
  'ЖУРНАЛ ТРЕСОДРУН': "TRESODRUN'S LOG",
  'ОБЪЕКТ: ДЕВОЧКА, 2-3 ГОДА': 'OBJECT: A GIRL, AGE 2 OR 3',
  'ПОВРЕЖДЕНИЙ: НЕТ': 'DAMAGE: NONE',
  'ПЛАЧ: 3 Ч 07 МИН': 'CRYING: 3 H 07 MIN',
  'ИМЯ: БИГРОТ': 'NAME: BIGROTH',
  'ВЫВОД: ЗАБРАТЬ НА БАЗУ': 'VERDICT: TAKE HER HOME',
})
