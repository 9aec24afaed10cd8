// How a character pack joins the game.
//
// A pack is one folder, and each of its heroes a folder in it:
//
//   fives/rules.ts                names what needs no page, in its order
//   fives/index.ts                names what is seen
//   fives/pack.ts                 the pack's record, handed to `addPack`
//   fives/nemok/row.ts            her row, traces and eidolons, what she grows with and her relics     (row.en.ts: their English)
//   fives/nemok/rules.ts          her numbers, fields, moments and effects
//   fives/nemok/overlay.ts        what the battle screen and its details show of them
//
// A hero's films and pictures stand in its folder too, each with its English beside it and both named in the pack's `index.ts`.
// Every file puts its own row into the game's table, and no player knows of packs. The head of each table's folder tells the rest.
//
//   fives/nemok/ultimate.ts       handed on by fives/films.ts      cine/cut-ins/index.ts       look: strip/ult.nemok
//   fives/nemok/skill.ts          the same                         cine/cut-ins/index.ts       look: strip/skill.nemok
//   fives/nemok/entrance.ts       `addEntrance('nemok', …)`        draws/intros/index.ts       look: entrance/nemok
//   fives/nemok/picture.ts        `addScene('nemok', …)`           screens/eidolons/index.ts   look: pictures/nemok
//   fives/nemok/backdrop.ts       a row of `BACKDROPS`             draws/pages/event-looks.ts; the lab's: draws/lab/backdrop.ts
//   fives/scenes/combos.ts        `addFusionFilm('f_guard', …)`    cine/cut-ins/index.ts       look: strip/fusion.f_guard
//   fives/scenes/props.ts         the sets and props that several of them share, and that other packs may import
//   fives/cone-art.ts             the pictures of the pack's cones
//
// `scene-kit.ts` has `addEntrance`, and `intro5`, which makes a five-star's entrance of its set. A later row replaces an earlier
// one of the same id, a hidden hero's rows stay out of lists by themselves, and lines are translated as they are drawn.
//
// Cones and banners are rows of the game's own tables. A banner is offered once its star has joined.
import { offerHeroes } from '../core/content/banners.ts'
import { FUSIONS, type FusionDef } from '../core/content/fusions.ts'
import { CHARS, type CharDef } from '../core/content/heroes.ts'
import { MAIL, type MailDef } from '../core/content/mail.ts'
import { SPEAKERS, type SpeakerDef } from '../core/content/speakers.ts'
import { TRACES, type TraceDef } from '../core/content/traces.ts'
import { labPut } from '../core/lab.ts'

export interface PackDef<Id extends string> {
  /** The heroes, in the order of every character list. */
  KITS: Record<Id, CharDef>
  TRACES: Record<NoInfer<Id>, TraceDef>
  FUSIONS?: Record<string, FusionDef>
  SPEAKERS?: Record<string, SpeakerDef>
  /** The letter that announces the pack. */
  MAIL?: MailDef
}

function addRows<T>(table: Record<string, T>, rows: Record<string, T> = {}): void {
  for (const [id, row] of Object.entries(rows)) {
    if (Object.hasOwn(table, id)) throw new Error(`${id} exists already`)
    labPut(table, id, row)
  }
}

/** Adds a pack's rows to the game's tables. Those of the hidden heroes stay out of lists. */
export function addPack<Id extends string>(pack: PackDef<Id>): PackDef<Id> & { IDS: string[] } {
  addRows(CHARS, pack.KITS)
  addRows(TRACES, pack.TRACES)
  addRows(FUSIONS, pack.FUSIONS)
  addRows(SPEAKERS, pack.SPEAKERS)
  if (pack.MAIL) MAIL.push(pack.MAIL)
  offerHeroes()
  return { ...pack, IDS: Object.keys(pack.KITS) }
}
