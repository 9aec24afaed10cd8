// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the Russian strings of the counter, the help, the films and the debug page, so a
// new wording there needs a new key here. Letter case counts, which is why the titles in capitals
// have entries of their own. Entries with a number stand for texts built at run time: 'Юмор +1'
// belongs to the number that floats up when humour is gained, and 'Юмор 1 → Настоящий хит +1' to
// the last line of the result card.
addEnDict({
  'Юмор общий на весь отряд. Его приносят способности Пугригре и любая неудача в бою, своя или чужая: промах, провал, непрошедший эффект.':
    "The whole party shares its Humour. It comes from Pugrigre's abilities and from any mishap in battle, yours or theirs: a miss, a failure, a resisted effect.",
  'Плолок и Миг Плолок': 'Plolok and His Moment',
  'Пока есть Юмор, в очереди ходов стоит Плолок. В его ход, Миг Плолок, герои Пути применяют навык Глайклор: чем больше Юмора, тем сильнее удар.':
    "While there is Humour, Plolok waits in the turn order. In his turn, Plolok's Moment, the heroes of the Path use their Glaiklor skill: the more Humour, the harder the blow.",
  'После Мига весь Юмор становится Настоящим хитом каждого героя Пути на два его хода. Пока хит держится, «Кража», «Связывание» и абсолютная техника Пугригре добавляют урон Глайклор.':
    "After the Moment, all Humour becomes a True Hit for each hero of the Path, for two of their turns. While it lasts, Pugrigre's stealing, binding and ultimate add Glaiklor DMG.",
  'Юмор 1 → Настоящий хит +1': 'Humour 1 → True Hit +1',
  'Усиливает урон в Миг Плолок.': "Raises the DMG of Plolok's Moment.",
  'Способности героя добавляют урон Глайклор.': "The hero's abilities add Glaiklor DMG.",
  'Путь Глайклор · 1/3': 'Glaiklor Path · 1/3',
  'Подряд 1 / 3': 'In a row 1 / 3',
  юмор: 'humour',
  'Юмор 1': 'Humour 1',
  'Юмор +1': 'Humour +1',
  'Хит 1': 'Hit 1',
  'Хит +1': 'Hit +1',
  'Настоящий хит +1': 'True Hit +1',
  ХА: 'HA',
  'МИГ ПЛОЛОК': "PLOLOK'S MOMENT",
  'Миг Плолок целиком': "The whole of Plolok's Moment",
  'ДА БУДЕТ СМЕХ': 'LET THERE BE LAUGHTER',
  Сценка: 'Skit',
  цепочка: 'chain',
  'цепочка из трёх сценок': 'a chain of three skits',
  'Сценка не идёт в бой и не меняет сохранение.': 'A skit enters no battle and changes no save.',
  'Сценка закончилась.': 'The skit is over.',
})

// The second line of the debug page's notes, where both the humour and its factor change: at
// humour 240, {a} is 240 and {b} is ×3,50. The text around the places must stay the same as in
// debugPlolokNotes, down to the full stop.
addEnPhrases({ 'Юмор {a}: урон Мига {b}.': 'Humour {a}: Moment DMG {b}.' })
