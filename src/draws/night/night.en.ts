// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

// The Russian text itself is the key, as in `inLang('Туман')`, so a key has to match its source
// letter for letter, punctuation included. Whoever rewords a line in mefaiqua.ts must change the
// key here as well, or the two no longer meet. Texts written with `t(...)` carry their English
// beside them and need no entry. Card names that take an article begin with "The " exactly, since
// `tarotCard` cuts that prefix off on cards narrower than 100.
addEnDict({
  Туман: 'Fog',
  Шут: 'The Fool',
  Император: 'The Emperor',
  Влюблённые: 'The Lovers',
  'Колесо фортуны': 'Wheel of Fortune',
  Умеренность: 'Temperance',
  Маг: 'The Magician',
  Солнце: 'The Sun',
  'В полночь выключенный экран что-то показывает, и заметьте, друг мой: без абонентской платы.':
    'At midnight a switched-off screen shows something, and mark this, my friend: with no licence fee.',
  'Экран в салоне поезда ловит ночной канал и раз в день выдаёт ключ, всего 10.':
    "The screen in the train's parlour picks up the night channel and gives a key once a day, 10 in all.",
  'Выключенный экран ловит ночной канал. Сквозь жёлтые помехи виден силуэт, из экрана выпадает ключ.':
    'The switched-off screen picks up the night channel. A silhouette shows through yellow static, and a key falls out of the screen.',
  'Экран выключен, но по нему идёт жёлтая рябь. В углу проступает надпись: «Шудре».':
    'The screen is off, yet a yellow ripple runs across it. A word surfaces in the corner: "Shudre".',
  'Силуэт с длинным носом машет сквозь помехи белой перчаткой. Из экрана со стуком выпадает синий ключ.':
    'A long-nosed silhouette waves a white glove through the static. A blue key drops out of the screen with a thud.',
  'Хидрескан слышал стук! После отбоя аппаратуру не трогают. Она тоже спит, у неё и так один канал.':
    'Hidreskan heard a thud! No touching the equipment after lights-out. It needs its sleep, it only has the one channel.',
  '(Он смотрит прямо на экран и, кажется, видит только пыль.)':
    '(He is looking straight at the screen and seems to see nothing but dust.)',
  'Я вхожу по собственной воле и принимаю на себя всю ответственность за свой выбор.':
    'I enter of my own free will and take upon myself full responsibility for my choice.',
  'ПРОГНОЗ · САЙХИ': 'FORECAST · SAIHY',
  Жрица: 'The Priestess',
  Императрица: 'The Empress',
  Иерофант: 'The Hierophant',
  Отшельник: 'The Hermit',
  Справедливость: 'Justice',
  Повешенный: 'The Hanged Man',
  Смерть: 'Death',
  Дьявол: 'The Devil',
  Звезда: 'Star',
  Суд: 'Judgement',
  Мир: 'World',
  КОНТРАКТ: 'CONTRACT',
  Подписать: 'Sign',
})
