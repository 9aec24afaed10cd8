// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is the key in full, even where it runs to several paragraphs, so editing one
// letter or dash of the dossier means editing its key here. The marks inside a text belong to its
// form and are kept in the English: "#" opens a heading, "~" opens an item, and "\n" parts the
// paragraphs at the same places. The four door signs, for example, are four "~" items on both
// sides. Kuvarn, the game's name, is spelled as in picture.en.ts.
addEnDict({
  '«Только что была здесь»': '"She Was Here a Minute Ago"',
  'Гретакс Рупагар, архив': 'Grethax Rupagar, the archive',
  'Гретакс Рупагар, Нефритовый ряд, солнечная сторона': 'Grethax Rupagar, Jade Row, the sunny side',
  'Архивариус небесного города и его чемпионка по игре Куварн. За столом с фишками её видят ежедневно, в архиве видели на собеседовании.\nПри этом любую бумагу за три тысячи лет находит, не открывая глаз. Очень боится, что это заметят и повысят её.':
    'Archivist of the sky city and its champion at Kuvarn. She is seen at the tile tables daily. At the archive she was seen for the interview.\nYet she can find any paper of the last three thousand years without opening her eyes. She lives in dread that someone will notice and promote her.',
  'Как проходит ваш рабочий день?': 'How does your working day go?',
  'М-м... мимо. Тихонько так проходит. Я ему не мешаю.': 'Mm... by. It goes by, ever so softly. I try not to get in its way.',
  'Этот ответ я подписала в прошлом году. Зевок тоже.': 'I signed off this answer last year. The yawn too.',
  'В чём секрет вашей игры?': 'What is the secret of your game?',
  'Лёжа видно, у кого дрожат коленки. А сидя только лица... лица-то все умеют.':
    'Lying down, you see whose knees are shaking. Sitting up you only get faces... anyone can do a face.',
  'Предлагала ей открыть школу, доход пополам. Уснула на слове «открыть».':
    'I proposed we open a school and split the takings. She dropped off at "open".',
  'Таблички для двери архива': 'Signs for the Archive Door',
  '~«Буду через пять минут» (выцвела).\n~«Ушла в другой отдел» (отдел упразднён).\n~«Идёт проветривание документов».\n~«То, что вы ищете, на третьей полке, в синем» (вешается всегда, ещё ни разу не подвела).':
    '~"Back in five minutes" (faded).\n~"Gone to another department" (since abolished).\n~"Documents being aired."\n~"What you want is on the third shelf, in blue" (always up, and not wrong yet).',
  '#Объяснительная\nЯ, Греглайр, отсутствовала во вторник, потому что шла на работу. Честно шла. Но у стола в Нефритовом ряду сидели три старушки, и им не хватало четвёртой, а четвёртая у них в ту ночь умерла. Они всё равно пришли и фишки ей раздали. И сидят. Ну я и прилегла на её место... Играла, как она: жадничала с бамбуком и ругалась. Они меня поправляли, мол, не так ругалась. К вечеру стало похоже.\nПрошу считать это работой с документами. По вторникам меня не будет и дальше.':
    "#Note of Excuse\nI, Greglair, was absent on Tuesday because I was on my way to work. I really was. But there were three old ladies at a table in Jade Row, short of a fourth, and their fourth had died in the night. They'd come anyway, and dealt her in. And there they sat. So I sort of lay down in her place... I played like her, hoarded bamboo and swore. They kept correcting the swearing. By evening I had it about right.\nPlease count this as handling records. I shall be out on Tuesdays from now on.",
  '#Объяснительная, вторая\nПо поводу того, что ревизор застал меня спящей на фонде номер девять. Я не спала, я прессовала. Бумаги после протечки надо держать под тёплым ровным грузом часов шесть, а пресс нам не купили.\nРевизор не поверил и велел встать. Я встала. Фонд свернулся в трубочки, весь, с таким, знаете, шорохом... Ревизор побледнел. Там были его наградные листы.\nПо поводу того, что второй ревизор застал первого спящим на фонде номер десять, пусть он пишет сам. Подушку я одолжила.':
    "#Note of Excuse, the Second\nRegarding the inspector's finding me asleep on Collection Nine. I was not sleeping, I was pressing. After a leak, paper needs six hours under a warm, even weight, and nobody ever bought us a press.\nThe inspector didn't believe me and told me to get up. I got up. The collection rolled itself into little tubes, all of it, with this sort of rustle... The inspector went white. His commendations were in there.\nRegarding the second inspector's finding the first asleep on Collection Ten, he can write his own note. The pillow was mine.",
  '#Объяснительная (черновик)\nНа финал я не явилась не из неуважения. Соперник был хороший, двадцать лет готовился. Я накануне подняла его старые партии, просто полистать перед сном... и всё увидела. Где он ошибётся, и как потом будет улыбаться, и как пойдёт домой длинной дорогой.\nНу и осталась в кровати. Ему засчитали победу.\nОн пришёл вечером, поставил кубок мне на одеяло и сказал, что так его ещё никто не оскорблял. И был прав. Я села. Разнесла его за одиннадцать ходов. Он ушёл счастливый. Спина до сих пор болит.':
    "#Note of Excuse (Draft)\nI meant no disrespect by missing the final. He was a good opponent, twenty years in training. The night before, I got out his old games, just something to leaf through in bed... and I saw it all. Where he'd slip, and how he'd smile afterwards, and how he'd take the long way home.\nSo I stayed under the covers. He won by default.\nThat evening he came round, put the cup on my blanket and said he had never been so insulted. He was right. I sat up. I took him apart in eleven moves. He went off radiant. My back still hurts.",
  '#Без заголовка, между страниц\nВы спрашивали, почему я такая. Ну, не спрашивали, но собирались.\nЯ ведь была отличница. В первый год работала ночами и разобрала за старого архивариуса всё, что он не успел. Хотела обрадовать. Он пришёл утром, походил вдоль полок, сказал: «Надо же. Всё». Снял нарукавники, сложил... Через месяц его не стало. Он, оказывается, на этих папках и держался.\nТак что я не ленюсь. То есть ленюсь, конечно. Но если у кого-то осталось немножко работы на завтра, я её не трону. Пусть будет завтра.':
    "#Untitled, Found Between Pages\nYou asked why I'm like this. Well, you didn't, but you were going to.\nI was top of the class, you know. My first year, I worked nights and cleared everything the old archivist had never got round to. I meant it as a treat. He came in, walked along the shelves and said, \"Fancy that. All done.\" Took off his sleeve guards, folded them... A month later he was gone. Those files were what had been holding him up.\nSo I'm not lazy. I mean, I am, obviously. But when someone has a little work left for tomorrow, I leave it be. Let there be a tomorrow.",
  'А?.. Нет, архивариус вышла. Я просто на неё похожа и лежу в её тапочках.':
    "Hm? No, the archivist's out. I just look like her and happen to be lying in her slippers.",
  'О, это ты... Встань чуть левее. Вот. Теперь солнце не в глаза.':
    "Oh, it's you... A bit to the left. There. Now the sun's out of my eyes.",
  'Иди, иди. Я тебя мысленно провожу. До самого угла.': "Off you go. I'll see you out in my mind. Right to the corner.",
  'Куварн. А для души — проснуться, увидеть, что ещё рано, и обратно.':
    "Kuvarn. And for pure joy: waking up, seeing it's still early, and going back under.",
  '«Раз уж ты всё равно не занята». Я занята. Этим и занята.':
    "\"Since you're not doing anything.\" I am. That's what I'm doing.",
  'При тебе я сплю по-настоящему. При остальных-то притворяюсь.':
    "With you around I really do sleep. With the others I'm only pretending.",
  'Лежишь, а тебя везут, и считается, что ты в пути. Кто это придумал? Дайте ему премию.':
    'You lie there, you get carried along, and it counts as travelling. Who thought of that? Give them a bonus.',
  'Срочное отложи на денёк. Если оно правда срочное, само прибежит.':
    "Leave urgent things a day. If they're really urgent, they'll come running.",
  'О Немок': 'About Nemok',
  'Начальница хорошая. Но когда прогул подписан заранее, идёшь на него как на службу.':
    "She's a good boss. But when your skiving's been signed for in advance, it starts to feel like a job.",
  'Спит в архиве по своей воле, а потом там же и работает. Так близко подошёл к истине...':
    'Sleeps in an archive by choice, and then goes and works in it. So close to the truth...',
  'А без меня никак?..': 'Must I be here for this?',
  'Не та... не та... о.': 'No... no... ooh.',
  'Четыре одинаковых. Раскошеливайтесь.': 'Four of a kind. Purses out.',
  'Это не из рукава. Это я на них спала.': "They weren't up my sleeve. I'd been sleeping on them.",
  'Ну чего толкаться-то...': 'No need to shove...',
  'Наконец-то... лёжа...': 'At last... horizontal...',
  'Ещё пять минуточек. Нет? Эх.': 'Five more minutes. No? Ugh.',
  'Кто выиграл? Я? Ну и славно.': "Who won? Me? That's nice.",
})
