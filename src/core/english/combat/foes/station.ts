// Foes of the station: the Voma, the Cavern-born, the Swarm and the piggies.
import { addEnDict } from '../../record.ts'

// The Voma. Several moves come in pairs whose names must still match in English: Open Bracket
// leads to Closed Bracket, Antimatter Charge to Antimatter Shot, with a warning between them that
// uses the short name, Distorter or beast. "Core" translates 'огрызок', what is left after eating,
// and not a centre; the Wide-Eyed Core shares the word, so change both together.
addEnDict({
  'Жнец Вома': 'Voma Reaper',
  Надкус: 'First Bite',
  Ножницы: 'Scissors',
  'Ест с последней страницы к первой. Законченное обходит: невкусно.':
    'Eats from the last page to the first. Leaves what is finished: no taste.',
  'Вычёркиватель Вома': 'Voma Striker-Out',
  'Жирная черта': 'Bold Stroke',
  'Правка по живому': 'Live Editing',
  'Проводит черту через всё, что не дописано: через планы, мосты и тех, кто стоит на мосту.':
    'Strikes out whatever is unwritten: plans, bridges, and those who stand on the bridge.',
  'Огрызок Вома': 'Voma Core',
  'Осколок фразы': 'Piece of a Phrase',
  'То, что осталось от чьего-то замысла. Кружит и ищет, кому не договорить.':
    "What is left of somebody's plan. It circles, looking for a sentence to cut short.",
  'Глазастый огрызок': 'Wide-Eyed Core',
  'Косой взгляд': 'Sidelong Glance',
  'Смотрит на часы, пока они не остановятся.': 'Stares at a clock until it stops.',
  'Искажатель Вома': 'Voma Distorter',
  'Открытая скобка': 'Open Bracket',
  'Искажатель берёт цель в скобки!': 'The Distorter puts its target in brackets!',
  'Закрытая скобка': 'Closed Bracket',
  'Стоит на цыпочках, чтобы видеть, чем кончится чужая мысль. Не досматривает.':
    'Stands on tiptoe to see how your thought will end. Never stays for the ending.',
  'Зверь Вома': 'Voma Beast',
  'Копыта по графику': 'Hooves on Schedule',
  'Заряд антиматерии': 'Antimatter Charge',
  'Зверь копит антиматерию! Пробейте его, пока он не выстрелил.': 'The beast is gathering antimatter! Break it before it fires.',
  'Выстрел антиматерией': 'Antimatter Shot',
  Топот: 'Stampede',
  'Ходит по потолкам недостроенных залов и выбирает место, где провалиться.':
    'Walks the ceilings of unfinished halls and picks the spot to fall through.',
})

// The Cavern-born. The parcel's moves follow the steps of a delivery, from signing to handing over
// in person, and its announcement 'Посылка нашла адресата!' belongs to the same joke. Translate
// them as one set, or the sequence stops making sense.
addEnDict({
  'Каверный ходок': 'Cavern Walker',
  'Рука из щели': 'Hand from the Crack',
  'Чужая тень': 'Borrowed Shadow',
  'Прошёл сквозь стену по делу. Дело забыл, стена болит.':
    'Came through the wall on business. Forgot the business; the wall still hurts.',
  'Каверная гончая': 'Cavern Hound',
  'Укус без пасти': 'Bite Without a Mouth',
  'Круг по комнате': 'Lap of the Room',
  'Приносит брошенное. Бросали другие люди в другом мире.':
    'Fetches what was thrown. It was thrown by other people, in another world.',
  'Каверная посылка': 'Cavern Parcel',
  Распишитесь: 'Sign Here',
  'Наложенный платёж': 'Cash on Delivery',
  'Посылка нашла адресата!': 'The parcel has found its addressee!',
  'Вручить лично': 'Deliver in Person',
  Хрупкое: 'Fragile',
  'Притворилась посылкой и поверила. Теперь просит отправить её домой.':
    'Pretended to be a parcel and believed it. Now it asks to be posted home.',
})

// Two insects that share the noun Stinger. 'Едкий' occurs in a foe's name and in its mist, and
// Caustic is used for both so that the move still points to its owner.
addEnDict({
  'Незрелый жальник': 'Unripe Stinger',
  'Проба пера': 'First Draft',
  'Шелест крыльев': 'Rustling Wings',
  'Вылупился вчера. Уже знает, чем он недоволен.': 'Hatched yesterday. Already knows what it is unhappy about.',
  'Едкий жальник': 'Caustic Stinger',
  'Кислая капля': 'Sour Drop',
  'Едкий туман': 'Caustic Mist',
  'Выведен, чтобы чистить стёкла. Вместе со стеклом чистит раму.':
    'Bred to clean windows. Cleans the frame away along with the pane.',
})

// The description plays on saving money: 'копит' echoes 'копилка' in the name, and "Saving up"
// keeps that link to Piggy Bank. 'Копытцем' is an instrumental, "with a little hoof", and the key
// must keep that ending.
addEnDict({
  'Свинка-копилка': 'Piggy Bank',
  Копытцем: 'Little Hoof',
  Зазвенеть: 'Jingle',
  'Бежит от тех, кто хочет её разбить. Копит на побег побыстрее.':
    'Runs from those who want to smash it. Saving up for a faster escape.',
})
