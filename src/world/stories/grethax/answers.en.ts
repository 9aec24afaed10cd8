// The English of answers.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Нефритовая печать тает, как сахар. Северная ширма в зале звякает: заходите.':
    'The jade seal melts like sugar. In the hall, the northern screen chimes: come in.',
  'Под печатью лежала плита. На ней те же четыре огня, только маленькие.':
    'Under the seal lay a slate with the same four lights, only smaller.',
  'Будущее выдаём вчерашним числом, чтобы не сбылось раньше времени. Вы за каким?':
    "We issue the future with yesterday's date, so that it doesn't come true too soon. Which one are you here for?",
  'Прошлое даём без очереди. Вот табличка. Моргает, когда угадала.':
    'The past needs no queue. Here, a tablet. It blinks when it is right.',
  'Вас ждёт дорога. Да, опять. Я бы тоже удивилась другому.':
    'A journey awaits you. Yes, again. Anything else would have surprised me too.',
  'Предсказала дождь, а он взял и пошёл! Настоящий, сверху! Очередь плакала стоя.':
    'I foretold rain, and it went and rained! Real rain, from above! The whole queue stood and wept.',
  'Я первый. Уже девять лет. Меня предупредили, что сегодня не примут, поэтому я спокоен.':
    "I am first. For nine years now. They warned me I wouldn't be seen today, so I'm quite calm.",
  'Хочу узнать, стоило ли стоять.': 'I want to find out whether it was worth queuing.',
  'Приняли! Сказали: стоило. Встал снова, вдруг передумают.':
    "They saw me! It was worth it, they said. I'm back in the queue in case they change their minds.",
  'Мне только спросить. Ему тоже только спросить. Мы поженились в этой очереди.':
    'I only have a question. So does he. We got married in this queue.',
  'Муж впереди. Мы отмечаем годовщину, когда очередь сдвинется.':
    'My husband is in front. We celebrate our anniversary whenever the queue moves.',
  'Вы последний? Нет, последний я. Прошу записать, я им горжусь.':
    "Are you last? No, I am last. Please put that down, I'm proud of it.",
  'Спрашиваю за соседа. Сосед спрашивает за меня, он в другой очереди.':
    "I'm asking on behalf of my neighbour. He is asking on mine, in another queue.",
  'Через ширмы по одному. Кто выйдет дважды, тот обязан договориться сам с собой.':
    'Through the screens one at a time. Anyone who comes out twice has to settle it with himself.',
  'Северную ширму опечатал нефрит. Четыре лампы на восточном острове, по номерам. Я бы сам, но у меня пост.':
    "The northern screen is under a jade seal. Four lamps on the eastern island, by their numbers. I'd do it myself, but I'm on duty.",
  'Печать снята. Статья седьмая: радоваться молча.': 'The seal is off. Article seven: rejoice in silence.',
  'Прогноз на вчера: ясно. Сбылось. Ниже благодарность от руки.':
    'Forecast for yesterday: clear. It came true. Below it somebody has written "thank you".',
  'Под прогнозом четыре лампы. У каждой на ножке столько чёрточек, сколько ей лет ждать. Или просто номер.':
    "Four lamps stand round the forecast. Each has as many notches on its foot as it has years to wait. Or it's simply a number.",
  'Терминал времени. Кольца стоят на без пяти. Без пяти чего, не указано.':
    "The terminal of time. Its rings stand at five to. Five to what, it doesn't say.",
  'Кольца тикают вслед. С упрёком.': 'The rings tick after you. Reproachfully.',
  'Кольца сошлись. Где-то в зале пробило ровно.': 'The rings meet. Somewhere in the hall a clock strikes, on the dot.',
  'Терминал времени показывает «сейчас». Он этим очень доволен.':
    'The terminal of time shows "now". It is very pleased with that.',
  'Терминал пространства. На экране стрелка: «Вы здесь». Стрелка ищет вас.':
    'The terminal of space. On the screen, an arrow: "You are here". It is looking for you.',
  'Стрелка пожимает остриём.': 'The arrow shrugs its tip.',
  'Стрелка нашла вас и тут же потеряла интерес. Терминал готов.':
    'The arrow has found you and at once lost interest. The terminal is ready.',
  '«Вы здесь». Действительно.': '"You are here". So you are.',
  'Кармический терминал. Просит приложить руку и вспомнить, кому вы должны.':
    'The karmic terminal. It asks you to lay a hand on it and remember whom you owe.',
  'Терминал записал: «Обещал{|а} вернуться».': 'The terminal notes: "Promised to come back".',
  'Внешнее кольцо кивнуло. Остальные подчинились. Долгов нет, кроме кофе.':
    'The outer ring nods. The others comply. No debts found, except for coffee.',
  'Карма в норме. Проверка через одну жизнь.': 'Karma normal. Next inspection in one lifetime.',
  'Вопросы сдают на входе, ответы на выходе. Кто выходит без ответа, сдаёт удивление.':
    'Questions are handed in at the entrance, answers at the exit. If you leave without one, hand in your surprise.',
  'Три терминала, три ключа. Машина молчит, пока хоть один врёт.':
    'Three terminals, three keys. The machine keeps silent while one of them lies.',
  'Машина сказала вам полслова. Мне за восемь лет кивнула один раз. И то уборщице.':
    'The machine told you half a word. In eight years it has nodded to me once. And that was meant for the cleaner.',
  'Слышишь, гудит? Это она думает. Если перестанет, значит, придумала. Тогда беги.':
    "Hear that hum? She's thinking. If it stops, she has thought of something. Then run.",
  'Кольца кручу по часовой. Часы у нас тоже кручу я, так что всё сходится.':
    'I turn the rings clockwise. I turn the clocks as well, so it all agrees.',
  'Стела с лучшими ответами машины. «Да». «Нет». «Спросите маму».': `A stele with the machine's best answers. "Yes." "No." "Ask your mother."`,
  'Самый длинный ответ занимает всю нижнюю строку: «А вам зачем?»':
    'The longest answer takes up the whole bottom line: "What do you want it for?"',
  'М-м... ваш ход. Разбудите, когда я выиграю.': "Mm... your move. Wake me when I've won.",
  'Вы архивариус?': 'Are you the archivist?',
  'М-м... архивариус в архиве. Я проверяла. Его там нет. Совпадает.':
    "Mm... the archivist is in the archive. I checked. She isn't there. It all agrees.",
  'Четыре одинаковых. Это был сон? Плитки настоящие. Хороший сон.':
    'Four alike. Was that a dream? The tiles are real. Good dream.',
  'Папки мягкие, если лечь правильно. Та, что про мачту, давит в бок... я знала, что она важная.':
    'The files are soft if you lie on them properly. The one on the mast digs into my side... I knew it mattered.',
  'М-м... берег. Он качается? Нет? Тогда я посплю подольше.': "Mm... shore. Does it rock? No? Then I'll sleep a little longer.",
  'Думаю над плиткой. Она, по-моему, думает надо мной.': "I'm thinking about this tile. I believe it is thinking about me.",
  'Ставлю ужин. Вчерашний уже проиграла, этот завтрашний.':
    "I'm betting my supper. I lost yesterday's already. This is tomorrow's.",
  'Она выигрывает лёжа. Я пробовал лечь. Уснул, зато не проиграл.':
    "She wins lying down. I tried lying down. I fell asleep, but at least I didn't lose.",
  'Правило Куварн одно: кто собрал четыре, тому все должны. Остальные правила про чай.':
    'Kuvarn has one rule: whoever collects four is owed by all. The other rules are about tea.',
  'Свободное место у стола. Подушка ещё тёплая, плитки ещё обижены.':
    'A free seat at the table. The cushion is still warm, the tiles are still cross.',
  'На краю стола вырезано: «Здесь я почти выиграл». Ниже другой рукой: «Нет».': `Carved into the edge: "Here I nearly won". Below, in another hand: "You didn't".`,
  'Нефритовая решётка. Вместо замка подложка с модулями: архив открывают те, кто умеет складывать.':
    'A jade grating. In place of a lock, a plate with modules: the archive opens for those who can put things where they belong.',
  'Модуль возвращается на место и ждёт. У архива всё время мира.':
    'The module slides back and waits. The archive has all the time in the world.',
  'Решётка складывается, как счёты в конце смены.': 'The grating folds up like an abacus at the end of a shift.',
  'Решётка открыта.': 'The grating is open.',
  'Вторая подложка. На ней отпечаток щеки: кто-то решал её во сне.':
    'The second plate. It bears the print of a cheek: somebody solved it asleep.',
  'Модули расходятся по местам и, кажется, зевают.': 'The modules go back to their places. They seem to be yawning.',
  'Решётка открыта. За ней пахнет пылью, чаем и чужими снами.':
    "The grating opens. Behind it there is a smell of dust, tea and other people's dreams.",
  'Каталог архива. Под буквой «К» карточка: «Каталог, см. каталог».': `The archive's catalogue. Under C there is a card: "Catalogue, see catalogue".`,
  'В последнем ящике пустое место, ровно на одну карточку. Вокруг него ходят на цыпочках.':
    'In the last drawer there is a gap, just one card wide. People tiptoe round it.',
  'В последнем ящике карточка: «Карточка, которой не хватает. Место: здесь». Вокруг неё ходят на цыпочках.':
    'In the last drawer there is a card: "The card that is missing. Place: here." People tiptoe round it.',
  'Т-тут светло, поэтому суд сидит тут. Вы не п-подсудимый? Ф-фу. Тогда здравствуйте.':
    "It's l-light here, so the court sits here. You aren't the a-accused? Phew. Then hello.",
  'Х-хвост говорит, что вы виновны. Он всем так говорит. Я потом п-проверяю.':
    "My t-tail says you're guilty. It says so to everybody. I ch-check afterwards.",
  'Она з-закончилась сама. Мы даже не успели открыть дело. Я так р-рада, что закрыла его стоя.':
    "She ended by h-herself. We hadn't even opened the case. I was so g-glad that I closed it standing up.",
  'Записано: подошёл посторонний. Намерения туманны. Обувь чистая. Продолжайте.':
    'Recorded: a stranger approached. Intentions unclear. Shoes clean. Go on.',
  'Ищу торговца с гробом без лицензии. Записано: собеседник отвёл взгляд.':
    'I am looking for a merchant with an unlicensed coffin. Recorded: the witness looked away.',
  'Гроб оказался садом. Записано: впервые не знаю, какой печатью заверить. Поставила листик.':
    "The coffin turned out to be a garden. Recorded: for once I didn't know which stamp to use. I used a leaf.",
  'Готовлю только ночью. Днём продукты на меня смотрят.': 'I only cook at night. By day the ingredients look at me.',
  'Тесак возьми себе. Он на меня тоже смотрит.': 'Keep the cleaver. It looks at me too.',
  'Кто проиграл, тому вторая порция бесплатно. Поэтому тут так плохо играют.':
    "Losers get a second helping free. That's why everyone here plays so badly.",
  'Ночной обход. Нарушений нет, есть один храп. Храп оформлен.':
    'Night patrol. No offences, one snore. The snore has its papers.',
  'Архив за решётками на востоке. Архивариуса в нём нет, это не нарушение, это традиция.':
    "The archive is behind the gratings in the east. The archivist isn't in it. That is no offence, it's a tradition.",
  'В пруду отражается луна. Над рядом луны нет. Отражение работает по старому расписанию.':
    'The moon is reflected in the pond. There is no moon above the row. The reflection keeps to the old timetable.',
  'На дне лежат плитки Куварн. Кто-то проиграл красиво, с размаху.':
    'Kuvarn tiles lie at the bottom. Somebody lost in style, and threw far.',
  'Кто здесь? Не говори, я расскажу лучше. Вошёл великан, за ним дракон. Нет, два дракона, и оба в шляпах.':
    "Who's there? Don't say, I'll tell it better. In came a giant, and a dragon behind him. No, two dragons, both in hats.",
  'Вошёл один человек.': 'It was one person.',
  'Один! Ну кто станет такое слушать? Дракона я оставлю.': 'One! Who would listen to that? The dragon stays.',
  'Чехол не трогай. Под чехлом у меня занавес.': "Don't touch the cover. It is my curtain.",
  'Лапша с закладкой: доел до закладки, завтра продолжишь с того же места.':
    'Noodles with a bookmark: eat as far as the mark, and go on from there tomorrow.',
  'Кто читает за едой, тому суп наливают до половины. Опыт.': 'Those who read at table get half a bowl. Experience.',
  'Т-с-с. Они сейчас поцелуются. Уже шестьдесят страниц как сейчас.':
    'Shh. They are about to kiss. They have been about to for sixty pages.',
  'Последняя страница вырвана. У всех книг в этом переулке. Так дольше.':
    'The last page is torn out. In every book in this alley. They last longer that way.',
  'Последние страницы вернули в лавку! Поцеловались. Я перечитываю, вдруг передумают.':
    "They've brought the last pages back! They did kiss. I'm reading it again in case they don't.",
  'Меня здесь не было. И вас не было. Нас обоих не было под этим клёном. Хороший вечер.':
    'I was never here. Neither were you. We were both never under this maple. A fine evening.',
  'В списках города напротив моего имени черта. Ровная. Ученик старался.':
    "In the city's rolls there is a line through my name. A straight one. My pupil took pains over it.",
  'Ученик выиграл партию. Я этого не видела. С третьего ряда, в тени, меня не было.':
    "My pupil won his game. I didn't see it. I was not in the third row, in the shadow.",
  'Уценённые книги: «Как высадиться на берег», тираж не распродан три тысячи лет.':
    'Books at half price: "How to Go Ashore". The first printing has been on sale for three thousand years.',
  'Между страниц засушен листок с дерева, которого на борту нет.':
    "Pressed between the pages is a leaf from a tree that doesn't grow on board.",
  'Полка пуста. «Как высадиться на берег» разобрали за утро, вместе с полкой.':
    'The shelf is bare. "How to Go Ashore" sold out in a morning. So did the shelf.',
})
