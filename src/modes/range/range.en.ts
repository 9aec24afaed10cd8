// The English of the training range.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict, addEnFallbacks, addEnPatterns } from '../../core/english/record.ts'
import { tr } from '../../core/english/translate.ts'

// Each key is the Russian text exactly as the code holds it, with its punctuation, quotes and
// braces. The remarks in QUIPS and TIPS and the words that originOf passes to inLang are looked up
// this way, so a Russian line that is reworded there must be reworded here too, or it no longer
// finds its entry. Alternatives such as {пробовал|пробовала} belong to the key, while the English
// needs no such choice and leaves them out. Numbered slots like {0} and {1} must stand on both
// sides, for they carry the numbers into the sentence. The one remark already written in English
// has no entry.
addEnDict({
  // The hostess.
  'Ноль урона. Кнопки нажимать {пробовал|пробовала}?': 'Zero DMG. Did you try pressing buttons?',
  'С такими галочками легко. В сравнение не пишу.': 'Easy, with those boxes ticked. Not going on the board.',
  'Список изменений: были враги. Исправлено.': 'Patch notes: enemies existed. Fixed.',
  'Рекорд всё ещё мой. Но я обернулась.': 'The high score is still mine. But I did look behind me.',
  'Чистый заход. У меня даже жвачка не лопнула.': "Clean run. My gum didn't even pop.",
  'Враг вышел из игры. Победа засчитана, овация нет.': 'Enemy has left the game. It counts as a win, not as a show.',
  'Опять соперник отключился. Хоть ты не выходи.': "Another opponent logged out. Don't you start.",
  'Найдена ошибка: команда легла раньше врагов.': 'Bug found: the party lies down before the enemies do.',
  'Откат к прошлой версии. В прошлой версии вы ещё стояли.':
    'Rolling back to the last version. In the last version you were upright.',
  'Время вышло. Враги остались, им тут понравилось.': 'Time is up. The enemies are staying, they like it here.',
  'Циклы кончились. Остальной урон обещают в следующем патче.': 'Out of cycles. The rest of the DMG ships with the next patch.',
  'Выход без сохранения. Я никому не скажу, только в журнал.': "You quit without saving. I'll tell nobody but the log.",
  'Смело. На таких уровнях даже я включаю читы.': 'Bold. At those levels even I turn cheats on.',
  'Манекен стоит и терпит. Всё его резюме.': "The dummy stands there and takes it. That's the whole résumé.",
  'Столько здоровья до утра не снять. Поставь предел циклов.': 'That much HP will last till morning. Set a cycle limit.',
  'Атака ноль, а по единичке всё равно снимает. Принципиальный.': 'Zero ATK, and it still nips you for 1. On principle.',

  // The set-up.
  Обычные: 'Normal',
  'Враг ушёл сам': 'Enemy Left',
  'Предел циклов': 'Cycle Limit',
  Прервано: 'Cancelled',
  Станция: 'Station',
  'Станция, ангар': 'Station Hangar',
  'Снежные поля': 'Snowfields',
  Шахта: 'Mine',
  'Луг Байтре': 'Baitre Meadow',
  Порядок: 'Order',
  Кашторн: 'Kashtorn',
  'Как в сохранении': 'As Saved',
  'HP команды': 'Party HP',
  Техники: 'Techniques',
  'Первый ход': 'First Move',
  'Удар первым': 'Party Strikes',
  'Засада врага': 'Ambushed',
  Автобой: 'Auto-Battle',
  'Как в настройках': 'As in Settings',
  Фон: 'Backdrop',
  'Бессмертная команда': 'Immortal Party',
  'Герои не падают ниже 1 HP, поэтому и таланты воскрешения не срабатывают.':
    'Heroes never drop below 1 HP, so no reviving talent triggers either.',
  'Очки навыка': 'Skill Points',
  'Бесконечные очки навыка': 'Endless Skill Points',
  'Каждый ход, даже чужой, начинается с полным запасом очков навыка.':
    'Every turn, enemy turns included, begins with full Skill Points.',
  'Всегда полная энергия': 'Always Full Energy',
  'В начале каждого хода у живых героев снова полная энергия.': 'Every living hero has full Energy again as each turn begins.',
  'Намерения врагов': 'Enemy Intentions',
  'Видно следующий навык каждого врага, а кто выбирает навыки наугад, выберет не то, что выбрал бы без хака.':
    "Every enemy's next skill is shown, and those who pick at random will pick otherwise than without the hack.",
  Базовая: 'Basic',
  'Доп. атаки': 'Extra Attacks',
  Периодический: 'DoT',
  Прочее: 'Other',
  Правка: 'Edit',
  'Обычные бои': 'Normal Battles',
  Пусто: 'Empty',
  Манекен: 'Dummy',
  'Как в игре': 'As in the Game',
  Только: 'Only',
  'С шага {0}': 'From step {0}',
  '2-я форма': 'form 2',
  клон: 'clone',
  Призывы: 'Summons',
  Побег: 'Escape',
  'Срок жизни': 'Lifespan',
  Снят: 'Off',
  'Как в сюжете': 'As in the Story',

  // A running battle.
  'Правка: снова в строю': 'Edit: back on their feet',

  // The catalog.
  'Сюжетный бой': 'Story battle',
  'Только как призыв': 'Only when summoned',
  'Только в Сискайм': 'Only in Siskaim',
  'Сюжетный конец на {0} HP убран': 'No story ending at {0} HP',
  'Сюжетные герои убраны, отряд ваш': 'No story heroes, the party is yours',
  'Клетка Зибек убрана': "Without Zibek's cage",
  'Сюжетная сила врагов ×{0} убрана': 'Without the story strength of ×{0}',
  'Сюжетные HP врагов ×{0} и атака ×{1} убраны': 'Without the story HP of ×{0} and attack of ×{1}',
  'одна цель': 'one target',
  'цель и соседи': 'target and neighbours',
  все: 'all',
  'на себя': 'self',
  'захват цели': 'locks on',
  'приказ: атака +20%': 'order: ATK +20%',
  заряд: 'charges',
  призыв: 'summons',
  опустошение: 'havoc',
  заморозка: 'freeze',
  щит: 'shield',
  задержка: 'delay',
  'минус очко навыка': 'minus a Skill Point',
  лечение: 'heals',
  размножение: 'multiplies',
  проглатывает: 'swallows',
  соседи: 'neighbours',
  'по цели захвата': 'on the locked target',
  затем: 'then',
  'погибает сам': 'dies itself',
  'Случайно, чаще': 'Random, mostly',
  'В сюжете урон без Зибек не проходит. Здесь барьер снят, настройка в строке.':
    'In the story nothing gets through without Zibek. Here the barrier is off; its row can bring it back.',
  'Может взорваться сам.': 'May blow itself up.',
  'Вторая форма: в игре выходит второй волной Фахат. Смотрите вкладку «Встречи».':
    'Second form: in the game it comes as the second wave of a Fahat. See the tab "Encounters".',
  '«Опустошение» работает только рядом с врагом, который держит цель.':
    'Havoc only works beside an enemy that has locked on to somebody.',
  'Особые фазы работают только в Сискайм, здесь обычные навыки.':
    'Its special phases only work in Siskaim; here it uses plain skills.',
})

