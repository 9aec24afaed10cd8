// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дремлющий генерал': 'The Dozing General',
  'Гретакс Рупагар, кресло у доски': 'Grethax Rupagar, the chair by the board',
  'Генерал небесного города. Выиграл одиннадцать войн, из них девять не состоялись: он переносил их до тех пор, пока у противника не менялись планы, правительство или взгляды на жизнь.\nНа советах прикрывает глаза, и никто не знает, спит ли. За его плечом стоит дух Зантрувел, высотой с башню. Дух тоже никуда не торопится.':
    'General of the sky city. He has won eleven wars, nine of which never took place: he kept rescheduling until the enemy had a change of plan, government or heart.\nIn council he lowers his eyelids and no one can tell if he is asleep. At his shoulder stands the spirit Zantruvel, tall as a tower. The spirit is in no hurry either.',
  'Правда ли, что вы никогда не проигрывали?': 'Is it true that you have never lost?',
  'Увы, гость. Представьте, что вы семьсот лет читаете книги и всякий раз угадываете конец. Берите чёрные. Вдруг вы.':
    'Alas, guest. Imagine reading for seven hundred years and guessing every ending. Take black. It might be you.',
  'Он не дремлет, он работает с закрытыми глазами, чтобы я не заметила. Я заметила.':
    "He isn't dozing. He works with his eyes shut so that I won't notice. I have noticed.",
  'Когда же всё-таки надо действовать?': 'When is it finally time to act?',
  'Позвольте ответить в четверг. Вот видите, вам уже не так нужно.':
    'Allow me to answer on Thursday. There, you see, it already matters less.',
  'В четверг он тоже не ответил. Вышло очень мудро.': "He didn't answer on Thursday either. It was very wise.",
  'Резолюции на донесениях': 'His Notes on Dispatches',
  '~«Враг у ворот». Предложить ему сесть.\n~«Промедление смерти подобно». Сходство поверхностное.\n~«Требуем немедленного ответа». Красивый почерк.\n~«Лейтенант опять не обедал». Срочно.':
    '~"The enemy is at the gates." Offer him a chair.\n~"Delay is death." The likeness is superficial.\n~"We demand an immediate reply." Nice handwriting.\n~"The lieutenant has missed lunch again." Urgent.',
  '#Партия с адмиралом. Белые: я\nХод 1. Адмирал привёл четыреста кораблей и дал мне час. Я предложил решить дело за доской. Он был тщеславен и согласился.\nХод 30. Я задумался. Правила не говорят, надолго ли можно.\nХод 31, следующей весной. Его матросы тем временем стали ходить к нам на ярмарку.\nХод 58. Триста свадеб. На флагмане разводят кур.\nХод 74. Адмирал заметил, что воевать ему некем, и хотел опрокинуть доску, но на ней спала его внучка.\nОн держит лапшичную у причала. Ход, между прочим, мой.':
    '#Game Against the Admiral. White: Myself\nMove 1. The admiral brought four hundred ships and gave me an hour. I proposed that we settle it over the board. He was vain, and agreed.\nMove 30. I paused for thought. The rules do not say for how long one may.\nMove 31, the following spring. His sailors had meanwhile taken to visiting our fair.\nMove 58. Three hundred weddings. Hens are being kept on the flagship.\nMove 74. The admiral noticed that he had no one left to fight with and made to overturn the board, but his granddaughter was asleep on it.\nHe has a noodle shop by the quay. It is, as it happens, my move.',
  '#Партия с мальчиком. Фора девять камней\nХод 1. Мальчик, за которого я поручился, дорос до пяти лет и ждал в приёмной, пока кончится совет. Я дал ему камень, чтобы не скучал.\nХод 2. Он поставил его на самый край. Хуже хода на доске нет. Я спросил, зачем. Он сказал: там никого не было, а клетке обидно.\nХод 3. Я рассчитал эту позицию на двести ходов и нигде не нашёл от неё пользы. Проверил ночью. Никакой.\nХод 4. Утром я вспомнил, что сам однажды так сходил. У казармы стояла корзина, и я поставил подпись.\nКомментаторы ставят здесь вопросительный знак. Камень стоит до сих пор, и я замечаю, что всю игру строю вокруг него.':
    "#Game Against a Boy. Nine Stones' Handicap\nMove 1. The boy I had vouched for was five by then, and waiting in my anteroom for a council to end. I gave him a stone to play with.\nMove 2. He set it on the very edge. There is no worse move on the board. I asked why. He said nobody was there and the corner must feel left out.\nMove 3. I read the position two hundred moves deep and found no use for it anywhere. I checked in the night. None.\nMove 4. In the morning I recalled playing it once myself. There was a basket outside the barracks, and I put down my name.\nCommentators mark this with a query. The stone is still there, and I find I have built my whole game around it.",
  '#Партия с самим собой\nОдин раз я поспешил. Был молод, лет полтораста. Донесли, что застава в опасности, и я вылетел в ту же минуту, блестяще, без обоза. Разбил всех.\nЧерез час в Ставку пришёл второй гонец: противник просил переговоров, а у заставы он просто брал воду.\nИх было шестьдесят два. Я взял из чаши шестьдесят два чёрных камня и с тех пор играю без них. Вот отчего у меня такой сдержанный стиль, гость. О нём написаны трактаты.\nКамни в левом рукаве. Поэтому я немного клонюсь, когда сижу. Думают, что сплю.':
    '#Game Against Myself\nI hurried once. I was young, a hundred and fifty or so. Word came that an outpost was in danger and I flew that very minute, brilliantly, without baggage. I routed them all.\nAn hour later a second rider reached Headquarters. The enemy was asking for talks. At the outpost he had only been drawing water.\nThere were sixty-two. I took sixty-two black stones from the bowl and have played without them since. Hence my restrained style, guest. There are treatises on it.\nThey are in my left sleeve. That is why I lean a little when I sit. People think I am asleep.',
  '#Партия отложенная. Чёрные: учитель\nХод 140. Она меня обыгрывала. Впервые в жизни я видел свой конец и был совершенно счастлив. Тут принесли бумагу на подпись, и в бумаге было её имя.\nЯ откладывал девять лет. Больше не сумел даже я. Она сама обмакнула мне кисть и сказала, что я держу её как лопату.\nДоска стоит в задней комнате. Ключ один.\nХод 141. В прошлом месяце на ней прибавился чёрный камень. Холодный, с инеем. Этого не может быть, и я не стал докладывать.\nХод 142. Думаю. Если ответить, она выиграет, и ей незачем будет приходить.':
    '#Game Adjourned. Black: My Teacher\nMove 140. She was beating me. For the first time in my life I could see my end, and I was perfectly happy. Then a paper was brought for signature, and her name was on it.\nI put it off for nine years. Even I could manage no more. She inked the brush for me herself and said I held it like a shovel.\nThe board stands in the back room. There is one key.\nMove 141. Last month it had gained a black stone. Cold, with frost on it. This is impossible, and I have not reported it.\nMove 142. I am thinking. If I reply she will win, and have no reason to come.',
  'Садитесь, гость. Дело ваше, конечно, неотложное. Тем приятнее будет его отложить.':
    'Sit, guest. Your business is of course pressing. All the pleasanter to postpone it.',
  'А, вы. Я как раз поставил камень туда, где вы сейчас встанете.':
    'Ah, you. I have just put a stone where you are about to stand.',
  'Запишем позицию. Доиграем, когда поумнеем.': 'Let us note the position, and finish when we are wiser.',
  'Выращиваю дуб из жёлудя. Четвёртый уже. Люблю, когда всё быстро.':
    'I grow oaks from acorns. This is my fourth. I do like something quick.',
  'Мне поддаются. Из почтения. Это как получить в подарок собственную шапку.':
    "People let me win. Out of respect. It is like being given one's own hat as a present.",
  'Вы доделываете, я откладываю. Посидите рядом: вдвоём выходит как раз вовремя.':
    'You finish things and I defer them. Sit by me. Between us we come out just on time.',
  'Расписание! Объявить заранее, где и когда будешь, и всё равно побеждать. Дерзко.':
    'A timetable! To announce where you will be and when, and still prevail. Audacious.',
  'Нашли хороший ход — выпейте чаю. Если он и после чая хорош, выпейте ещё.':
    'When you find a good move, have some tea. If it is still good after that, have some more.',
  'Оставляю ему на еду, он покупает меч. Теперь оставляю на меч. Жду, не купит ли еды.':
    'I leave him money for food and he buys a sword. Now I leave it for a sword, and wait to see if he buys food.',
  'О Нефет': 'About Nefeth',
  'Подарил мне розу посреди доклада. Я не нашёл ответного хода и ношу её.':
    'He gave me a rose in the middle of a briefing. I could find no reply, and am wearing it.',
  'Нельзя ли завтра? Жаль.': 'Could it not be tomorrow? Pity.',
  'Этот угол теперь мой.': 'That corner is mine now.',
  'Вардост. Посчитаем камни.': 'Vardost. Let us count the stones.',
  'Я сходил ещё вчера.': 'I made my move yesterday.',
  'Любопытный ход.': 'A curious move.',
  'Неужели... проиграл? Как славно...': 'Have I... lost? How lovely...',
  'Нет, это была жертва.': 'No, that was a sacrifice.',
  'Опять. Ну что ж, спасибо за игру.': 'Again. Ah well, thank you for the game.',
})
