// Materials of growth.
import { addEnDict } from '../record.ts'

// Nine Paths with three materials each, 27 pairs of name and description. The last sentence of a
// description names the Path, so a new spelling of a Path has to be made in three places here.
// Russian puts the owner after the thing with no ending to show it, and English needs a
// possessive: 'Клинок Тайхайт' becomes "Taihait's Blade", in double quotes because of the
// apostrophe. The key 'Сеть Ulvex' has its name in Latin letters, and writing it in Cyrillic would
// make another key. Some jokes count on the name: the neighbours sing a fourth note because the
// box has three.
addEnDict({
  'Клинок из давки': 'Blade from the Crush',
  'Сломан в давке и этим гордится. Материал Пути Шихакс.': 'Broken in the crush and proud of it. Material of the Path Shyhax.',
  'Клинок, заросший светом': 'Blade Healed with Light',
  'Трещины светятся: он платил собой не один раз. Материал Пути Шихакс.':
    'The cracks glow: it has paid with itself more than once. Material of the Path Shyhax.',
  'Клинок Тайхайт': "Taihait's Blade",
  'Тяжелее, чем поднять можно, легче, чем бросить. Материал Пути Шихакс.':
    'Heavier than one can lift, lighter than one can drop. Material of the Path Shyhax.',
  'Стальной наконечник': 'Steel Arrowhead',
  'Уже выбрал, куда попадёт. Материал Пути Сасил.': 'Has already chosen where to land. Material of the Path Sasil.',
  'Багровый наконечник': 'Crimson Arrowhead',
  'Попал однажды и с тех пор не отвлекается. Материал Пути Сасил.':
    'Hit once and has not been distracted since. Material of the Path Sasil.',
  'Наконечник Тошил': "Toshil's Arrowhead",
  'Смотрит на цель. Цель это чувствует. Материал Пути Сасил.':
    'It looks at the target. The target can feel it. Material of the Path Sasil.',
  'Железный ключ': 'Iron Key',
  'Подходит к одной двери и к трём догадкам. Материал Пути Ниден.':
    'Fits one door and three guesses. Material of the Path Nyden.',
  'Ключ двойного счёта': 'Key of the Double Count',
  'Пересчитывает двери, прежде чем открыть все. Материал Пути Ниден.':
    'Counts the doors again before it opens them all. Material of the Path Nyden.',
  'Ключ Мерлад': "Merlad's Key",
  'Открывает ответ. Вопросы приносите свои. Материал Пути Ниден.':
    'It opens the answer. Bring your own questions. Material of the Path Nyden.',
  'Шарманка на три ноты': 'Three-Note Music Box',
  'Четвёртую ноту подпевают соседи. Материал Пути Биве.': 'The neighbours sing the fourth note. Material of the Path Bive.',
  'Шарманка с гребёнкой': 'Music Box with a Comb',
  'Играет тише, когда рядом говорят важное. Материал Пути Биве.':
    'Plays more softly when somebody says something important. Material of the Path Bive.',
  'Шарманка Луспира': "Luspira's Music Box",
  'Каждый слышит в ней голос друга. Материал Пути Биве.': "Everyone hears a friend's voice in it. Material of the Path Bive.",
  'Сеть с одним пером': 'Net with One Feather',
  'Ловит сны, у которых есть трещина. Материал Пути Зебрат.':
    'Catches dreams with a crack in them. Material of the Path Zebrath.',
  'Сеть с тремя перьями': 'Net with Three Feathers',
  'Что треснуло, то продолжает трескаться. Перья считают. Материал Пути Зебрат.':
    'What has cracked goes on cracking. The feathers keep count. Material of the Path Zebrath.',
  'Сеть Ulvex': "Ulvex's Net",
  'В ней застряло имя. Прочесть его нельзя, буквы лопаются. Материал Пути Зебрат.':
    "A name is caught in it. It can't be read: the letters burst. Material of the Path Zebrath.",
  'Старый круглый щит': 'Old Round Shield',
  'Дал слово и стоит. Материал Пути Глайква.': 'Gave its word and stands. Material of the Path Glaiqua.',
  'Щит с эмблемой': 'Shield with an Emblem',
  'Эмблема стёрлась, слово осталось. Материал Пути Глайква.':
    'The emblem has worn off, the word has stayed. Material of the Path Glaiqua.',
  'Щит Вошир': "Voshir's Shield",
  'За ним хватает места всем, кто не успел. Материал Пути Глайква.':
    'There is room behind it for everyone who was late. Material of the Path Glaiqua.',
  'Зелёные стручки': 'Green Pods',
  'Растут у дороги, чтобы было что дать идущему. Материал Пути Гадратес.':
    'They grow by the road, to have something for whoever walks. Material of the Path Gadrates.',
  'Стебель с бутонами': 'Stem with Buds',
  'Раскрывается при слове «вставай». Материал Пути Гадратес.': 'Opens at the words "get up". Material of the Path Gadrates.',
  'Цветок Боквай': "Bokvai's Flower",
  'Никого не оставил на дороге. Даже пчелу. Материал Пути Гадратес.':
    'Left nobody on the road. Not even the bee. Material of the Path Gadrates.',
  'Капля остывшего мига': 'Drop of a Cooled Moment',
  'Внутри кто-то вот-вот чихнёт. Материал Пути Вагрен.': 'Inside, somebody is about to sneeze. Material of the Path Vagren.',
  'Солнце в янтаре': 'Sun in Amber',
  'Полдень, который разрешил подождать. Материал Пути Вагрен.':
    'A noon that allowed itself to wait. Material of the Path Vagren.',
  'Янтарь Глужа': "Gluzha's Amber",
  'Миг хранят холодным, чтобы он сыграл ещё раз. Материал Пути Вагрен.':
    'The moment is kept cold, so that it may act again. Material of the Path Vagren.',
  'Листы с набросками': 'Sketch Sheets',
  'Шутка на три кадра. Третий потеряли, но уже смешно. Материал Пути Глайклор.':
    'A joke in three frames. The third is lost, and it is funny already. Material of the Path Glaiklor.',
  'Журнал с пушистой обложкой': 'Magazine with a Fluffy Cover',
  'Смеётся, если погладить. Материал Пути Глайклор.': 'Laughs when stroked. Material of the Path Glaiklor.',
  'Полное собрание Плолок': 'The Complete Plolok',
  'Восемьсот страниц, все последние. Материал Пути Глайклор.':
    'Eight hundred pages, all of them the last. Material of the Path Glaiklor.',
})

