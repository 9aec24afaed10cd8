// What the station asks of somebody who comes back.
import { addEnDict } from '../record.ts'

// Through the Wall on Business
addEnDict({
  'Вома прогрызли дыру между мирами. Двое из Майскайзо хотят её закрыть, но сначала оформить.':
    'The Voma have gnawed a hole between two worlds. Two officials of Maiskaizo want to close it, but first it has to be registered.',
  'Посмотреть, кто стоит у дыры в стене': 'See who stands by the hole in the wall',
  'Найти на складе лишнюю посылку': "Find the parcel that doesn't belong",
  'Отнести посылку к дыре': 'Take the parcel to the hole',
  'На дальнем складе Вома прогрызли дыру в другой мир. Оттуда выходят двое из Майскайзо, с бланком.':
    'In the far store the Voma have gnawed a hole into another world. Two officials of Maiskaizo step out of it, with a form.',
  'За дальними ящиками светится дыра. Из неё тянет сквозняком и канцелярией.':
    'Behind the far crates a hole is glowing. It lets in a draught and a smell of offices.',
  'Голос из-за ящиков': 'Voice behind the crates',
  'Не подходите, пожалуйста. Форма ещё не заполнена.': 'Please stay back. The form has not been filled in yet.',
  'Командировка сквозь стену: бланк': 'Through the Wall on Business: The Form',
  '{name} касается бланка, и дыра решает, что её приняли официально. Гостей приходится выпроваживать.':
    '{name} touches the form, and the hole decides that it has been officially admitted. Its guests have to be shown out.',
  'Управление Майскайзо. Закрываем каверны. Это каверна. Спасибо за терпение.':
    'Office of Maiskaizo. We close caverns. This is a cavern. Thank you for your patience.',
  'Командировка на один день, бланк на три. Распишитесь вот здесь, за стену.':
    'The assignment takes one day, the form takes three. Sign here, please, for the wall.',
  'Стена не моя.': "The wall isn't mine.",
  'Тогда за дыру.': 'For the hole, then.',
  '{name} касается бланка. Все три страницы заполняются сами. Дыра читает и решает, что теперь она официальная.':
    '{name} touches the form. All three pages fill themselves in. The hole reads them and decides that it is official now.',
  'Вошли двое. Вышел один. Второй где-то на складе и притворяется. Следующая... Следующий.':
    'Two came in. One went out. The other is somewhere in this store, pretending. Next, please.',
  'Ищите то, чего нет в описи. Оно будет очень старательно лежать.':
    'Look for what is not on the inventory. It will be lying there very diligently.',
  'Командировка сквозь стену: анекдот': 'Through the Wall on Business: The Joke',
  'Посылка отправлена домой, дыра закрывается. Гладрин не успевает договорить анекдот.':
    "The parcel has been posted home, the hole closes. Gladryn doesn't get to the end of her joke.",
  'Посылка оформлена. Каверна закрывается. Спасибо, что были вежливы.':
    'The parcel has been registered. The cavern is closing. Thank you for being polite.',
  'На прощание анекдот. Встречаются две каверны. Одна говорит: «Заходи». А вторая отвечает...':
    'In parting, a joke. Two caverns meet. One says: "Do come in". And the other one answers...',
  'Дыра закрывается. От неё остаётся только печать на стене: «Закрыто».':
    'The hole closes. All that is left of it is a stamp on the wall: "Closed".',
  'Что отвечает?': 'Answers what?',
  'Стена молчит.': 'The wall says nothing.',
  'Командировка сквозь стену: посылка': 'Through the Wall on Business: The Parcel',
  'Второй гость из дыры притворился посылкой и хочет, чтобы его отправили домой.':
    'The second guest from the hole has turned into a parcel and wants to be posted home.',
  'Посылка. На ней три марки и один глаз. Обратный адрес: «Туда».':
    'A parcel, with three stamps and one eye. Sender: "Over there".',
  'Наклеить ещё марку': 'Add another stamp',
  Потрясти: 'Shake it',
  'Посылка довольна. Потом вспоминает, что она чудовище.': 'The parcel is pleased. Then it remembers that it is a monster.',
  'Внутри что-то булькает и обижается.': 'Something inside gurgles and takes offence.',
  'Хрупкое. Жидкое. Живое. Три наклейки, одна доплата. Несите к стене.':
    'Fragile. Liquid. Alive. Three stickers, one surcharge. To the wall, please.',
  '{name} берёт посылку под мышку. Она почти не кусается.': '{name} tucks the parcel under one arm. It hardly bites.',
})

