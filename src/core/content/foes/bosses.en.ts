// The English of bosses.ts.
import { addEnDict } from '../../english/record.ts'

// Keys are compared exactly, and several here differ by very little. «ПРОТОКОЛ ПОДАВЛЕНИЯ» and
// «Протокол подавления!» are two entries, told apart by case and the exclamation mark; «Лезвия из
// календаря» and «Лезвие из календаря» differ by one letter, plural against singular. The robot's
// moves keep their capitals in both languages. Idioms are translated by sense: «Красная строка» is
// the indented line that opens a paragraph, which keeps the writing theme of the Great Full Stop,
// and «Красный день» is a holiday in the calendar. Names such as Trikeshal, Trirasom and Xevora
// recur inside warnings, so a new spelling has to reach those lines too.
addEnDict({
  'Большая Точка': 'The Great Full Stop',
  'Лапа на полуслове': 'Paw in Mid-Word',
  Антиматерия: 'Antimatter',
  'Большая Точка набирает антиматерию! Пробейте её раньше залпа.':
    'The Great Full Stop is taking in antimatter! Break it before the volley.',
  'Залп антиматерией': 'Antimatter Volley',
  'Красная строка': 'New Paragraph',
  'Конец абзаца': 'End of the Paragraph',
  'Большая Точка выбирает, где закончить! Пробейте её.': 'The Great Full Stop chooses where to end! Break it.',
  'Поставить точку': 'Full Stop',
  'Самый большой зверь Вома. После неё никто ничего не дописывает.':
    'The biggest beast of the Voma. Nobody adds a word after it.',
  'Рукавицей, но легонько': 'Mitten, Gently',
  'Стена идёт гулять': 'The Wall Takes a Walk',
  'По колено в снегу': 'Knee-Deep in Snow',
  'Застегнуть шинель': 'Button the Greatcoat',
  'Трикешал застёгивается на все пуговицы!': 'Trikeshal does up every button!',
  'Прыжок через сугроб': 'Leap over the Snowdrift',
  'Трикешал берёт разбег! Шапки держите крепче.': 'Trikeshal takes a run-up! Hold on to your hats.',
  'Приземлиться щитом': 'Land Shield First',
  'Капитан Типлажу. Сначала спрашивает, тепло ли вам, потом становится стеной.':
    'Captain of the Thyplazhu. First he asks whether you are warm, then he becomes a wall.',
  'Многоуважаемая пуля': 'Most Honoured Bullet',
  'Прошу внимания': 'Your Attention, Please',
  'Достопочтенный взвод': 'The Right Honourable Platoon',
  Огонь: 'Fire',
  Подавление: 'Suppression',
  'Командир стражи Мабрески. Чем длиннее обращение, тем точнее выстрел.':
    'Commander of the guard of Mabreska. The longer the form of address, the truer the shot.',
  'ОБЪЕКТ ОТОДВИНУТ': 'OBJECT MOVED ASIDE',
  'ВЫЗОВ РОДСТВЕННИКОВ': 'CALLING RELATIVES',
  ОСМОТР: 'EXAMINATION',
  'ОБЪЕКТ ВЫБРАН. НЕ ШЕВЕЛИТЕСЬ.': 'OBJECT SELECTED. DO NOT MOVE.',
  'ЗАКЛЮЧЕНИЕ ОСМОТРА': 'EXAMINATION RESULT',
  'ПРОТОКОЛ ПОДАВЛЕНИЯ': 'SUPPRESSION PROTOCOL',
  'Протокол подавления!': 'Suppression protocol!',
  'Робот-страж, который растит ребёнка. На всё остальное у него есть протокол.':
    'A guardian robot who is bringing up a child. For everything else he has a protocol.',
  'Эхо Трирасом': 'Echo of Trirasom',
  'След на льду': 'Footprint on Ice',
  'Вечер за вечером': 'Evening after Evening',
  Вьюга: 'Snowstorm',
  'Холодный приговор': 'Cold Sentence',
  'Лёд запомнил, как она поднималась на холм. Всегда один и тот же вечер.':
    'The ice remembers how she climbed the hill. It is always the same evening.',
  'Ледяное копьё': 'Ice Spear',
  'Снег до завтра': 'Snow until Tomorrow',
  'Лезвия из календаря': 'Blades from the Calendar',
  'Трирасом поднимает фонарь!': 'Trirasom raises her lantern!',
  'Хранительница календаря. Каждый вечер просила для города ещё одно завтра.':
    'Keeper of the calendar. Every evening she asked for one more tomorrow for the city.',
  'Стрелка часов': 'Hand of the Clock',
  'Последний лист': 'The Last Leaf',
  'Ксевора срывает последний лист! Пробейте её.': 'Xevora tears off the last leaf! Break her.',
  'Праздника не будет': 'There Will Be No Feast',
  'Шёпот Бамоса': 'Whisper of Bamos',
  'То, что осколок Бамоса делает из человека, когда просить больше не о чем.':
    'What a splinter of Bamos makes of a person who has nothing left to ask for.',
  'Лезвие из календаря': 'Blade from the Calendar',
  'Красный день': 'Red-Letter Day',
  'Оторванный лист, который замёрз на лету. Край острый, число стёрлось.':
    'A torn leaf that froze in flight. The edge is sharp, the date is gone.',
})
