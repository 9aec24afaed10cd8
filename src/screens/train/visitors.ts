// The two heroes who sit in the parlour car today, and what they have to say.
import { CHARS } from '../../core/content/heroes.ts'
import { wrap } from '../../core/extend.ts'
import { labOnly } from '../../core/lab.ts'
import { inLang } from '../../core/language.ts'
import { npcShown } from '../../world/field/obstacles.ts'
import { Game } from '../../world/game.ts'
import { say } from '../../world/scenes/reporting.ts'
import { MAPS } from '../../world/tables.ts'
import { INFO } from '../roster/dossiers/info.ts'
import { infoLock } from '../roster/dossiers/locks.ts'

const CREW = ['grobrax', 'grobrax_p', 'dashas', 'veklaith', 'quainyk', 'lablun']

/** The titles of the voice lines that suit a visit. */
const VISIT_LINES = [
  'Приветствие',
  'Хобби',
  'Огорчения',
  'Сокровенное',
  'Ожидание',
  'Об экспрессе',
  'О Redezudi zezevira',
  'О поезде',
  'О Хидрескан',
  'На привале',
  'Совет',
]

const NOTHING_TO_SAY = 'Хорошо у вас тут. Можно я посижу ещё немного?'

const DAY = 86_400_000
/** Visitors change at four in the morning UTC, so that a train shows the same ones to its guests from anywhere. */
const DAY_SHIFT = 4 * 3_600_000

const modulo = (value: number, n: number): number => ((value % n) + n) % n

export function visitLines(game: Game, key: string): string[] {
  // The dossiers stand in the current language.
  const titles = VISIT_LINES.map(inLang)
  const voice = INFO[key]?.voice ?? []
  return voice.flatMap((line) => ('t' in line && titles.includes(line.t) && !infoLock(game, key, line.need) ? line.text : []))
}

export function visitorTalk(game: Game, key: string): void {
  const lines = visitLines(game, key)
  say(game, `${key}=${CHARS[key]?.name ?? key}`, lines.length ? game.rng.pick(lines) : inLang(NOTHING_TO_SAY))
}

/** The story has a place in the parlour car for the hero now. */
const isThere = (game: Game, key: string): boolean =>
  Object.values(MAPS.express.marks ?? {}).some((mark) => mark.type === 'npc' && mark.who === key && npcShown(game, mark))

/** Two different heroes, as far as the roster has any to spare. */
export function visitors(game: Game): string[] {
  const { roster, party } = game.state
  const pool = Object.keys(roster)
    .filter((key) => CHARS[key] && !labOnly(key) && !CREW.includes(key) && !party.includes(key) && !isThere(game, key))
    .sort()
  const n = pool.length
  if (n < 2) return pool
  const day = Math.floor((game.now() - DAY_SHIFT) / DAY)
  const first = modulo(day, n)
  return [pool[first], pool[(first + 1 + modulo(day * 7, n - 1)) % n]]
}

wrap(
  Game,
  'visitorAt',
  () =>
    function (seat) {
      return visitors(this)[seat] ?? null
    },
)

wrap(
  Game,
  'talkTo',
  (previous) =>
    function (npc) {
      if (npc.def.visit) visitorTalk(this, npc.def.who ?? '')
      else previous.call(this, npc)
    },
)
