// Dishes, books, aether and what dishes are made of.
import { addEnDict } from '../record.ts'

// Each dish takes two entries, its name and then its description, and the whole Russian sentence
// is the key. A changed amount therefore has to be changed on both sides: 40% for the First Aid
// Kit stands once in the key and once in the English. The verb follows the number of the name, so
// the Pancakes 'Restore' and the Flames 'Give', while the Thermos 'Gives'. One-word names can
// stand without quotes because Cyrillic letters are valid in identifiers; anything with a space or
// a hyphen needs them. Russian «» become straight double quotes, with the full stop left outside.
addEnDict({
  Аптечка: 'First Aid Kit',
  'Восстанавливает одному герою 40% макс. HP. Леденец внутри для врача.':
    'Restores 40% of Max HP to one hero. The lollipop inside is for the doctor.',
  'Солнечные оладьи': 'Sun Pancakes',
  'Восстанавливают одному герою 25% макс. HP. Пекутся к празднику, едятся накануне.':
    'Restore 25% of Max HP to one hero. Baked for the feast, eaten the day before.',
  Кофе: 'Coffee',
  'Восстанавливает 2 очка техники. Квайник варит крепче, но это уже не кофе.':
    'Restores 2 technique points. Quainyk brews it stronger, but that is no longer coffee.',
  'Обед на подносе': 'Tray Lunch',
  'Восстанавливает отряду 20% макс. HP. В каждом отделении своё настроение.':
    'Restores 20% of Max HP to the party. Every compartment has a mood of its own.',
  'Суп с клешнёй': 'Claw Soup',
  'Восстанавливает отряду 30% макс. HP. Клешня машет, если вкусно.':
    'Restores 30% of Max HP to the party. The claw waves when it is good.',
  'Пирог-решётка': 'Lattice Pie',
  'Восстанавливает отряду 50% макс. HP. Один кусок всегда уже кто-то съел.':
    'Restores 50% of Max HP to the party. Somebody has always eaten one slice already.',
  'Капсула реанимации': 'Revival Capsule',
  'Поднимает павшего героя с 50% макс. HP. Инструкция на одной строке: «Отойдите».':
    'Brings a fallen hero back with 50% of Max HP. The manual has one line: "Stand clear".',
  Жаркое: 'Hotpot',
  'В следующем бою атака отряда +20% на 3 хода. Ложку держите двумя руками.':
    "In the next battle the party's ATK is +20% for 3 turns. Hold the spoon with both hands.",
  'Жареный рис': 'Fried Rice',
  'В следующем бою шанс крита отряда +12% на 3 хода. Сорван с огня за секунду до угля.':
    "In the next battle the party's CRIT Rate is +12% for 3 turns. Snatched off the fire one second before charcoal.",
  Термос: 'Thermos',
  'Даёт одному герою 30 энергии. Что внутри, решает тот, кто замёрз.':
    'Gives one hero 30 Energy. What is inside is decided by whoever is cold.',
  Сбитень: 'Sbiten',
  'Даёт каждому в отряде 20 энергии. Согревает уши изнутри.':
    'Gives everybody in the party 20 Energy. Warms the ears from within.',
  'Огоньки на палочках': 'Flames on Sticks',
  'Дают каждому в отряде 50 энергии. Сначала подуйте. Потом бегите.':
    'Give everybody in the party 50 Energy. Blow first. Then run.',
})

// Thousands are grouped by a space in the Russian keys and by a comma in English: '+5 000 опыта'
// becomes '+5,000 EXP'. The space is part of the key and must stay as it is. The amounts rise
// through each row of three, 1,000, 5,000 and 20,000 for heroes, then 500, 2,000 and 6,000 for
// Light Cones. Lines on where an item is used or found are keyed by their text and not by an item,
// so each stands once, after the first item of its row. 'Опыт' is 'EXP' throughout, as the
// glossary demands.
addEnDict({
  'Листки из дневника': 'Diary Leaves',
  'Чужой урок на трёх листах: +1 000 опыта герою. Четвёртый лист хозяин ещё живёт.':
    "Somebody else's lesson on three leaves: +1,000 EXP for a hero. The owner is still living the fourth.",
  'Тратится на экране героя.': 'Used on the hero screen.',
  'Чашелист (золотой): Плимвар, сундуки, магазины, награды проводника.':
    "Chashelist (Golden): Plimvar, chests, shops, the conductor's rewards.",
  'Журнал приключений': 'Adventure Log',
  'Толстая книга с закладками: +5 000 опыта герою. Закладки стоят там, где было страшно.':
    'A thick book with bookmarks: +5,000 EXP for a hero. They mark the places where it was frightening.',
  Путеводитель: 'Guide',
  'Звёздный путеводитель Тавренц: +20 000 опыта герою. На полях: «Проверено лично. Больше не буду».':
    'A guide to the stars by Tavrenz: +20,000 EXP for a hero. In the margin: "Tested in person. Never again".',
  'Разрежённый эфир': 'Thin Aether',
  'Редкий осадок эфира в кассете. +500 опыта световому конусу.':
    'A rare sediment of aether in a cassette. +500 EXP for a Light Cone.',
  'Тратится на экране конуса.': 'Used on the cone screen.',
  'Чашелист (золотой): Тарвенис, магазины, награды проводника.': "Chashelist (Golden): Tarvenis, shops, the conductor's rewards.",
  'Конденсированный эфир': 'Condensed Aether',
  'Сгущённый эфир в кассете. +2 000 опыта световому конусу.': 'Thickened aether in a cassette. +2,000 EXP for a Light Cone.',
  'Очищенный эфир': 'Refined Aether',
  'Чистый эфир в кассете. +6 000 опыта световому конусу.': 'Pure aether in a cassette. +6,000 EXP for a Light Cone.',
})

