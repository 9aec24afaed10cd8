// The English of Bigroth's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тресодрун говорит, нас тут нет.': 'Tresodrun says we are not here.',
  'В шляпе его никто не узнает.': 'Nobody will know him in a hat.',
  'Я ДЕРЕВО. ОСЕНЬ: ВНЕ ПЛАНА.': 'I AM A TREE. AUTUMN: UNSCHEDULED.',
  'Это Тресодрун моргает. Не я.': "It's Tresodrun who is blinking. Not me.",
  'Тресодрун говорит, что придёт и завтра. Если можно, в шляпе.':
    'Tresodrun says he will come again tomorrow. In the hat, if he may.',
})
