// The English of arrival.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Holds the English of the opening, from the distress signal through the meadow, the town and the
// guild to the signed exchange. Narration, speech, journal-like summaries and short choice labels
// such as "Выйти здесь" share one flat table, told apart by nothing but their text. One key
// contains {согласен|согласна}, a Russian choice by gender; the braces and bar stay in the key as
// written, while the English needs no such choice. Some lines work only in sequence: a hundred is
// claimed, "Eighty-seven." corrects it, and the next line repeats eighty-seven. Kaiskyn's doll
// breaks off at "sci..." because Pugrigre signs before she finishes, so that cut must survive
// rewording.
addEnDict({
  'Поезд поймал просьбу о замене с далёкого Греврара. Рельс туда короткий, и Хидрескан уже собрал бутерброды.':
    'The train has picked up a plea for replacement from faraway Grevrar. The rail there is short, and Hidreskan has packed sandwiches.',
  'Сигнал с Греврара! Хидрескан записал слово в слово: «Замените нас на работе. Хоть кто-нибудь. Хоть на день».':
    'A signal from Grevrar! Hidreskan took it down word for word: "Replace us at work. Anybody. Just for a day."',
  'Потом там долго плакали и считали долги. Хидрескан записал и это, вышло две страницы.':
    'Then somebody cried for a long time and counted their debts. Hidreskan took that down, too. It came to two pages.',
  'Греврар? Полчашки. Проездом, если никто ничего не взорвёт.':
    'Grevrar? Half a cup. We can drop in, so long as nobody blows anything up.',
  'Выйти здесь': 'Get off here',
  'Ехать на Греврар': 'Go on to Grevrar',
  'На лугу экипаж встречает отряд, который просил о замене. Жабы повержены, победу присвоила Зибек.':
    'In the meadow the crew meets the squad that asked for a replacement. The toads are beaten, and Zibek takes the credit.',
  'Трава до колена. Из травы смотрит пара глаз размером с тарелку. Потом ещё пара.':
    'The grass is knee-high. A pair of eyes the size of plates looks out of it. Then another pair.',
  'Какие языки! Какой замах! Сударыня жаба, прошу вас, ещё раз, и не сдерживайтесь!':
    "What tongues! What a swing! Madam toad, once more, I beg you, and don't hold back!",
  'Не обращайте внимания. Она у нас щит. Мы её не просили.': "Take no notice. She's our shield. We never asked her to be.",
  'Видели? Это я их ослабила! Молитвой! Вчера! Она долго идёт!':
    'Did you see that? I weakened them! With a prayer! Yesterday! It takes a while to arrive!',
  'Прогноз: днём один взрыв, местами маг. Сегодня уже был. Вы опоздали на сто очков из ста.':
    "Forecast: one blast during the day, scattered mage. It's been and gone. You missed a hundred out of a hundred.",
  'Восемьдесят семь.': 'Eighty-seven.',
  '...Вы опоздали на восемьдесят семь.': '...You missed an eighty-seven.',
  'Это вы просили замену?': 'Did you ask for a replacement?',
  'Вас правда не отпускают?': "They really won't let you go?",
  'Я просил отпуск. Слово «замена» вписала гильдия. Чисто случайно, мелким шрифтом.':
    'I asked for a holiday. The guild wrote in "replacement". By pure accident, in small print.',
  'Мы спасли город одиннадцать раз. Девять из них от нас же. Теперь без нас им тревожно.':
    "We've saved the town eleven times. Nine of them from ourselves. Now they get nervous without us.",
  'Прошу в Байтре! Ворота откроют, если мы будем впереди. Если сзади, спустят решётку. Тоже приятно.':
    "Do come to Baitre! They'll open the gate if we go first. If we go last, they drop the portcullis. Which is nice, too.",
  'Байтре: красные крыши, фонтан и горожане, которые при виде отряда аккуратно убирают с прилавков бьющееся.':
    'Baitre: red roofs, a fountain, and townsfolk who, at the sight of the squad, quietly clear everything breakable off their stalls.',
  'Здравствуйте, спасители! Рады! Горшки не трогайте!': "Hello, saviours! So glad! Don't touch the pots!",
  'Нас тут обожают. Вот этот мне ещё и должен. Нет, это я ему.':
    'They adore us here. That one even owes me money. No, I owe him.',
  'Гильдия прямо. Там суп, стулья и женщина, которая улыбается, когда даёт опасную работу. Улыбается она всегда.':
    "The guild's straight ahead. There's soup, chairs, and a woman who smiles when the job is dangerous. She always smiles.",
  'В гильдии сидит кукла Кайскин и измеряет КПД отряда. Прибор просит пощады.':
    "A doll of Kaiskyn's sits in the guild and measures the squad's efficiency. The instrument is begging for mercy.",
  'За крайним столом сидит кукла ростом с чайник. Перед ней прибор, перед прибором лужица чернил.':
    'At the last table sits a doll the size of a teapot. In front of her is an instrument, in front of the instrument a small puddle of ink.',
  'Измеряю коэффициент полезного действия местного отряда. Стрелка ушла влево и не вернулась. Оставила записку.':
    'I am measuring the efficiency of the local squad. The needle went left and never came back. It left a note.',
  'Новенькие! Как я рада! Работы много, вся интересная. На прошлую ещё никто не жаловался. Никто и не вернулся!':
    "New people! How lovely! There's lots of work, all of it interesting. Nobody has complained about the last job. Nobody came back!",
  'Карточка искателя! Сюда имя, сюда палец, сюда кого известить. Последнее заполняйте разборчиво.':
    "Your adventurer's card! Name here, finger here, next of kin here. Do write the last one clearly.",
  'Карточка светится. В графе «Профессия» сама собой проступает надпись: «Багаж».':
    'The card lights up. In the box "Profession" a word appears by itself: "Luggage".',
  'О! Редкая профессия! Высокая выносливость, ручка для переноски! Класс впишу обычный, чтобы никто не завидовал!':
    "Oh! A rare profession! High endurance, carrying handle! I'll put down an ordinary class, so nobody gets jealous!",
  'Карточка хранит навыки, которым учат жители Байтре. За общие подвиги она получает очки. Поговорите с Брелоге в гильдии и с Ормеда в лавке магии. В бой берут два навыка, выбрать их можно у Тарвеша.':
    'The card holds skills that the people of Baitre can teach you. Shared feats earn it points. Talk to Breloge in the guild and to Ormeda in the magic shop. Two skills go into battle: Tarvesha lets you choose them.',
  'Вывод предварительный. Отряд неисправен. Или неисправна наука. Нужна контрольная группа, обсудим за ужином.':
    'Preliminary conclusion: the squad is faulty. Or science is. I need a control group. Let us discuss it over dinner.',
  'Отряды меняются командирами и местами ради науки. Пугригре подписал раньше, чем ему дочитали.':
    'For the sake of science the squads change places and captains. Pugrigre signed before anyone had finished reading it to him.',
  'Предлагаю обмен. Ваш командир едет к ним, их командир остаётся здесь. Сравним КПД. Ради на...':
    'I propose an exchange. Your captain goes with them, theirs stays here. We compare the efficiency. For the sake of sci...',
  'Подписал.': 'Signed.',
  'Я не договорила.': "I hadn't finished.",
  'У них диван. Я видел фотографию. Мягкий, с подлокотниками. Чисто случайно у меня была ручка.':
    "They've got a sofa. I've seen the picture. Soft, with arms. By pure accident I had a pen.",
  'Он будет с нами? А он умеет стоять в кадре?': 'Is he coming with us? Can he stand still for a picture?',
  'Умеет лежать. Отмечено.': 'Can lie down. Noted.',
  'А кто со мной?': 'And who do I get?',
  'Я уже {согласен|согласна}?': 'Have I agreed to this?',
  'По факту ужина. Пункт четыре.': 'By having dinner. Clause four.',
  'С тобой богиня! Ну, почти. Источник мой, просто документы у него.':
    "You get a goddess! Well, nearly. The spring is mine, it's only the papers that aren't.",
  'И стихия.': 'And a force of nature.',
  'И я, если позволите встать между вами и всем плохим.':
    'And me, if you will kindly let me stand between you and everything bad.',
})
