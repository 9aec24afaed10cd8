// How an entry of the draw log reads.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { inLang, t } from '../../core/language.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpLogEntry } from '../../world/state.ts'
import { portrait } from '../pages/kit.ts'

const rowOf = ({ kind, id }: WarpLogEntry): { name: string } | undefined => (kind === 'char' ? CHARS : CONES)[id]

export const warpName = (entry: WarpLogEntry): string => rowOf(entry)?.name ?? entry.id

/** In a square of 20 pixels. */
export function warpIcon(ui: UI, c: Context, entry: WarpLogEntry, x: number, y: number): void {
  if (!rowOf(entry)) return
  if (entry.kind === 'cone') Gfx.drawConeCard(c, entry.id, x + 2, y - 1, 16, 20, { info: false })
  else portrait(ui, c, entry.id, x, y, 20, RARITY[entry.rar])
}

function outcome({ kind, res, ghost }: WarpLogEntry): string {
  if (ghost) return 'Статист'
  if (kind === 'cone') return inLang('Конус')
  if (res === 'new') return t('Новый герой', 'New hero')
  if (res === 'eid') return inLang('Эйдолон +1')
  return res === 'max' ? inLang('Эйдолоны VI') : inLang('Герой')
}

export function warpNote(entry: WarpLogEntry): { text: string; col: string } {
  const { res, rar, glow, off } = entry
  const earned = rar > 3 ? t(`свет +${glow}`, `light +${glow}`) : t(`пепел +${glow}`, `embers +${glow}`)
  const missed = off && rar === 5
  const more = missed ? inLang('промах') : glow && earned
  return { text: more ? `${outcome(entry)} · ${more}` : outcome(entry), col: res === 'new' ? C.ok : missed ? C.pink : C.cyan }
}

export const warpPity = ({ pity }: WarpLogEntry): string => (pity ? String(pity) : '—')

export function warpWhen({ at }: WarpLogEntry): string {
  if (!at) return t('давно', 'long ago')
  const date = new Date(at)
  const [day, month, hours, minutes] = [date.getDate(), date.getMonth() + 1, date.getHours(), date.getMinutes()].map((n) =>
    String(n).padStart(2, '0'),
  )
  return `${t(`${day}.${month}`, `${month}/${day}`)} ${hours}:${minutes}`
}