// Six rows of three, with only a name and a description for each. The descriptions lean on the
// name above them: 'One has a name, the other a debt' makes sense only while the item is a pair or
// more of badges, so a new name calls for another look at the text below it. Russian words that
// come back in different items are told apart in English: 'Ветка' is a Stick with one leaf and a
// Branch in blossom, while 'шестерня' gives both Gears and a Cogwheel. Russian he and she for
// things become 'it'.
addEnDict({
  'Тусклый шарик': 'Dim Marble',
  'Панефокс пробует сделать шарик и пока учится.': 'Panefox is trying to make a ball and still learning.',
  'Шарик с глазом': 'Marble with an Eye',
  'Моргает, когда про него говорят.': 'It blinks when it is talked about.',
  'Шарик чужой памяти': "Marble of Someone's Memory",
  'Помнит то, чего с ним не было, и очень живо.': 'Remembers what never happened to it, and vividly.',
  'Скрученная лента': 'Twisted Band',
  'Вома грызли её, пока не отвлеклись на недописанное письмо.':
    'The Voma gnawed at it until an unfinished letter caught their eye.',
  'Лента с тёмным глазом': 'Band with a Dark Eye',
  'Ищет, что бы ещё не доделать.': 'It looks for something else to leave unfinished.',
  'Пустота в зажиме': 'Clamped Void',
  'Держите за железное. Остального нет.': 'Hold it by the iron. The rest is not there.',
  'Стёртые жетоны': 'Worn Badges',
  'На одном имя, на другом долг. Которое где, стёрлось.': 'One has a name, the other a debt. Which is which has worn off.',
  'Медяки на шнурке': 'Coppers on a Cord',
  'Плата за стражу, которую забыли сменить.': 'Pay for a watch that nobody relieved.',
  'Медаль с синей лентой': 'Medal with a Blue Ribbon',
  'За терпение. Вручена посмертно, получена лично.': 'For patience. Awarded posthumously, collected in person.',
  'Медные шестерни': 'Copper Gears',
  'Довернулись до конца смены и ждут новой.': 'They turned to the end of the shift and wait for the next.',
  'Бронзовая катушка': 'Bronze Reel',
  'Крутится от вздоха. Вздыхать приходится часто.': 'It turns at a sigh. One has to sigh often.',
  'Янтарный мотор': 'Amber Motor',
  'Работает на плане, который давно выполнен.': 'Runs on a plan that was fulfilled long ago.',
  'Ветка с одним листом': 'Stick with One Leaf',
  'Отказалась засыхать из принципа.': 'It refused to wither, on principle.',
  'Ветка в белом цвету': 'Branch in White Blossom',
  'Цветёт на Проросших и просит не подсказывать ей время года.': 'It blooms on the Overgrown and asks not to be told the season.',
  'Золотая ветвь Трокзела': 'Golden Bough of Trokzela',
  'Растёт, даже если положить в карман. Проверьте карман.': 'It grows even in a pocket. Check the pocket.',
  'Кубики и шайба': 'Cubes and a Washer',
  'Остались после сборки. Заводной зверь уверяет, что лишние.':
    'Left over from assembly. The clockwork beast insists they are spare.',
  'Бордовая шестерня': 'Maroon Cogwheel',
  'Крутится против часовой, чтобы все опоздали поровну.': 'Turns anticlockwise, so that everyone is equally late.',
  'Золотой гироскоп': 'Gold Gyroscope',
  'Держит город Рупагар ровно. Один город, один гироскоп, не роняйте.':
    "It keeps the city of Rupagar level. One city, one gyroscope, don't drop it.",
})

