// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Временная: 'The Temp',
  'Гостиница «Зижем» и стол находок': 'The Zizhem inn and the lost-and-found desk',
  'Сайхи, за стойкой, под ключами': 'Saihy, behind the desk, under the keys',
  'Ночная дежурная гостиницы «Зижем». Нанялась на неделю, чтобы заработать на билет; идёт седьмой год. Приветствует гостей, не просыпаясь, и греет им постели веером, от которого иногда занимаются шторы.\nБезупречно воспитана. Смеётся редко, внезапно и всегда там, где нельзя. Правила для постояльцев пишет сама, по одному на происшествие.':
    "Night porter at the Zizhem inn. She took the job for a week, to earn a train fare; this is her seventh year. She can welcome guests without waking, and warms their beds with a fan that now and then sets light to the curtains.\nHer manners are flawless. She laughs seldom, suddenly and always where she mustn't. She writes the house rules herself, one per incident.",
  'Вы давно здесь работаете?': 'Have you worked here long?',
  'Что вы, я только до воскресенья. Позвольте ваше пальто. Вы у нас были четыре года назад, вам тогда дуло.':
    "Oh no, I'm only here till Sunday. May I take your coat? You stayed with us four years ago, and there was a draught.",
  'Разбудила её в походе. Она поклонилась и выдала мне шишку от седьмого номера.':
    'Woke her up on a camping trip. She bowed and handed me the pine cone to room seven.',
  'Что вас смешит?': 'What makes you laugh?',
  'Ничего особенного. Ну, слово «тумбочка». Тумб... пф-ф. Она же стоит и не знает! Простите. Ваш ключ.':
    'Nothing in particular. Well, the word "pouffe". Pou... pff. It just sits there, with no idea! I do beg your pardon. Your key.',
  'Шутил при ней три года, ничего. Потом сказал «предохранитель». Отпаивали.':
    'Three years I told her jokes, and nothing. Then I said "grommet". We had to fetch water.',
  'Сказано во сне': 'Said in Her Sleep',
  '~«Завтрак с семи, конец света с девяти».\n~«С конём нельзя. Хорошо, но в тапочках».\n~«Море? Проходите, вы бронировали».':
    '~"Breakfast is from seven, the end of the world from nine."\n~"No horses. Very well, but he must wear slippers."\n~"The sea? Do come in, we\'ve been expecting you."',
  '#Правило 4. Дежурная смеётся не над вами\nУважаемые гости! У нас остановился господин, ехавший с похорон жены. Он не ел три дня. Я принесла чай, и он сказал, что покойная всю жизнь звала его Пуфиком. Я держалась, уважаемые гости. Я дошла до двери. Я сползла по ней.\nЯ лежала на полу, икала и просила меня уволить. А он смотрел, смотрел и говорит: «Вот и она так. Прямо на свадьбе». И сам начал. Потом плакал, потом съел две каши. Приезжает каждую осень и с порога представляется. Я каждый раз не готова.':
    '#Rule 4. The porter is not laughing at you\nDear guests, we once had a gentleman on his way home from burying his wife. He had not eaten for three days. I brought him tea, and he told me that all her life she had called him Dumpling. I held on, dear guests. I got as far as the door. I slid down it.\nI lay on the floor hiccuping and begging to be dismissed. He looked at me for a long time and said, "That\'s just what she did. At the altar." And he started too. Then he cried, and then he ate two bowls of porridge. He comes every autumn and announces himself from the step. I am never ready.',
  '#Правило 11. Не оставляйте себя в номерах\nУважаемые гости! Однажды ночью в дверь позвонила девушка с чемоданом, очень на меня похожая, только лохматая. Я сказала: добро пожаловать. Она сказала: «Ненавижу это слово. Ненавижу ваши полотенца. Я шесть лет жду на вокзале, ты идёшь или нет?» И подожгла коврик.\nЯ предложила ей номер с видом. Она подожгла вид. Тогда я впервые в жизни сказала гостю: «Мест нет, и у меня болят ноги». Она сразу погасла и спросила: «Сильно?»\nЕё зовут Рефамай. Расписываться я ходила утром. Вода у нас с тех пор всегда горячая.':
    '#Rule 11. Kindly do not leave yourself in the rooms\nDear guests, one night the bell was rung by a girl with a suitcase, very like me but unbrushed. I said, welcome. She said, "I hate that word. I hate your towels. I\'ve been waiting at the station six years, are you coming or not?" And she set fire to the mat.\nI offered her a room with a view. She set fire to the view. So for the first time in my life I told a guest, "We\'re full, and my feet hurt." She went straight out, like a match, and asked, "Badly?"\nHer name is Refamai. I signed for her in the morning. We have never since run out of hot water.',
  '#Правило 19. Расчёт по первому требованию\nУважаемые гости! Каждое воскресенье я подходила к хозяйке за расчётом, и каждый раз у неё как раз ломило спину. Я оставалась ещё на недельку и немножко её за это ненавидела. Очень удобно, рекомендую.\nА весной искала в конторе свечи и нашла коробку. В ней билеты на моё имя, триста штук, все на понедельник. Она покупала каждую неделю. Я спросила, почему же она молчала. Она удивилась: «Детка, ты входила и сразу спрашивала, не болит ли у меня спина. С такой надеждой. Что я, изверг?»\nСпина у неё прекрасная.':
    '#Rule 19. Accounts are settled on request\nDear guests, every Sunday I went to the landlady for my wages, and every Sunday her back happened to be bad. I would stay one more week and hate her for it a little. It is very comfortable; I can recommend it.\nThen one spring, looking for candles in the office, I found a box. Train tickets in my name, three hundred of them, all for a Monday. She had bought one every week. I asked why she had never said. She was astonished. "Child, you\'d come in and ask straight away if my back was hurting. So hopefully. I\'m not made of stone."\nHer back is excellent.',
  '#Правило 20. Дверь открывается в обе стороны\nУважаемые гости! Я уехала. Подруга дала мне судок, и я сама его открыла. Я видела море, оно большое и не заправлено. Сняла номер, и мне сказали «добро пожаловать», и я спала ночью, лёжа, как вы.\nНа пятый день я поняла, что могу остаться там навсегда. Ничего не мешало. Я посидела с этим на берегу, было очень приятно. Потом купила билет, на свои.\nХозяйка спросила: «На недельку?» Я сказала: «Нет, я хочу здесь работать». Меня взяли с испытательным сроком. Чемодан стоит у стойки. Просьба не убирать, он не забыт.':
    '#Rule 20. The door opens both ways\nDear guests, I left. My friend gave me a lunch tin, and I opened it myself. I saw the sea, which is large and has not been made. I took a room, and somebody said "welcome" to me, and I slept at night, lying down, as you do.\nOn the fifth day I realised I could stay there for ever. There was nothing to stop me. I sat on the beach with that for a while, and it was very pleasant. Then I bought a ticket, with my own money.\nThe landlady said, "Just for the week?" I said, "No, I should like to work here." I am on probation. The suitcase by the desk is not lost property. Kindly leave it where it is.',
  'Добро пожаловать в наше знакомство! Я Трегегли. Вы к нам надолго?':
    'Welcome to our acquaintance! I am Tregegli. Will you be staying long?',
  'С возвращением! Ваш день уже проветрен и застелен.': 'Welcome back! Your day has been aired and turned down.',
  'Проверьте, не забыли ли вы чего. Если забыли, будет повод.':
    'Please check that you have left nothing behind. If you have, it will be an excuse.',
  'Готовлю. Гости говорят, что такое не забывается. Те, что уже говорят.':
    'I cook. Guests say they will never forget it. The ones who are talking again.',
  'Когда за меня решают, что мне лучше. Я тогда улыбаюсь, и где-нибудь загорается штора.':
    "People deciding what's best for me. I smile, and somewhere a curtain catches.",
  'Иногда я звоню в звонок на стойке и не подхожу. Такое наслаждение.':
    "Sometimes I ring the bell on the desk and don't come. It's bliss.",
  'Гостиница, которая сама уезжает! Как же я не додумалась.': 'An inn that leaves! Why did I never think of that?',
  'Горе лучше принимать как гостя: накормить, уложить и уточнить дату выезда.':
    'Treat sorrow as a guest. Feed it, give it a bed, and confirm the date of departure.',
  'Она думает, что я держусь за неё от слабости. А я просто так держусь.':
    "She thinks I hold on to her because I'm weak. I just like holding on.",
  'О Плугрис': 'About Plugris',
  'Он рявкнул, и у нас выехал весь второй этаж. Потом он сшил им всем по саше. Саше... пф-ф!':
    'He roared, and our whole first floor checked out. Then he made them each a doily. Doily... pff!',
  'О Бредипал': 'About Bredipal',
  'Вы бронировали?': 'Do you have a reservation?',
  'Вам потеплее?': 'Shall I turn the heating up?',
  'Горячая вода во всех номерах!': 'Hot water in every room!',
  'Я заранее протоплю.': "I'll just light the fire for them.",
  'Это будет в счёте.': 'That will be on your bill.',
  'Не... беспокоить...': 'Do not... disturb...',
  'Я не сплю! Добро пожаловать!': "I wasn't asleep! Welcome!",
  'Они так лежат... пф-ф. Приезжайте ещё!': "The way they're lying... pff. Do come again!",
})
