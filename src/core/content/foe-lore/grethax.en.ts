// The clockworks and the overgrown of the sky city.
import { addEnDict } from '../../english/record.ts'

// Supplies English for passages that mostly come in twos, a set-up and its pay-off under separate
// keys, so a word shared by both has to be changed in both. The archer's "perfectly sure" in the
// instructor's advice returns in the robin entry, and the "hat" that is raised is the one looked
// under next. The skipping rhyme is split too: its title, ending in a colon, is one key and the
// verse another. The verse is rewritten to rhyme in English while keeping the count of one, two,
// three. The invitation's trailing dots are part of the joke, because the rest "has worn away".
addEnDict({
  'Мастеру заказали двух львов с шарами, а меди хватило на одного. Чтобы никто не заметил, он научил льва быстро перекатываться с левой стороны ворот на правую.':
    'The craftsman was asked for two lions with balls and had brass for one. So that nobody would notice, he taught the lion to roll very fast from the left of the gate to the right.',
  'В описи до сих пор значится пара.': 'The inventory still lists a pair.',
  'Плавает по воздуху на высоте вытянутой руки, в сумерках сбивается в стайки. В прежние времена гость шёл за рыбой и приходил прямо к ужину.':
    'Swims through the air just within reach, and shoals at dusk. In the old days a guest followed a fish and arrived in time for supper.',
  'На брюхе выбито: «Не ронять, не трясти, не огорчать». Вокруг надписи копоть.':
    'Stamped on its belly: "Do not drop, shake or upset." There is soot round the lettering.',
  '«Имеем честь просить вас пожаловать на чашку чая по случаю...» Дальше стёрлось. Стёрся и адрес, поэтому посыльный пробует всех.':
    '"We request the pleasure of your company for tea on the occasion of..." The rest has worn away. So has the address, so the envoy tries everybody.',
  'Отказа в его устройстве не предусмотрено. Согласия, как выяснилось, тоже.':
    'His works make no provision for a refusal. Nor, it turns out, for an acceptance.',
  'Ему предъявляли старый билет, приказ генерала, пирог и новорождённого. Он всё внимательно осмотрел и приподнял шляпу.':
    "He has been shown an old ticket, a general's order, a pie and a newborn baby. He examined each with care and raised his hat.",
  'Под шляпой у него то, чем он отказывает.': 'Under the hat is what he refuses with.',
  'Начинается с пустяка: неохота сдавать пост. Потом сапоги трудно снять. Потом замечаешь, что стоишь лицом к солнцу и что дождь, в общем, сытный.':
    "It begins with a trifle: you don't feel like going off duty. Then your boots are hard to get off. Then you notice that you are facing the sun, and that rain is really quite filling.",
  'Лекари советуют вовремя уходить домой. Другого средства пока нет.':
    'The physicians advise going home on time. There is no other remedy as yet.',
  'Наставник сказал ему: «Не стреляй, пока не будешь совершенно уверен». Хороший был наставник, только не уточнил.':
    'His instructor told him, "Don\'t shoot until you are perfectly sure." A good instructor, but he might have been more specific.',
  'В тетиве уже третий год живёт малиновка. Беда в том, что при виде вас он совершенно уверен.':
    'A robin has been nesting in the bowstring for three years. The trouble is that at the sight of you he is perfectly sure.',
  'Садоводу на заметку. Многолетник, теневынослив, размножается воем. Всходы дружные, кусаются на второй день.':
    "Gardener's notes. A hardy perennial, tolerates shade, propagates by howling. Seedlings come up evenly and bite on the second day.",
  'Прополку начинайте со старшего, иначе работы хватит до осени.':
    'Begin weeding with the eldest, or you will be at it until autumn.',
  'Кольца на ней годовые. В каждом хранится по одному вою, и знатоки умеют определить на слух, какой год был голодным.':
    'Her rings are annual. Each holds one howl, and an expert can tell by ear which years were lean.',
  'Когда гончая падает, кольца лопаются все разом. Знатоки к этому времени обычно уже далеко.':
    'When the hound falls they all burst at once. By then the expert is usually some way off.',
  'Маску стащила у бродячего театра, из пьесы о мудром судье. С тех пор, прежде чем ударить, выдерживает паузу и обводит взглядом зал.':
    'She stole the mask from a travelling theatre, out of a play about a wise judge. Ever since, she has paused before each blow and let her gaze travel round the house.',
  'После удара ждёт аплодисментов. Этим временем и пользуйтесь.': 'After the blow she waits for applause. That is your moment.',
  'В первый год она отказалась от сладкого, во второй от обуви, в третий от последнего слова в споре. Тут её и подняло.':
    'In the first year she gave up sweets, in the second shoes, in the third having the last word. That was when she lifted off.',
  'Сёстры оставляют на карнизе пирожок. Говорят, от одного укуса она бы спустилась, и она это знает.':
    'The sisters leave a bun on the cornice. They say one bite would bring her down, and that she knows it.',
  '«Своих не бросаю», — сказал он когда-то перед строем, и строй прослезился.':
    '"I never let go of my men," he once said on parade, and there was not a dry eye in the ranks.',
  'Теперь двое из того строя хотели бы в отпуск, а один женился бы. Но командир слово держит.':
    'Two of those men would now like some leave, and one would like to get married. But the commander is as good as his word.',
  'В корабельных списках это имя стоит на первой странице, в графе «при растениях». Отметки об уходе нет. Писари считают это опиской и аккуратно переносят её из тома в том.':
    'In the ship\'s rolls this name stands on the first page, under "in charge of plants". There is no note of her leaving. The clerks take it for a slip, and copy it carefully from volume to volume.',
  'Считалка, под которую в небесном городе прыгают через верёвку:': 'A skipping rhyme of the sky city:',
  '«Раз посеяла, два полила, три устала, прилегла. Кто решил, что умерла, тот не знает ремесла».':
    '"One to sow and two to weed, three, lie down among the seed. If you think she\'s dead and gone, you don\'t know how gardens run."',
  'Рядом с ним хорошо думается о том, что драться, собственно, незачем. И идти незачем. И вторая рука, если разобраться, тоже может полежать.':
    'Beside it one sees clearly that there is really no need to fight. Or to go anywhere. And the other arm, come to think of it, might have a lie-down too.',
  'В спальне не держать. В кабинете тем более.': 'Not to be kept in the bedroom. Still less in the study.',
  'Бутон гудит, как столб с проводами. Пчёлы облетают его по дуге, а те, что не облетели, светятся.':
    'The bud hums like a telegraph pole. Bees give it a wide berth, and those that did not now glow.',
  'На языке цветов означает: «Стойте, где стоите».': 'In the language of flowers it means "Stay exactly where you are."',
  'Мастер отлил прыгающую жабу, но рядом остывал фонарь, и она присела погреться.':
    'The founder cast a toad that jumps, but a lantern was cooling next to her, and she sat down to get warm.',
  'Заказчик до сих пор уверен, что так и задумано. Он даже доплатил.':
    'The client still believes it was the design. He even paid extra.',
  'Из рабочей тетради: «День первый. Добавил в котёл корень. День второй. Корень добавил меня».':
    'From a laboratory notebook: "Day one. Added a root to the cauldron. Day two. The root has added me."',
  'Дальше тем же почерком, но уже листьями.': 'The hand stays the same from there on, but it writes in leaves.',
  'Устав, статья первая: «Дозорный стоит». Статья вторая: «Дозорный идёт». Третья примиряет их на двухстах страницах.':
    'The charter, article one: "A patroller stands." Article two: "A patroller walks." Article three reconciles them over two hundred pages.',
  'О том, чей голос отдаёт приказы, сказано в приложении. Приложение ходит дозором отдельно.':
    'Whose voice gives the orders is explained in the appendix. The appendix patrols separately.',
  'Из отзыва о дебюте: «Слух безупречный. Публика не могла встать с мест».':
    'From a review of her first night: "Perfect pitch. The audience could not leave their seats."',
  'К антракту догадались принести ножницы.': 'By the interval somebody had thought of scissors.',
  'Корабельные плотники знают: мачту нельзя рубить, нельзя красить и нельзя обсуждать при ней ремонт.':
    'Ship carpenters know that you must not cut the mast, must not paint it, and must not discuss repairs in front of it.',
  'Один обсудил. Ночью по палубе ходили копыта, а ремонт отложили на двести лет.':
    'One of them did. That night hooves walked the deck, and the repairs were put off for two hundred years.',
  'Однажды под ней назначили сразу две свадьбы. Пыльцы хватило на всех.':
    'Two weddings were once held under it at the same time. There was pollen enough for everybody.',
  'Невест помирили к осени. Тёщи переписываются через судью.':
    'The brides made peace by autumn. Their mothers correspond through a judge.',
  'Спросишь у неё дорогу, уколет. Поблагодаришь, уколет ещё раз.':
    'Ask it the way and it pricks you. Thank it, and it pricks you again.',
  'В гербарии лежит отдельно: соседям по папке она уже ответила.':
    'In the herbarium it lies alone. It has already replied to the others in its folder.',
  'Все цветы повёрнуты в одну сторону. Сторона переступает копытами.':
    'All its flowers face one way. The way shifts from hoof to hoof.',
  'Пчёлы подали жалобу, но жужжали неразборчиво.': 'The bees have lodged a complaint, but the buzzing was indistinct.',
  'Варенье из этих плодов светится и по утрам стучит изнутри по крышке.':
    'Jam made from this fruit glows, and in the morning it knocks on the lid from within.',
  'На ярмарке продаётся как будильник. К нему дают ложку.': 'At the fair it is sold as an alarm clock. It comes with a spoon.',
  'Её ученики знают пятьсот стоек с алебардой и одну отговорку насчёт домашнего задания.':
    'Her pupils know five hundred stances with the halberd, and one excuse for missing homework.',
  'Стойки работают все.': 'The stances all work.',
  'Изъято при досмотре: мечей девять, ножен семь, кошелёк пустой, одна штука.':
    'Seized during the search: nine swords, seven scabbards, one purse, empty.',
  'Досмотр затянулся до вечера. Досматривающий попросил показать ещё раз вон тот, с кисточкой.':
    'The search went on until evening. The officer had asked to see the one with the tassel again.',
  'Лавка клинков принимает меч назад, если он не подошёл хозяину. Про хозяина, который не подошёл мечу, в правилах ни слова.':
    'The blade shop takes back a sword that does not suit its owner. Of an owner who does not suit the sword the rules say nothing.',
  'Поэтому он присматривается. Остриём.': 'So it is having a good look. Point first.',
  'Городская примета: если среди зимы запахло свежей землёй, закрой окно, спрячь лейку и не спрашивай, долго ли ещё.':
    'A saying of the city: if it smells of fresh earth in midwinter, close the window, hide the watering can, and do not ask how much longer.',
  'Она любит, когда спрашивают.': 'She likes it when people ask.',
})
