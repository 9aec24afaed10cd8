// What the chronicle says of a draw.
import { C } from '../../../../art/stage.ts'
import { bannerFields } from '../../../../world/draws/banner-state.ts'
import type { WarpLogEntry } from '../../../../world/state.ts'

const GUARANTEED = { text: 'Гарант 5★', col: '#ffd978' }
const LOST = { text: 'Проигрыш 50/50', col: '#ff9aa8' }
const WON = { text: 'Победа 50/50', col: '#9ef0b8' }

/** `log` has the newest draw first. A five-star was tossed for only where the banner can miss and the one before didn't. */
export function drawNote(log: readonly WarpLogEntry[], index: number): { text: string; col: string } {
  const { rar, kind, off, ban } = log[index]
  if (rar !== 5) return { text: kind === 'char' ? 'Персонаж' : 'Световой конус', col: C.cream }
  if (off) return LOST
  const before = log.find((entry, i) => i > index && entry.rar === 5 && entry.ban === ban)
  return bannerFields(ban ?? 'std').off && !before?.off ? WON : GUARANTEED
}