// After the Road Dust Crystal, which belongs to Grobrax and comes from the conductor, fourteen
// materials follow one pattern: name, description, source. The title of the foe is written out
// twice, after a comma in the description and after a colon in the source line, as with 'The
// Sweeper at the Drift'. Change both together, or one item will show two titles for the same foe.
// The title keeps its capital even in the middle of a sentence, and four go without an article,
// such as 'Winter out of Season'. The colon and the comma belong to the keys as well.
addEnDict({
  'Кристалл дорожной пыли': 'Road Dust Crystal',
  'Материал возвышения Гробракс. Экипаж получает его от проводника по мере Rarorezo.':
    'Ascension material of Grobrax. The crew gets it from the conductor as Rarorezo grows.',
  'Награды проводника.': "The conductor's rewards.",
  'Сосульки-близнецы': 'Twin Icicles',
  'Материал возвышения героев. Остаётся после Паговай, Дворник у сугроба.':
    'Ascension material of heroes. Left behind by Pagovai, The Sweeper at the Drift.',
  'Паговай: Дворник у сугроба.': 'Pagovai: The Sweeper at the Drift.',
  'Флюгер порыва': 'Vane of the Gust',
  'Материал возвышения героев. Остаётся после Паговай, Олень впереди бури.':
    'Ascension material of heroes. Left behind by Pagovai, The Deer ahead of the Storm.',
  'Паговай: Олень впереди бури.': 'Pagovai: The Deer ahead of the Storm.',
  'Скорлупа костра': 'Bonfire Eggshell',
  'Материал возвышения героев. Остаётся после Паговай, Кочегар без топки.':
    'Ascension material of heroes. Left behind by Pagovai, The Boilerman without a Boiler.',
  'Паговай: Кочегар без топки.': 'Pagovai: The Boilerman without a Boiler.',
  'Звезда миража': 'Star of the Mirage',
  'Материал возвышения героев. Остаётся после Паговай, Гостья в дверях.':
    'Ascension material of heroes. Left behind by Pagovai, The Guest in the Doorway.',
  'Паговай: Гостья в дверях.': 'Pagovai: The Guest in the Doorway.',
  'Зубы на полку': 'Teeth for the Shelf',
  'Материал возвышения героев. Остаётся после Паговай, Ловчий по кругу.':
    'Ascension material of heroes. Left behind by Pagovai, The Hunter in a Circle.',
  'Паговай: Ловчий по кругу.': 'Pagovai: The Hunter in a Circle.',
  'Звезда разряда': 'Star of the Discharge',
  'Материал возвышения героев. Остаётся после Паговай, Хозяйка молний.':
    'Ascension material of heroes. Left behind by Pagovai, The Mistress of Lightning.',
  'Паговай: Хозяйка молний.': 'Pagovai: The Mistress of Lightning.',
  'Утюг, который устал': 'A Tired Flat-Iron',
  'Материал возвышения героев. Остаётся после Паговай, Топот на складе.':
    'Ascension material of heroes. Left behind by Pagovai, Stamping in the Store.',
  'Паговай: Топот на складе.': 'Pagovai: Stamping in the Store.',
  'Осколок без весны': 'Shard without Spring',
  'Материал возвышения героев. Остаётся после Паговай, Зима не по погоде.':
    'Ascension material of heroes. Left behind by Pagovai, Winter out of Season.',
  'Паговай: Зима не по погоде.': 'Pagovai: Winter out of Season.',
  'Жезл последнего слова': 'Rod of the Last Word',
  'Материал возвышения героев. Остаётся после Паговай, Гость с двумя лицами.':
    'Ascension material of heroes. Left behind by Pagovai, The Two-Faced Guest.',
  'Паговай: Гость с двумя лицами.': 'Pagovai: The Two-Faced Guest.',
  'Ключ от неба': 'Key to the Sky',
  'Материал возвышения героев. Остаётся после Паговай, Выше потолка.':
    'Ascension material of heroes. Left behind by Pagovai, Above the Ceiling.',
  'Паговай: Выше потолка.': 'Pagovai: Above the Ceiling.',
  'Кольцо с шипом': 'Ring with a Thorn',
  'Материал возвышения героев. Остаётся после Паговай, Обезьяна в цвету.':
    'Ascension material of heroes. Left behind by Pagovai, The Ape in Bloom.',
  'Паговай: Обезьяна в цвету.': 'Pagovai: The Ape in Bloom.',
  'Пропуск в один конец': 'One-Way Pass',
  'Материал возвышения героев. Остаётся после Паговай, Призрак с билетом.':
    'Ascension material of heroes. Left behind by Pagovai, The Ghost with a Ticket.',
  'Паговай: Призрак с билетом.': 'Pagovai: The Ghost with a Ticket.',
  'Сабля из углей': 'Sabre of Embers',
  'Материал возвышения героев. Остаётся после Паговай, Лето до углей.':
    'Ascension material of heroes. Left behind by Pagovai, Summer down to Embers.',
  'Паговай: Лето до углей.': 'Pagovai: Summer down to Embers.',
  'Талисман на нитке': 'Talisman on a String',
  'Материал возвышения героев. Остаётся после Паговай, Кукла без рук.':
    'Ascension material of heroes. Left behind by Pagovai, The Puppet without Hands.',
  'Паговай: Кукла без рук.': 'Pagovai: The Puppet without Hands.',
})

