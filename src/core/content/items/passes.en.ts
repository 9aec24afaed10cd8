// The English of passes.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Звёздный пропуск': 'Star Pass',
  'Бирюзовый билет с надписью direravu diredizo. Один стандартный прыжок.':
    'A teal ticket printed direravu diredizo. One standard warp.',
  'Тратится на экране прыжка.': 'Spent on the warp screen.',
  'Награды проводника, возвышение героев, Магазин Кайскин.': "The conductor's rewards, ascensions, Kaiskyn's Shop.",
  'Особый звёздный пропуск': 'Special Star Pass',
  'Билет с красной полосой: пассажир едет к кому-то определённому. Один прыжок события.':
    'A ticket with a red band: the passenger is going to see somebody in particular. One event warp.',
  'Подарки кометы, письма, контракты «Снабжения».': 'Gifts of the comet, letters, contracts in Supplies.',
  Брельдина: 'Breldina',
  'Кассета без плёнки. Плавокс всё равно ловит на неё сигнал. Один поиск.':
    'A cassette without tape. Plavox picks up a signal with it anyway. One search.',
  Тульвесса: 'Tulvessa',
  'Монета с кольцом прилива. Бросьте, и волна принесёт героя. Один призыв.':
    'A coin with a ring of tide. Toss it, and the wave brings a hero. One summons.',
  Тевлика: 'Tevlika',
  'Меч и посох, скрещённые на брелоке. Один призыв конуса.': 'A sword and a staff crossed on a charm. One cone summons.',
  'Кервалит высшей пробы': 'Finest Kervalite',
  'Красный камень, которым в Байтре платят за смелость и за взрывы. Один набор в отряд.':
    'A red gem with which Baitre pays for courage and for explosions. One recruitment.',
  'Мефайквский ключ': 'Mefaiqua Key',
  'Синий ключ от комнаты ночного канала, где дверь появляется после полуночи. Билет на Шудре и Гразмуль.':
    "A blue key to the night channel's room, where the door appears after midnight. The ticket of Shudre and Grazmul.",
  'Бейдж Тромито': 'Tromito Badge',
  'Бейдж участника на синем шнурке. С ним пускают на главную сцену и в аллею художников. Фотография чужая, но похожа.':
    "A participant's badge on a blue lanyard. It admits to the main stage and the artists' alley. The photo is of somebody else, but close.",
  'Облигация Кайскин': 'Kaiskyn Bond',
  'Редкая валюта Зебрер: за пройденные миры, открытые Пути и очки забега. Принимается в Магазине Кайскин.':
    "Zebrer's rare currency: for cleared worlds, opened Paths and run points. Accepted in Kaiskyn's Shop.",
  'Наложитель (спецзаказ)': 'Superimposer (Special Order)',
  'Прибор, который Кайскин сделала от скуки. Поднимает наложение любого конуса из её магазина на 1.':
    'A device that Kaiskyn made out of boredom. Raises the superimposition of any cone from her shop by 1.',
  'Магазин Кайскин.': "Kaiskyn's Shop.",
  'Банка с закатом внутри. Восстанавливает 60 энергии освоения.': 'A jar with a sunset inside. Restores 60 Exploration Power.',
  'Буфет Хидрескан, награды проводника.': "Hidreskan's Buffet, the conductor's rewards.",
  'Топливный купон': 'Fuel Voucher',
  'Вместе с энергией сразу даёт материалы чашелистов и Паговай: по купону за каждые 10 энергии. Хранится не больше 1000.':
    'Together with power it yields the materials of Chashelists and Pagovai at once: one voucher for every 10 power. 1000 held at most.',
  'Тратится в окне испытания.': 'Spent in the trial window.',
  'Слёзы мечтаний': 'Tears of Daydreams',
  'Сиреневая капля о том, чего ещё нет. Заменяет недостающие материалы Путей в Следах.':
    'A lilac drop about something that is not there yet. Stands in for missing Path materials in Traces.',
  'Тратится на Следы героев.': "Spent on the heroes' Traces.",
  'Контракты «Снабжения», режимы тестового вагона.': 'Contracts in Supplies, the modes of the test car.',
  'Обломки Реликвии': 'Relic Remains',
  'То, что остаётся от расщеплённых реликвий: 100 дают в синтезе реликвию выбранного набора и места, 800 дают смолу.':
    'What is left of split relics: in synthesis 100 give a relic of a chosen set and slot, 800 give a resin.',
  'Тратится в Синтезе.': 'Spent in Synthesis.',
  'Вельдрисная смола': 'Veldris Resin',
  'Застывает за тот миг, пока вы решаете. Позволяет выбрать основную характеристику создаваемой реликвии.':
    'It sets in the moment while you decide. Lets you choose the main stat of a crafted relic.',
  '800 обломков в синтезе, лавка Делот.': "800 remains in synthesis, Delot's shop.",
  'Сияющий отсвет': 'Radiant Reflection',
  'Взгляд, который кто-то бросил на перрон и не забрал. Делот меняет его на световые конусы.':
    'A look that somebody cast back at a platform and never took along. Delot trades it for Light Cones.',
  'Тратится в лавке Делот.': "Spent in Delot's shop.",
  'Этапы Делот, Гриплут, Фахат.': 'Stages of Delot, Griplut, Fahat.',
  'Нефритовое перо': 'Jade Feather',
  'Им записывали огни Делот, пока не научились помнить. Принимается в лавке «Шутки сбываются».':
    "Delot's lights were written down with it, before anybody learned to remember. Accepted in the shop Jokes Come True.",
  'Огни Делот и Гриплут.': 'Lights of Delot and Griplut.',
})
