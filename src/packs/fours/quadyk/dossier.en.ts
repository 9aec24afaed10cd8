// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Шестой рыцарь Дрогвел (место пока не утверждено)': 'The Sixth Knight of Drogvel (post not yet approved)',
  'Гретакс Рупагар, патруль Блокилос': 'Grethax Rupagar, the Blokilos patrol',
  'Птичий двор мамы и папы': "Mother and Father's poultry yard",
  'Новобранец патруля. Выросла на сказаниях о пяти рыцарях Дрогвел и приехала в город с мечом выше себя и книжкой на тысячу добрых дел. Дело вписывается, только если спасённый согласен, поэтому занята пока одна строка.\nВерит всему, что сказано серьёзным голосом. Горожане при виде её стараются выглядеть благополучно.':
    'A recruit of the patrol. Raised on the tales of the five knights of Drogvel, she came to town with a sword taller than herself and a book ruled for a thousand good deeds. A deed goes in only if the rescued party agrees, so just one line is filled.\nShe believes anything said in a serious voice. When they see her coming, the townsfolk try to look as if they are doing well.',
  'Вы на посту?': 'Are you on duty?',
  'Так точно! А вы в беде? Ну хоть немножко? Подумайте, я не тороплю!':
    "Yes, sir! Are you in distress? Not even slightly? Have a think, there's no hurry!",
  'Я глотаю огонь, она несёт ведро. Шестой раз! Зрители думают, что мы дуэт.':
    "I swallow the fire, she brings the bucket. Six times now! The crowd thinks we're a double act.",
  'Почему у вас все дела под номером два?': 'Why is every one of your deeds number two?',
  'Потому что предыдущее не засчитали! Но это точно засчитают. Держите кошку, я её сейчас с вас сниму.':
    "Because the last one didn't count! But this one's bound to. Hold this cat, I'm going to get it down from you.",
  'Сказал ей, что лежу в засаде. Третий день носит мне еду и говорит шёпотом. Мне впервые стыдно.':
    "Told her I was lying in ambush. She's been bringing me meals and whispering for three days. So this is shame.",
  'Не засчитано': 'Not Counted',
  '~Спасён утопающий. Мылся.\n~Пойман вор. Переезжал.\n~Освобождён узник. Сторож.\n~Найден ребёнок. Водил.':
    '~Saved a drowning man. He was having a bath.\n~Caught a burglar. He was moving house.\n~Freed a prisoner. He was the watchman.\n~Found a child. It was not my turn to seek.',
  '#Как в сказании\nПервый рыцарь перенёс старуху через бурный поток, и она обернулась феей.\n#Как у меня\nПотока не было, я взяла проспект. Бабушка отбивалась, но в сказании тоже сперва испытывают! Перенесла. Не обернулась. Говорит: мне туда не надо. Отнесла назад. Говорит: и сюда не надо, мне никуда не надо, я просто вышла постоять, где люди. Я не знала, что на это положено, и стала стоять рядом. Стоим теперь по средам. Засчитать она отказалась: говорит, тогда я перестану приходить. Глупости какие! Но я больше не прошу.':
    "#In the tale\nThe First Knight bore an old woman over a raging torrent, and she turned into a fairy.\n#In my case\nThere wasn't a torrent, so I used the high street. She fought, but they always test you first! Got her across. She didn't turn into anything. She said, I don't want to be over here. I carried her back. She said, nor here, I don't want to be anywhere, I only came out to stand where there's people. I didn't know the drill for that, so I stood too. We do Wednesdays now. She won't let me count it; she says then I'd stop coming. What nonsense! But I've left off asking.",
  '#Как в сказании\nТретий рыцарь вышел один против огненной птицы, и три дня дрожала земля.\n#Как у меня\nНа складе завелось чудовище: светится и орёт. Я написала маме с папой прощальное письмо и вошла. Сидит в углу, всё в огне, крыльями машет. Я подняла меч, а оно так знакомо боком, боком, и загораживает ящик. Я же на птичьем дворе выросла! Это не ярость, это она на яйце! А яйцо — дверная ручка, медная. Год сидит. Я сказала: ну давай, вылупляй меня, что ли. И залезла в ящик. Теперь всюду за мной летает и проверяет, поела ли я.':
    "#In the tale\nThe Third Knight faced the Bird of Fire alone, and the earth shook for three days.\n#In my case\nThere was a monster in the warehouse, glowing and screeching. I wrote Mother and Father a farewell letter and went in. There it was in the corner, all ablaze, flapping. I raised my sword, and it did this little sideways shuffle in front of a crate. Well, I grew up with hens! That's not fury, that's broody! And the egg was a brass doorknob. She'd been on it a year. So I said, oh, go on, hatch me then, and climbed in. Now she follows me everywhere and checks I've eaten.",
  '#Как в сказании\nПятый рыцарь заблудился, простудился и всё перепутал, но друзья всё равно его любили.\n#Как у меня\nВ городской библиотеке я попросила это место, моё любимое. Мне принесли все издания. Там такого нет. Пятый рыцарь нигде не чихает! И не остаётся на второй год! И не роняет меч в колодец, как я в восемь лет! Он вообще безупречный, читать противно.\nЯ сидела до закрытия. Потом вспомнила, что папа всегда читал мне не переворачивая страниц. И что он, вообще-то, неграмотный.\nНаписала домой: в городе книжки с ошибками, наша лучше.':
    "#In the tale\nThe Fifth Knight got lost, caught a cold and muddled everything, but his friends loved him anyway.\n#In my case\nI asked for that bit at the city library, as it's my favourite. They brought me every edition. It isn't there. The Fifth Knight never sneezes! He's never kept down a year! He doesn't drop his sword in the well, like I did when I was eight! He's perfect all the way through, it's sickening.\nI sat there till closing. Then I remembered that Father never turned the pages when he read to me. And that, come to think of it, he can't read.\nI wrote home that the city books are full of mistakes and ours is better.",
  '#Как в сказании\nТакого там нет, я проверяла.\n#Как у меня\nВсе спрашивают про дело номер один. А я его не совершала! Я открыла книжку уже на пароме, новенькую, а первая строка занята. Маминым почерком. Я так рассердилась! Это же приписка! Хотела вырвать, но тогда выпадет тысячная.\nПотом был день, когда я спасла не того, уронила будку и сержант сказал, что от меня один вред. Я села за казармой и проверила запись по правилам. Дата есть. Спасённые согласны, подпись и крестик. Придраться не к чему.\n~«Номер один. Родилась. Засчитано».':
    "#In the tale\nThere's nothing like it. I've looked.\n#In my case\nEveryone asks about deed number one. But I never did it! I opened the book on the ferry, brand new, and the first line was taken. In Mother's writing. I was so cross! That's falsifying records! I'd have torn it out, only the thousandth would come loose.\nThen came a day when I rescued the wrong man and knocked over a sentry box, and Sergeant said I did nothing but harm. I sat behind the barracks and checked the entry against the rules. It's dated. The rescued parties agree: one signature, one cross. I couldn't fault it.\n~\"Number one. Was born. Counted.\"",
  'Новобранец Квадик! Не бойтесь, теперь всё позади! А что у вас было?':
    "Recruit Quadyk! Have no fear, it's all over now! What was it?",
  'Здравия желаю! У вас шнурок развязан! Нет? А можно я развяжу и завяжу?':
    'Good morning, citizen! Your lace is undone! No? Could I undo it and do it up?',
  'Если что, кричите! Если ничего, тоже кричите, я прибегу проверить!':
    "If anything happens, shout! If nothing does, shout anyway and I'll come and make sure!",
  'Пишу маме с папой. Каждый день, коротко, страниц шесть.':
    'Writing to Mother and Father. Every day, just a note, six pages or so.',
  'Кошки. Они слезают сами! Я уже с лестницей бегу, а они сами!':
    "Cats. They get down by themselves! There's me running up with the ladder, and they just get down!",
  'Я иногда помогаю и забываю попросить, чтобы засчитали. Так я никогда не стану рыцарем.':
    "Sometimes I help someone and clean forget to ask if it counts. I'll never be a knight at this rate.",
  'Мне сказали, поезд едет, пока кто-нибудь держит поручень. Не волнуйтесь, я с вечера держу!':
    "I'm told the train only goes while someone's holding the handrail. Don't worry, I've had it since last night!",
  'Сначала спросите, тонет ли человек. Это я сама дошла!':
    'Ask first whether the person is drowning. I worked that one out myself!',
  'Он победил дракона, не просыпаясь! Сам рассказал, а такой человек врать не станет!':
    "He slew a dragon without waking up! He told me himself, and a man like that wouldn't lie!",
  'Бедная, всё время загорается. И ведь всегда при людях!': 'Poor thing, she keeps catching fire. And always in front of people!',
  'О Плагил': 'About Plagyl',
  'Именем пяти рыцарей и меня!': 'In the name of the five knights and me!',
  'Не двигайтесь, идёт помощь!': "Hold still, you're being helped!",
  'Цыпа-цыпа-цыпа! В атаку!': 'Here, chook-chook-chook! Charge!',
  'Дорогу, у меня подвиг!': "Make way, I've a deed on!",
  'Маме не пишите!': "Don't tell Mother!",
  'Это... не считается...': "This one... doesn't count...",
  'Меня спасли? Вам засчитать?': 'Was I rescued? Shall I sign for it?',
  'Распишитесь, кто в сознании!': "Sign here, anyone who's conscious!",
})
