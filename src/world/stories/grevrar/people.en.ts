// The English of people.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The call runs when the module is imported, so an import for its side effect is enough to
// register the lines. Each key is the whole Russian string, punctuation included: change one
// character of the Russian and its key here must change too. Markup belongs to the key in its raw
// form, before anything is filled in. In the line about the dragon, `слышал{|а}` carries two
// endings in Russian, while the English needs none and drops the braces. In the line about
// photographed soup, `{name}` stands in both languages and has to keep that exact spelling.
addEnDict({
  'Ворота Байтре. Изнутри слышно, как кто-то ищет ключ и не торопится его найти.':
    'The gate of Baitre. Inside somebody can be heard looking for the key, in no hurry to find it.',
  'Стою на страже. Смотрю внутрь. Опасность обычно выходит оттуда.':
    "I stand guard. I face inwards. That's where the danger usually comes from.",
  'Жаба проходила. Документы в порядке.': 'A toad came through. Its papers were in order.',
  'Наши дома. Ночью гремело, утром плакало. Я впервые за неделю выспался.':
    "Our lot are home. Bangs all night, weeping in the morning. Best sleep I've had all week.",
  'Какая прекрасная заготовка. Нет-нет, я любуюсь. Куклы нынче шью только добрые.':
    "What a beautiful blank. No, no, I'm only admiring. These days I make nothing but kind dolls.",
  'Они смеются, а потом взрываются. Но от души.': 'They laugh, and then they explode. But they mean it.',
  'Возьмите листовку! Вступите сегодня, раскаетесь завтра, мы открыты оба дня!':
    "Take a leaflet! Join today, regret it tomorrow, we're open both days!",
  'На обороте купон на мыло. На мыле листовка.': "There's a coupon for soap on the back. There's a leaflet on the soap.",
  'Капуста свежая, летает плохо! Вон та убежала, ту не берите, она характерная!':
    "Fresh cabbages, poor flyers! That one ran away, don't take her, she's got a temper!",
  'Скидка спасителям. Наценка за спасение.': 'A discount for our saviours. A surcharge for being saved.',
  'Горшки двух сортов: целые и те, что стояли ближе к замку.':
    "I've two kinds of pots: whole ones, and those that stood nearer the castle.",
  'Дышите в сторону, пожалуйста.': 'Breathe the other way, please.',
  'Полдень, а тишина. Я заранее вздрогнула, куда мне это теперь девать?':
    "Noon, and not a sound. I'd already flinched. What am I supposed to do with that now?",
  'Часы на башне сломались. Не беда: взрыв в полдень, плач в шесть, стук лат в девять.':
    "The tower clock's broken. No matter: blast at noon, weeping at six, clanking armour at nine.",
  'Я живу рядом с их особняком. Хорошие соседи. Бесплатный свет.': 'I live next to their mansion. Good neighbours. Free light.',
  'Гильдия вон там. Я постою тут, вдруг забудут позвать.':
    "The guild's over there. I'll wait here, they might forget to call me.",
  'Карточка при вас? Чудесно! Обычно её приносят отдельно!':
    "You've brought your card? Wonderful! It usually gets here without its owner!",
  'Выбрать навыки для боя': 'Choose skills for battle',
  'Спросить про работу': 'Ask about work',
  'Доска слева! Красное опасно, синее очень опасно, а зелёное просто старое, под ним пятно!':
    'The board is on your left! Red is dangerous, blue is very dangerous, and green is just old, it covers a stain!',
  'Страховка входит в похороны!': 'Insurance is included in the funeral!',
  'Вы вернулись! Живые! Мне даже некуда вас записать, такой графы нет!':
    "You came back! Alive! I don't even know where to enter you, there's no such column!",
  'Учу красть под расписку. Смотри: рука туда, совесть сюда. Твоё. Распишись, что украл.':
    "I teach stealing, with a receipt. Watch: hand there, conscience here. It's yours. Sign that you stole it.",
  'Карточка пустая. Сделай что-нибудь громкое, потом приходи за тихим.':
    "Your card's empty. Do something loud first, then come back for something quiet.",
  'Теперь узел. Называется «подожди меня здесь». Держит всех, кроме Рагепло: она просит потуже.':
    'Now a knot. It\'s called "wait for me here". It holds everyone except Rageplo, who asks for it tighter.',
  'Для узла нужно ещё одно очко. И верёвка. Верёвку я у тебя уже взяла.':
    "The knot costs another point. And a rope. I've already taken the rope from you.",
  'Больше учить нечему. Кошелёк верни, это был экзамен.': "I've nothing left to teach. Give me my purse back, that was the exam.",
  'Я однажды победил дракона. Небольшого. Он спал. Но он мог проснуться!':
    'I once defeated a dragon. A small one. It was asleep. But it could have woken up!',
  'Дракона я, значит... Ты уже слышал{|а}? А с выражением?': "So there was this dragon... You've heard it? But with feeling?",
  'Я там был. Это была ящерица. И она победила.': 'I was there. It was a lizard. And it won.',
  'Я прихожу сюда только поправлять.': 'I only come here to correct him.',
  'Храбрости у меня на один суп. Суп доеден.': "I have courage for one bowl of soup. I've finished the soup.",
  'Копьё длинное, чтобы быть подальше.': "The spear's long so that I needn't be there.",
  'Видел ваш отряд в деле. Теперь я верю в чудеса и хожу другой улицей.':
    "I've seen your squad at work. Now I believe in miracles and take another street.",
  'Их маг спит за нашим столом. Мы едим тихо.': "Their mage is asleep at our table. We're eating quietly.",
  'Суп остывает, кукла считает. Сначала карточку получи, без неё тут даже соль не дают.':
    "The soup's going cold and the doll is counting. Get your card first, they won't even give you salt without one.",
  'Я сняла весь суп! Веклайт говорит, что суп вышел лучше людей. Садись, {name}, сейчас будет что-то научное.':
    "I've photographed all the soup! Veklaith says the soup came out better than the people. Sit down, {name}, something scientific is about to happen.",
  'Суп не моргает.': "Soup doesn't blink.",
  'Касание простое: берёшь у здорового, отдаёшь своему. Лекарство от касания у меня тоже есть, по тройной цене.':
    'The touch is simple: take from the healthy, give to your own. I also sell a cure for the touch, at three times the price.',
  'Карточка без очков, кошелёк без денег... Могу продать зелье от зависти.':
    'A card with no points, a purse with no money... I could sell you a potion against envy.',
  'Ещё зелье? От чего? Сейчас подберу, а потом подберу и зелье.':
    "Another potion? Against what? I'll find you something, and then I'll find the potion.",
  '«Зелье храбрости». «Противоядие от зелья храбрости». Второе почти разобрали.':
    '"Potion of Courage." "Antidote to Potion of Courage." There is hardly any left of the second.',
  'В котле булькает что-то зелёное. На поверхности на секунду складывается слово «помогите», но с ошибкой.':
    'Something green bubbles in the cauldron. For a second the surface spells "help", but with a mistake.',
  'Сено примято в форме четырёх человек. Один, судя по всему, спал в латах.':
    'The hay is dented in the shape of four people. One of them evidently slept in armour.',
  'Объявления. «Пропала тишина. Нашедшему вознаграждение». Внизу приписка магической рукой: «Не нашедшему тоже».':
    'Notices. "Lost: peace and quiet. Reward." Underneath, in a mage\'s hand: "Reward if not found, too."',
  'Доска заданий. Три листка пришпилены ножом. Без отряда их не выдают.':
    "The quest board. Three sheets are pinned up with a knife. They aren't given out to anyone without a squad.",
  'Ванна. На бортике расписание: по понедельникам Гроракс, по вторникам тоже Гроракс.':
    'The bathtub. There is a timetable on its edge: Mondays Grorax, Tuesdays also Grorax.',
  'В ванне плавает Пшик. Он уже умеет глотать мыло и этим гордится.':
    'Fizzle is swimming in the tub. He has learnt to swallow soap and is proud of it.',
  'Толим смотрит на вас, взвешивает всё хорошее и плохое и подвигается на полхвоста.':
    'Tolim looks at you, weighs up all the good and the bad, and moves over by half a tail.',
  'Толим шипит на пустое место. В нём недавно стояла Зибек.':
    'Tolim hisses at an empty spot. Zibek was standing there a moment ago.',
})
