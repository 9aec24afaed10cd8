// The clockworks and the overgrown of the sky city.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers English for the descriptions of foes, one entry per paragraph, with the Russian
// paragraph as the key. No entry carries a foe's id, so the text alone ties a translation to its
// source, and a paragraph reworded in Russian needs its key reworded with it. Neighbouring entries
// can depend on each other's wording though they are stored apart: "The inventory still lists a
// pair" works only after the two lions ordered and the brass for one. The skipping rhyme is
// likewise two entries, the lead-in ending in a colon and the verse, whose English keeps the count
// of one, two, three but changes the actions to rhyme.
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
})
