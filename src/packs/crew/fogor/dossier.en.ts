// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Every key is the complete Russian text, with its line breaks and punctuation, so even a changed
// comma in the dossier needs the same change here. Keep the shape of the longer entries: the bill
// has five lines, each opening with a tilde, in both languages, and each letter to a thing has
// three parts split by line breaks, the greeting, the body and the signature. Numbers may be
// written the English way, as 1200 becomes 1,200. Quotation marks inside a value decide which
// quotes go round it, or must be escaped, as in the letters to the safe and to the filing cabinet.
addEnDict({
  'Ещё одиннадцать имён оставлены дома вместе с сервизом': 'Eleven more names were left at home with the dinner service',
  'Фамильная планета. Одна из': 'The family planet. One of them',
  'Начальница главного пульта и очень хороший астроном. Сбежала из великого семейства, которое до сих пор шлёт ей отчёты о её манерах и карманные деньги размером с бюджет станции.\nИзвиняется перед приборами, пишет им записки и платит за всё, что при ней сломалось, сгорело или просто загрустило.':
    "Head of the control room and a very good astronomer. She ran away from a great family that still sends her reports on her manners, and pocket money the size of the station's budget.\nShe apologises to instruments, writes them notes, and pays for anything that breaks, burns or merely looks downcast in her presence.",
  'Почему вы извиняетесь перед приборами?': 'Why do you apologise to instruments?',
  'Ну как же! Они работают круглые сутки, а смотрят все только на стрелку. Простите, микрофон, я в вас дышу.':
    "Well, how could I not? They work round the clock, and all anybody looks at is the needle. Forgive me, microphone, I'm breathing on you.",
  'Даю четыре слова. Поломок стало меньше. Раздражает.': 'Four words. Breakdowns have halved. Annoying.',
  'Есть ли что-то, чего нельзя купить?': "Is there anything money can't buy?",
  'Конечно! Очень многое. Я каждый раз так радуюсь, когда мне отказывают.':
    "Of course! Lots of things. I'm always so thrilled when I'm turned down.",
  'Отказываю. Ежедневно.': 'I refuse. Daily.',
  'Счёт за вторник': "Tuesday's Bill",
  '~Чашка, разбитая стажёром: 4.\n~Чтобы стажёр не расстраивался, такие же чашки всем: 1200.\n~Шкаф для чашек: 900.\n~Отсек для шкафа: 2 000 000.\n~Обед: забыла.':
    "~Cup, broken by the trainee: 4.\n~The same cup for everyone, so that he won't feel bad: 1,200.\n~Cupboard for the cups: 900.\n~New module for the cupboard: 2,000,000.\n~Lunch: forgot.",
  'Дорогой телескоп!\nПростите, что тогда везла вас в футляре от арфы. Иначе бы нас не выпустили. Помните: бал по случаю моей помолвки, триста гостей, а в девять двадцать покрытие двойной звезды, раз в восемьдесят лет. Я сказала, что выйду поправить шпильку. Мы с вами хотели только на крышу! Но там мешала люстра из окна, и в саду мешала, и в порту. Темно стало только здесь. Покрытие мы пропустили. Шпильку я поправила.\nВаша Ф.':
    "Dear Telescope,\nForgive me for making you travel in a harp case. They'd never have let us out otherwise. You remember: my engagement ball, three hundred guests, and at nine-twenty the eclipse of a double star, once in eighty years. I said I was stepping out to fix a hairpin. We only meant to go as far as the roof! But the chandeliers spoiled the view there, and in the garden, and at the port. It wasn't properly dark until we got here. We missed the eclipse. I did fix the pin.\nYours, F.",
  'Уважаемый автомат с газировкой!\nПростите за вчерашнее. Я впервые получила жалованье, настоящее, за работу, и хотела потратить его сама, монеткой. Вы монетку съели и ничего не налили. Гракс сказал, что вас надо стукнуть. Я, конечно, собиралась просто купить завод, который вас выпускает. Но это была моя монетка! Я за неё четыре ночи считала пыль в хвосте кометы! Не знаю, что на меня нашло. Вмятину оплачу. Газировка была изумительная.\nВаша Ф.':
    "Dear Soda Machine,\nForgive me for yesterday. I had just had my first wages, real ones, for work, and I wanted to spend some myself, with a coin. You ate the coin and poured nothing. Grax said you needed a thump. Naturally I was going to simply buy the factory that makes you. But that was my coin! I counted dust in a comet's tail four nights running for it! I don't know what came over me. I shall pay for the dent. The soda was heavenly.\nYours, F.",
  'Милый сейф!\nПростите, что плакала в вас. Семья на месяц закрыла мне счёт, в воспитательных целях, и как раз на мой день рождения. Обычно я заказываю всем торт и оркестр. А тут повесила объявление, что ничего не будет, и села дежурить: зачем же людям приходить? В восемь открывается лифт. Все. Со своими стульями. Панфа испекла что-то из сухарей. Перетрайн сказал: «Без оркестра лучше». Счёт уже открыли, но вы пока никому не говорите.\nВаша Ф.':
    'Dearest Safe,\nForgive me for crying into you. The family froze my account for a month, to improve my character, and it fell just on my birthday. Usually I order everyone a cake and an orchestra. This time I put up a notice that there wouldn\'t be anything, and took the evening watch, for why would people come? At eight the lift opened. Everybody. With their own chairs. Panfa had baked something out of rusks. Peretrain said, "Better without orchestra." The account is open again, but don\'t tell anyone just yet.\nYours, F.',
  'Дорогой архивный шкаф!\nПростите, что перерыла вас ночью. Я искала, кто присылает в наш журнал наблюдения переменных звёзд, без подписи, уже шесть лет. Очень точные, очень робкие. И вдруг узнала бумагу: на такой мне пишут про осанку. Я сверила даты. Каждый отчёт о моих манерах отправлен наутро после ясной ночи. Мама. С той самой крыши, при люстрах! Я ничего ей не скажу. Я только послала в ответ рецензию: «Продолжайте. И не сутультесь у окуляра».\nВаша Ф.':
    "Dear Filing Cabinet,\nForgive me for ransacking you in the night. I wanted to know who has been sending our journal observations of variable stars, unsigned, for six years. Very exact and very timid. And suddenly I knew the paper: it's what I get my letters about posture on. I checked the dates. Every report on my manners was posted the morning after a clear night. Mother. From that same roof, chandeliers and all! I shan't say a word. I've only sent a referee's note: \"Do go on. And don't slouch at the eyepiece.\"\nYours, F.",
  'Здравствуйте, я Фогор! Вам что-нибудь нужно? Совсем ничего? Ой. Тогда я просто постою рядом.':
    "Hello, I'm Fogor! Is there anything you need? Nothing at all? Oh. Then I'll just stand here with you.",
  'Как хорошо, что это ты! Простите, дверь, вам я тоже рада.':
    "How lovely that it's you! Forgive me, door, I'm glad to see you too.",
  'Ступай осторожно. А если неосторожно, пусть пришлют счёт мне.':
    'Go carefully. And if not carefully, have them send me the bill.',
  'Ищу кометы. Нашла девять и ни одной не купила! Сами летают.':
    "I hunt comets. I've found nine and didn't buy a single one! They fly about all on their own.",
  'Стоит мне похвалить чью-нибудь кофточку, её тут же прячут. Боятся, что подарю фабрику.':
    "If I so much as admire a cardigan, it's whisked out of sight. They're afraid I'll give them the mill.",
  'Попроси меня о чём-нибудь бесплатном. Подержать, например. Я очень хорошо держу.':
    "Ask me for something that's free. To hold something, say. I'm very good at holding things.",
  'Простите, поезд, я вошла в уличных туфлях. Какие у вас окна! Из каждого видно по диссертации.':
    "Forgive me, train, I've come in in my outdoor shoes. What windows you have! There's a thesis in every one.",
  'На слабую звезду надо смотреть чуть мимо, тогда её видно. Со стеснительными людьми так же.':
    'To see a faint star, look a little to one side of it. It works with shy people too.',
  'Я покупаю ему лучшие витамины на линии. У Лайдут теперь такая шерсть!':
    "I buy him the best vitamins on the line. Laiduth's coat has never looked better!",
  'О Перетрайн': 'About Peretrain',
  'На собеседовании она дала мне одно слово: «Считайте». Первый человек, который имел в виду не деньги.':
    'At my interview she spent one word on me: "Count." The first person who ever didn\'t mean money.',
  'О Кайскин': 'About Kaiskyn',
  'Заранее прошу прощения у мебели!': 'My apologies in advance to the furniture!',
  'Простите, звёзды, одолжу парочку!': "Forgive me, stars, I'm borrowing a few!",
  'Всем ускорение! Я угощаю!': 'Speed all round! My treat!',
  'Это за мой счёт.': "This one's on me.",
  'Ой! Вы не ушиблись?': "Ow! You didn't hurt yourself?",
  'Простите... пол...': 'Forgive me... floor...',
  'Сколько я должна за простой?': 'What do I owe for the downtime?',
  'Ущерб запишите на меня. И их ущерб тоже.': 'Put the damage on my bill. Theirs as well.',
})
