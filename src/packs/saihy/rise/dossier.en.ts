// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тувра из лавки «Коглок»; клиентка с зонтиком': 'Thuvra from the Koglok tofu shop; the customer with the umbrella',
  'Стол находок, по ту сторону прилавка': "The lost-and-found desk, customer's side",
  'Сайхи, бабушкина лавка тофу': "Saihy, her grandmother's tofu shop",
  'Певица, чьё лицо висит на каждой остановке. По утрам разносит тофу мимо этих остановок, и её ни разу не узнали: на человека с тофу не смотрят. Зашла в стол находок за зонтиком и как-то осталась.\nЧувствует зал так, что знает, кто кашлянет следующим; с противниками это тоже работает. Получила одиннадцать тысяч восторженных отзывов и мечтает об одном честном плохом.':
    'A singer whose face is on every bus shelter. In the mornings she carries tofu past those shelters and has never been recognised: nobody looks at a person with tofu. She called at the lost-and-found desk for an umbrella and somehow stayed.\nShe reads a house so well that she knows who will cough next, and it works on enemies too. She has had eleven thousand rave reviews and dreams of one honest bad one.',
  'Можно автограф?': 'May I have your autograph?',
  'Конечно, зайчики! Вам от звезды или в накладной? В накладной ценнее, там почерк мой.':
    "Of course, my lovelies! From the star, or on the delivery note? The note's rarer, that's my real handwriting.",
  'Год покупал у неё тофу под её же плакатом! Жаловался ей, что она недоступна!':
    'Bought tofu off her for a year under her own poster! Told her how unattainable she was!',
  'Как выглядел ваш зонтик?': 'What did your umbrella look like?',
  'Вопрос из зала! Он был такой... не этот. И не тот, с моей фамилией. Будем искать, оставайтесь с нами!':
    'A question from the floor! It was sort of... not that one. And not the one with my name on. The search continues, stay with us!',
  'Стоит за шкафом. В дождь она его берёт, а утром ставит обратно.':
    "It's behind the cupboard. She borrows it when it rains and puts it back in the morning.",
  Райдер: 'Her Rider',
  '~Гримёрная: любая, где можно отжать марлю.\n~Цветы: не надо. Соя: надо.\n~Один зритель с недовольным лицом, в первый ряд.\n~Закончить до четырёх, в пять развоз.':
    '~Dressing room: anywhere I can wring out a cheesecloth.\n~Flowers: no. Soybeans: yes.\n~One sour-faced person, front row.\n~Off by four. Deliveries start at five.',
  'Добрый вечер, зал! В эфире «Обругайте Тутуврак», первый тур! Сегодня наша героиня пойдёт на крайнее: споёт весь концерт на полтона мимо. Внимание, сейчас будет припев. Ой, как плохо! Осветитель плачет! Смотрим утренние газеты...\n«Смелое новое звучание». Аплодисменты!\nА через неделю иду с бидоном, и во дворе девочка поёт мою песню. Старательно, на полтона мимо. У неё слух был, я же слышу, она его ломает, чтобы как я. Я поставила бидон и час переучивала. Она сказала: «Тётя, вы не понимаете, Тутуврак поёт не так». Больше я нарочно не фальшивлю. Реклама!':
    "Good evening, everybody! It's round one of Pan That Singer! Tonight our contestant goes all out: an entire concert, half a tone flat. Watch closely, here comes the chorus. Oh, that's dreadful! The lighting man's in tears! Let's see what the papers say...\n\"A daring new sound.\" Big hand, please!\nAnd a week later I'm out with my pail, and there's a little girl in a yard singing my song. Carefully, half a tone flat. She had an ear, I could tell, and she was breaking it to be like me. I put down the pail and spent an hour unteaching her. She said, \"You don't get it, miss, that's not how Thutuvrak does it.\" I've never sung flat on purpose since. We'll be right back!",
  'Второй тур, и у нас гостья из-за полуночи! Встречайте: Ланукс! Внимание, зал, сейчас она сорвёт с меня очки и спросит, которая настоящая, в блёстках или в фартуке. Я это предвидела, я всё предвижу. Я приготовила ответ: в фартуке, конечно! Скромная девочка, заложница славы!\nА она говорит: «Врёшь. Ты обожаешь блёстки. Ты бидоны таскаешь и ждёшь, чтобы узнали».\nТишина в студии. Первый раз не угадала реплику.\nИ ведь жду! У каждой остановки замедляюсь и встаю в профиль! Мы так хохотали, что я расписалась два раза, обоими именами. Приняли оба.':
    'Round two, and we have a guest from the far side of midnight! Please welcome Lanux! Now watch, folks: she\'s going to snatch off my shades and ask which is the real me, the sequins or the apron. I saw it coming, I see everything coming. I had my answer ready: the apron, of course! Simple girl, prisoner of fame!\nAnd she says, "Liar. You adore the sequins. You lug those pails around hoping to be recognised."\nSilence in the studio. First cue I ever missed.\nAnd I do! I slow down at every bus shelter and give them my profile! We laughed so hard that I signed twice, once with each name. They accepted both.',
  'Третий тур, и кажется, у нас победитель! Письмо без подписи: «Голос сытый, песни пустые, слушать незачем». Зал, я его целовала! Я его в рамку! Второе пришло, третье, и всё в точку. Я по ним дыхание переставила.\nВнимание, сейчас героиня заметит, что бумага пахнет соей.\nБабушка. Сидит ночью в лавке и выписывает обидные слова из старых газет, по слогам. Рядом моя пластинка, заезженная до белого. Я говорю: тебе правда не нравится? А она в слёзы: «Очень нравится. Но ты же так просила». Ответ не засчитан. Рамку я оставила.':
    'Round three, and I think we have a winner! An unsigned letter: "Voice overfed, songs empty, no reason to listen." Folks, I kissed it! I framed it! Then came a second, and a third, and every word hit home. I relearned my breathing from them.\nWatch now, our contestant is about to notice that the paper smells of soy.\nGrandma. Sitting up in the shop at night, copying hurtful words out of old newspapers, one syllable at a time. Next to her is my record, played grey. I said, do you really not like it? And she burst into tears. "I love it. But you did keep asking." I\'m afraid we can\'t accept that answer. I kept the frame.',
  'Финал. Без фонограммы, пять утра, Угольная улица. Я несу заказ и мычу что-то своё. Не из альбома, так, про бидон. Сама сочинила, никому не показывала.\nОткрывается окно. Внимание, зал, сейчас он скажет... а я не знаю что. Мужчина в майке. Дослушал. И говорит: «Девушка, второй куплет дрянь. В первом вам было грустно, а во втором вы стали нравиться».\nЯ стою, сыворотка в туфлю течёт. Спрашиваю: а первый? «Первый ничего». И закрыл.\n«Ничего», зал! Переписываю четвёртый месяц, хожу под окном. Вчера сказал «уже не так противно». Не переключайтесь.':
    'The final. No backing track, five in the morning, Coal Street. I\'m carrying an order and humming something of my own. Not off an album, just a thing about a pail. I wrote it myself and never showed anyone.\nA window opens. Now watch, folks, he\'s going to say... and I\'ve no idea what. A man in a vest. He hears me out. Then he says, "Miss, that second verse is rubbish. In the first you were sad. In the second you started being likeable."\nI stand there with whey running into my shoe. I say, and the first? "First\'s all right." And he shuts the window.\n"All right", folks! Four months I\'ve been rewriting it and walking past. Yesterday he said, "Less revolting." Don\'t touch that dial.',
  'Встречайте, впервые в вашей жизни — Тутуврак! Можно Тувра. Можно не хлопать.':
    "And now, for the first time in your life: Thutuvrak! Thuvra's fine. No need to clap.",
  'А вот и наш специальный гость! Сейчас прозвучит «привет»... Ну же, не подводи!':
    "And here's our special guest! Who is about to say hello... Come on, don't show me up!",
  'С вами была я! Берегите себя и держите тофу в холоде!':
    "I've been me, you've been wonderful! Take care, and keep your tofu cold!",
  'На рассвете пою дуэтом с петухом! Он отворачивается. Наконец-то кто-то разбирается!':
    'Duets with a rooster at dawn! He turns his back on me. At last, somebody who knows music!',
  'Мне хлопают до того, как я открыла рот. А вдруг я пришла сказать, что пожар?':
    "They clap before I've opened my mouth. What if I'd come to say there's a fire?",
  'Я всегда знаю, что человек сейчас скажет. А всё равно спрашиваю. Люблю, когда вживую.':
    'I always know what people are going to say. I ask anyway. I like hearing it live.',
  'Гастроли, на которых не надо выступать! Следующий номер нашей программы — тоннель!':
    "A tour with no concerts! And next on tonight's bill: a tunnel!",
  'Хочешь исчезнуть — возьми ведро и иди по делу. Проверено на стадионе.':
    'If you want to vanish, pick up a bucket and look busy. Tested in a stadium.',
  'Единственный, у кого я не угадываю реплику. У него их всегда три!':
    "The only one whose next line I can't call. He's always got three!",
  'О Пажаглин': 'About Pazhaglyn',
  'Захохотала на моей самой грустной песне. Я так надеялась! Оказалось, из-за слова «перрон».':
    'She howled all through my saddest song. I had such hopes! Turned out it was the word "platform".',
  'О Трегегли': 'About Tregegli',
  'Дамы, господа и чудовища, начинаем!': "Ladies, gentlemen and monsters, it's showtime!",
  'Крупный план, сейчас ударит!': 'Close-up, here comes the swing!',
  'Не слышу ваших рук!': 'Let me hear you at the back!',
  'Для разогрева!': 'Just a little warm-up!',
  'Это критика? Подробнее!': 'Was that criticism? Do go on!',
  'Технический... перерыв...': 'We seem to have... lost sound...',
  'И снова здравствуйте!': 'And welcome back!',
  'Отзывы оставляйте на выходе! Любые!': 'Leave your reviews at the door! Any kind!',
})
