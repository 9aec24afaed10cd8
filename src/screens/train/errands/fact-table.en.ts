// The English of fact-table.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are single spoken lines, and some facts run over two of them, so an entry may lean on
// the one before: the jar that is labelled holds the water from the basin under Dashas's ice, and
// the cap is issued after the six months in the hatbox. Such pairs should be reworded together, or
// a pronoun loses what it points to. The six months also match the lost property rule in
// documents.en.ts, which the hatbox story plays on. English texts with an apostrophe stand in
// double quotes, and those that quote speech in single ones.
addEnDict({
  'Дашас внесли в поезд в куске льда. Хидрескан три дня подставлял тазик.':
    'Dashas was carried aboard in a block of ice. Hidreskan held a basin under it for three days.',
  'Воду он не вылил. Вдруг там осталось что-нибудь из её прошлого. Банка подписана.':
    'He has not poured the water away. Some of her past may still be in it. The jar is labelled.',
  'Дня рождения она не помнит, поэтому у каждой версии он свой. Хидрескан печёт сорок два пирога в год.':
    'She does not remember her birthday, so every version has its own. Hidreskan bakes forty-two pies a year.',
  'Перед сном Дашас снимает свою каюту. Утром сверяет.':
    'Before bed Dashas takes a picture of her cabin. In the morning she compares.',
  'Поэтому Хидрескан вытирает там пыль и кладёт всё точно как лежало. Даже носок на лампе.':
    'So when Hidreskan dusts in there, he puts everything back just as it was. Even the sock on the lamp.',
  'Веклайт предлагали каюту. Он ответил: «Ненадолго. Хватит пола».':
    'Veklaith was offered a cabin. He said: "Not for long. The floor will do."',
  'Это было одиннадцать лет назад. Хидрескан каждый год незаметно меняет футон на более толстый.':
    'That was eleven years ago. Every year Hidreskan quietly swaps the futon for a thicker one.',
  'Когда Веклайт снится плохое, в поезде капают все краны. Хидрескан тогда носит ему тёплое молоко и говорит, что оно осталось от ужина.':
    'When Veklaith has a bad dream, every tap on the train drips. Then Hidreskan brings him warm milk and says it was left over from supper.',
  'В архиве есть папка «Хидрескан». Хидрескан не читал.':
    'There is a folder marked "Hidreskan" in the archive. Hidreskan has not read it.',
  'Там написано «Незаменим». С точкой.': 'It says "Irreplaceable". With a full stop.',
  'Кофе Квайник отлично снимает ржавчину. Хидрескан всегда просит добавки, и она очень тронута.':
    "Quainyk's coffee is excellent for rust. Hidreskan always asks for more, and she is very touched.",
  'Она пришла на платформу девочкой, с картой и без билета. На карте была одна станция, последняя.':
    'She came to the platform as a little girl, with a map and no ticket. The map had one station on it, the last.',
  'Хидрескан сказал, что заплатить можно по прибытии.': 'Hidreskan told her she could pay on arrival.',
  'Там, где раньше были станции, Квайник даёт короткий гудок. В расписании этого нет. Хидрескан всё равно выходит в тамбур с флажком.':
    'Wherever a station used to be, Quainyk gives a short whistle. It is not in the timetable. Hidreskan goes to the door with his flag all the same.',
  'Чёрная дыра на трости едет как домашнее животное. Прививок у неё нет: она их съела.':
    'The black hole on the cane travels as a pet. It has no vaccination papers: it ate them.',
  'Кто кого спас, Лаблун или Квайник? Хидрескан там был.': 'Who rescued whom, Lablun or Quainyk? Hidreskan was there.',
  'Хидрескан вытащил обоих шваброй. Но им так нравится спорить.':
    'Hidreskan pulled them both out with a mop. But they do so enjoy arguing.',
  'Он рисует в уголках расписания. Если быстро листать, Хидрескан там бежит, падает и встаёт.':
    'He draws in the corners of the timetable. Flip the pages fast, and Hidreskan runs, falls over and gets up.',
  'Хидрескан листает с конца. Тогда получается, что он взлетает.': 'Hidreskan flips from the back. That way he takes off.',
  'Уши у Хидрескан служебные. Левым он слушает колёса, правым подметает.':
    "Hidreskan's ears are for official use. He listens to the wheels with the left and sweeps with the right.",
  'Хидрескан не выходит из поезда. Кто-то должен быть дома, когда все вернутся.':
    'Hidreskan does not leave the train. Somebody has to be at home when everybody comes back.',
  'Самого Хидрескан нашли в четвёртом вагоне, в шляпной коробке. Хозяина ждали положенные полгода.':
    'Hidreskan himself was found in the fourth car, in a hatbox. They waited the regulation six months for an owner.',
  'Потом выдали фуражку. Так что из забытых вещей иногда выходит толк.':
    'Then they issued him a cap. So lost property does sometimes amount to something.',
})
