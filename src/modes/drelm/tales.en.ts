// The English of tales.ts.
import { addEnDict } from '../../core/english/record.ts'

// Pairs each Russian line of three tales with its English, one tale per block and in the order of
// the telling. The Russian text itself is the key, so a line reworded there has to be reworded
// here too, down to its quotes, dashes and the `{|а}` in the last key, which the English drops
// because its verb has one form. Jokes that hang on a letter are remade, not translated: the army
// answers from «В» for «войско» but from A for "army", while the general's «Г» can become G. A new
// wording must keep such pairs in step.
addEnDict({
  'Жил на станции дракон. Ладно, смотритель. Но кричал он как дракон.':
    'Once a dragon lived at a station. All right, a stationmaster. But he shouted like a dragon.',
  'Каждое утро он кричал поезду: «Не уходи!» Поезд и не уходил, он был сломан. Дальше лучше.':
    'Every morning he shouted at the train, "Don\'t go!" And it didn\'t go, it was broken. It gets better.',
  'Пассажиров было трое. Тридцать! Они просидели в вагоне сто лет и очень сдружились.':
    'There were three passengers. Thirty! They sat in that car for a hundred years and grew very fond of each other.',
  'Однажды поезд починили. Все обрадовались и заплакали: теперь ведь придётся приехать.':
    "One day the train was mended. They all cheered, and then they all cried: now they'd have to arrive.",
  'Тогда дракон вынул из паровоза один винтик. Маленький. С гору.':
    'So the dragon took one screw out of the engine. A tiny one. The size of a mountain.',
  'И поезд тронулся! Сто лет назад кто-то вставил этот винтик, чтобы никто не уезжал.':
    'And the train began to move! A hundred years ago somebody had put that screw in, so that nobody would leave.',
  'Дракон побежал следом. Он вспомнил кто.': 'The dragon ran after it. He had remembered who.',
  'Он бежал, пока не стал точкой. Точку я храню. Ставлю её в конце каждой истории.':
    'He ran until he was only a dot. I keep that dot. I put it at the end of every story.',

  'Поймал царь золотую птицу. Ладно, рыжую. Но на закате.':
    'A king once caught a golden bird. All right, a ginger one. But at sunset.',
  '«Пой», — сказал царь. «Сначала вы», — сказала птица. Царь растерялся и запел.':
    '"Sing," said the king. "After you," said the bird. The king was so taken aback that he sang.',
  'Пел он ужасно. Сначала вышла стража. Потом вышла стена.': 'He sang dreadfully. First the guards walked out. Then a wall did.',
  'А птица слушала всю ночь. Клетка была заперта. Многие так и научились слушать.':
    'But the bird listened all night. The cage was locked. Many have learned to listen that way.',
  'Под утро царь спросил: «Ну как?» Он спросил такое впервые в жизни.':
    'Towards morning the king asked, "Well, how was it?" He had never asked that in his life.',
  'Птица могла сказать правду. Правда была короткая.': 'The bird could have told the truth. The truth was short.',
  'Она сказала: «И что дальше?»': 'What she said was, "And then?"',
  'Царь отпер клетку, чтобы сесть поближе. Запереть её снова он забыл, увлёкся.':
    'The king unlocked the cage to sit closer. He forgot to lock it again. He was telling the best part.',
  'Говорят, птица давно улетела. Говорят, это чехол так рассказывает. Не проверяй, невежливо.':
    "They say the bird flew off long ago. They say it's the cover that tells the stories. Don't look, it's rude.",

  'Была в одном городе архивариус, и проспала она войну. Три войны! Пусть будет одна, но длинная.':
    'In a certain city an archivist slept through a war. Three wars! Let it be one, but a long one.',
  'Враг вошёл в архив и потребовал ключи от города. «М-м, второй ящик», — сказала она и перевернулась.':
    'The enemy marched into the archive and demanded the keys to the city. "Mm, second drawer," she said, and turned over.',
  'Во втором ящике лежала бумага: «Смотри третий». В третьем: «Смотри второй».':
    'In the second drawer was a note: "See the third." In the third: "See the second."',
  'Враг был дисциплинированный. Он ходил между ящиками девять лет.':
    'It was a disciplined enemy. It marched between the drawers for nine years.',
  'За это время враг полюбил порядок и расставил город по алфавиту.':
    'By then it had come to love order, and it put the whole city in alphabetical order.',
  'Приехал генерал. «Где моё войско?» — «На букву В!» — ответило войско.':
    'A general rode up. "Where is my army?" "Under A!" the army replied.',
  'Генерала поставили на Г. Ему понравилось: сухо, и соседи приличные.':
    'They filed the general under G. He liked it there: dry, with decent neighbours.',
  'Тут архивариус проснулась и спросила, кто победил.': 'Then the archivist woke up and asked who had won.',
  'Все побежали к каталогу. «Победа, смотри тишина».': 'Everybody ran to the catalogue. "Victory: see Silence."',
  'А на карточке «Тишина» было написано: «Тише, она спит».': 'And the card for Silence said: "Hush, she\'s asleep."',
  'Здесь всё чистая правда. Войну я добавил, а то бы ты заснул{|а}.':
    "Every word of it is true. I only put in the war, or you'd have dropped off too.",
})
