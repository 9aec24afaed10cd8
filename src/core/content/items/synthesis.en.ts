// The English of synthesis.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  Металл: 'Metal',
  'Брусок, который ничем ещё не стал. Материал для синтеза.': 'A bar that has not become anything yet. Synthesis material.',
  'Разрушаемые объекты станции «Кайскин» и Экспресса, Буфет Хидрескан.':
    "Breakable objects of Kaiskyn Station and the Express, Hidreskan's Buffet.",
  'Основной ингредиент': 'Basic Ingredient',
  'Тесто для всего, от пирога до шпатлёвки. Материал для синтеза.': 'Dough for everything from pie to putty. Synthesis material.',
  Флогистон: 'Phlogiston',
  'Огонь, который держит форму. Недолго. Материал для синтеза.': 'Fire that keeps its shape. Not for long. Synthesis material.',
  'Разрушаемые объекты станции «Кайскин», враги Прегуласта, Магазин Бригевро.':
    'Breakable objects of Kaiskyn Station, enemies of Pregulast, Brigevro Shop.',
  Семена: 'Seeds',
  'Посеяны быть не успели, зато обжарены. Материал для синтеза.':
    'They were not sown in time, but they are roasted. Synthesis material.',
  'Разрушаемые объекты Квеклима-VI, магазин в Мабреске.': 'Breakable objects of Queklim-VI, the shop in Mabreska.',
  'Твёрдая вода': 'Solid Water',
  'Лёд, который стесняется этого слова. Материал для синтеза.': 'Ice that is shy of the word. Synthesis material.',
  'Разрушаемые объекты Квеклима-VI, враги Тумрабет, магазин в Мабреске.':
    'Breakable objects of Queklim-VI, enemies of Tumrabet, the shop in Mabreska.',
  'Газообразная жидкость': 'Gaseous Liquid',
  'Пробку не вынимать, спор не начинать. Материал для синтеза.':
    "Don't pull the cork, don't start the argument. Synthesis material.",
  'Разрушаемые объекты Квеклима-VI, золотые чашелисты, Магазин Бригевро.':
    'Breakable objects of Queklim-VI, golden Chashelists, Brigevro Shop.',
  'Механические детали': 'Mechanical Parts',
  'Ключ подходит к гайке, гайка к ключу, остальное потеряно. Материал для синтеза.':
    'The wrench fits the nut, the nut fits the wrench, the rest is lost. Synthesis material.',
  'Враги Дромкалита, Магазин Бригевро.': 'Enemies of Dromkalit, Brigevro Shop.',
  'Белковый рис': 'Protein Rice',
  'Каждое зерно накачано. Материал для синтеза.': 'Every grain works out. Synthesis material.',
  'Враги Тумрабет, Кулинарный гений № 123.': 'Enemies of Tumrabet, Culinary Genius No. 123.',
  'Мнимые частицы': 'Imaginary Particles',
  'Банка полная, если в это верить. Материал для синтеза.': 'The jar is full, if one believes it. Synthesis material.',
  'Враги Тумрабет.': 'Enemies of Tumrabet.',
  'Экстракт из лечебных трав': 'Healing Herb Extract',
  'Горько, зато честно. Материал для синтеза.': 'Bitter, but honest. Synthesis material.',
  'Магазин в Мабреске.': 'The shop in Mabreska.',
})