// The end of the joke, by mail
addEnDict({
  'Гладрин, Майскайзо': 'Gladryn, Maiskaizo',
  'Окончание анекдота': 'The End of the Joke',
  '...а вторая каверна отвечает: «Уже».': '...and the other cavern answers: "I have".',
  'Смеяться можно с момента получения. Смех хранится три дня.': 'You may laugh upon receipt. The laugh keeps for three days.',
  'Письмо идёт сутки, поэтому я отправила его вчера.': 'A letter takes a day, so I sent this one yesterday.',
})

// A Tag for the Second
addEnDict({
  'Кто-то на станции доделывает по ночам чужую работу. Медленно, зато навсегда. Спасибо говорят не тому.':
    "Somebody on the station finishes other people's work at night. Slowly, and for good. The wrong person gets the thanks.",
  'Узнать у Панфа, за что спасибо': 'Ask Panfa what the thanks are for',
  'Осмотреть новую полку в Тумрабет': 'Look at the new shelf in Tumrabet',
  'Проверить витрину в офисе Кайскин': "Check the glass case in Kaiskyn's office",
  'Дождаться ночи у главного пульта': 'Wait for night at the main console',
  'На станции кто-то по ночам доделывает чужую работу. Благодарят {name}, хотя {name} был{|а} в отъезде.':
    "At night somebody on the station finishes other people's work. {name} gets the thanks, and was away.",
  'Орсел издалека': 'Orsel, from afar',
  'Спасибо за портреты! Наконец висят ровно!': 'Thank you for the portraits! At last they hang straight!',
  'Какие портреты?': 'What portraits?',
  'Вот это скромность! Зайди к Панфа, она тебя тоже ищет. С половником!':
    "How modest! Go and see Panfa, she's looking for you too. With a ladle!",
  'Бирка для второго: ужин': 'A Tag for the Second: Supper',
  'Ужин на сорок человек приготовил кто-то другой. Ложки после него лежат ровно.':
    'Somebody else cooked the supper for forty. It leaves the spoons lying straight.',
  'Спасибо за ужин! Сорок порций. Я только воду поставила, а утром и посуда вымыта.':
    'Thank you for the supper! Forty helpings. I had only put the water on, and in the morning even the dishes were done.',
  'Меня здесь не было.': "I wasn't here.",
  'Погодите. После тебя ложки смотрят в разные стороны. А тут лежат ровно... Кто же это?':
    'Wait. After you the spoons point all ways. And these lie straight... So who was it?',
  'На складе, где тебя нашли, тоже кто-то полку привинтил. Гракс ходит её гладить.':
    'In the store where they found you somebody has put up a shelf as well. Grax goes down there to stroke it.',
  'Бирка для второго: полка': 'A Tag for the Second: The Shelf',
  'Полку привинтили медленно и навсегда. Следы босых ног ведут наверх, и размер у них знакомый.':
    'The shelf was put up slowly and for good. Bare footprints lead upstairs, and their size is familiar.',
  'Полка привинчена. Все шурупы смотрят в одну сторону. Отвёртка рядом, ещё тёплая.':
    'The shelf is up. All the screws point the same way. The screwdriver lies beside it, still warm.',
  '{name} трогает полку. Ничего не происходит. Здесь нечего доделывать.':
    '{name} touches the shelf. Nothing happens. There is nothing here to finish.',
  'Так бывает?': 'Can that be?',
  'На пыльном полу следы босых ног. {name} ставит ногу рядом. Размер тот же.':
    'Bare footprints in the dust. {name} puts a foot beside one. The same size.',
  'Полка. Держится.': 'A shelf. It holds.',
  'Бирка для второго: витрина': 'A Tag for the Second: The Glass Case',
  'Витрина второго сосуда заперта изнутри и пуста. Кайскин знала.':
    "The second vessel's case is locked from the inside and empty. Kaiskyn knew.",
  'За стеклом пусто. Витрина заперта. Изнутри, аккуратно, на два оборота.':
    'Nobody behind the glass. The case is locked. From the inside, neatly, with two turns of the key.',
  'Даю три слова. Гуляет. По ночам.': 'Three words. Walks. At night.',
  'Вы знали?': 'You knew?',
  'Даю четыре слова. Мои шурупы. Теперь держатся.': 'Four words. My screws hold now.',
  'Куда он ходит?': 'Where does it go?',
  'Даю два слова. Главный пульт.': 'Two words. Main console.',
  'Бирка для второго: ночь': 'A Tag for the Second: Night',
  'Ночью к пульту приходит второй сосуд. Он просит бирку, такую же, как у {name}.':
    "At night the second vessel comes to the console. It would like a tag like {name}'s.",
  'Дождаться ночи': 'Wait for night',
  'Зайти позже': 'Come back later',
  'Свет на станции убавляют. Тумма уносит швабру. К пульту кто-то идёт босиком.':
    'The lights of the station are turned down. Tumma carries her mop away. Somebody walks up to the console, barefoot.',
  '{Она|Он} поправляет экран, который всегда висел криво. Медленно. Экран больше не сползает.':
    '{She|He} straightens a screen that has always hung askew. Slowly. It stays where it is.',
  'Потом видит {name}, стучит по пульту: тук. И машет. Ответ шёл долго.':
    'Then sees {name} and taps on the console: knock. And waves. The answer took its time.',
  'У тебя красиво держится.': 'Yours hold so well.',
  'Палец показывает на запястье {name}. На бирку. Потом на своё запястье. Там пусто.':
    "A finger points at {name}'s wrist. At the tag. Then at the other wrist. There is nothing on it.",
  'Переписать свою бирку': 'Copy your own tag',
  'Дать пустую': 'Give a blank one',
  '«Верх. Не кантовать». {Она|Он} перечитывает дважды и сразу стоит немного прямее.':
    '"This side up. Do not drop." {She|He} reads it twice, and at once stands a little straighter.',
  '{Она|Он} берёт карандаш, долго думает и пишет одно слово: «Занят{а|}».':
    '{She|He} takes the pencil, thinks for a long time and writes one word: "Busy".',
  'Простите, я забыл коробку... А кто это?': 'Sorry, I forgot my box... And who is that?',
  'Тот, кто доделывает.': 'The one who finishes things.',
  'Правда? А хочешь, научу держать провод? Меня никто не учил, так что я знаю всё!':
    'Really? Shall I teach you to hold a wire? Nobody ever taught me, so I know everything!',
  'Кивок. Впервые с самой тревоги никто никуда не спешит.': 'A nod. For the first time since the alarm nobody is in a hurry.',
  'На бирке: «Занят{а|}». Это правда: гайка ещё не закручена.': 'The tag says: "Busy". And so it is: the nut isn\'t tight yet.',
  '{Она|Он} показывает гайку. Гайка хорошая.': '{She|He} holds up a nut. It is a good nut.',
  'На бирке: «Верх. Не кантовать». Никто и не кантует.': 'The tag says: "This side up. Do not drop". Nobody would dream of it.',
})

