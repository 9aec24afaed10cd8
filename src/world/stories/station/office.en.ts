// The English of office.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Двести пятнадцатый': 'Number Two Hundred and Fifteen',
  'В симуляции Зебрер никто не дошёл до конца. Кайскин посылает того, кто не умеет бросать на середине.':
    "Nobody has ever reached the end of the simulation Zebrer. Kaiskyn sends the one who can't leave things halfway.",
  'Симуляция Зебрер. Двести четырнадцать испытателей. Все ушли на середине.':
    'The simulation Zebrer. Two hundred and fourteen testers. All left in the middle.',
  'Почему?': 'Why?',
  'Даю одно слово. Ужин.': 'One word. Supper.',
  'И ещё пять. Войди. Доиграй. Потом скажи спасибо.': 'And five more. Enter. Finish. Then say thanks.',
  'Добро пожаловать. Обычно здесь говорят: «Я на минутку».': 'Welcome. This is where people say: "I can\'t stay long".',
  'До титров': 'As Far as the Credits',
  '{name} доходит до конца, и Зебрер впервые показывает титры. Кайскин удивлена.':
    '{name} reaches the end, and for the first time Zebrer shows its credits. Kaiskyn is surprised.',
  'Там были титры.': 'There were credits.',
  'Я не писала титров.': 'I wrote no credits.',
  'Он сам. Ты в них первая.': 'It did that itself. You come first in them.',
  'Даю два слова. Я удивлена.': "Two words. I'm surprised.",
})
