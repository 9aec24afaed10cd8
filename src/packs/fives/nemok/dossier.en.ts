// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English for Nemok's dossier, spoken lines and stories on import, keyed by the full
// Russian text. A long story is one key, so altering a single comma or \n in the Russian parts it
// from its translation. The marks inside the strings are carried over one for one: # opens a story
// with its heading on the first line, ~ opens each notice, \n separates paragraphs, and {name}
// keeps its braces and spelling. The notice on the door, for example, has three ~ lines in both
// languages. Values holding apostrophes are in double quotes, and one holding spoken quotes is in
// single quotes.
addEnDict({
  'Та, что уже заходила': 'She Who Has Already Been',
  'Гретакс Рупагар, Зал предсказаний': 'Grethax Rupagar, the Hall of Divination',
  'Гретакс Рупагар, послезавтра': 'Grethax Rupagar, the day after tomorrow',
  'Главная предсказательница небесного города. Будущее помнит так же, как другие помнят прошлое, и говорит о нём в том же времени. С вами она давно знакома, дважды ссорилась и уже простила.\nЧужие беды по возможности принимает на себя: всё равно знает, куда встать. Один день в календаре заклеила бумажкой и не подглядывает.':
    "Chief diviner of the sky city. She remembers the future as others do the past, and speaks of it in the same tense. She has known you for ages, quarrelled with you twice and forgiven you.\nWhere she can, she takes other people's misfortunes on herself, since she knows where to stand. She has pasted a slip over one day of her calendar and does not peek.",
  'Скажите, а вы...': 'Tell me, do you...',
  'Нет. Да, но в детстве. Левую. А последний вопрос вы задать постеснялись, и правильно.':
    'No. Yes, but as a child. The left one. And the last question you were too shy to ask, quite rightly.',
  'Самое короткое интервью в моей жизни. И ведь правда постеснялась!': 'Shortest interview of my life. And I really was too shy!',
  'Не скучно всё знать заранее?': "Isn't it dull, knowing everything beforehand?",
  'Вы ведь перечитывали любимую книгу. В старости, у окна. Вам не было скучно.':
    "You reread your favourite book. In your old age, by the window. You weren't bored.",
  'Отказывается со мной играть. Говорит, уже играли и я очень мило радовался.':
    'Declines to play me. Says we already have, and that I was very sweet about it.',
  'Объявления на двери Зала': 'Notices on the Door of the Hall',
  '~Потерянный в будущую среду зонт ждёт у вахтёра.\n~Завтрашний пожар прошёл организованно. Всем спасибо.\n~Молодой человек, она согласилась. Перестаньте приходить и спросите её.':
    "~The umbrella lost next Wednesday is with the porter.\n~Tomorrow's fire went off in good order. Thank you all.\n~Young man, she said yes. Stop coming here and ask her.",
  '#В будущий четверг\nКо мне пришла торговка рыбой и спросила, вернётся ли сын из рейса. Я сказала, что вернулся, в ноябре, с бородой. Она заплакала, потом рассердилась из-за бороды.\nА через час прибежала опять: нельзя ли забрать предсказание. Она каждый вечер ходила на причал, там у неё были подруги, такие же, и термос. А теперь чего ходить? Сиди как дура и знай.\nЯ сказала, что могла и ошибиться. Это была первая ложь в истории Зала. Она ушла встревоженная и очень довольная.\nЯ уже купила термос. Меня туда позвали в пятницу.':
    "#Next Thursday\nA fishwife came and asked whether her son would get back from his voyage. I said he got back in November, with a beard. She wept, then lost her temper about the beard.\nAn hour later she ran in again to ask if she could return the prophecy. She had gone down to the quay every evening. She had friends there in the same boat, and a flask. What was she to go for now? She'd have to sit at home like a fool, knowing.\nI said I might have been mistaken. It was the first lie in the history of the Hall. She left anxious and thoroughly content.\nI have bought a flask. They asked me along on the Friday.",
  '#Через два года, весной\nМне устроили неожиданный праздник. Готовили его полгода и очень умно: тянули жребий, писали друг другу левой рукой, сами не знали ни дня, ни места. Греглайр ради конспирации вышла на работу.\nЯ открыла дверь кладовой, и они закричали. Я уронила счёты. Схватилась за сердце, сказала: «Как же вы меня напугали!» Младший писарь от гордости расплакался.\nРонять счёты трудно: они летают. Я репетирую по вечерам, осталось семьсот вечеров, и уже выходит почти естественно.\nЭто был один из лучших дней. Я его часто вспоминаю.':
    '#Two Years from Now, in Spring\nThey gave me a surprise party. It took them six months and was very clever: they drew lots, wrote to each other left-handed, and did not know the day or the place themselves. Greglair came to work as a blind.\nI opened the storeroom door and they all shouted. I dropped my abacus. I clutched my heart and said, "What a fright you gave me!" The junior clerk cried with pride.\nIt is hard to drop an abacus that floats. I rehearse in the evenings. There are seven hundred left, and it is beginning to look natural.\nIt was one of the best days. I often look back on it.',
  '#Через девять лет и потом\nЯ завела щенка. Меня отговаривали: вы-то, мол, знаете, чем кончилось. Знаю. Кончилось через четырнадцать лет, под утро, на моём зелёном халате. Я отплакала это ещё девочкой, мама не понимала, по ком.\nЗато он съел протокол коллегии. Он боялся голубей. Он каждый раз, каждый раз изумлялся, что я пришла домой, и я садилась на пол и смотрела, как это бывает.\nЛюди думают, что если знаешь конец, то незачем начинать. Как будто они сами не знают.\nЕго бабушка ещё не родилась. Халат я уже ношу.':
    "#Nine Years from Now, and After\nI got a puppy. People tried to dissuade me: you of all people know how it ended. I do. It ended fourteen years later, towards morning, on my green dressing gown. I did my crying as a little girl, and Mother could not think who for.\nBut he ate the minutes of the Board. He was afraid of pigeons. Every time, every single time, he was astonished that I had come home, and I sat down on the floor and watched how it is done.\nPeople think that if you know the end there is no point in starting. As if they didn't know it too.\nHis grandmother is not yet born. I already wear the dressing gown.",
  '#День под бумажкой\nЯ заклеила его в шестнадцать лет и ни разу не заглянула. Но вечер накануне помню: я вымыла голову и не могла уснуть. И утро после помню.\nУтром у меня было разбито колено. В кармане лежал билет, пробитый дважды, и чужая пуговица. Голос сел. На столе стояло семь чашек, одна с помадой, одна с шерстью. Я сидела на полу, смотрела на всё это и смеялась, и не понимала, как такое вообще могло выйти.\nВот и всё, что мне известно. Пуговица синяя, с жёлтой ниткой. У вас, я вижу, пока все на месте.\nЧто же это... будет? Какое странное слово.':
    "#The Day Under the Slip\nI pasted it over at sixteen and have never looked. But I remember the night before: I washed my hair and could not sleep. And I remember the morning after.\nMy knee was grazed. In my pocket were a ticket, punched twice, and somebody's button. I had lost my voice. There were seven cups on the table, one with lipstick on it, one with fur. I sat on the floor looking at it all and laughing, and could not imagine how it had come about.\nThat is all I know. The button was blue, with yellow thread. Yours, I see, are all still on.\nI wonder what it... will be. What an odd word.",
  '{name}! Сколько лет. Ах да, для вас это первый раз. Вы тогда очень смешно представились.':
    "{name}! It's been years. Oh, of course, for you it's the first time. You introduced yourself so amusingly.",
  'Заходите. Мы чудесно поговорили.': 'Come in. We had a lovely talk.',
  'Вы вернулись через минуту за перчаткой. Вот она, сэкономим.':
    'You came back in a minute for your glove. Here it is, to save time.',
  'Читаю старые газеты. Прошлое я помню плохо, там такие повороты!':
    'I read old newspapers. I have a poor memory for the past, and the twists in it!',
  'Анекдоты. Я отсмеялась утром, а человек стоит и ждёт.':
    'Jokes. I did my laughing this morning, and there the poor man stands, waiting.',
  'Вы спросили, доехали ли. Я не ответила. Но посмотрите, какое у меня лицо.':
    "You asked whether you ever got there. I didn't say. But look at my face.",
  'Ваш проводник тоже знает, что и когда случилось завтра. У него это висит на стенке.':
    'Your conductor knows what happened tomorrow too. He keeps it pinned to the wall.',
  'Вы поступили по-своему, и обошлось. Так что я промолчала.':
    'You did it your own way and it turned out all right. So I said nothing.',
  'О Греглайр': 'About Greglair',
  'Один раз она пришла вовремя. Это было через тридцать лет, все очень испугались.':
    'She came in on time once. It was thirty years from now, and everyone was terribly frightened.',
  'Тоже предсказывает. Всегда одно и то же, и всегда сбывается. Сильная школа.':
    'She makes forecasts too. Always the same one, and it always comes true. A strong school.',
  'Помню этот бой. Было ветрено.': 'I remember this fight. It was windy.',
  'Попали в меня. Так было лучше.': 'It hit me instead. That was for the best.',
  'Всё уже случилось. Догоняйте.': 'It has all happened. Do catch up.',
  'Встаньте сюда, тут никого не задело.': 'Stand here. Nobody was hurt here.',
  'Синяк сошёл к субботе.': 'The bruise was gone by Saturday.',
  'Это было... ненадолго...': "It wasn't... for long...",
  'Я же говорила. То есть скажу.': 'I told you so. Or am about to.',
  'Как и было.': 'Just as it was.',
})
