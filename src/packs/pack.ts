// How a character pack joins the game.
//
// A pack is one folder, and each of its heroes a folder in it:
//
//   fives/rules.ts                names what needs no page, in its order
//   fives/index.ts                names what is seen
//   fives/pack.ts                 the pack's record, handed to `addPack`
//   fives/nemok/row.ts            her row, traces and eidolons     (row.en.ts: their English)
//   fives/nemok/rules.ts          her numbers, fields, moments and effects
//   fives/nemok/overlay.ts        what the battle screen and its details show of them
//
// Cones and banners are rows of the game's own tables. A banner is offered once its star has joined.
import { offerHeroes } from '../core/content/banners.ts'
import { FUSIONS, type FusionDef } from '../core/content/fusions.ts'
import { CHARS, type CharDef } from '../core/content/heroes.ts'
import { MAIL, type MailDef } from '../core/content/mail.ts'
import { SPEAKERS, type SpeakerDef } from '../core/content/speakers.ts'
import { TRACES, type TraceDef } from '../core/content/traces.ts'
import { labPut } from '../core/lab.ts'

export interface PackDef {
  /** The heroes, in the order of every character list. */
  KITS: Record<string, CharDef>
  TRACES: Record<string, TraceDef>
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
export function addPack<Pack extends PackDef>(pack: Pack): Pack & { IDS: string[] } {
  addRows(CHARS, pack.KITS)
  addRows(TRACES, pack.TRACES)
  addRows(FUSIONS, pack.FUSIONS)
  addRows(SPEAKERS, pack.SPEAKERS)
  if (pack.MAIL) MAIL.push(pack.MAIL)
  offerHeroes()
  return { ...pack, IDS: Object.keys(pack.KITS) }
}
