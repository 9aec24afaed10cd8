// The English of garrison.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Склад под медведем': 'The Store Under the Bear',
  'Тёплые вещи гарнизона заперты на складе, а на складе сидит Воскел. Ключ у Ловчего.':
    "The garrison's warm things are locked in the store, and on the store sits Voskel. The Hunter has the key.",
  'Знакомьтесь, Воскел! Я его собрала для карусели. Брат выписал ему шапку, и всё, он в списках.':
    "Meet Voskel! I built him for a merry-go-round. My brother issued him a hat, and that was it, he's on the roll.",
  'Банка масла в день. Четырнадцать лет. Все банки целы. Он на них сидит.':
    'One tin of oil a day. Fourteen years. Every tin unopened. He is sitting on them.',
  'Медведь поднимает лапу со штампом и ставит Веклайт на рукав: «ВЫДАНО НА ЗАВТРА».':
    'The bear lifts a paw with a stamp in it and marks Veklaith\'s sleeve: "ISSUED FOR TOMORROW".',
  'А под банками склад. Тулупы, валенки, сорок шапок. Без них за мостом и куплета не протянешь.':
    "And under the tins is the store. Sheepskins, felt boots, forty hats. You won't last one verse past the bridge without them.",
  'Попросить его подвинуться': 'Ask him to move over',
  'Штамп: «ПРЕДЪЯВИТЕ КЛЮЧ». Ниже, помельче: «ПОЖАЛУЙСТА».': 'Stamp: "PRESENT KEY". Below it, smaller: "PLEASE".',
  'Внутри медведя проворачивается три такта вальса. Потом он вспоминает, что на службе.':
    'Three bars of a waltz turn over inside the bear. Then he remembers he is on duty.',
  'Ключ у Ловчего. Старая охотничья машина, стоит южнее. Принести он может что угодно. Отдавать его не учили.':
    "The Hunter's got the key. Old hunting machine, just south of here. He'll fetch anything. Nobody taught him to drop it.",
  'Забрать ключ у Ловчего Тровалд': 'Get the key from Hunter Trovald',
  'Охота по расписанию': 'Hunting by Timetable',
  'Ловчий Тровалд отдаёт ключ только после охоты. Отряд соглашается быть дичью и побеждает.':
    'Hunter Trovald gives up the key only after a hunt. The party agrees to be the game, and wins.',
  'В железных зубах карта-ключ. На боку расписание: «1. Погоня. 2. Схватка. 3. Отдать добычу. 4. Похвала».':
    'There is a key card in its iron teeth. On its flank, a timetable: "1. Chase. 2. Tussle. 3. Give up the catch. 4. Praise."',
  'Застрял на первом пункте. Дичь кончилась.': 'Stuck at item one. Ran out of game.',
  'Версия пятьдесят один: в прошлой жизни я была зайцем. Сейчас проверим. Эй! Я убегаю!':
    "Version fifty-one: I used to be a hare. Let's find out. Hey! I'm running away!",
  'Ловчий кладёт ключ на снег и не уходит. Стрелка расписания дрожит на четвёртом пункте.':
    'The Hunter lays the key in the snow and stays where it is. The needle of the timetable trembles at item four.',
  'Хороший мальчик': 'Good boy',
  'Работа принята': 'Work accepted',
  'Хвост делает полный оборот и отваливается. Ловчий приносит и его.':
    'The tail goes round once and falls off. The Hunter fetches that too.',
  'Ловчий вытягивается во фрунт. Лучше ему за всю службу не говорили.':
    'The Hunter stands to attention. It is the nicest thing anyone has said to it in all its service.',
  'Предъявить ключ медведю': 'Present the key to the bear',
  'Железный пёс держит что-то в зубах и смотрит мимо. Табличка: «По вопросам склада к медведю».':
    'An iron hound holds something in its teeth and looks past you. A sign: "For the store, apply to the bear."',
  'Ловчий спит. Лапы у него бегут.': 'The Hunter is asleep. Its legs are running.',
  'Медведь на довольствии': 'A Bear on Rations',
  'Воскел защищает свой паёк до последнего завода. Потом он впервые обедает, и склад открывается.':
    'Voskel defends his rations until his spring runs down. Then he has his first dinner, and the store opens.',
  'Воскел изучает ключ. Смотрит на склад. Смотрит на банки. Подгребает банки к себе.':
    'Voskel studies the key. He looks at the store. He looks at the tins. He gathers the tins closer.',
  'Ой. Он решил, что мы за маслом. Пружина на три минуты, держитесь!':
    "Uh-oh. He thinks we're after the oil. The spring's good for three minutes, hang on!",
  'Завод кончается. Медведь садится и закрывает лапами одну банку, самую первую.':
    'The spring runs down. The bear sits and covers a single tin with his paws, the very first.',
  'Да он же сухой весь. Скрипел, берёг и ни разу не попробовал. Дурак ты мой жестяной.':
    "He's bone dry. All that creaking and saving, and he never once had a taste. You great tin fool.",
  'Это на завтра?': 'Is that for tomorrow?',
  'Медведь кивает. {name} открывает банку.': 'The bear nods. {name} opens the tin.',
  'Уже можно.': 'You can have it now.',
  'Воскел пьёт долго. Потом встаёт со склада, без единого скрипа, и уходит кружиться.':
    'Voskel drinks for a long time. Then he gets up off the store, without a single creak, and goes away to twirl.',
  'Разбираем тулупы. Теперь мост. С братом будет так же, только банку он не возьмёт.':
    "Grab a sheepskin each. Now the bridge. It'll be the same with my brother, only he won't take the tin.",
  'Выйти на мост к Трикешал': 'Meet Trikeshal on the bridge',
  'Ключ у Ловчего, южнее дороги. Только не беги от него. Или беги, ему будет приятно.':
    "The Hunter's got the key, south of the road. Just don't run from him. Or do, he'd love that.",
  'Сегодняшний номер': "Today's Paper",
  'Трикешал не пускает никого до завтра. Сестра показывает ему газету, но поверить ему помогает только бой.':
    'Trikeshal lets nobody pass before tomorrow. His sister shows him the newspaper, but it takes a fight to make him believe it.',
  'Тулупы надели? Молодцы. Горло закрыли? Теперь кругом и домой.':
    'Got your sheepskins on? Well done. Throats covered? Now about turn and home.',
  'Приказ Скевдара: до завтра через мост никого.': "The Skevdara's orders: nobody crosses the bridge before tomorrow.",
  'Мелкий, читай. Квеблик напечатал час назад. Даже денег не взял, так испугался.':
    'Read this, little one. Queblik printed it an hour ago. He was so scared he forgot to charge.',
  'В газете одна страница. Там, где всегда стояло «Накануне», стоит число.':
    'The paper has one page. Where it always said "The Eve", there is a date.',
  'Опечатка.': 'Misprint.',
  'Оглянись на город': 'Look at the city',
  'Ты и сам знаешь': "You know it isn't",
  'Не могу, боец. Если оглянусь, побегу туда с одеялами. А у меня пост.':
    "Can't, soldier. If I look, I'll run there with blankets. And I have a post.",
  'Знаю. У меня цветок утром раскрылся. Четырнадцать лет был бутоном.':
    'I know. My flower opened this morning. It had been a bud for fourteen years.',
  'Я каждый вечер открывал ей этот мост. Говорил: «Шарф поправьте». И ни разу не спросил, куда она.':
    'Every evening I opened this bridge for her. I said, "Mind your scarf." And I never once asked where she was going.',
  'Если приказ был зря, то и я стоял зря. Мне надо проверить. Разомнитесь, пожалуйста.':
    'If the order was for nothing, then so was all my standing. I have to check. Warm up first, please.',
  'Приказ на завтра': 'Orders for Tomorrow',
  'Трикешал опускает щит и объявляет приказ выполненным. Гарнизон пойдёт с отрядом.':
    'Trikeshal lowers his shield and declares the order carried out. The garrison will go with the party.',
  'Щит опускается. За ним, в ямке у самых сапог, стоит горшок с цветком.':
    'The shield comes down. Behind it, in a hollow by his boots, stands a flower in a pot.',
  'Болит. Вчера не болело. Значит, день и правда другой.': "It hurts. It didn't yesterday. So it really is another day.",
  'Тебе велели стоять до завтра, и ты достоял. Один на весь город довёл дело до конца, балда.':
    "They told you to stand till tomorrow, and you stood. You're the only one in town who saw a job through, you lump.",
  'Выходит, приказ выполнен?': "Then the order's been carried out?",
  'Полностью. Без замечаний. Записано.': 'In full. No remarks. Noted.',
  'Сестра, подержи цветок. Не пой ему. Боец, жду у костров: дальше без гарнизона нельзя.':
    "Hold the flower, sis. Don't sing to it. Soldier, meet me by the fires: there's no going further without the garrison.",
  'Собрать гарнизон': 'Muster the garrison',
  'Сорок шапок': 'Forty Hats',
  'Гарнизон спит по палаткам, а рупоры молчат. Чтобы сыграть сбор, нужно оживить две панели.':
    'The garrison is asleep in its tents and the loudspeakers are dead. Two panels must be woken to sound the muster.',
  'По списку сорок человек. В строю один, и тот я. Остальных я сам уложил: сон до полуночи полезнее.':
    "Forty men on the roll. One on parade, and that's me. I put the rest to bed myself: sleep before midnight counts double.",
  'Сбор играют по рупорам. Панелей две: тут, у склада, и за мостом. Голыми руками за железо не браться.':
    'The muster goes out over the loudspeakers. Two panels: one here by the store, one over the bridge. No bare hands on the metal.',
  'Включить рупоры у склада': 'Switch on the loudspeakers by the store',
  'Включить рупоры за мостом': 'Switch on the loudspeakers over the bridge',
  'Встать в строй у костров': 'Fall in by the fires',
  Рупор: 'Loudspeaker',
  'Подъём! Резко не вставать. Сначала сели, посидели, нашли валенки.':
    'Reveille! No sudden moves. Sit up first, stay there a moment, find your boots.',
  'В палатках кашляют. Кто-то спрашивает, завтра ли уже. Кто-то отвечает, и становится очень тихо.':
    "There is coughing in the tents. Somebody asks if it's tomorrow yet. Somebody answers, and it goes very quiet.",
  'Панель укутана шарфом. Записка: «Без капитана не раздевать».':
    'The panel is wrapped in a scarf. A note: "Not to be undressed without the captain."',
  'Рупор дышит носом.': 'The loudspeaker is breathing through its nose.',
  'Раз, два! Дальний пост, на выход! Кто не встанет, тому спою лично!':
    'One, two! Far post, turn out! Anyone still in bed gets a private performance!',
  'Дальний пост выбегает за одиннадцать секунд. Это рекорд гарнизона.':
    'The far post turns out in eleven seconds. It is a garrison record.',
  'Панель дальнего поста. На рубильнике пломба: «Только для сбора».':
    'The panel of the far post. The switch is sealed: "For the muster only."',
  'В рупоре кто-то настраивает гитару.': 'Somebody is tuning a guitar in the loudspeaker.',
  'Шапки по росту': 'Hats by Height',
  'Гарнизон строится и отбивает три волны мороза. Он остаётся держать мост, а отряд уходит в Тромбалис.':
    'The garrison falls in and beats off three waves of frost. It stays to hold the bridge, and the party goes on into Trombalis.',
  'По росту становись! Почему лесенка кривая? Шапки со склада не свои взяли. Меняемся.':
    "Fall in by height! Why is the line all lumpy? You've taken the wrong hats from the store. Swap.",
  'Сорок человек передают шапки слева направо. Последняя, самая маленькая, остаётся лишней.':
    'Forty men pass their hats from left to right. The last and smallest is left over.',
  'Это моя. Я из неё выросла, и сестра сдала её на склад. Сказала: вдруг призовут кого-нибудь маленького.':
    'That is mine. My sister handed it in when I outgrew it. She said the garrison might get somebody small.',
  'Капитан! С трещин идёт мороз. Ногами идёт!': "Captain! There's frost coming from the fissures. On foot!",
  'Уши опустили? Плечо соседа чувствуем? За нами город с печками. Держим.':
    "Ear flaps down? Can you feel your neighbour's shoulder? Behind us is a city full of stoves. Hold.",
  'Рассчитайсь. Сорок. Все сорок. Сейчас, мне в глаз снег попал.':
    'Number off. Forty. All forty. One moment, I have snow in my eye.',
  'Мост мы удержим, боец. Командир ушла вперёд, догоняй. Встретишь Скевдара, спроси, куда она. За меня.':
    "We'll hold the bridge, soldier. The commander's gone ahead, catch her up. If you meet the Skevdara, ask her where she's going. For me.",
  'Пройти Тромбалис': 'Cross Trombalis',
  'Ещё не все проснулись. Панелей две, боец: у склада и за мостом.':
    "They're not all awake yet. Two panels, soldier: by the store and over the bridge.",
})