// All Clear
addEnDict({
  'Эвакуацию объявили и забыли отменить. Отменить может только тот, кто объявлял.':
    'The evacuation was announced, and nobody has called it off. Only the man who announced it may.',
  'Поговорить с Орсел у главного пульта': 'Talk to Orsel at the main console',
  'Собрать подписи за последние коробки': 'Have the last boxes signed for',
  'Найти дежурного, который объявил эвакуацию': 'Find the officer who announced the evacuation',
  'Объявить отбой с главного пульта': 'Give the all-clear from the main console',
  'Эвакуация всё ещё идёт. Орсел просит помощи: у него кончаются коробки.':
    'The evacuation is still going on. Orsel asks for help: he is running out of boxes.',
  '{name}! Ты умеешь заканчивать! Подойди, пожалуйста. Только ничего не трогай.':
    "{name}! You know how to finish things! Come here, please. Only don't touch anything.",
  'Отбой: инструкция': 'All Clear: The Regulations',
  'Отбой вправе дать только дежурный. Но сначала надо пересчитать последние коробки.':
    'Only the duty officer may give the all-clear. But first the last boxes have to be counted.',
  'Мы эвакуируемся с того самого дня. Коробки кончились. Пришлось заказать новые.':
    "We've been evacuating ever since that day. The boxes ran out. We had to order new ones.",
  'Можно просто перестать.': 'You could just stop.',
  'Нельзя! Отбой даёт дежурный, который объявлял. Дежурного зовут, когда сочтены последние коробки.':
    'We may not! The all-clear is given by the officer who raised the alarm. And he is sent for when the last boxes have been counted.',
  'Сколько их?': 'How many are there?',
  'У каждого по одной. У Гракс, Панфа, Рило и Тумма. Пусть распишутся, что это конец.':
    'One each. Grax, Panfa, Rilo and Tumma. Let them sign that this is the end.',
  'Последняя? Точно? Тогда распишусь. Мы с ней через многое прошли. Через этот зал, в основном.':
    "The last? For certain? Then I'll sign. We've been through a lot together. This hall, mostly.",
  'Лёгкая, пахнет ванилью. Я решила, что это документы. Где подписать?':
    'Light, and it smells of vanilla. I took it for documents. Where do I sign?',
  'Я вызывал эту коробку каждый час. Молчит. Записал: «В порядке». Подписываю.':
    'I\'ve called this box every hour. No answer. I wrote down: "All right". Signed.',
  'Из неё крошки. Я мету, она сыплет. Подпишу что угодно, только уберите.':
    "It sheds crumbs. I sweep, it sheds. I'll sign anything, only take it away.",
  'Отбой: дежурный': 'All Clear: The Officer',
  'Дежурный ждёт на платформе поезд без номера. Про отбой ему никто не сказал.':
    'The duty officer is waiting on the platform for a train without a number. Nobody has told him about the all-clear.',
  'Если вы насчёт поезда, то я первый.': "If it's about the train, I was here first.",
  'Станция до сих пор эвакуируется.': 'The station is still evacuating.',
  'Как? Я же вышел!': 'What? But I left!',
  'Вы не сказали, что можно вернуться.': "You didn't say that one may come back.",
  'Мне велели сказать «уходите». Второго слова на бумажке не было.':
    'They told me to say "leave". There was nothing else on the slip of paper.',
  'Он смотрит на чемодан. Потом на рельсы. Потом берёт чемодан.':
    'He looks at his suitcase. Then at the rails. Then he picks up the suitcase.',
  'Отбой: два слова': 'All Clear: Two Words',
  'Дежурный объявляет отбой. По всей станции открывают последние коробки.':
    'The officer gives the all-clear. All over the station the last boxes are opened.',
  'Я начал писать ещё в тот день. Вот: «Внимание. Отб». Дальше рука дрогнула.':
    'I began to write it that very day. Here: "Attention. All cl". Then my hand shook.',
  'Коснуться листа': 'Touch the paper',
  'Подержать лист': 'Hold the paper',
  'Строка дописывает себя, и голос станции читает её вслух, не дожидаясь дежурного.':
    'The line finishes itself, and the voice of the station reads it out without waiting for the officer.',
  'Внимание. Это не уч... Это не ужин. Это... Простите. Это отбой.':
    'Attention. This is no dr... This is no dinner. This is... Forgive me. This is the all-clear.',
  'Голос станции': 'Voice of the station',
  'Отбой. Спасибо, что вышли. Спасибо, что вернулись.': 'All clear. Thank you for leaving. Thank you for coming back.',
  'Тихо. Потом по всей станции разом открывают последние коробки.':
    'Silence. Then, all over the station at once, the last boxes are opened.',
  'В каждой торт. Никто не помнит, как его упаковывал.': 'In each there is a cake. Nobody remembers packing it.',
  'А поезд без номера?': 'And the train without a number?',
  'Подождёт. Он привык.': "It can wait. It's used to that.",
})

