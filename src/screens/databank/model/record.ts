// The databank's record in the state, and how it is brought up to date. Marks are only ever added.
import { CONES } from '../../../core/content/cones.ts'
import type { Game } from '../../../world/game.ts'
import type { BankRecord } from '../../../world/state.ts'

export type WholeRecord = Required<BankRecord>

const TRAIN = ['express_intro']
const HAVEN = ['lf_haven_in', 'lf_haven_talk', 'lf_seat_done', 'lf_done']
const SANCTUM = ['lf_sanctum_in', 'lf_seat_done', 'lf_done']
const ALCHEMY = ['lf_alch_in', 'lf_q8_done', 'lf_done']
const SCALES = ['lf_scale_in', 'lf_q10_done', 'lf_done']

/** Documents that come to the shelf with the story: as soon as any of their flags is set. */
export const AUTO_DOC_FLAGS: Readonly<Record<string, readonly string[]>> = {
  exp_veklaith_notes: TRAIN,
  exp_rules: TRAIN,
  exp_coffee: TRAIN,
  lf_cargo1: ['lf_arrived', 'lf_cloud_in'],
  lf_cargo2: ['lf_arrived', 'lf_cloud_in'],
  lf_guide_haven: HAVEN,
  lf_tea_menu: HAVEN,
  lf_quintet1: SANCTUM,
  lf_huzhyzu_edict: SANCTUM,
  lf_celestial_jade: SANCTUM,
  lf_sanctus_note1: SANCTUM,
  lf_bigar_note: ['lf_seat_done'],
  lf_div_report: ['lf_div_in', 'lf_q4_done', 'lf_done'],
  lf_artisan_log: ['lf_art_in', 'lf_q6_done', 'lf_done'],
  lf_alley_charter: SANCTUM,
  lf_sanctus_note2: ALCHEMY,
  lf_vresole_scroll1: ALCHEMY,
  lf_vresole_scroll2: SCALES,
  lf_quintet2: SCALES,
  lf_scale_inscription: SCALES,
  lf_undestroyed: ['lf_glaho', 'lf_done'],
  ax_guild_code: TRAIN,
  ax_wiz_journal: TRAIN,
  s6_hollow_protocol: TRAIN,
  saihy_midnight_note: TRAIN,
  tromito_pamphlet: TRAIN,
}

export const pieceKey = ({ set, slot }: { set: string; slot: string }): string => `${set}:${slot}`

/** Without a game, an empty record that belongs to nobody. */
export function ensureBank(game?: Game): WholeRecord {
  const bank: BankRecord = game?.state.bank ?? { enemies: {}, fusions: [] }
  bank.seen ??= {}
  bank.cones ??= {}
  bank.relics ??= {}
  bank.booksSeen ??= {}
  return bank as WholeRecord
}

/** Notes what the bag holds, and collects the documents that the story has brought. */
export function sync(game?: Game): WholeRecord {
  const bank = ensureBank(game)
  if (!game) return bank
  const { inv, flags, map } = game.state
  for (const { id } of inv.cones) if (CONES[id]) bank.cones[id] = true
  for (const relic of inv.relics) bank.relics[pieceKey(relic)] = true
  if (inv.items.lf_undestroyed > 0) flags.doc_lf_undestroyed = true
  if (map.startsWith('lf_')) Object.assign(flags, { doc_lf_cargo1: true, doc_lf_cargo2: true })
  for (const [doc, any] of Object.entries(AUTO_DOC_FLAGS)) if (any.some((flag) => flags[flag])) flags[`doc_${doc}`] = true
  return bank
}