// This message is built around two changing parts, a name and its next skill, so a plain
// dictionary would need an entry for every pair. The slots {a} and {b} are named on both sides and
// must keep the same letters, or a part would have no place in the English sentence. The words
// between them, with the colon and the spaces, have to match the Russian message as it is put
// together elsewhere.
addEnPhrases({
  '{a}: следующий навык {b}': '{a}: next skill {b}',
})

// What a line-up is called.
addEnPatterns([
  [
    /^(.+) (\d+) ур\.(?: \+(\d+))?(?:, волн (\d+))?$/,
    (_, name, lvl, more, waves) => `${tr(name)} Lv. ${lvl}${more ? ` +${more}` : ''}${waves ? `, ${waves} waves` : ''}`,
    ' ур.',
  ],
])
// Translates two names joined by a plus, each by its own call of tr. The first group is greedy, so
// the split falls at the last ' + ': of 'A + B + C' the parts are 'A + B' and 'C'. The third
// member is a piece that every matching text contains, as ' ур.' is for the pattern above. A label
// with a level goes by that pattern: 'Манекен 80 ур. +2, волн 3' becomes 'Dummy Lv. 80 +2, 3
// waves'. Its '+2' has no space after the plus, so that part alone does not fit the split here.
addEnFallbacks([[/^(.+) \+ (.+)$/, (_, one, other) => `${tr(one)} + ${tr(other)}`, ' + ']])
