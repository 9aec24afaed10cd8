// The English of daily.ts.
import { addEnDict } from '../../../core/english/record.ts'

// `chatView` passes each text through `inLang` first and `game.fill` second, so a key keeps its
// braces unfilled, as in 'видел{|а}', and the English may drop them where its wording doesn't
// vary. `expand` cuts only at the first bar, so the bar within braces stays in the text. A reply's
// label is both the button and, unless the player's own message follows it, the line sent, so one
// entry serves both. Saves hold picks as indexes, not words, so rewording the English leaves
// progress alone. Keys must differ: in an object literal a later duplicate would replace the
// earlier one.
addEnDict({
  'Перечитала версию двенадцать: принцессу заморозили завистники.':
    'Reread version twelve: the princess was frozen by jealous rivals.',
  'А в двадцать восьмой я работала на складе мороженого и задремала.':
    'And in twenty-eight I worked in an ice cream warehouse and dozed off.',
  'Принцесса, конечно.': 'Princess, obviously.',
  'Вот! А Веклайт молча положил передо мной вафельный рожок.':
    'Thank you! Veklaith just silently put a wafer cone down in front of me.',
  'Принцесса склада.': 'Princess of the warehouse.',
  'Вот и новая! Как я сама не догадалась.': 'And there is a new one! How did I not think of that.',
  'Держи за соавторство.': 'Here, for co-authorship.',

  'Хидрескан нашёл в коридоре носок. Носок едет без билета.':
    'Hidreskan has found a sock in the corridor. The sock is travelling without a ticket.',
  'Это мой.': "It's mine.",
  'Тогда он ручная кладь. Хидрескан его постирал и пожелал спокойной ночи.':
    'Then it is hand luggage. Hidreskan has washed it and wished it good night.',
  'Высади его.': 'Put it off the train.',
  'Одного? В космосе? Хидрескан лучше купит ему билет сам.':
    'All alone? In space? Hidreskan would rather buy it a ticket himself.',
  'Внутри лежало вот это. Хидрескан не задаёт вопросов.': 'This was inside. Hidreskan asks no questions.',

  'Говорит кабина. Испытываю новую смесь. Две чашки прошли без происшествий, третья прошла сквозь стол.':
    'This is the cab. Testing a new blend. Two cups went down without incident, the third went down through the table.',
  'Нужен доброволец на четвёртую.': 'I need a volunteer for the fourth.',
  'Иду.': 'On my way.',
  'Отставить, Веклайт успел раньше. Он просит добавки.': "Stand down, Veklaith beat you to it. He's asking for more.",
  'Меня нельзя кантовать.': 'My tag says not to tip me.',
  'Уважительная причина. Вылью в топку, выиграем полдня.': "A valid excuse. It's going in the firebox. We'll gain half a day.",
  'Это тебе за вредность. Ты живёшь рядом с кухней.': "Here's your hazard pay. You sleep near the kitchen.",

  'Лайдут выучил команду.': 'Laiduth learned trick.',
  'Какую?': 'Which one?',
  '«К врачу».': '"Doctor\'s coming."',
  'Прячет меня.': 'He hides me.',
  'Умница.': 'Good boy.',
  'Знает.': 'He knows.',
  'Ещё выкопал это.': 'Dug this up.',
  'Из стального пола.': 'From steel floor.',

  'Коллега, окажите услугу: посмотрите на свою руку. Сколько пальцев?':
    'Do me a favour, colleague: look at your hand. How many fingers?',
  'Пять.': 'Five.',
  'Какая расточительность. Мы сорок серий обходились четырьмя, и никто не жаловался.':
    'Such extravagance. We got through forty episodes on four, and nobody complained.',
  'Сейчас, сниму с биты.': 'Let me get them off the bat.',
  'Не снимайте! Рука с предметом рисуется вдвое быстрее.': 'Leave them on! A hand holding something takes half as long to draw.',
  'Я с утра рисую прощальный взмах для последней серии. Всё время выходит «здравствуйте».':
    'I have spent the morning drawing a farewell wave for the last episode. It keeps coming out as hello.',
  'Гонорар натурщику прилагаю.': "Model's fee enclosed.",

  'Опись за неделю. Чашек меньше на три. Снимков со мной больше на девять.':
    'Inventory for the week. Cups: three fewer. Pictures of me: nine more.',
  'Урн в твоих отчётах: четырнадцать. Вопрос: зачем.': 'Bins in your reports: fourteen. Query: why.',
  'В них бывает интересное.': "There's good stuff in them.",
  'Тот же принцип, что у архива. Возражений нет.': 'The same principle as an archive. No objection.',
  'Пятнадцать.': 'Fifteen.',
  'Поправка. С уважением и тревогой.': 'Amended. With respect and concern.',
  'Излишек по кассе. Твой. Записано.': 'A surplus in the petty cash. Yours. Noted.',

  'Простите, я нечаянно открыла звезду. Хотела протереть стекло, а она не стёрлась.':
    "Sorry, I've accidentally discovered a star. I tried to wipe it off the lens and it wouldn't come off.",
  'Теперь её надо как-то назвать. Семья предлагает имя прабабушки, в нём двадцать девять букв.':
    "Now it needs a name. My family suggests my great-grandmother's, which has twenty-nine letters.",
  'Назови её Фогор.': 'Call it Fogor.',
  'Что вы, ей же с этим жить! ...Я запишу карандашом.': "Oh no, it would have to live with that! ...I'll pencil it in.",
  'Пятнышко.': 'Smudge.',
  'Ей идёт. Прости, Пятнышко, что я тебя тряпкой.': 'It suits her. Sorry about the duster, Smudge.',
  'За открытие дали премию. Пожалуйста, возьмите, мне неловко.': 'They gave me a prize for it. Please take it, I feel awful.',

  'Друг мой, только сегодня: левый сапог бесплатно!': 'Today only, my friend: left boot free!',
  'А правый?': 'And the right?',
  'Вот это деловой разговор. Правый коллекционный.': "Now we're talking business. The right one is a collector's item.",
  'Беру два левых.': "I'll take two lefts.",
  'Двадцать лет торгую, и никто не додумался. Акция закрыта.':
    'Twenty years in trade and nobody has thought of that. The offer is closed.',
  'Это тебе за молчание. Расписка в получении стоит шесть.': 'This is for your silence. A receipt will cost you six.',

  'Даю четыре слова. Опрос. Удиви меня. Быстро.': 'Four words. Survey. Surprise me. Quickly.',
  'Я по тебе скучаю.': 'I miss you.',
  'Даю три слова. Кукла упала. Поднимаю.': 'Three words. Doll fell. Retrieving.',
  'Бу.': 'Boo.',
  'Даю пять слов. Двести первое «бу». Лучшее пока.': 'Five words. Two-hundredth boo. Best so far.',
  'Даю два. Оплата. Исчезни.': 'Two more. Payment. Vanish.',

  'Рядовой! Секретное задание. Из одной шахты выехали две вагонетки, в каждой по семь тонн.':
    'Private! Secret mission. Two carts leave a mine with seven tons in each.',
  'Сколько всего. Это для захвата мира.': "How many altogether. It's for conquering the world.",
  'Четырнадцать.': 'Fourteen.',
  'Великий Мрак так и знала. А теперь захват мира номер пять, там дроби.':
    "The Great Gloom knew that. Now world conquest number five, it's got fractions.",
  'Мир надо захватывать самой.': 'You have to conquer it yourself.',
  'Это бунт! ...Четырнадцать. Ха. Сама.': 'This is mutinary! ...Fourteen. Ha. All by herself.',
  'Вот твоё жалованье. Не трать на полезное.': "Here's your wages. Don't spend it on anything useful.",

  'Утренняя поверка. Завтрак был?': 'Morning roll call. Have you had breakfast?',
  'Был.': 'I have.',
  'Горячий? Сидя? Горжусь, боец.': "Hot? Sitting down? I'm proud of you, soldier.",
  'Был кофе от Квайник.': "I had Quainyk's coffee.",
  'Не двигайся. Высылаю двоих с кашей.': "Don't move. I'm sending two men with porridge.",
  'Сегодня ветер. Если будешь с кем-то сражаться, вставай к нему спиной. К ветру.':
    "It's windy today. If you have to fight anybody, keep your back to it. To the wind.",
  'Это на варежки.': 'This is for mittens.',

  'Следующий! Профилактический вопросик: где болит?': 'Next! A tiny routine question: where does it hurt?',
  'Нигде.': 'Nowhere.',
  'Бессимптомненько. Самое коварное. Приходи натощак.':
    "No symptomies at all. That's the sneakiest kind. Come on an empty stomach.",
  'Уже прошло. Только что.': "It's just this second cleared up.",
  'Вот! Лечу одним сообщением. А они бегают.': 'There! I can cure by text. And still they run.',
  'Вместо конфетки за храбрость. Конфетки я простерилизовала, они теперь одна.':
    "In place of a sweetie for being brave. I sterilised the sweeties, and now they're just the one.",

  'не спишь': 'awake?',
  'у нас тридцать одна лампа. я пересчитала. вышло тридцать две': 'we have thirty-one lamps. i recounted. got thirty-two',
  'Засада?': 'An ambush?',
  'лежала в канаве два часа. это Сибе купила фонарик': 'lay in a ditch for two hours. Sibe has bought a torch',
  'Кто-то зажёг новую.': 'Somebody lit a new one.',
  'да. детская, из банки. кривая': "yes. a kid's, made from a jar. crooked",
  'внесла в обход': 'added it to my round',
  'выиграла у Сибе спор. твоя доля. тихо': 'won a bet with Sibe. your cut. shh',

  'Параграф сто двенадцать: гости города сдают отзыв о любой прочитанной книге. Например, о «Приключениях в снежной стране».':
    'Paragraph one hundred and twelve: guests of the city shall submit a review of any book they have read. For instance, "Adventures in a Snowy Land".',
  'Не мог{|ла} оторваться.': "Couldn't put it down.",
  'На каком месте? Страница? Абзац? Это нужно для статистики.':
    "At which point? Page? Paragraph? It's needed for the statistics.",
  'Вторая глава затянута.': 'Chapter two drags.',
  'Там двенадцать страниц снега, потому что он ШЁЛ.': 'There are twelve pages of snow because it KEPT FALLING.',
  '...Первый честный отзыв. Автор, кто бы она ни была, сократит до девяти.':
    '...The first honest review. The author, whoever she may be, will cut it to nine.',
  'Параграф сто тринадцать: рецензенту полагается.':
    'Paragraph one hundred and thirteen: the reviewer is entitled to the following.',

  'Пишет Тресодрун. Бигрот испекла печенье. Он спрашивает, сколько масла едят люди.':
    'Tresodrun typing. Bigroth has baked biscuits. He asks how much oil people eat.',
  'Смотря какого масла.': 'Depends on the oil.',
  'Оно бывает разное?': 'There is more than one kind?',
  'Он говорит: не ешь печенье.': 'He says: do not eat the biscuits.',
  'Я съем сколько дадут.': "I'll eat whatever I'm given.",
  'Квегус съел три и перестал скрипеть. Тебе оставили самое блестящее.':
    'Quegus ate three and stopped squeaking. We have saved you the shiniest.',
  'Это тоже блестит. Это не еда.': 'This shines too. It is not food.',

  'ВТОРОЙ ГОЛОС! СРОЧНО! РИФМА К «ТРАНСФОРМАТОР»! ПЕСНЯ ПРО ЛЮБОВЬ!':
    'SECOND VOICE! QUICK! A RHYME FOR "GENERATOR"! IT\'S A LOVE SONG!',
  'Радиатор.': 'Radiator.',
  'ТЁПЛЫЙ И С РЁБРАМИ! ДА ТЫ ПОЭТ!': "WARM, WITH RIBS! YOU'RE A POET!",
  'Можно просто закричать.': 'You could just scream.',
  'ЭТО УЖЕ В КУПЛЕТЕ! НО ХОД МЫСЛИ ВЕРНЫЙ!': "THAT'S THE VERSE ALREADY! BUT I LIKE HOW YOU THINK!",
  'Параграф два: сейчас четыре утра.': 'Paragraph two: it is four in the morning.',
  'ТВОИ АВТОРСКИЕ! РАЗ-ДВА-ТРИ, ЛОВИ!': 'YOUR ROYALTIES! ONE-TWO-THREE, CATCH!',

  'Многоуважаем{ый|ая} Гробракс, досточтимый телефон, уважаемые сопутствующие помехи!':
    'Most esteemed Grobrax, worshipful telephone, respected attendant static!',
  'Вегикс утверждает, будто я не способна написать коротко, каковое утверждение я намерена со всем почтением опровергнуть нижеследующим.':
    'Vegyx maintains that I am incapable of writing briefly, which assertion I intend, with all due respect, to refute by the following.',
  'Привет.': 'Hi.',
  'Какая головокружительная фамильярность. Мне нужно присесть.': 'What giddying familiarity. I shall have to sit down.',
  'Почти получилось.': 'You nearly had it.',
  'вступление считается. плати': 'the preamble counts. pay up',
  'Соблаговолите принять скромное возмещение за потраченное время. Берите.':
    'Be so gracious as to accept a modest recompense for your time. Take it.',

  'Тсс. Веклайт уснул в архиве. Лицом вверх! Такой свет бывает раз в год.':
    "Shh. Veklaith's fallen asleep in the archive. Face up! You get light like this once a year.",
  'Снимай.': 'Take the shot.',
  'Сняла! На снимке пустой матрас. КАК.': 'Got it! The picture shows an empty futon. HOW.',
  'Дай человеку поспать.': 'Let the man sleep.',
  'Ладно. Накрыла пледом. Сняла плед. В смысле, на плёнку.':
    'Fine. Put a blanket over him. Shot the blanket. With the camera, I mean.',
  'Переписка общая. Звук включён. Записано.': 'A shared thread. Sound on. Noted.',
  'Ой. Вот тебе, и ты ничего не видел{|а}.': 'Oops. Take this, and you saw nothing.',

  'Хидрескан видит, что у пассажира горит экран. Хидрескан напоминает про отбой.':
    "Hidreskan can see the passenger's screen is on. Hidreskan would like to mention bedtime.",
  'Ещё пять минут.': 'Five more minutes.',
  'Хидрескан отмерит шесть. Одна от заведения.': 'Hidreskan will count out six. One is on the house.',
  'А Хидрескан когда спит?': 'When does Hidreskan sleep?',
  'Когда все вернулись. Иногда это бывает.': 'When everybody is back. It does happen sometimes.',
  'Это под подушку. Зуб сдавать не нужно.': 'This goes under the pillow. No tooth is required.',

  'Рассуди нас. Тридцать лет назад я подобрала Лаблун на обломке, посреди пустоты.':
    'Settle something for us. Thirty years ago I picked Lablun up off a piece of wreckage in the middle of nowhere.',
  'Кадр первый: поезд падает в чёрную дыру. Кадр второй: я держу его тростью. С обломка.':
    'Frame one: a train is falling into a black hole. Frame two: I am holding it with my cane. From the wreckage.',
  'Я не падала. Я срезала.': "I wasn't falling. I was taking a short cut.",
  'Вы спасли друг друга.': 'You rescued each other.',
  'Возмутительно. О чём же нам тогда разговаривать?': 'Outrageous. What would we have to talk about?',
  'Откуда взялся обломок?': 'Where did the wreckage come from?',
  'Квайник, расскажи коллеге, во что ты въехала.': 'Quainyk, do tell our colleague what you drove into.',
  'Заседание переносится. Судье за труды.': "The hearing is adjourned. For the judge's trouble.",

  'Посадил семечко.': 'Planted a seed.',
  'В каске.': 'In my helmet.',
  'А на голове что?': "What's on your head, then?",
  'Бинт. Хватает.': "Bandage. It's enough.",
  'Что вырастет?': 'What will it be?',
  'Сад.': 'A garden.',
  'Не сразу.': 'Not at once.',
  'Сдача с лейки.': 'Watering-can change. Yours.',

  'Пробел в архиве. Слово для чувства: поезд на стоянке, все снаружи, в вагоне тихо.':
    'A gap in the archive. The word for a feeling: train at a stop, everybody outside, quiet in the car.',
  'Покой.': 'Peace.',
  'Первые десять минут. А дальше?': 'For the first ten minutes. And after that?',
  'Дальше скучаешь.': 'After that you miss them.',
  'Глагол. Нежелательно. Но точно.': 'A verb. Undesirable. But exact.',
  'Выходи к нам.': 'Come out and join us.',
  'Не слово. Но решение.': 'Not a word. But a solution.',
  'Плата за справку. Записано.': 'Consultation fee. Noted.',

  'Из дома пришёл отчёт о моих манерах за квартал. Осанка: удовлетворительно. Побег: не зачтён.':
    'My quarterly report on manners has come from home. Posture: satisfactory. Running away: not accepted.',
  'Мне задали упражнение: один раз попросить о чём-нибудь и не заплатить. Можно на вас?':
    "I've been set an exercise: to ask for something once and not pay for it. May I try it on you?",
  'Давай.': 'Go ahead.',
  'Напишите мне, пожалуйста, «доброе утро».': 'Please write "good morning" to me.',
  'Доброе утро, Фогор.': 'Good morning, Fogor.',
  'Доброе утро, Фогор. Просто так.': 'Good morning, Fogor. No reason.',
  'Я ведь ещё не попросила! Откуда вы знали?': "But I haven't asked yet! How did you know?",
  'Как приятно. И совершенно даром. Я держусь. Держусь.': "How lovely. And entirely free. I'm holding firm. Holding firm.",
  'Простите.': 'Sorry.',

  'Коллега, вы не видели мой ластик? Я положил его рядом с тростью.':
    'Colleague, have you seen my eraser? I put it down next to my cane.',
  'Рядом с чёрной дырой?': 'Next to the black hole?',
  'Ах да. Третий за месяц. Где-то в другой вселенной кто-то очень чисто рисует.':
    'Ah, yes. The third this month. In some other universe somebody is drawing very cleanly.',
  'В вашем возрасте бывает.': 'It happens at your age.',
  'Кадр первый: я читаю это. Кадр второй: я лежу на полу. Позовите Дашас, она знает, где мазь.':
    'Frame one: I read this. Frame two: I am lying on the floor. Fetch Dashas, she knows where the ointment is.',
  'Зато оттуда выпало вот это. Видимо, у нас обмен.':
    'On the other hand, this fell out of it. We appear to have an exchange going.',

  'Друг мой, свежий слух: будто бы ты умеешь заканчивать что угодно. Есть заказ на ремонт.':
    'Fresh rumour, my friend: they say you can finish anything. I have a client with a half-done kitchen.',
  'Кто пустил слух?': 'Who started the rumour?',
  'Надёжный источник. Я ему доверяю как себе, мы даже бреемся вместе.':
    'A reliable source. I trust him as I do myself. We even shave together.',
  'Выйдет криво.': "It'll come out crooked.",
  'Они ждут девять лет. «Криво» я продам как доплату за стиль.':
    'They\'ve waited nine years. I\'ll bill "crooked" as a surcharge for style.',
  'Вот задаток. Работать не надо: мне уже заплатили соседи, чтобы ты не приходил{|а}.':
    "Here's your advance. No need to work: the neighbours have already paid me to keep you away.",

  'Внимание всем! Старый пароль рассекретился. Его знают взрослые.':
    'Attention everybody! The old password got unclassificated. The grown-ups know it.',
  'Новый пароль: «Катаклизьма». Отзыв придумай ты.': 'The new password is "Cattaclism". You think up the answer.',
  '«С печеньем».': '"With biscuits".',
  'Гениально. Враг никогда не догадается, а свои всегда.': 'Genius. The enemy will never guess it and our side always will.',
  '«Тодрем, домой».': '"Todrem, home time".',
  'НЕТ. На него Великий Мрак сама отзывается, это опастно.': "NO. The Great Gloom answers to that one herself, it's dangerful.",
  'Тресодрун спрашивает, можно ли говорить пароль шёпотом. Или думать.':
    'Tresodrun asks if the password may be whispered. Or thought.',
  'Тебе можно думать. Рядовому выдать из казны!': 'You can think it. Pay the private from the treasury!',

  'Даю пять слов. Пропала кукла. Номер девять. Видел{|а}?': 'Five words. Doll missing. Number nine. Seen?',
  'Как она выглядит?': 'What does she look like?',
  'Даю два слова. Ты издеваешься.': "Two words. You're joking.",
  'А кто мне сейчас пишет?': "Who's writing to me now?",
  'Даю одно слово. Проверю.': 'One word. Checking.',
  'Даю три. Нашлась. Это я.': "Three. Found. It's me.",
  'Даю пять слов. Награда нашедшему. Кайскин ни слова.': "Five words. Finder's reward. Don't tell Kaiskyn.",

  'Боец, как спишь? Не на сквозняке?': 'How are you sleeping, soldier? Not in a draught?',
  'На меня поступила жалоба. Я напевал на посту, и уснули трое часовых и один нарушитель.':
    'There has been a complaint about me. I was humming on duty, and three sentries and one intruder fell asleep.',
  'Нарушителя задержали?': 'Was the intruder arrested?',
  'Ждём, когда проснётся. Он так устал, бедняга, пока лез.':
    "We're waiting for him to wake up. The poor fellow wore himself out climbing.",
  'Пришли запись.': 'Send me a recording.',
  'Пытался. Брокефас уснула на пульте, вышел час её дыхания. Дышит носом, молодец.':
    "I tried. Brokefas fell asleep on the desk, so it's an hour of her breathing. Through the nose, good girl.",
  'Купи молока. Тёплого. Это приказ.': "Buy some milk. Warm. That's an order.",

  'У меня сегодня был пациент, который не убежал! Лежал тихонько, дал зашить животик.':
    "I had a patient today who didn't run! Lay there ever so still and let me stitch his little tummy.",
  'Он был в сознании?': 'Was he conscious?',
  'Он был заяц. Плюшевый. Но это не умаляет.': 'He was a rabbit. A stuffed one. That takes nothing away from it.',
  'Поздравляю, доктор.': 'Congratulations, doctor.',
  'Спасибо! Глазик пришлось взять от пальто, зато теперь он видит в четыре дырочки.':
    'Thank you! I had to take his new eye off a coat, but now he sees through four little holes.',
  'Генерал Заяц передаёт что было не больно. Великий Мрак за него держалась просто так.':
    "General Rabbit says it didn't hurt. The Great Gloom was only holding his paw for no reason.",
  'Со мной расплатились стёклышком. По-моему, оно настоящее. Возьми.':
    "I was paid with a bit of glass. I rather think it's real. You have it.",

  'Габеску дала мне ключ. от главных ворот': 'Gabesku gave me a key. to the main gate',
  'я десять лет хотела открыть их без спроса. а теперь как': 'ten years i wanted to open it without asking. now what',
  'Лезь через стену. С ключом.': 'Climb the wall. With the key.',
  'так и сделала. полегчало': 'did that. felt better',
  'Просто входи.': 'Just walk in.',
  'попробовала. часовой сказал «добрый вечер»': 'tried it. the sentry said good evening',
  'чуть не ударила. потом ответила': 'nearly hit him. then said it back',
  'нашла на стене. семь фонарей, и под седьмым это': 'found this on the wall. seven lanterns, and it was under the seventh',

  'Параграф пятьдесят: свидетель обязан помочь следствию. Допустим, есть мошенник. Допустим, в книге.':
    "Paragraph fifty: a witness must assist the inquiry. Suppose there is a swindler. Suppose he's in a book.",
  'Допустим, сыщица ловит его шесть томов. Почему она никак не поймает?':
    'Suppose a detective has been after him for six volumes. Why does she never catch him?',
  'Тогда книга кончится.': 'Because the book would end.',
  'Это клевета на сыщицу. Продолжай.': 'That is a slander on the detective. Go on.',
  'Он единственный, кто её читает.': "He's the only one who reads her.",
  'Он делает пометки на полях. Дельные. Ненавижу.': 'He makes notes in the margins. Good ones. I hate it.',
  'Седьмой том, друг мой, уже у меня. Про финал молчу за девяносто кредитов.':
    "I already have volume seven, my friend. Ninety credits and I won't tell you the ending.",
  'Он не дописан! Свидетель свободен, вот за явку.': "It isn't finished! The witness may go. Here are your expenses.",

  'ПОЧИНИЛА СОСЕДКЕ ЧАЙНИК! ТЕПЕРЬ СВИСТИТ В ЛЯ МИНОРЕ!': "FIXED THE NEIGHBOUR'S KETTLE! NOW IT WHISTLES IN A MINOR!",
  'А воду греет?': 'Does it boil water?',
  'НЕЛЬЗЯ ТРЕБОВАТЬ ОТ АРТИСТА ВСЕГО!': "YOU CAN'T ASK EVERYTHING OF AN ARTIST!",
  'Бери его в «Грумвель».': 'Sign it up for Grumvel.',
  'УЖЕ! У НЕГО СОЛО! ЕДИНСТВЕННЫЙ, КТО ПРИХОДИТ РАЗОГРЕТЫМ!': "DONE! IT'S GOT A SOLO! THE ONLY ONE WHO TURNS UP WARMED UP!",
  'Ещё я собрала брату лейку, которая недоливает. Не говори ему. Пусть думает, что научился.':
    "I also built my brother a watering can that underpours. Don't tell him. Let him think he's learned.",
  'ЛИШНЯЯ ДЕТАЛЬ! ТЕБЕ!': "PART LEFT OVER! IT'S YOURS!",

  привет: 'hello',
  'это я. тресодрун заряжается': 'its me. tresodrun is charging',
  'Привет, Бигрот. Я не тороплюсь.': "Hello, Bigroth. I'm in no hurry.",
  хорошо: 'good',
  'я тоже': 'me neither',
  'Что он говорит?': 'What does he say?',
  'ничего. это я говорю': 'nothing. this is me saying it',
  'я видела солнце. оно не подходит близко но всё равно тепло. мне так нравится':
    'i saw the sun. it doesnt come close but its warm anyway. i like it that way',
  'это тебе. от меня. не от него': 'this is for you. from me. not from him',

  'Разбирала плёнки. Знаешь, сколько у меня снимков до льда? Ноль. А после? Четыре тысячи шесть.':
    'Been sorting my films. Know how many pictures I have from before the ice? None. And after? Four thousand and six.',
  'Ты на каждом втором. Я не специально, ты просто всё время рядом.':
    "You're in every other one. I didn't plan it, you're just always there.",
  'И буду.': 'And I will be.',
  'Тогда мне нужно больше плёнки. Фогор будет счастлива.': "Then I'll need more film. Fogor will be thrilled.",
  'Могу отойти.': 'I can step aside.',
  'Стоять! Без тебя горизонт заваливается.': "Don't you dare! The horizon goes crooked without you.",
  'С этого всё началось. Версия последняя, без номера: неважно, кем мы были.':
    "This is where it started. Final version, no number: it doesn't matter who we were.",
})