// Ingredients come as a name, a description that closes with 'Synthesis material.', and a line on
// where to find them. Such a line is one key from its first letter to its full stop, so lists that
// share places still have entries of their own: 'Враги Тумрабет.' stands beside the longer line
// that adds the Culinary Genius. A place must be spelled alike in all of them, since nothing ties
// the copies together. The shop in Solveng shows the one difference that is wanted: a small 'the'
// inside a list, a capital one where the line begins with it.
addEnDict({
  Металл: 'Metal',
  'Брусок, который ничем ещё не стал. Материал для синтеза.': 'A bar that has not become anything yet. Synthesis material.',
  'Разрушаемые объекты станции «Кайскин» и Экспресса, Буфет Хидрескан.':
    "Breakable objects of Kaiskyn Station and the Express, Hidreskan's Buffet.",
  'Основной ингредиент': 'Basic Ingredient',
  'Тесто для всего, от пирога до шпатлёвки. Материал для синтеза.': 'Dough for everything from pie to putty. Synthesis material.',
  Флогистон: 'Phlogiston',
  'Огонь, который держит форму. Недолго. Материал для синтеза.': 'Fire that keeps its shape. Not for long. Synthesis material.',
  'Разрушаемые объекты станции «Кайскин», враги Прегуласт, Магазин Бригевро.':
    'Breakable objects of Kaiskyn Station, enemies of Pregulast, Brigevro Shop.',
  Семена: 'Seeds',
  'Посеяны быть не успели, зато обжарены. Материал для синтеза.':
    'They were not sown in time, but they are roasted. Synthesis material.',
  'Разрушаемые объекты Квеклим-VI, магазин в Солвенг.': 'Breakable objects of Queklim-VI, the shop in Solveng.',
  'Твёрдая вода': 'Solid Water',
  'Лёд, который стесняется этого слова. Материал для синтеза.': 'Ice that is shy of the word. Synthesis material.',
  'Разрушаемые объекты Квеклим-VI, враги Тумрабет, магазин в Солвенг.':
    'Breakable objects of Queklim-VI, enemies of Tumrabet, the shop in Solveng.',
  'Газообразная жидкость': 'Gaseous Liquid',
  'Пробку не вынимать, спор не начинать. Материал для синтеза.':
    "Don't pull the cork, don't start the argument. Synthesis material.",
  'Разрушаемые объекты Квеклим-VI, золотые чашелисты, Магазин Бригевро.':
    'Breakable objects of Queklim-VI, golden Chashelists, Brigevro Shop.',
  'Механические детали': 'Mechanical Parts',
  'Ключ подходит к гайке, гайка к ключу, остальное потеряно. Материал для синтеза.':
    'The wrench fits the nut, the nut fits the wrench, the rest is lost. Synthesis material.',
  'Враги Дромкалит, Магазин Бригевро.': 'Enemies of Dromkalit, Brigevro Shop.',
  'Белковый рис': 'Protein Rice',
  'Каждое зерно накачано. Материал для синтеза.': 'Every grain works out. Synthesis material.',
  'Враги Тумрабет, Кулинарный гений № 123.': 'Enemies of Tumrabet, Culinary Genius No. 123.',
  'Мнимые частицы': 'Imaginary Particles',
  'Банка полная, если в это верить. Материал для синтеза.': 'The jar is full, if one believes it. Synthesis material.',
  'Враги Тумрабет.': 'Enemies of Tumrabet.',
  'Экстракт из лечебных трав': 'Healing Herb Extract',
  'Горько, зато честно. Материал для синтеза.': 'Bitter, but honest. Synthesis material.',
  'Магазин в Солвенг.': 'The shop in Solveng.',
})
