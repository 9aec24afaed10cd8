// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Госпожа старший лекарь; ни в коем случае не «малышка»': 'Madam Senior Physician; on no account "little one"',
  'Гретакс Рупагар, Комиссия по алхимии': 'Grethax Rupagar, the Alchemy Commission',
  'Аптечная терраса. Была тут раньше террасы': 'The apothecary terrace. She was there before it was',
  'Лекарь Комиссии по алхимии. Ей несколько сотен лет, и все эти годы её спрашивают, где её мама. Принимала роды у половины города, а другую половину принимала.\nСидит на облачке, чтобы смотреть больным в глаза. Раз в год подаёт в отставку. Взяток не берёт, если они не с начинкой. Поднимать на руки запрещено.':
    'Physician to the Alchemy Commission. She is several hundred years old and has spent all of them being asked where her mummy is. She delivered half the city, and attended the other half while they were having it.\nShe sits on a small cloud so as to look her patients in the eye. Once a year she resigns. She takes no bribes unless they have a soft centre. Do not pick her up.',
  'Девочка, позови доктора.': 'Little girl, run and fetch the doctor.',
  'Сейчас, деточка. Вот она повернулась, вот она идёт, вот она выписывает тебе клизму.':
    'Right away, dearie. Here she is turning round, here she comes, and here she is writing you up for an enema.',
  'Я однажды сделал этот ход. Мне было сорок, я командовал флотом.':
    'I made that move once. I was forty and in command of a fleet.',
  'Что у вас в тыкве?': "What's in the gourd?",
  'Лекарство от всего. Вода. Но из моих рук её почему-то пьют.':
    'A cure for everything. Water. But when I hand it over, for some reason they drink it.',
  'А на дне ириски. Я не говорил. Это последний раз, когда я не говорил.':
    "With toffees at the bottom. I never told you. That's the last time I never tell you.",
  Такса: 'Scale of Fees',
  '~Леденец: выслушаю.\n~Пастила: выслушаю до конца.\n~Засахаренная слива: не скажу жене, отчего это у вас.\n~Торт: вы что-то скрываете. Раздевайтесь.':
    "~A boiled sweet: I'll listen.\n~A marshmallow: I'll listen to the end.\n~A candied plum: I won't tell your wife how you got it.\n~A whole cake: you're hiding something. Undress.",
  '#Заявление первое\nПрошу отпустить меня на покой. Сегодня явился новый начальник, увидел меня на столе, сказал «чья это у нас» и поднял. Под мышки. При больных. И подбросил.\nСверху я заметила у него за ухом пятнышко, какого снизу век бы не увидала. Велела подбросить ещё раз. Так и есть. Оперировала в тот же вечер, будет жить, к сожалению, долго.\n~Резолюция: «Отказать. Писано лёжа, с благодарностью. Больше не буду».':
    '#First application\nI ask to be allowed to retire. Today the new director arrived, saw me on the desk, said "and whose are we, then?" and picked me up. Under the arms. In front of patients. And tossed me in the air.\nFrom up there I noticed a spot behind his ear that I\'d never have seen from below. I had him toss me again. Just as I thought. Operated that evening. He will live, I\'m sorry to say, for years.\n~Decision: "Refused. Written lying down, with gratitude. It won\'t happen again."',
  '#Заявление сто шестое\nПрошу отпустить, замена готова. Учила его тридцать лет: руки золотые, бородища, больные верят с порога. Я сдала ключи, купила удочку и дошла до самых ворот. Там меня догнала сиделка: новый лекарь заперся в шкафу.\nОказалось, привезли его собственную дочку. Пустяк, горошина в носу. А у него руки ходуном. Вынула горошину, вынула его из шкафа. Удочку поставила в угол, на ней теперь сушат бинты.\n~Резолюция: «Отказать. Подпись неразборчива, руки ещё дрожат».':
    '#Application one hundred and six\nLet me go, my successor is ready. Thirty years I\'ve trained him: golden hands, a great big beard, patients believe him from the doorway. I handed in my keys, bought a fishing rod and got as far as the gate. There a nurse caught up with me: the new physician had locked himself in a cupboard.\nThey had brought in his own daughter. Nothing at all, a pea up the nose. And his hands going like a loom. I extracted the pea, then I extracted him. The rod is in the corner. We dry bandages on it.\n~Decision: "Refused. Signature illegible, hands still shaking."',
  '#Заявление двести шестнадцатое\nОтпустите. Сегодня умер Тимо, фонарный мастер, ста двух лет, во сне, совершенно здоровый. Я его первая шлёпнула. Я вынимала из него пуговицу, потом стрелу, потом камни. Вчера он принёс мне ириску и спросил: «Тётя Жираган, я хорошо себя вёл?»\nЯ вылечила каждого по тридцать раз, и ни одного насовсем. Не хочу больше ни с кем знакомиться.\n~Резолюции нет. На обороте её же рукой: «Правнучка Тимо, три кило двести. Его уши. Заявление отзываю».':
    '#Application two hundred and sixteen\nLet me go. Timo the lantern-maker died today, aged a hundred and two, in his sleep, in perfect health. I gave him his first slap. I took a button out of him, then an arrow, then stones. Yesterday he brought me a toffee and asked, "Auntie Zhiragan, have I been good?"\nI have cured every one of them thirty times and not one of them for good. I don\'t want to meet anybody else.\n~No decision. On the back, in her own hand: "Timo\'s great-granddaughter, seven pounds. His ears. Application withdrawn."',
  '#Заявление триста двенадцатое, жалоба\nПодписали! Какой-то новенький, не глядя! Утром сижу на пруду с удочкой, как дура. Тишина. Слышу, слева кашляют. Рыбак. Нехорошо кашляет, с присвистом. Справа другой, с флюсом. К обеду на пруду четыреста рыбаков, один на носилках, одна на сносях, и все с удочками, и все молчат: уважают мой покой. А рыбы там сроду не было.\nПрошу принять меня на службу. Новенького ко мне, натощак.\n~Резолюция: «Принять. Стаж считать заново».':
    '#Application three hundred and twelve, a complaint\nThey signed it! Some new boy, without looking! So there I am next morning at the pond with my rod, like a fool. Silence. Then a cough on my left. An angler. A nasty cough, with a whistle in it. On my right another, with an abscess. By noon there are four hundred anglers, one on a stretcher, one due any minute, all holding rods and none saying a word, out of respect for my retirement. There has never been a fish in that pond.\nI ask to be taken on. Send me the new boy, on an empty stomach.\n~Decision: "Hired. Years of service to start from zero."',
  'Ниже. Ещё ниже. Вот, здравствуй. Жираган. Язык покажи.': 'Lower. Lower still. There, hello. Zhiragan. Put out your tongue.',
  'Деточка, что за цвет лица? И что в кармане? Шуршит как ириска.':
    "Dearie, what sort of colour do you call that? And what's in your pocket? It rustles like a toffee.",
  'Ступай. И чтоб я тебя не видела. Это лучшее, чего лекарь может пожелать.':
    "Off with you, and don't let me see you again. It's the nicest thing a doctor can say.",
  'Выбираю домик для старости. Три уже развалились, пока я выбирала.':
    'Picking a cottage for my old age. Three have fallen down while I was deciding.',
  'Высокие прилавки. Триста лет покупаю сладости у чьего-то живота.':
    "High counters. For three hundred years I've been buying sweets from somebody's stomach.",
  'Я помню, сколько каждый весил при рождении. Смотрю на генерала и думаю: два девятьсот, куда ж тебе столько забот.':
    'I remember what every one of them weighed at birth. I look at the general and think: six pounds six, and all those worries.',
  'Проводник одного со мной роста и тоже всеми командует. Наконец-то приличное общество.':
    'The conductor is my height and orders everyone about. Decent company at last.',
  'Рецепт: поесть, поспать, потом горевать. В таком порядке. Это я тебе как старшая.':
    'Prescription: eat, sleep, then despair. In that order. I say this as your senior.',
  'Кормлю его с рождения, и всё уходит в мечи.': "I've been feeding that boy since he was born, and it all goes to sword.",
  'Рука лёгкая, глаз верный. Ей бы ещё не улыбаться, когда достаёт шприц.':
    "A light hand and a good eye. If only she wouldn't smile when she gets the syringe out.",
  'В очередь! Кто с острым, тех первыми.': 'Form a queue! Sharp pains and sharp objects first.',
  'Глотни и передай другому.': 'One sip and pass it on.',
  'Помирать запрещаю. Старшая здесь я!': "I forbid dying. I'm the senior here!",
  'По ложке каждому, для профилактики.': 'A spoonful each, just in case.',
  'На пожилую женщину?!': "You'd hit an old woman?!",
  'Ну вот... и отставка...': 'Well, there it is... retirement...',
  'Опять не подписали.': 'Turned down again.',
  'Все живы. С вас пастила.': "All alive. That'll be one marshmallow.",
})
