// The English of props.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Ящик точно по росту. «Верх. Не кантовать». Хидрескан сколотил его по инструкции и ни разу не предложил.':
    'A crate, made exactly to measure. "This side up. Do not tip." Hidreskan built it as regulations demand and never once offered it.',
  'В ящике теперь живут полшарфа и партия в камни. Шарф стал длиннее на два ряда.':
    'Half a scarf and a game of stones live in the crate now. The scarf has grown by two rows.',
  'Медвежонок занял середину и уступать не намерен.': 'The teddy bear has taken the middle and does not mean to give it up.',
  'Пёс на посту. Происшествий нет.': 'The dog is at his post. Nothing to report.',
  'Если нажать на призрака, он говорит «бу». Шёпотом, чтобы не разбудить.':
    'Squeeze the ghost and it says "boo". In a whisper, so as not to wake anybody.',
  'Кровать. Можно лечь вдоль, можно поперёк, и ноги нигде не свисают.':
    'A bed. You can lie along it or across it, and your feet hang over nowhere.',
  'Одеяло подоткнуто со всех сторон. На углу осталась шерстинка.':
    'The blanket is tucked in on all sides. There is a wisp of fur on one corner.',
  'На листе: «Ехали. Было хорошо». Веклайт считает это образцом жанра.':
    'The sheet says: "Travelled. It was good." Veklaith considers it a model of the genre.',
  'Глобус поворачивается сам, вместе с поездом.': 'The globe turns by itself whenever the train does.',
  'В камере остался один кадр. Его берегут.': 'There is one shot left in the camera. It is being saved.',
  'В левом ящике карандаши. В правом пусто: он для тайн, а их пока не завели.':
    'The left drawer holds pencils. The right one is empty: it is for secrets, and there are none yet.',
  'Под ножку стола подложено расписание. Впервые оно чему-то помогло.':
    'A timetable is wedged under one leg of the desk. It has never been so useful.',
  'Утёнок держит курс точнее приборов. Квайник иногда заходит свериться.':
    'The duck holds its course better than the instruments. Quainyk sometimes drops in to check against it.',
  'Игрушечный проводник тактично отвернулся.': 'The toy conductor has tactfully turned away.',
  'Вода горячая. На бортике черта и надпись: «Выше не наливать, впереди поворот».':
    'The water is hot. A line on the side is marked: "Fill no higher, bend ahead."',
  'В ванне отражаются звёзды. Одну можно зачерпнуть.': 'Stars are reflected in the tub. You could scoop one up.',
  'Свежая записка: «Кто съел пудинг?» Под ней, другим почерком: «Вкусно. Записано».':
    'A fresh note: "Who ate the pudding?" Below it, in another hand: "Tasty. Noted."',
  'В стакан падает кубик льда. Внутри никого.': 'An ice cube drops into the glass. There is nobody inside.',
  'На каждой полке чьё-то имя. Холодильник личный, но об этом быстро забыли.':
    "Every shelf has somebody's name on it. The fridge is private, but that was soon forgotten.",
  'За минуту ничего нового не появилось. Стоит проверить ещё раз.':
    'Nothing new has appeared in the last minute. Worth checking again.',
  'Шипучка тихо ждёт торможения.': 'The fizz is quietly waiting for the brakes.',
  'Кофемашина варит обычный хороший кофе. От Квайник это скрывают.':
    'The machine makes ordinary, good coffee. This is kept from Quainyk.',
  'Чашек шесть. Седьмая стоит отдельно, для того, кто сядет на следующей.':
    'There are six cups. A seventh stands apart, for whoever gets on at the next stop.',
  'Игрок, я тут прибралась. Папку «Секретно» можешь не прятать, она пустая.':
    'Player, I tidied up in here. No need to hide the "Secret" folder, it\'s empty.',
  '«Идёт загрузка: 99%». Так было и на складе.': '"Loading: 99%". It said the same back in the storeroom.',
  'Открыт пасьянс. Кто-то маленький не дотянулся до последней карты.':
    'A game of patience is open. Somebody small could not reach the last card.',
  'Самая начищенная медаль та, что за бельё.': 'The best-polished medal is the one for the bed linen.',
  'Один свиток развернуть не удаётся: благодарность слишком длинная.': 'One scroll cannot be unrolled: the thanks are too long.',
  'Табличка: «Руками не трогать». На стекле отпечатки пяти носов.':
    'A sign says "Do not touch". There are five nose prints on the glass.',
  'Под стеклом оставлено место. Дорога ведь не кончилась.':
    'Some room has been left under the glass. The road has not ended, after all.',
})
