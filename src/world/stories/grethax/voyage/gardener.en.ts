// The English of gardener.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Тут нужен тот, кто закрывал. А кто у нас с самого причала занавеску не открывает? Вот его и спросим.':
    "We need whoever closed it. And who on our train has kept his curtain shut since we docked? Let's ask him.",
  'Лестница кончается песком. Настоящим, тёплым. Прямо под городом лежит море и делает вид, что его нет.':
    'The stairs end in sand. Real, warm sand. Right under the city lies a sea, pretending not to be there.',
  'Три тысячи лет искать берег и возить его в трюме... Я так очки ищу.':
    "Three thousand years looking for a shore with one in the hold... That's how I look for my glasses.",
  'У вас нет очков, коллега.': 'You have no glasses, colleague.',
  'Потому что не нашла.': 'Because I never found them.',
  'Лампы водного двора зажжены в порядке колыбельной, и печати сняты. Сторожа берега просыпаются последними.':
    'The lamps of the water court are lit in the order of the lullaby, and the seals are off. The guards of the shore are the last to wake up.',
  'За печатью кто-то потягивается. Ему пели три тысячи лет, и вдруг перестали.':
    'Behind the seal somebody stretches. They had been sung to for three thousand years, and suddenly it stopped.',
  'Дорога вдоль воды свободна. Дальше только море, закрытое изнутри.':
    'The way along the water is clear. Beyond it there is only the sea, closed from within.',
  'Тут нужен тот, кто закрывал. Спросим на Аптечной террасе, у алтаря.':
    "We need whoever closed it. Let's ask on the Apothecary Terrace, by the altar.",
  'Я знаю, кто закрывал. И он знает, что я знаю. Мы оба делаем вид.':
    "I know who closed it. And he knows I know. We're both pretending.",
  'На дне моря стоит Кваврол с чёрным гробом. Его заказала сама Теквенес, семьсот лет назад, и внутри не то, что кажется.':
    "On the sea bed stands Quavrol with a black coffin. Thequenes ordered it herself seven hundred years ago, and what's inside isn't what it seems.",
  'Товар нежный. Заказан семьсот лет назад, доставка на берег. Берегов не было, я и носил.':
    'The goods are delicate. Ordered seven hundred years ago, for delivery ashore. There was no shore, so I carried them.',
  'Кто заказчик?': 'Who is the customer?',
  'Теквенес. Нашлась наконец. Оплачено вперёд, не торговалась.': "Thequenes. Found her at last. Paid in advance, didn't haggle.",
  'Она заказала себе гроб?': 'She ordered herself a coffin?',
  'Сад. Упаковка такая. Открывать, когда сам попросит.': "A garden. That's just the packing. Don't open it before it asks.",
  'Из-под крышки пахнет мокрой землёй и яблоками.': 'From under the lid comes a smell of wet earth and apples.',
  'Садовница: корни': 'The Gardener: The Roots',
  'Мачта пустила корни. Теквенес решила, что берегом будет сам корабль, а почвой все, кто на нём живёт.':
    'The mast has taken root. Thequenes has decided that the ship itself will be the shore, and everyone living on it the soil.',
  'Берегов было сорок. Каждый раз голосовали, и я ждала. Я воспитанная.':
    'There were forty shores. Each time they voted, and I waited. I was well brought up.',
  'За этот голосовать не надо. Он растёт. Вы будете почвой, это почётно.':
    'This one needs no vote. It grows. You will be the soil, which is an honour.',
  'Триста лет я откладывал войны. Эту откладывать некуда. Мой камень встаёт рядом с вашим.':
    'For three hundred years I have put wars off. There is nowhere to put this one. My stone goes next to yours.',
  'Вы победили. Или нет. Здесь у меня пусто... Как это, оказывается, страшно.':
    "You won. Or you didn't. Here I have nothing... So that is what being frightened is like.",
  'Садовница: сердце': 'The Gardener: The Heart',
  'Теквенес не может умереть, пока не посадит сад на берегу. Ей отдают дно моря, и она сажает его сама.':
    'Thequenes cannot die until she has planted a garden ashore. She is given the bed of the sea, and plants it herself.',
  'Три тысячи лет без перерыва. Вы не представляете, как я устала. Не мешайте.':
    "Three thousand years without a break. You can't imagine how tired I am. Don't stand in my way.",
  'Не выходит. Я поклялась: сначала сад.': "It won't work. I gave my word: first the garden.",
  'Вот берег. Вы на нём стоите. Город отдаёт его вам.': 'Here is the shore. You are standing on it. The city gives it to you.',
  'Она наклоняется и трогает дно. Песок мокрый и никуда не плывёт.':
    "She bends down and touches the ground. The sand is wet, and it isn't sailing anywhere.",
  'Ваш заказ. Распишитесь, когда посадите.': "Your order. Sign when you've planted it.",
  'Помочь копать': 'Help to dig',
  'Отойти подальше': 'Step well back',
  'Я только копаю. Сажайте вы.': "I'll just dig. You do the planting.",
  'Свет в груди просится наружу и молчит. Он тоже понимает, что не сейчас.':
    'The light in your chest wants to get out, and keeps still. It understands, too: not now.',
  'Десять шагов назад. Пусть это кончится не само.': 'Ten steps back. Let this not end by itself.',
  'Яблоню сюда. Скамейку сюда. Кто-нибудь, полейте вечером.':
    'The apple tree here. The bench there. Somebody water it in the evening.',
  'Я полью.': 'I will.',
  'Она садится на скамейку. Яблоня отцветает за одну минуту, как все, у кого мало времени. Потом на скамейке только лейка.':
    'She sits down on the bench. The apple tree blooms for one minute, like everything that has little time. Then there is only a watering can on the bench.',
})
