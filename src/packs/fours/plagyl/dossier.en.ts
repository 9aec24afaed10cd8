// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for Plagyl's profile, stories and spoken lines, looked up by the whole Russian
// string. Even a long story is a single key, so changing one letter, quote mark or line break in
// the source orphans its translation. The stream stories keep their layout: titles open with #,
// chat messages with ~, and the English has the same number of lines as the Russian, eight in
// stream 212. A key may hold a fork such as {|а} for the ending of a verb, which the English does
// without. The shout with an exclamation mark is a separate key from the trait name without one in
// row.en.ts.
addEnDict({
  'Малышка Плагил': 'Little Plagyl',
  'Гретакс Рупагар, уличные артисты': 'Grethax Rupagar, the street performers',
  'Гретакс Рупагар, коврик у грузового причала': 'Grethax Rupagar, a mat by the freight quay',
  'Глотает огонь, жонглирует ножами и ведёт об этом прямой эфир. Зрителей семь. Она знает каждого по имени, помнит, у кого болит спина, и не начинает, пока не соберутся все.\nРаботает так, будто перед ней стадион. Брови рисует: свои в последний раз видела в детстве.':
    "Eats fire, juggles knives and streams it all live. She has seven viewers. She knows each by name, remembers whose back is bad, and won't start until they are all in.\nShe performs as if to a stadium. Her eyebrows are drawn on. She last saw her own as a child.",
  'Какой огонь на вкус?': 'What does fire taste like?',
  'Отличный вопрос из зала! Как лапша в долг: горячо, быстро, и потом ещё долго вспоминаешь!':
    'Great question from the floor! Like noodles on credit: hot, quick, and it comes back to you for weeks!',
  'Двести четыре миски. Считаю это вложением в искусство, под небольшой процент.':
    'Two hundred and four bowls. I call it supporting the arts, at modest interest.',
  'Не обидно, что зрителей так мало?': "Doesn't it hurt to have so few viewers?",
  'Мало? Да вы позовите семерых к себе домой и попробуйте три года не надоесть!':
    'Few? You have seven people round and try not boring them for three years!',
  'Она опять горела, я опять спасла. Почему-то не благодарит.':
    'She was on fire again and I saved her again. For some reason she never says thank you.',
  'Все семеро': 'All Seven',
  '~Дед_с_причала: думает, что это прогноз погоды.\n~Пончик и Пончик2: не знакомы.\n~Ночная_смена: смотрит без звука.\n~Критик: ему не нравится. Не пропустил ни разу.\n~Мимо_шёл: третий год.\n~Гость_7: молчит.':
    "~Quay_Grandad: thinks it's the weather forecast.\n~Doughnut and Doughnut2: no relation.\n~Night_Shift: watches on mute.\n~The_Critic: hates it. Has never missed one.\n~Just_Passing: third year running.\n~Guest_7: never types.",
  '#Эфир 212. «Огненное кольцо!!!»\nПривет-привет, мои угольки! Сегодня прыжок века! Что? Дождь? Какой же это дождь, это овации! Так, спичка. Так, вторая.\n~Критик: не загорится\nЗагорится! Девятнадцатая... Ладно. Ладно! Кольцо горит, просто вы не видите. Жар страшный! Пламя до крыш! Я разбегаюсь, мне опаляет пятки, а-а-а, оп!\n~Пончик: я аж зажмурился\n~Дед_с_причала: значит завтра жара\n~Критик: слева плохо горело\nСлева поправим! Спасибо! Это был мой лучший огонь, и я вся мокрая!':
    "#Stream 212. \"RING OF FIRE!!!\"\nHello, hello, my little embers! Tonight, the leap of the century! What? Rain? That's not rain, that's applause! Right, match. Right, another match.\n~The_Critic: wont light\nIt will so! Match number nineteen... Fine. Fine! The ring is lit, you just can't see it. The heat's terrific! Flames to the rooftops! Here's my run-up, it's scorching my heels, aaand hup!\n~Doughnut: had to shut my eyes\n~Quay_Grandad: so hot tomorrow then\n~The_Critic: bit patchy on the left\nWe'll fix the left! Thank you! Best fire I ever did, and I'm soaked!",
  '#Эфир 340. Без названия\nЗрителей шесть. Подождём. Деда нет. Он никогда не опаздывает, он же без меня не знает, брать ли зонт... Так. Представление переносится, мы идём гулять! Кто помнит, что у него видно из окна?\n~Ночная_смена: кран. жёлтый\n~Пончик2: и пахнет рыбой он говорил\nБегу. Третий этаж. Дедушка! Не открывает. Дорогие зрители, номер «нож и замок», не повторяйте дома!\nЖивой. Упал, лежит со вчера. Врача, угольки, живо!\n~Критик: уже вызвал. держи ему голову\nОн спрашивает, какая завтра погода. Ясно, дедушка. Ясно.':
    "#Stream 340. No Title\nSix viewers. We'll wait. Grandad's not in. He's never late, how else would he know about the umbrella... Right. Show's postponed, we're going for a walk! Who remembers what he can see from his window?\n~Night_Shift: a crane. yellow\n~Doughnut2: and it smells of fish he said\nRunning. Third floor. Grandad! No answer. Ladies and gentlemen, the Knife and the Lock, do not try this at home!\nHe's alive. He fell, he's been here since yesterday. A doctor, embers, quick!\n~The_Critic: already called. hold his head up\nHe wants to know tomorrow's weather. Fair, Grandad. Set fair.",
  '#Эфир 501. «ВАЖНАЯ НОВОСТЬ»\nМеня зовут в большой цирк! Две тысячи мест! Костюм с перьями! Одно условие, ерундовое: никаких эфиров. Так что это как бы... последний.\n~Пончик: иди конечно\n~Мимо_шёл: я всё равно мимо шёл\n~Критик: давно пора. ты лучшая в городе\nЧто? Кто взломал Критика?\nЯ же там была вчера, на пробе. Вышла, а в зале темно. Две тысячи, и ни одного не видно. Я спрашиваю: как спина? А они хлопают.\nВ общем, новость такая: перья, оказывается, горят. Все. Случайно. Завтра в семь, как обычно!':
    "#Stream 501. \"BIG NEWS\"\nThe big circus wants me! Two thousand seats! A costume with feathers! Just one silly condition: no streaming. So this is sort of... the last one.\n~Doughnut: go, obviously\n~Just_Passing: was only passing anyway\n~The_Critic: about time. youre the best in the city\nWhat? Who's hacked the Critic?\nThing is, I had my try-out yesterday. I walk on, and the house is dark. Two thousand of them and I can't see one. I say, how's the back? And they clap.\nSo the news is: feathers burn, it turns out. All of them. By accident. Tomorrow at seven, as usual!",
  '#Эфир 777. Забыла выключить\nФух. Всё, ушли. Ой, горло... А, нет, один висит. Гость семь, ты уснул, что ли?\nНу спи. Я тебе тогда скажу. Я огня боюсь. С самого начала. У нас кухня горела, мама меня вынесла, а у самой руки... Я и решила: съем его весь, чтобы ей больше не досталось. Мне пять было. Она думает, я в конторе служу. Я ей так пишу. Она бы с ума сошла.\n~Гость_7: шарф надень после горячего\n...\n~Гость_7: медленно печатаю. пальцы\nМам?\n~Гость_7: кольцо сегодня хорошо':
    "#Stream 777. Left Running\nPhew. That's it, they've gone. Ow, my throat... Oh, one's still on. Guest Seven, did you nod off?\nSleep, then. I'll tell you something. I'm scared of fire. Always was. Our kitchen went up, and Mum got me out, but her hands... So I decided I'd eat it all, and there'd be none left for her. I was five. She thinks I work in an office. That's what I write. She'd go out of her mind.\n~Guest_7: wear a scarf after hot things\n...\n~Guest_7: slow at typing. fingers\nMum?\n~Guest_7: the ring was good tonight",
  'Стой, не двигайся, ты в кадре! Угольки, у нас живой прохожий! Помаши!':
    "Freeze, you're in shot! Embers, we've got a real live passer-by! Give us a wave!",
  'А вот и наш специальный гость! Семеро в восторге, один из них скрывает!':
    "And here's our special guest! Seven people are thrilled, one of them secretly!",
  'Не переключайся! То есть иди, конечно. Но не переключайся!': "Don't go away! I mean, do go. But don't go away!",
  'Мороженое. Это не хобби, это техника безопасности.': "Ice cream. It's not a hobby, it's health and safety.",
  'Табличка «Огнеопасно». Вешают прямо на меня!': 'Those "Flammable" signs. They keep hanging them on me!',
  'Ты не подписывайся, ладно? Пусть хоть кто-то смотрит на меня просто так, глазами.':
    "Don't subscribe, all right? I'd like one person who just looks at me. With eyes.",
  'Зал, из которого нельзя уйти на ходу! Да это же мечта артиста!':
    "An audience that can't walk out between stops! It's every performer's dream!",
  'Уронил{|а} нож — поклонись. Решат, что так и надо. Только сначала посмотри, где нога.':
    "Drop a knife, take a bow. They'll think you meant it. Just check on your foot first.",
  'О Квадик': 'About Quadyk',
  'Чудесная девочка! Я её узнаю по плеску за три квартала.':
    "Lovely girl! I can tell it's her three streets off, by the sloshing.",
  'О Гроракс': 'About Grorax',
  'Один номер в день, и потом её уносят на руках! Вот это я понимаю, звезда.':
    "One trick a day and then she's carried off! Now that's what I call a star.",
  'Мы в эфире!': "And we're live!",
  'Первый ряд, берегите чёлки!': 'Front row, mind your fringes!',
  'Гвоздь программы! Горят все!': 'The grand finale! Everybody burns!',
  'Раз-раз, как меня видно? Ярко?': 'Testing, testing, how do I look? Bright?',
  'Так и задумано! Ай!': 'All part of the act! Ow!',
  'Технические... неполадки...': 'Technical... difficulties...',
  'Связь вернулась! Все семеро тут?': "We're back! All seven still there?",
  'Спасибо! Шляпа вон там, она не горит!': "Thank you! The hat's over there, and it's fireproof!",
})
