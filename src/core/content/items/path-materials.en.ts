// The English of path-materials.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Клинок из давки': 'Blade from the Crush',
  'Сломан в давке и этим гордится. Материал Пути Шихакс.': 'Broken in the crush and proud of it. Material of the Path of Shyhax.',
  'Клинок, заросший светом': 'Blade Healed with Light',
  'Трещины светятся: он платил собой не один раз. Материал Пути Шихакс.':
    'The cracks glow: it has paid with itself more than once. Material of the Path of Shyhax.',
  'Клинок Тайхайт': "Taihait's Blade",
  'Тяжелее, чем поднять можно, легче, чем бросить. Материал Пути Шихакс.':
    'Heavier than one can lift, lighter than one can drop. Material of the Path of Shyhax.',
  'Стальной наконечник': 'Steel Arrowhead',
  'Уже выбрал, куда попадёт. Материал Пути Сасил.': 'Has already chosen where to land. Material of the Path of Sasil.',
  'Багровый наконечник': 'Crimson Arrowhead',
  'Попал однажды и с тех пор не отвлекается. Материал Пути Сасил.':
    'Hit once and has not been distracted since. Material of the Path of Sasil.',
  'Наконечник Тошил': "Toshil's Arrowhead",
  'Смотрит на цель. Цель это чувствует. Материал Пути Сасил.':
    'It looks at the target. The target can feel it. Material of the Path of Sasil.',
  'Железный ключ': 'Iron Key',
  'Подходит к одной двери и к трём догадкам. Материал Пути Ниден.':
    'Fits one door and three guesses. Material of the Path of Nyden.',
  'Ключ двойного счёта': 'Key of the Double Count',
  'Пересчитывает двери, прежде чем открыть все. Материал Пути Ниден.':
    'Counts the doors again before it opens them all. Material of the Path of Nyden.',
  'Ключ Мерлад': "Merlad's Key",
  'Открывает ответ. Вопросы приносите свои. Материал Пути Ниден.':
    'It opens the answer. Bring your own questions. Material of the Path of Nyden.',
  'Шарманка на три ноты': 'Three-Note Music Box',
  'Четвёртую ноту подпевают соседи. Материал Пути Биве.': 'The neighbours sing the fourth note. Material of the Path of Bive.',
  'Шарманка с гребёнкой': 'Music Box with a Comb',
  'Играет тише, когда рядом говорят важное. Материал Пути Биве.':
    'Plays more softly when somebody says something important. Material of the Path of Bive.',
  'Шарманка Луспира': "Luspira's Music Box",
  'Каждый слышит в ней голос друга. Материал Пути Биве.': "Everyone hears a friend's voice in it. Material of the Path of Bive.",
  'Сеть с одним пером': 'Net with One Feather',
  'Ловит сны, у которых есть трещина. Материал Пути Зебрат.':
    'Catches dreams with a crack in them. Material of the Path of Zebrath.',
  'Сеть с тремя перьями': 'Net with Three Feathers',
  'Что треснуло, то продолжает трескаться. Перья считают. Материал Пути Зебрат.':
    'What has cracked goes on cracking. The feathers keep count. Material of the Path of Zebrath.',
  'Сеть Ulvex': "Ulvex's Net",
  'В ней застряло имя. Прочесть его нельзя, буквы лопаются. Материал Пути Зебрат.':
    "A name is caught in it. It can't be read: the letters burst. Material of the Path of Zebrath.",
  'Старый круглый щит': 'Old Round Shield',
  'Дал слово и стоит. Материал Пути Глайква.': 'Gave its word and stands. Material of the Path of Glaiqua.',
  'Щит с эмблемой': 'Shield with an Emblem',
  'Эмблема стёрлась, слово осталось. Материал Пути Глайква.':
    'The emblem has worn off, the word has stayed. Material of the Path of Glaiqua.',
  'Щит Вошир': "Voshir's Shield",
  'За ним хватает места всем, кто не успел. Материал Пути Глайква.':
    'There is room behind it for everyone who was late. Material of the Path of Glaiqua.',
  'Зелёные стручки': 'Green Pods',
  'Растут у дороги, чтобы было что дать идущему. Материал Пути Гадратес.':
    'They grow by the road, to have something for whoever walks. Material of the Path of Gadrates.',
  'Стебель с бутонами': 'Stem with Buds',
  'Раскрывается при слове «вставай». Материал Пути Гадратес.': 'Opens at the words "get up". Material of the Path of Gadrates.',
  'Цветок Боквай': "Bokvai's Flower",
  'Никого не оставил на дороге. Даже пчелу. Материал Пути Гадратес.':
    'Left nobody on the road. Not even the bee. Material of the Path of Gadrates.',
  'Капля остывшего мига': 'Drop of a Cooled Moment',
  'Внутри кто-то вот-вот чихнёт. Материал Пути Вагрен.': 'Inside, somebody is about to sneeze. Material of the Path of Vagren.',
  'Солнце в янтаре': 'Sun in Amber',
  'Полдень, который разрешил подождать. Материал Пути Вагрен.':
    'A noon that allowed itself to wait. Material of the Path of Vagren.',
  'Янтарь Глужа': "Gluzha's Amber",
  'Миг хранят холодным, чтобы он сыграл ещё раз. Материал Пути Вагрен.':
    'The moment is kept cold, so that it may act again. Material of the Path of Vagren.',
  'Листы с набросками': 'Sketch Sheets',
  'Шутка на три кадра. Третий потеряли, но уже смешно. Материал Пути Глайклор.':
    'A joke in three frames. The third is lost, and it is funny already. Material of the Path of Glaiklor.',
  'Журнал с пушистой обложкой': 'Magazine with a Fluffy Cover',
  'Смеётся, если погладить. Материал Пути Глайклор.': 'Laughs when stroked. Material of the Path of Glaiklor.',
  'Полное собрание Плолок': 'The Complete Plolok',
  'Восемьсот страниц, все последние. Материал Пути Глайклор.':
    'Eight hundred pages, all of them the last. Material of the Path of Glaiklor.',
})
