// The English of jobs.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Carries the English for the squad's jobs with toads, the hill and the lake, and for the three
// "Meanwhile" interludes in which Pugrigre leads the train's squad. Interlude titles use a colon
// and capitals, while the scene openings "Тем временем, ..." are separate keys and read as
// sentences. Some entries are rival outcomes, not a sequence: Grorax answers a modest mark, one
// over ninety or a missed blast, and Zibek's cage either clears the lake or breaks and is tried
// again. Hints such as hitting the bulging toad to free whoever was swallowed must stay accurate.
// Pugrigre's "by pure accident" matches the other dictionaries.
addEnDict({
  'Пять жаб! Лично для меня! Вы слишком добры!': 'Five toads! All for me! You are too kind!',
  'Жабы меня не тронут. Я неприкосновенна. В прошлый раз тронули, но это была ошибка, и жаба потом жалела.':
    "The toads won't touch me. I'm sacrosanct. One did last time, but that was a mistake, and it was sorry afterwards.",
  'Взрыв один. Жаб пять. Построите их в ряд, позовите.': 'One blast. Five toads. Line them up and call me.',
  'Жабы глотают героев целиком. Бейте ту, что надулась: проглоченный вернётся в строй, слегка влажный.':
    'Toads swallow heroes whole. Hit the one that is bulging: whoever was swallowed will be back in line, slightly damp.',
  'Золотая жаба охраняла головастика. Отряд забирает его в особняк, и Зибек уже должна ему ванну.':
    'The golden toad was guarding a tadpole. The squad takes it home, and Zibek already owes it a bathtub.',
  'В камышах плещется головастик величиной с кошку. Он смотрит на Рагепло и надувается изо всех сил.':
    'A tadpole the size of a cat is splashing in the reeds. It looks at Rageplo and puffs itself up with all its might.',
  'Какой замах. Какая школа. Это его мама нас... Ох.': 'What a swing. What technique. So it was his mother who... Oh.',
  'Мы его усыновим! Я буду приёмной богиней!': "We'll adopt him! I'll be his foster goddess!",
  'У нас есть ванна': 'We have a bathtub',
  'Мама придёт в себя?': 'Will his mother come round?',
  'Золотая жаба у пруда открывает один глаз, видит головастика на руках у рыцаря и закрывает обратно. Кажется, это отпуск.':
    "By the pond the golden toad opens one eye, sees the tadpole in a knight's arms and closes it again. Holiday, by the look of it.",
  'Головастика зовут Пшик. Мечам я даю имена лучше, но он и не меч.':
    "His name is Fizzle. I give swords better names, but then he isn't a sword.",
  'Тем временем: капуста': 'Meanwhile: Cabbages',
  'Отряд поезда под командой Пугригре защищает капусту от гоблинов. Капуста стоит по линейке.':
    "The train's squad, led by Pugrigre, defends cabbages against goblins. The cabbages stand in a straight line.",
  'Тем временем, на дороге к особняку.': 'Meanwhile, on the road to the mansion.',
  'Мне обещали диван.': 'I was promised a sofa.',
  'Диван в поезде. Поезд стоит. Пока стоит, все работают.':
    "The sofa's on the train. The train's standing still. While it stands still, everybody works.",
  'Капуста: двадцать кочанов. Гоблины: пять. Недостача: три кочана. Обидно.':
    'Cabbages: twenty. Goblins: five. Shortfall: three cabbages. A pity.',
  'Победили... И никто не плачет? Никого не надо нести? А что вы делаете по вечерам?':
    "We won... And nobody's crying? Nobody needs carrying? What do you people do in the evenings?",
  'Смотрим, как Веклайт ровняет капусту. Тише, он счастлив.': "We watch Veklaith straighten the cabbages. Hush, he's happy.",
  'Холм у старого замка. Посередине яма, вокруг неё ямы поменьше. Местные назвали её Тишина, потому что тишины тут не бывает.':
    'The hill by the old castle. There is a pit in the middle, with smaller pits round it. The locals call it Silence, since there never is any.',
  'А я всё думала, кому мешаю. Жалобу подписали шестьдесят человек! Шестьдесят поклонников!':
    'And I kept wondering whom I disturb. Sixty people have signed the complaint! Sixty admirers!',
  'То есть мы пришли ловить... тебя?': 'You mean we have come to catch... you?',
  'Поймаете. После. Я всё равно буду лежать.': "You will. Afterwards. I'll be lying down anyway.",
  'Ежедневный гром оказался Гроракс. Она читает заклинание до конца, и под холмом кто-то ворочается.':
    'The daily thunder turns out to be Grorax. She says her spell to the end, and under the hill somebody turns over.',
  'Прогноз на сейчас: тьма, свет, грохот. Осадки в виде замка. Прошу оценивать честно.':
    'Forecast for right now: darkness, light, a bang. Precipitation in the form of a castle. Please mark it fairly.',
  'Неплохо... «Неплохо»?! Завтра же приду сюда снова. И послезавтра. Передайте жителям.':
    'Not bad... "Not bad"?! I\'ll be back tomorrow. And the day after. Tell the residents.',
  'Девяносто с лишним! Запишите дату! Запишите, какой был ветер! Запишите всё, кроме того, что я плачу!':
    "Over ninety! Write down the date! Write down the wind! Write down everything except that I'm crying!",
  '...Это был разогрев. Настоящий взрыв вы проглядели, он был внутри.':
    '...That was the warm-up. You missed the real one. It was inside.',
  'Она падает лицом в траву, плашмя, с достоинством. Глубоко под холмом что-то скрипнуло в ответ.':
    'She falls flat on her face in the grass, with dignity. Deep under the hill something creaks in reply.',
  'Меня носят на спине. Голову вправо, посох не терять, облака комментировать.':
    "I'm carried on the back. Head to the right, don't lose the staff, do comment on the clouds.",
  'Приехали. Водитель получает семь из десяти. Трясло на жабах.':
    "We're here. The driver gets seven out of ten. It was bumpy over the toads.",
  'Кот Толим осматривает мага, находит её целой и ложится сверху.':
    'Tolim the cat inspects the mage, finds her intact and lies down on top.',
  'Тем временем: телега': 'Meanwhile: The Cart',
  'Отряд поезда сопровождает телегу через лес. Пугригре узнаёт, что такое обед по расписанию.':
    "The train's squad escorts a cart through the forest. Pugrigre discovers lunch on schedule.",
  'Тем временем, в лесу, у телеги.': 'Meanwhile, in the forest, beside a cart.',
  'До опушки полторы чашки. Привал через половину.': 'A cup and a half to the edge of the wood. We rest in half a cup.',
  'У вас привалы по плану? А когда вас едят?': 'You plan your rests? When do you get eaten?',
  'В плане не предусмотрено.': 'Not provided for.',
  'Пугригре съедает обед сидя, горячим и до конца. После этого он долго молчит.':
    'Pugrigre eats his lunch sitting down, hot, and to the end. After that he is silent for a long time.',
  'Вкусно. Тихо. Никто не должен мне денег... Странное чувство. Как будто дверь забыл закрыть.':
    "Tasty. Quiet. Nobody owes me money... It's an odd feeling. As if I'd left a door open.",
  'Озеро мутное и чем-то недовольно. В конце пирса стоит клетка, открытая, новая, с подушкой.':
    'The lake is murky and displeased about something. At the end of the pier stands a cage, open, new, with a cushion.',
  'Это не клетка, это трон с гарантией! Я сяду в воду, вода застыдится и станет чистой. Научный факт.':
    "It isn't a cage, it's a throne with a guarantee! I sit in the water, the water feels ashamed and turns clean. Scientific fact.",
  'А аллигаторы?': 'And the alligators?',
  'А аллигаторы тебе.': 'The alligators are for you.',
  'Зибек... Ты самая щедрая из богинь.': 'Zibek... You are the most generous of goddesses.',
  'Зибек сидит в клетке посреди озера, отряд отгоняет аллигаторов. Зибек плачет, то есть чистит воду.':
    'Zibek sits in a cage in the lake while the squad keeps the alligators off. Zibek is crying, that is, cleaning the water.',
  'Новая клетка! Крепче! Стоит дороже, запишите на озеро!': "A new cage! Stronger! It costs more, put it on the lake's bill!",
  'Вода светлеет от клетки к берегам. Последний аллигатор видит своё отражение и уплывает подумать.':
    'The water clears from the cage to the shores. The last alligator sees its reflection and swims off to think.',
  'Получилось! Я богиня! Я не плачу, я дополнительно очищаю!':
    "It worked! I'm a goddess! I'm not crying, I'm purifying some more!",
  'Клетка сломалась, а вода мутная! Это озеро меня не уважает! Ещё раз!':
    "The cage broke and the water's still murky! This lake doesn't respect me! Again!",
  'Клетку несут до самого особняка. Изнутри объясняют, что так и было задумано.':
    'The cage is carried all the way to the mansion. From inside comes an explanation that this was the plan all along.',
  'Здесь тихо, сухо и никто не просит денег. Меня можно кормить через прутья.':
    "It's quiet in here, it's dry, and nobody asks for money. You may feed me through the bars.",
  'Ты сделала озеро чистым': 'You made the lake clean',
  'Суп на столе': "Soup's on the table",
  '...Правда? Само? То есть, конечно! Я знаю! Выхожу, принимаю благодарность!':
    '...Really? By myself? I mean, of course! I know! Coming out to accept your thanks!',
  'Клетка пустеет раньше, чем договорено слово «суп».': 'The cage is empty before the word "soup" is finished.',
  'Тем временем: подземелье': 'Meanwhile: The Dungeon',
  'Отряд поезда идёт в подземелье Ловрайм и проходит его без единой ошибки. Пугригре невыносимо скучает.':
    "The train's squad enters the dungeon of Lovraim and gets through without one mistake. Pugrigre misses his own unbearably.",
  'Тем временем, у входа в подземелье Ловрайм.': 'Meanwhile, at the entrance to the dungeon of Lovraim.',
  'Наши бы уже потеряли карту, поссорились и взорвали вход.':
    'My lot would have lost the map, quarrelled and blown up the entrance by now.',
  'Скучаешь?': 'Do you miss them?',
  'Нет! ...Чисто случайно.': 'No! ...And if so, by pure accident.',
  'А, заготовки. Проходите, игрушки я давно забросил. Они меня, правда, нет.':
    "Ah, blanks. Do come in, I gave up toys long ago. They, however, haven't given me up.",
  'Подземелье: пройдено. Ошибок: ноль. Обмороков: ноль. Взрывов: ноль.':
    'Dungeon: completed. Mistakes: none. Faints: none. Explosions: none.',
  'Вот именно.': 'Exactly.',
})