// The first four materials share words with the place they come from, and both sides must keep
// them: 'Ice of One More Evening' goes with 'Fahat: One More Evening.', 'Crest of the Ninth Turn'
// with 'Fahat: The Ninth Turn.' Russian changes 'Нужна' and 'Нужен' with the gender of the item,
// where English says 'Traces need it' for both. Switched Points are plural in English though the
// Russian is singular, hence 'need them'. The two Shadows each name their Path in the title and
// again in the description. The quotes of «Снабжение» are dropped, and the capital of Supply marks
// it as a name.
addEnDict({
  'Строка без точки': 'Line without a Full Stop',
  'Зверь упал с неба посреди фразы. Фраза уцелела. Нужна Следам.':
    'The beast fell from the sky in mid-sentence. The sentence survived. Traces need it.',
  'Фахат: Последняя строка.': 'Fahat: The Last Line.',
  'Льдинка лишнего вечера': 'Ice of One More Evening',
  'Тает ровно до полуночи и начинает сначала. Нужна Следам.': 'Melts until midnight exactly and begins again. Traces need it.',
  'Фахат: Лишний вечер.': 'Fahat: One More Evening.',
  'Цветок без берега': 'Flower without a Shore',
  'Садовница поливала его и ждала моря. Нужен Следам.': 'The gardener watered it and waited for the sea. Traces need it.',
  'Фахат: Сад без берега.': 'Fahat: Garden without a Shore.',
  'Гребень девятого хода': 'Crest of the Ninth Turn',
  'Опыт закончен вежливо. Гребень кланяется до сих пор. Нужен Следам.':
    'The experiment ended politely. The crest is still bowing. Traces need it.',
  'Фахат: Девятый ход.': 'Fahat: The Ninth Turn.',
  'Переведённая стрелка': 'Switched Points',
  'Маленький мир, который уже знает, куда свернуть. Нужна для высших Следов.':
    'A small world that knows already where to turn. High Traces need them.',
  'Награды проводника, «Снабжение», Зебрер.': "The conductor's rewards, Supply, Zebrer.",
  'Тень Пути Шихакс': 'Shadow of the Path Shyhax',
  'Серый шар, в котором Гробракс бьёт битой чуть лучше. Открывает эйдолон Гробракс на Пути Шихакс.':
    'A grey orb in which Grobrax swings the bat a little better. Opens an Eidolon of Grobrax on the Path Shyhax.',
  'Награды проводника, магазины станции и Бригевро.': "The conductor's rewards, shops of the station and Brigevro.",
  'Тень Пути Глайква': 'Shadow of the Path Glaiqua',
  'Янтарный шар, в котором Гробракс стоит на шаг ближе к огню. Открывает эйдолон Гробракс на Пути Глайква.':
    'An amber orb in which Grobrax stands one step nearer the fire. Opens an Eidolon of Grobrax on the Path Glaiqua.',
  'Сюжет Квеклим-VI, магазин в Мабреска.': 'The story of Queklim-VI, the shop in Mabreska.',
})