// Eight Turns of Tea
addEnDict({
  'За стеклом снова и снова вылупляется то, что живёт восемь ходов. Ротодрам не может на это смотреть.':
    "Behind the glass something that lives for eight turns hatches again and again. Rotodram can't bear to watch.",
  'Спросить Кайскин о Ротодрам': 'Ask Kaiskyn about Rotodram',
  'Взять у Панфа чай для Ротодрам': 'Fetch tea for Rotodram from Panfa',
  'Отнести чай на дальний склад': 'Take the tea to the far store',
  'Проверить, не осталось ли нового яйца': 'See whether there is a new egg',
  'Ротодрам вывела насекомое, которое живёт восемь ходов, и не смогла на это смотреть. С тех пор оно вылупляется снова и снова.':
    "Rotodram has bred an insect that lives for eight turns, and couldn't bear to watch. It has been hatching again and again ever since.",
  'Даю четыре слова. Ротодрам испекла насекомое. Большое.': 'Four words. Rotodram baked an insect.',
  'Испекла?': 'Baked?',
  'Даю пять слов. У неё всё по рецепту.': 'Five words. Everything she does has recipes.',
  'Даю ещё шесть. Оно живёт восемь ходов. Она плачет.': 'Six more. It lives eight turns. She cries.',
  'Что нужно?': 'What do you need?',
  'Даю два слова. Чай. Свидетель.': 'Two words. Tea. Witness.',
  'Восемь ходов чая: термос': 'Eight Turns of Tea: The Flask',
  'Панфа заваривает чай на восемь ходов. Дальше он остывает.': 'Panfa brews tea for eight turns. After that it gets cold.',
  'Для Ротодрам? Тогда сливовый. Она год не выходит к ужину, а тарелку возвращает чистой.':
    "For Rotodram? Plum tea, then. She hasn't come down to supper for a year, and always returns a clean plate.",
  'Завариваю крепко: хватит ходов на восемь. Потом остынет, тут уж ничего не поделать.':
    "I'm making it strong: good for some eight turns. Then it gets cold, and there's nothing to be done about that.",
  '{name} прижимает термос к себе, чтобы не остыл раньше времени.':
    "{name} holds the thermos close, so that it won't go cold too soon.",
  'Яйцо в банке. Трескается. Шуршит. Затихает. Через восемь минут оно снова целое.':
    'An egg in a jar. It cracks. It rustles. It falls silent. Eight minutes later it is whole again.',
  'На банке записка: «Простите. Не могу смотреть. Р.»': 'A note on the jar: "Forgive me. I can\'t watch. R."',
  'В банке косточка сливы. Пустила корешок и никуда не торопится.':
    'In the jar lies a plum stone. It has put out a root and is in no hurry at all.',
  'Восемь ходов чая: прощание': 'Eight Turns of Tea: The Farewell',
  'Насекомое живёт свои восемь ходов, и на этот раз кто-то остаётся с ним до конца. Оно кланяется.':
    'The insect lives its eight turns, and this time somebody stays to the end. It bows.',
  'Рецепт был простой: ложка грома, щепотка крыльев. Срок годности я увидела потом.':
    'The recipe was simple: a spoonful of thunder, a pinch of wings. I saw the best-before date too late.',
  'Восемь ходов. Я каждый раз ухожу на седьмом. И оно начинает сначала.':
    'Eight turns. Every time I leave at the seventh. And it begins again.',
  'Мы останемся.': "We'll stay.",
  'Тогда разлейте чай. И не поддавайтесь: оно гордое.': "Then pour the tea. And don't go easy on it: it's proud.",
  'Последний поклон: отряду, Ротодрам, чаю.': 'A last bow: to the party, to Rotodram, to the tea.',
  'Оно ждало, что кто-нибудь досмотрит...': 'It was waiting for somebody to see it through...',
  'Восемь ходов чая: торт': 'Eight Turns of Tea: The Cake',
  'Нового яйца не осталось. Ротодрам печёт торт, который гремит под ножом.':
    'There is no new egg. Rotodram bakes a cake that thunders when it is cut.',
  'Банка пуста. Нового яйца нет. Ротодрам долго ставит туда сливовую косточку, чтобы стояла ровно.':
    'The jar is empty. There is no new egg. Rotodram puts a plum stone into it and takes a long time to make it stand straight.',
  'Торт для тех, кто открыл дверь. Стакан муки, стакан тишины. Режьте, не бойтесь.':
    "A cake for whoever opened the door. A cup of flour, a cup of silence. Cut it, don't be afraid.",
  'Торт гремит под ножом.': 'The cake thunders under the knife.',
  'Немного перелила грома.': 'I was a little free with the thunder.',
})
