// Pugrigre's hand reaches out and comes back with it does not know what.
import type { Look } from '../../art/people/look.ts'
import { SERIF } from '../../art/stage.ts'
import { inLang } from '../../core/language.ts'
import * as Kit from '../intros/kit.ts'

const { eIn, eOut, lerp, rgba, seg } = Kit
const MINT = '#c8ffd8'
const MOSS = '#0a3a1a'

/** The beat `k` seconds after it began; it lasts 0.8. */
export function stealBeat(S: Kit.CineStage, look: Look, k: number): void {
  const { g, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#04140a'],
    [0.5, MOSS],
    [1, '#04140a'],
  ])
  Kit.speedLines(g, T, 180, 130, 40, MINT, 0.6, 20)
  S.bust(look, 64, 246, 150, { v: { mouth: 'open' } })
  if (k < 0.6) Kit.stealHand(g, 190, 130, lerp(1.5, 5, eIn(k / 0.5)), 1 - seg(k, 0.45, 0.6))
  const burst = seg(k, 0.45, 0.8)
  if (burst > 0) {
    Kit.addGlow(g, 190, 130, 30 + 90 * burst, '#ffffff', 0.9 * (1 - burst))
    Kit.ring(g, rgba(MINT, 1 - burst), 2, 190, 130, 10 + 120 * burst)
    Kit.placed(g, 190, 130, 8 * T, 0.6 + burst, () => {
      Kit.ell(g, '#ffffff', 0, 0, 12, 12)
      Kit.lettering(g, '?', 0, 6, `bold 16px ${SERIF}`, MOSS)
    })
  }
  const a = eOut(seg(k, 0.1, 0.35))
  const title = inLang('КРАЖА!')
  Kit.lettering(g, title, 182, 64, `bold 30px ${SERIF}`, rgba('#062010', a))
  Kit.lettering(g, title, 180, 62, `bold 30px ${SERIF}`, rgba(MINT, a))
}
