// What is written for the night channel: the rumour that opens it, the scene on the train's screen, and the contract.
import { nightBanners } from '../../core/content/banners/night.ts'
import { ITEMS } from '../../core/content/items.ts'
import { RUMORS, type RumorDef } from '../../core/content/rumors.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { SCRIPTS } from '../../world/tables.ts'
import { ARCANA, ARCANA_OF, arcanaName, arcanaOf, ROMAN } from './arcana.ts'

/**
 * The id doubles as the flag that `midnightReady` looks for before the screen gives anything. The
 * 10 in `effect` is plain text, while the limit itself is `TUNING.midnightKeys`, so a change to
 * one needs the other.
 */
const RUMOR: RumorDef = {
  id: 'rumor_midnight',
  who: 'queblik_mabreska',
  cost: 1200,
  title: 'Шудре',
  text: 'В полночь выключенный экран что-то показывает, и заметьте, друг мой: без абонентской платы.',
  effect: 'Экран в салоне поезда ловит ночной канал и раз в день выдаёт ключ, всего 10.',
}
// This happens on import, so the rumour is in the list only once this module has been loaded.
RUMORS.push(RUMOR)

// The key is given before the 'mid_seen' test, so a repeat viewing pays too and skips just the
// last two lines. The scene does not check whether a key is due; the branch in `exp_broadcast`
// does that before it comes here.
SCRIPTS.mid_channel = [
  { recap: 'Шудре', text: 'Выключенный экран ловит ночной канал. Сквозь жёлтые помехи виден силуэт, из экрана выпадает ключ.' },
  '|Экран выключен, но по нему идёт жёлтая рябь. В углу проступает надпись: «Шудре».',
  '|Силуэт с длинным носом машет сквозь помехи белой перчаткой. Из экрана со стуком выпадает синий ключ.',
  { give: { midnight: true } },
  { if: 'mid_seen', jump: 'end' },
  { flag: 'mid_seen' },
  'hidreskan|Хидрескан слышал стук! После отбоя аппаратуру не трогают. Она тоже спит, у неё и так один канал.',
  '@|(Он смотрит прямо на экран и, кажется, видит только пыль.)',
  '#end',
]

// While a key waits, the channel plays in place of the train's own broadcast.
SCRIPTS.exp_broadcast = [
  { if: '%midnight', jump: 'mid_tv' },
  ...SCRIPTS.exp_broadcast,
  { end: true },
  '#mid_tv',
  { script: 'mid_channel' },
  { end: true },
]

/**
 * Other modules of the channel read their texts and ids from this one object, and it is also what
 * gets registered for English below.
 */
export const MEFAIQUA = {
  BANNERS: { mid: nightBanners.mid, comp: nightBanners.comp },
  ITEMS: { vkey: ITEMS.vkey },
  RUMOR,
  CONTRACT: 'Я вхожу по собственной воле и принимаю на себя всю ответственность за свой выбор.',
  ARCANA,
  ROMAN,
  ARCANA_OF,
  arcanaOf,
  arcanaName,
}
addEnTables({ MEFAIQUA })
