// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Оруженосец (место вакантно, он узнавал)': 'The Squire (the post is vacant, he has checked)',
  'Гараж под эстакадой, вторые ворота': 'A garage under the flyover, second door',
  'Механик и стрелок агентства «Врофета». В детстве боялся всего, включая гусей, пока не посмотрел «Звёздного рыцаря»: сто четыре серии, на каждый случай жизни по одной.\nЧинит соседям даром, в каверны въезжает на красном мотоцикле и сам поёт себе заставку. Боится по-прежнему всего, но теперь знает, что при этом говорят.':
    "Mechanic and gunman of the Vrofetha agency. As a boy he was afraid of everything, geese included, until he saw Star Knight: a hundred and four episodes, one for every occasion in life.\nHe fixes the neighbours' things for nothing and rides into caverns on a red motorbike, singing his own theme tune. He is still afraid of everything, but now he knows the lines.",
  'Вы ведь понимаете, что это сериал?': "You do realise it's a television show?",
  'Конечно! Не могли же они всё это снять за один раз!': 'Of course! They could hardly have got it all on film in one go!',
  'Кто ему скажет, тому выставлю такой счёт, что внуки будут платить.':
    'Whoever tells him gets a bill their grandchildren will be paying.',
  'А если случится такое, чего в сериях не было?': "What if something happens that isn't in any episode?",
  'Значит, снимают новый сезон! Ух. Надо причесаться.': "Then they're making a new season! Wow. I'd better comb my hair.",
  'Поёт заставку на полтона ниже. Привыкла. Оригинал теперь фальшивит.':
    'Sings the theme half a tone flat. Got used to it. Now the original sounds wrong.',
  'Указатель на дверце шкафчика': 'The Index on His Locker Door',
  '~Окружили: серия 12.\n~Предал друг: 31, но досмотреть 32!\n~Нечем платить за свет: 58 (планета тьмы).\n~Понравилась девушка: не снято. Написал на студию.':
    "~Surrounded: episode 12.\n~Betrayed by a friend: 31, but watch 32!\n~Can't pay the electric: 58 (the Planet of Darkness).\n~Met a nice girl: never filmed. Have written to the studio.",
  '#Пилотная серия. «Мальчик под столом»\nНашему герою семь! Во дворе открылась каверна, мама на смене, из стены лезет чья-то длинная рука! Герой занимает позицию под столом. Оттуда видно только телевизор.\nА там Рыцарь! И он тоже сидит в какой-то яме, и вдруг поворачивается прямо ко мне и говорит: «Страшно? Мне тоже. Давай бояться стоя».\nИ я встал! Вместе со столом! И так, со столом, вышел на лестницу и вынес под ним соседскую сестрёнку!\nВ следующей серии: мама спрашивает, где стол.':
    "#Pilot. \"The Boy Under the Table\"\nOur hero is seven! A cavern has opened in the yard, Mum's at work, and somebody's long arm is coming through the wall! Our hero takes up a position under the table. All he can see from there is the TV.\nAnd there's the Knight! He's down some pit himself, and he turns right round to me and says, \"Scared? Me too. Let's be scared standing up.\"\nSo I stood up! Table and all! And I wore it out onto the stairs, and got the neighbours' baby out under it!\nNext time: Mum asks where the table is.",
  '#Серия «Скакун из пепла»\nРанее: герой нашёл на свалке раму и три года собирал мотоцикл! Не хватает одной детали, и стоит она как весь гараж! Герой копит. Герой ест лапшу без приправы, приправу продаёт.\nИ вот он несёт деньги, а у остановки стоит фургон старого молочника. Заглох навсегда. Молочник гладит его по фаре. И деталь, представляете, та же самая!\nДальше вы знаете, это же серия шестьдесят. Герой вернулся пешком.\nА утром под воротами ящик сметаны и молочников собственный мопед. Разбирай, мол. В шестидесятой такого не было!':
    "#\"The Steed from the Ashes\"\nPreviously: our hero found a frame at the dump and spent three years building a bike! He's one part short, and it costs as much as the garage! He saves. He eats his noodles plain and sells the sachets.\nAt last he sets off with the money, and there at the bus stop is the old milkman's van. Dead for good. The milkman's stroking its headlamp. And would you believe it, it's the very same part!\nYou know the rest, it's episode sixty. Our hero walked home.\nAnd next morning outside the door there's a crate of cream and the milkman's own moped, to strip for spares. That was never in sixty!",
  '#Потерянная серия\nШестьдесят шестую не показывали: плёнка сгорела. В шестьдесят пятой Рыцарь не успевает спасти планету, а в шестьдесят седьмой уже опять летит. Что было между, не знает никто.\nВ марте мы не успели. Дом на Кривой улице, один жилец.\nЯ трое суток лежал под машиной, которую нечего было чинить. Без заставки. Потом Блайнупан задвинула ко мне тарелку, а Гамагын легла рядом, прямо в масло, и не сказала, сколько это стоит.\nВ четверг позвонили, и я поехал.\nТак что я её, получается, видел. Правильно, что не показывают. Но серия нужная.':
    "#The Lost Episode\nSixty-six never aired. The reel burned. In sixty-five the Knight is too late to save a planet, and in sixty-seven he's flying again. Nobody knows what came between.\nIn March we were too late. A house on Crooked Street, one tenant.\nI lay three days under a car that had nothing wrong with it. No theme tune. Then Blainupan slid a plate in to me, and Gamagyn lay down alongside, right in the oil, and didn't say what it cost.\nOn Thursday the phone rang, and I went.\nSo I suppose I've seen it. They're right not to show it. But you need that episode.",
  '#Специальный выпуск\nПривозят мне кресло-каталку, колесо восьмёркой. В кресле дедушка, сердитый. Я чиню и пою, а он: «Прекрати, двадцать лет от неё голова болела». И шею трёт. А на шее мозоль, ровная, кольцом. Как от шлема.\nИ смотрит на мой плакат, и набирает воздуха. Я вижу: сейчас скажет. Про молнию на спине, про картон.\nА я ему: «Дедушка, вы Рыцаря не встречали? Передайте, что мальчик из-под стола встал».\nОн долго молчал. Потом взялся за верстак и поднялся. Весь трясётся. «Передам», — говорит. Тем самым голосом!\nТак что не знаю, кто это был.':
    '#The Special\nThey bring me a wheelchair with a buckled wheel. Cross old man in it. I\'m working and singing, and he says, "Stop that, it gave me a headache for twenty years." And rubs his neck. And there\'s a callus on it, a perfect ring. Like from a helmet.\nHe looks at my poster and he takes a breath. And I can see it coming. The zip up the back, the cardboard.\nSo I say, "Sir, have you ever run into the Knight? Tell him the boy under the table stood up."\nHe was quiet a long time. Then he got hold of my bench and hauled himself upright, shaking all over. "I\'ll tell him," he says. In the voice!\nSo I\'ve no idea who that was.',
  'Таинственный незнакомец со светом в груди! Серия восемь! Ты потом окажешься моим братом! Или сестрой!':
    'A mysterious stranger with a glowing chest! Episode eight! You turn out to be my long-lost twin!',
  'Та-да-да-дам! Это я вошёл. Привет!': "Ta-da-da-DUM! That's me coming in. Hi!",
  'Продолжение следует! Обожаю это говорить.': 'To be continued! I love saying that.',
  'Пересматриваю с начала. Каждый раз волнуюсь: а вдруг в этот раз не выберется?':
    "Rewatching from the start. I get nervous every time. What if he doesn't make it this time?",
  'Люди, которые пропускают заставку. Она же для вас старалась!':
    'People who skip the opening titles. After all the trouble they went to!',
  'Я тут поймал себя: в трудную минуту думаю не «что бы сделал Рыцарь», а что бы ты.':
    "I caught myself the other day. Things got rough, and I didn't ask what the Knight would do. I asked what you would.",
  'Пустили в машинное! Я ничего не трогал! Ну, подтянул. Ну, всё.':
    "They let me in the engine room! I didn't touch a thing! Well, I tightened one. Well, all of them.",
  'Если совсем плохо, значит, середина серии. Они так никогда не кончаются!':
    "If it's hopeless, you're only halfway through the episode. They never end like that!",
  'О Гамагын': 'About Gamagyn',
  'Говорят, она жадная. А мне почему-то ни один счёт не пришёл! Почта у нас ужасная.':
    "People say she's greedy. But I've never had a single bill from her! Our post is terrible.",
  'Он сам делал сериалы! Подошёл, открыл рот... и я убежал. На всякий случай.':
    'He used to make shows himself! He came over and opened his mouth... and I ran. Just in case.',
  'В эфире новая серия!': 'Time for an all-new episode!',
  'Окружили? Спасибо, целиться не надо!': 'Surrounded? Thanks, saves aiming!',
  'Звёзды, смотрите! Я стою!': "Look, stars! I'm standing up!",
  'Музыка, мотор, выезд!': 'Music, engine, entrance!',
  'Это для сюжета!': "It's good for the plot!",
  'На самом... интересном...': 'What a place... to break off...',
  'Вы думали, он погиб?!': 'You thought he was dead?!',
  'И титры! На фоне заката!': 'Roll credits! Over the sunset!',
})
