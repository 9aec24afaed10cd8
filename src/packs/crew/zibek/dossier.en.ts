// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English of her titles, biography, questions, commandments, miracles and battle
// cries. Each key has to equal its Russian source to the letter, marks included: the line breaks,
// the # before a miracle's title, the ~ before each commandment and the choice of endings in
// braces, as in {ий|ая}. The English keeps the breaks, # and ~ in the same places, because they
// belong to the layout of the text, but it needs no braces where the wording suits everyone. Even
// a corrected comma in the Russian calls for the same correction in the key.
addEnDict({
  'Пресветлая, Неиссякаемая, Та, Что Отдаст в Пятницу':
    'The Most Radiant, the Inexhaustible, She Who Will Pay You Back on Friday',
  'Гильдия Байтре; орден Сайхос её не узнаёт': "The Baitre guild; the order of Saihos doesn't recognise her",
  'Святой источник. Вход платный, ей тоже': 'The holy spring. There is an entrance fee, for her too',
  'Верховная жрица и, по её словам, богиня того самого источника, воду из которого продают на каждом углу. С продаж не получает ничего. Должна всему отряду, трактиру и одному коту.\nИсцеляет по-настоящему, воскрешает тоже, но гордится в основном фокусом с веерами. Плачет в две струи; слёзы целебные. Житие составила сама, потому что больше никто не брался.':
    'Arch-priestess and, so she says, goddess of the very spring whose water is sold on every corner. She gets nothing from the sales. She owes money to her whole party, the inn and one cat.\nShe really can heal, and raise the fallen too, but is chiefly proud of her trick with the fans. She weeps in two jets; the tears are medicinal. She wrote her own Life, as nobody else would take it on.',
  'Вы правда богиня?': 'Are you really a goddess?',
  'Да! Наконец-то! Чувствуешь трепет? Вот это, лёгкое, вроде сквозняка? Это я! Одолжи двадцатку.':
    "Yes! At last! Do you feel the awe? That faint thing, a bit like a draught? That's me! Lend us twenty.",
  'Бедняжка очень похожа на нашу статую. Мы дали ей листовку и супу.':
    'The poor thing does look very like our statue. We gave her a leaflet and some soup.',
  'Откуда столько долгов?': 'How did you run up such debts?',
  'Я заказываю вино, трогаю его, и оно делается святой водой! Приходится заказывать ещё! Это трагедия, а не счёт!':
    "I order wine, I touch it, and it turns into holy water! So I have to order more! That's not a bar bill, it's a tragedy!",
  'Купил ей соломинку. Благословила соломинку.': 'Bought her a straw. She blessed the straw.',
  Заповеди: 'The Commandments',
  '~Не сомневайся.\n~Не напоминай.\n~Если что-то вышло хорошо, это была я.\n~Если плохо, у меня был выходной.\n~Последний кусок принадлежит богам.':
    "~Thou shalt not doubt.\n~Thou shalt not remind me.\n~If it turned out well, that was me.\n~If it didn't, it was my day off.\n~The last slice belongeth to the gods.",
  '#Чудо первое, о дожде\nИ была засуха, и возопили люди: спаси капусту нашу! И вышла Пресветлая, и была она в новых сапожках. И простёрла длань, и хлынуло. И возрадовались люди, а на третий день перестали. А на пятый капуста уплыла в соседнее графство, и мост с нею, и выставили Пресветлой счёт.\nНо спросите себя, маловерные: засуха кончилась? Кончилась! А в соседнем графстве, между прочим, был голод, и к ним приплыл обед. С мостом! Это два чуда! Почему никто не считает!':
    "#The First Miracle, of the Rain\nAnd there was a drought, and the people cried: save our cabbages! And the Most Radiant came forth, and lo, she had new boots on. And she stretched out her hand, and down it came. And the people rejoiced, and on the third day they left off. And on the fifth the cabbages floated away to the next county, and the bridge with them, and the Most Radiant was sent a bill.\nBut ask yourselves, ye of little faith: did the drought end? It did! And the next county, as it happens, had a famine on, and dinner came sailing in. With a bridge! That's two miracles! Why does nobody count!",
  '#Чудо второе, о посрамлении торгующих\nИ пришла Пресветлая к своему источнику, и был там турникет. И рекла: я это место выплакала лично, когда ушибла палец при сотворении холмов! И сказали ей: конкурс двойников в субботу.\nИ смирилась она, и явилась в субботу, ибо давали приз. И заняла четвёртое место.\nА первое взяла хромая девочка в парике из мочалки. И Пресветлая в гневе её обняла, и девочка убежала домой вприпрыжку, забыв костыль. И ПРИЗ УНЕСЛА. Там был окорок!':
    '#The Second Miracle, of the Confounding of the Traders\nAnd the Most Radiant came unto her own spring, and there was a turnstile. And she spake: I wept this place personally, when I stubbed my toe at the making of the hills! And they said unto her: the lookalike contest is on Saturday.\nAnd she humbled herself and came on Saturday, for there was a prize. And she was placed fourth.\nAnd first was a lame little girl in a wig made out of a mop. And the Most Radiant in her wrath did hug her, and the child went skipping home and forgot her crutch. AND TOOK THE PRIZE WITH HER. It was a ham!',
  '#Чудо третье, которого никто не видел\nСпросят: отчего Пресветлая спит до обеда? Оттого, что за оградой кладбища лежат те, за кого не заплатили. И они ночью встают и стоят, потому что не знают, куда идти, а жрец без денег не выходит.\nИ она ходит туда с фонарём и провожает. По одному, за руку. И они ей все верят. Сразу, без фокусов! Говорят: «Матушка, это ты». Единственные во всём городе.\nИ уходят. Каждый раз. Только заведётся верующий...\nСтраница не мокрая, это так задумано.':
    "#The Third Miracle, Which Nobody Saw\nIt will be asked: wherefore doth the Most Radiant sleep till lunch? Because outside the churchyard wall lie those who weren't paid for. And at night they get up and stand about, not knowing where to go, and the priest won't come out without his fee.\nSo she goes there with a lantern and sees them off. One at a time, by the hand. And they all believe in her. Straight away, no tricks! They say, \"Oh, Lady, it's you.\" The only ones in the whole town.\nAnd then they leave. Every time. You just get a believer, and...\nThis page is not wet, it's meant to be like that.",
  '#Чудо четвёртое, о долгах\nИ нашла Пресветлая клад, и хватало его, чтобы отдать всем. И шла она домой, и думала: вот отдам, и зачем я им тогда? Должника-то не бросят. Должника и из жабы вынут.\nИ вошла, и высыпала на стол, и зажмурилась. И была тишина. И сказала рыцарь: у меня нет сдачи. И сказала волшебница: я забыла сумму. А этот, бесстыжий, сказал: с процентами не хватает, сиди ешь.\nИ осталась она должна вовеки. А клад куда-то делся к четвергу. Аминь.':
    "#The Fourth Miracle, of the Debts\nAnd the Most Radiant found a treasure, and it was enough to pay back everyone. And she walked home thinking: once I've paid, what will they want me for? Nobody leaves a debtor behind. A debtor gets pulled out of the toad.\nAnd she went in, and poured it on the table, and shut her eyes. And there was silence. And the knight said: I haven't any change. And the mage said: I forget how much it was. And that shameless one said: it's short, with the interest, sit down and eat.\nAnd she remained in their debt for ever and ever. And the treasure had gone somewhere by Thursday. Amen.",
  'Возрадуйся, тебе досталась богиня! Можешь пасть ниц. Или просто заплатить за обед.':
    "Rejoice, you've got a goddess! You may fall on your face. Or just get lunch.",
  'Верующ{ий|ая}! Как ты вовремя! У тебя такое щедрое выражение лица!':
    "My believer! What perfect timing! You've got such a generous look about you!",
  'Ступай с миром. Стой, а ты вернёшься? Точно? Поклянись мной!': 'Go in peace. Wait, you are coming back? Really? Swear by me!',
  'Фонтанчики из вееров! Смотри: оп! Нет, на бис не могу, я не какая-нибудь... Оп!':
    "Fountains out of fans! Watch: hup! No, I don't do encores, I'm not some kind of... Hup!",
  'Удача! Мы с ней учились вместе, и она до сих пор дуется из-за того пирога!':
    "Luck! We were at school together, and she's still sulking about that pie!",
  'Богам надо, чтобы в них верили. Мне хватает, что на меня накрывают. Но ты всё равно верь.':
    'Gods need to be believed in. I get by on having a place laid for me. But believe anyway.',
  'Я освятила ваш кофе, и он стал водой. Почему все, кроме машиниста, жмут мне руку?':
    'I blessed your coffee and it turned into water. Why is everyone but the driver shaking my hand?',
  'Если не знаешь, кто виноват, плачь первым. Откровение, между прочим!':
    "When you don't know whose fault it is, be the first to cry. That's a revelation, that is!",
  'Я его три раза воскрешала, а он говорит «спасибо» таким тоном, будто разбудила!':
    'Three times I\'ve raised him from the dead, and he says "thanks" as if I\'d woken him up!',
  'Только её долечишь, она уже опять под чем-то стоит и улыбается!':
    "I've barely finished healing her and she's standing under something else, beaming!",
  'О Рагепло': 'About Rageplo',
  'Трепещите! А вы встаньте передо мной.': 'Tremble! And you lot, stand in front of me.',
  'Чудо! Все видели? Запомните!': 'A miracle! Did everyone see? Remember that!',
  'Да будет мокро!': 'Let there be wet!',
  'Внемлите! Ну внемлите же!': 'Hearken! Oh, come on, hearken!',
  'А-а-а! Святотатство! По коленке!': 'Waaah! Sacrilege! Right on the knee!',
  'Это тоже... считается...': 'This still... counts...',
  'Воскресла! Сама! С вас причитается!': "Risen! All by myself! That's got to be worth something!",
  'Это всё я! Хвалите по очереди!': 'That was all me! Form a line to praise me!',
})
