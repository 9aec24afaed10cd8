// The English of vessel.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Braces with a bar hold two forms of a word, and their order matters. был{|а} for {name} puts the
// masculine first, while {Она|Он} and Занят{а|} for the night visitor put the feminine first, so
// the two run opposite ways. {She|He} must keep the order of {Она|Он}, or the pronoun turns round.
// Where it can, the English does without a pronoun: "the other wrist", "Then sees {name}", "Busy".
// The tag's wording comes back in later lines, so "This side up. Do not tip" and "Busy" must be
// changed in both places. Kaiskyn's counts hold here too: "My screws hold now" is four words.
addEnDict({
  'На станции кто-то по ночам доделывает чужую работу. Спасибо слышит {name}, хотя {name} был{|а} в отъезде.':
    "At night somebody on the station finishes other people's work. {name} gets the thanks, and wasn't even there.",
  'Спасибо за портреты! Наконец висят ровно!': 'Thank you for the portraits! At last they hang straight!',
  'Какие портреты?': 'What portraits?',
  'Вот это скромность! Зайди к Панфа, она тебя тоже ищет. С половником!':
    "How modest! Go and see Panfa, she's looking for you too. With a ladle!",
  'Бирка для второго: ужин': 'A Tag for the Second: Supper',
  'Ужин на сорок человек приготовил кто-то другой. Ложки после него лежат ровно.':
    'Somebody else cooked the supper for forty. Whoever it was left the spoons lying straight.',
  'Спасибо за ужин! Сорок порций. Я только воду поставила, а утром и посуда вымыта.':
    'Thank you for the supper! Forty helpings. I had only put the water on, and in the morning even the dishes were done.',
  'Меня здесь не было.': "I wasn't here.",
  'Погодите. После тебя ложки смотрят в разные стороны. А тут лежат ровно... Кто же это?':
    "Wait. When you've been here, the spoons point every which way. These lie straight... So who was it?",
  'На складе, где тебя нашли, тоже кто-то полку привинтил. Гракс ходит её гладить.':
    'In the store where they found you somebody has put up a shelf as well. Grax goes down there to stroke it.',
  'Бирка для второго: полка': 'A Tag for the Second: The Shelf',
  'Полку привинтили медленно и навсегда. Следы босых ног ведут наверх, и размер у них знакомый.':
    'The shelf was put up slowly and for good. Bare footprints lead upstairs, and their size is familiar.',
  'Полка привинчена. Все шурупы смотрят в одну сторону. Отвёртка рядом, ещё тёплая.':
    'The shelf is up. All the screws point the same way. The screwdriver lies beside it, still warm.',
  '{name} трогает полку. Ничего не происходит. Здесь нечего доделывать.':
    '{name} touches the shelf. Nothing happens. There is nothing here to finish.',
  'Так бывает?': 'Can that be?',
  'На пыльном полу следы босых ног. {name} ставит ногу рядом. Размер тот же.':
    'Bare footprints in the dust. {name} puts a foot beside one. The same size.',
  'Полка. Держится.': 'A shelf. It holds.',
  'Бирка для второго: витрина': 'A Tag for the Second: The Glass Case',
  'Витрина второго сосуда заперта изнутри и пуста. Кайскин знала.':
    "The second vessel's case is locked from the inside and empty. Kaiskyn knew.",
  'За стеклом пусто. Витрина заперта. Изнутри, аккуратно, на два оборота.':
    'Nobody behind the glass. The case is locked. From the inside, neatly, with two turns of the key.',
  'Даю три слова. Гуляет. По ночам.': 'Three words. Walks. At night.',
  'Ты знала?': 'You knew?',
  'Даю четыре слова. Мои шурупы. Теперь держатся.': 'Four words. My screws hold now.',
  'Куда он ходит?': 'Where does it go?',
  'Даю два слова. Главный пульт.': 'Two words. Main console.',
  'Бирка для второго: ночь': 'A Tag for the Second: Night',
  'Ночью к пульту приходит второй сосуд. Он просит бирку, такую же, как у {name}.':
    "At night the second vessel comes to the console. It would like a tag like {name}'s.",
  'Дождаться ночи': 'Wait for night',
  'Зайти позже': 'Come back later',
  'Свет на станции убавляют. Тумма уносит швабру. К пульту кто-то идёт босиком.':
    'The lights of the station are turned down. Tumma carries her mop away. Somebody walks up to the console, barefoot.',
  '{Она|Он} поправляет экран, который всегда висел криво. Медленно. Экран больше не сползает.':
    '{She|He} straightens a screen that has always hung askew. Slowly. It stays where it is.',
  'Потом видит {name}, стучит по пульту: тук. И машет. Ответ шёл долго.':
    'Then sees {name} and taps on the console: knock. And waves. The answer took its time.',
  'У тебя красиво держится.': 'What you fix stays fixed.',
  'Палец показывает на запястье {name}. На бирку. Потом на своё запястье. Там пусто.':
    "A finger points at {name}'s wrist. At the tag. Then at the other wrist. There is nothing on it.",
  'Переписать свою бирку': 'Copy your own tag',
  'Дать пустую': 'Give a blank one',
  '«Верх. Не кантовать». {Она|Он} перечитывает дважды и сразу стоит немного прямее.':
    '"This side up. Do not tip." {She|He} reads it twice, and at once stands a little straighter.',
  '{Она|Он} берёт карандаш, долго думает и пишет одно слово: «Занят{а|}».':
    '{She|He} takes the pencil, thinks for a long time and writes one word: "Busy".',
  'Простите, я забыл коробку... А кто это?': 'Sorry, I forgot my box... And who is that?',
  'Тот, кто доделывает.': 'The one who finishes things.',
  'Правда? А хочешь, научу держать провод? Меня никто не учил, так что я знаю всё!':
    'Really? Shall I teach you to hold a wire? Nobody ever taught me, so I know everything!',
  'Кивок. Впервые с самой тревоги никто никуда не спешит.': 'A nod. For the first time since the alarm nobody is in a hurry.',
  'На бирке: «Занят{а|}». Это правда: гайка ещё не закручена.': 'The tag says: "Busy". And so it is: the nut isn\'t tight yet.',
  '{Она|Он} показывает гайку. Гайка хорошая.': '{She|He} holds up a nut. It is a good nut.',
  'На бирке: «Верх. Не кантовать». Никто и не кантует.': 'The tag says: "This side up. Do not tip". Nobody would dream of it.',
})
