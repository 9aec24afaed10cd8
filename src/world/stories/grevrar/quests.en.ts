// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat, letter for letter, the `name`, `desc`, step `text` and step `desc` strings of
// quests.ts, so a reworded quest needs the same edit here. The `giver` names and the marks after
// the colon in `at` are not among the keys. One key, `Разбудили`, goes without quotes because a
// single Cyrillic word is a valid property name; the others contain spaces. The text about the
// giant toads says five in both languages, which has to agree with the length of `TOADS`; adding a
// sixth flag there means changing both wordings.
addEnDict({
  'Замените нас на работе': 'Replace Us at Work',
  'Поезд поймал сигнал. Кто-то просит замену на работе, подробно и с жалобами.':
    'The train has picked up a signal. Somebody asks to be replaced at work, at length and with complaints.',
  'Узнать у Хидрескан, что за сигнал': 'Ask Hidreskan about the signal',
  'Выйти из поезда на Греврар': 'Step off the train on Grevrar',
  'Рельс кончается на лугу. Луг квакает.': 'The rail ends in a meadow. The meadow croaks.',
  'Лучший отряд Байтре': 'The Best Squad in Baitre',
  'Отряд искателей приключений спас Байтре столько раз, что его больше не отпускают в отпуск.':
    'A squad of adventurers has saved Baitre so often that it no longer gets a holiday.',
  'Осмотреть луг': 'Look around the meadow',
  'Войти в Байтре': 'Enter Baitre',
  'С отрядом ворота открывают. Стражник просит вытереть жабу о коврик.':
    'For the squad the gate opens. The guard asks everybody to wipe their toads on the mat.',
  'Научный подход': 'A Scientific Approach',
  'Кайскин прислала куклу измерить КПД местного отряда. Кукла уже плачет.':
    'Kaiskyn has sent a doll to measure the efficiency of the local squad. The doll is in tears already.',
  'Зайти в гильдию': 'Go to the guild',
  'Поговорить с Тарвеша у стойки': 'Talk to Tarvesha at the counter',
  'Без карточки искателя в гильдии не дают ни заданий, ни соли.':
    "Without an adventurer's card the guild gives out neither jobs nor salt.",
  'Подпись под ужин': 'Signed over Dinner',
  'Кукла Кайскин предлагает обменяться отрядами, ради науки. Пугригре спрашивает, есть ли в поезде диван.':
    "Kaiskyn's doll proposes that the squads change places, for science. Pugrigre asks whether the train has a sofa.",
  'Сесть за стол к Пугригре': "Sit down at Pugrigre's table",
  'Три задания с доски': 'Three Jobs from the Board',
  'Вы командуете лучшим отрядом Байтре. Доска ждёт, горожане прячут посуду.':
    'You are in command of the best squad in Baitre. The board is waiting, and the townsfolk are hiding the crockery.',
  'Выполнить задания гильдии': "Do the guild's jobs",
  'Гигантские жабы': 'Giant Toads',
  'Пять гигантских жаб на лугах у западной стены. Платят за каждую, извиняются за всех.':
    'Five giant toads in the meadows by the west wall. The guild pays for each and apologises for all.',
  'Выйти на луга за стенами': 'Go out to the meadows',
  'Победить гигантских жаб': 'Defeat the giant toads',
  'Жабы глотают целиком. Рагепло просит не спешить с освобождением.':
    'The toads swallow people whole. Rageplo asks you not to hurry with the rescue.',
  'Победить Золотую жабу у пруда': 'Defeat the Golden Toad by the pond',
  'Она золотая и очень чем-то недовольна.': 'She is golden, and very displeased about something.',
  'Посмотреть, что плещется в камышах': 'See what is splashing in the reeds',
  'Недовольна она была не просто так.': 'She had a reason to be displeased.',
  'Обход холма у старого замка': 'Patrol of the Hill by the Old Castle',
  'Каждый день в одно и то же время с холма гремит. Жители просят найти виновного.':
    'Every day at the same hour there is a bang from the hill. The residents want the culprit found.',
  'Подняться на холм у старого замка': 'Go up the hill by the old castle',
  'Дать Гроракс договорить': 'Let Grorax finish her line',
  'Виновный найден. Он в шляпе, ростом с посох, и ему осталась последняя строчка.':
    'The culprit is found. She wears a hat, is as tall as her staff, and has one line left to say.',
  'Отнести Гроракс в особняк': 'Carry Grorax to the mansion',
  'После взрыва маг не ходит. Маг даёт советы, как его нести.':
    "After a blast the mage doesn't walk. The mage gives advice on how to carry her.",
  'Очистить озеро': 'Purify the Lake',
  'Вода в озере испортилась. Нужен жрец. Аллигаторам он тоже нужен, поэтому нужна ещё и клетка.':
    'The water in the lake has gone bad. It takes a priest. The alligators would like one too, so it also takes a cage.',
  'Дойти до озера': 'Go to the lake',
  'Охранять клетку Зибек': "Guard Zibek's cage",
  'Она чиста сердцем и будет сидеть в воде, пока вода не поймёт.':
    'She is pure of heart, and will sit in the water until the water takes the hint.',
  'Отвести Зибек в особняк': 'Take Zibek to the mansion',
  'Из клетки она выходить не хочет. Там безопасно и никто не просит денег.':
    "She doesn't want to leave the cage. It's safe in there, and nobody asks for money.",
  'Дойти до мастерской Туглол': "Reach Tuglol's workshop",
  'Отряд поезда идёт по плану. Пугригре ищет, что бы такое уронить.':
    "The train's squad is keeping to the plan. Pugrigre is looking for something to drop.",
  Разбудили: 'Wide Awake',
  'Под старым замком триста лет спала осадная машина. Ежедневный взрыв сработал как будильник.':
    'A siege machine slept under the old castle for three hundred years. The daily blast worked as an alarm clock.',
  'Защитить южные ворота Байтре': 'Defend the south gate of Baitre',
  'Обмен отрядами': 'Squad Exchange',
  'Отчёт готов. Пора возвращать отряды, и все почему-то долго завязывают шнурки.':
    "The report is finished. It's time to give the squads back, and for some reason everybody takes very long over their shoelaces.",
  'Попрощаться на лугу': 'Say goodbye in the meadow',
})
