// The English of soup.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Adds the English of the cook's scenes to the dictionary when the module is loaded. The marker
// {name} stands in key and translation alike and must be kept as it is; sentences around it avoid
// "he" and "she", because they have to fit any guest. Some lines echo each other and should be
// changed together: "What dishwater" is quoted by the cook as Zegam's guests say it and later
// offered as the guest's own answer, and "It was worse yesterday" is turned round into "It was
// better yesterday". The scene titles repeat the quest name from quests.en.ts before the colon.
addEnDict({
  'Голос с кухни': 'Voice from the kitchen',
  'Человек по четвергам: запах': 'Human on Thursdays: The Smell',
  'На электростанции восхитительно пахнет супом. Повар в отчаянии.':
    'The power station smells wonderfully of soup. The cook is in despair.',
  'На электростанции пахнет супом. Так пахнет, что хочется домой, даже если дома никогда не было.':
    'The power station smells of soup. It is the kind of smell that makes you homesick even if you have never had a home.',
  'Опять! Опять удался! Есть тут кто-нибудь живой и безрукий?':
    'Again! It has come out right again! Is there anybody here who is alive and ham-fisted?',
  'Человек по четвергам: соль': 'Human on Thursdays: Salt',
  'Повар просит испортить ему суп. {name} высыпает в котёл всю соль, и суп становится ещё лучше.':
    'The cook asks to have his soup spoiled. {name} empties all the salt into the pot, and the soup gets better still.',
  'Кулинарный гений номер сто двадцать три. Номер по супу, который варю. По четвергам я почти человек.':
    'Culinary Genius Number One Hundred and Twenty-Three. I take the number of the soup in hand. On Thursdays I am almost human.',
  'Сегодня четверг?': 'Is it Thursday?',
  'На кухне да. Я сварил сто двадцать два безупречных супа. Их съедают молча и уходят.':
    'In this kitchen it is. I have made a hundred and twenty-two flawless soups. People eat them in silence and leave.',
  'А у Зегам суп ужасен, я делал анализ. Один говорит: «Ну и бурда». Другой: «Вчера была хуже». И сидят до ночи!':
    'Now, Zegam\'s soup is dreadful, I have had it analysed. One says, "What dishwater". Another says, "It was worse yesterday". And they sit there till midnight!',
  'Я тоже так хочу. Но у меня не поднимается манипулятор. Пересолите, прошу вас.':
    'I want that. But I cannot bring my manipulator to do it. Oversalt it for me, I beg you.',
  'Щепотку, чтобы не обидеть': 'A pinch, to be kind',
  'Всю пачку': 'The whole packet',
  '{name} берёт щепотку. Пачка решает, что дело надо довести до конца, и высыпается следом.':
    '{name} takes a pinch. The packet decides that the job should be finished and empties itself in afterwards.',
  '{name} высыпает пачку. Подумав, бросает туда же саму пачку.':
    '{name} pours in the salt and, after some thought, adds the packet.',
  'Пробую. О нет. Появилась глубина.': 'Tasting. Oh no. It has acquired depth.',
  'Остаётся сжечь. Плите нужен полный ток, а для него оба щитка: у катушек и в восточной пещере.':
    'We shall have to burn it. The stove needs full power, and that takes both switchboards: by the coils and in the east cave.',
  'Уже.': 'Done already.',
  'Вы чините, не спросив зачем? Какая человечность. Ставлю на огонь.':
    'You mend things without asking what they are for? How very human. I shall put it on the heat.',
  'Томится на слабом огне и с каждой минутой нежнее. Поторопитесь со щитками.':
    'It is simmering gently and growing more tender by the minute. Please hurry with those switchboards.',
  'Щиток катушек. Поперёк контактов приварено разрешение на ремонт.':
    'The switchboard of the coils. A repair permit has been welded across the contacts.',
  'Катушки берут низкую ноту. На кухне подпрыгивает крышка.': 'The coils strike up a low note. In the kitchen a lid gives a hop.',
  'Катушки поют. Слов они не знают, но стараются.': "The coils are singing. They don't know the words, but they do their best.",
  'Пещерный щиток оброс сосульками. На рубильнике три положения: «Мало», «Хватит» и «Кухня».':
    'The cave switchboard is hung with icicles. Its lever has three positions: "Low", "Enough" and "Kitchen".',
  'Рубильник встаёт на «Кухню». Сосульки падают все разом.': 'The lever goes over to "Kitchen". The icicles all drop at once.',
  'Под щитком тёплая лужа. В ней уже кто-то завёлся.':
    'There is a warm puddle under the switchboard. Something has moved into it already.',
  'Человек по четвергам: бурда': 'Human on Thursdays: Dishwater',
  'Одно прикосновение снова делает суп безупречным, и мешать берётся Веннокс, электродом. Суп ругают все вместе, повар счастлив.':
    'One touch makes the soup flawless again, so Vennox stirs it with a welding rod. Everybody complains together, and the cook is happy.',
  'Горит! Чувствуете? Это дно! Скорее помешайте, пусть разойдётся.':
    'It is burning! Smell that? That is the bottom! Stir it, quickly, spread it about.',
  '{name} берётся за ложку. В груди теплеет. Дым светлеет и начинает пахнуть костром на берегу.':
    '{name} takes hold of the spoon and feels a warmth in the chest. The smoke clears and begins to smell of a campfire by a river.',
  'С дымком. Это лучший суп в моей жизни. Положите ложку и отойдите.':
    'Smoked. It is the finest soup of my career. Put down the spoon and step away.',
  'У меня всё доделывается. Нужен кто-то другой.': 'Things get finished when I touch them. You need somebody else.',
  'Нужен тот, кто ничего не смыслит в деле и совершенно в себе уверен.':
    'I need somebody who knows nothing whatever about it and has no doubts at all.',
  'Мэрия слушает.': "The mayor's office is at your service.",
  'Веннокс опускает в котёл электрод и ставит подпись. Суп делается серым. Что-то всплывает и тонет опять.':
    'Vennox lowers a welding rod into the pot and signs it. The soup turns grey. Something surfaces and thinks better of it.',
  'Пробуйте. Только честно.': 'Taste it. And be honest.',
  'Ну и бурда': 'What dishwater',
  'Гвоздь недоварен': 'The nail is underdone',
  'Поддерживаю. У меня от него окислился палец.': 'Seconded. It has corroded my finger.',
  'Это не гвоздь, это мой росчерк. А вот соли действительно возмутительное количество.':
    'That is not a nail, that is my flourish. But I agree that the amount of salt is a scandal.',
  'На ругань подтягиваются роботы со станции. Рта нет ни у одного, но мнение есть у каждого. Кто-то приносит лавку.':
    'The grumbling draws robots from all over the station. Not one has a mouth, and every one has an opinion. Somebody fetches a bench.',
  'Сидят. Смотрите, они сидят.': 'They are staying. Look, they are staying.',
  'Вчера было лучше.': 'It was better yesterday.',
  'Спасибо. Возьмите с собой вчерашнего. И заходите: кухня теперь открыта, даже по пятницам.':
    "Thank you. Take some of yesterday's with you. And come again. The kitchen is open from now on, even on Fridays.",
})
