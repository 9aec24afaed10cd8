// Bredipal's ultimate: a roar, and then some very neat needlework.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { BASELINE, lettering } from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, flare, lerp, seg } = Kit

const CUT = 0.65

function roar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Kit.skyOf(g, '#30080c', '#902818')
  for (let i = 0; i < 4 && t > 0.1; i++) {
    const k = (2.4 * T + i / 4) % 1
    Kit.shockRing(g, '#ff9050', 10 * (1 - k), 84, 160, 50 + 260 * k, 0.7 * (1 - k))
  }
  Kit.jolted(S, 0.1, 5, () => {
    S.bust(P.look, 84, BASELINE, 168, { v: Saihy.shouting(t, 0.1) })
    Kit.placed(g, 226, 122, -0.14, eased(t, 0.08, 0.22), () => {
      for (const [off, col] of [
        [3, '#30080c'],
        [0, '#ffe060'],
      ] as const)
        lettering(g, 'ТИХО!', off, 14 + off, 'bold 42px serif', col)
    })
  })
}

function needlework(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const sewn = seg(t, 0.8, 1.35)
  Saihy.atelier(g)
  Kit.flash(g, '#140a08', 0.35)
  const blow = Kit.eIn(seg(t, 1.22, 1.35))
  Kit.jolted(S, 1.35, 4, () => {
    const sewnDown = Saihy.victims(S, P, 274, 206, 0.9, 1.1, 1.35)
    const { x, y, s } = sewnDown
    // The fist with the lightning goes back while the needle works, and then out.
    const swing = 0.6 * eased(t, 0.85, 1.15) - 1.1 * blow
    Saihy.double(S, 'baibli', 120 + 36 * blow, 172, eased(t, CUT - 0.1, 0.85), { swing })
    Kit.burstOn(S, 'phys', sewnDown, 1.35)
    const him = { s: Saihy.WHOLE.s, pose: t < 0.78 ? 'raise' : t < 1.38 ? 'reach' : 'guard' } as const
    const hand = Saihy.whole(S, P, 44, { ...him, v: t > 1.4 ? { closed: true, blush: true } : undefined })
    if (t > 1.35) return
    // Whoever is sewn down holds still.
    const [left, right] = [x - 0.34 * s, x + 0.34 * s]
    for (const [i, share] of [0.62, 0.3].entries()) {
      const k = seg(sewn, 0.5 * i, 0.5 + 0.5 * i)
      const row = y - share * s
      Saihy.seam(g, row, k, [left, right - 60])
      if (k > 0 && k < 1) Kit.slack(g, '#ffd850', 1.5, hand, { x: 150, y: row + 30 }, { x: lerp(left, right, k), y: row })
    }
  })
  if (t > 1.35) Saihy.bunny(g, 118, 62 - 30 * (1 - eased(t, 1.35, 1.55)), 1.6)
  flare(S, '#fff0b0', 0.6, 1.35, 1.45)
}

Kit.addFilms('bredipal', {
  ult: {
    line: '...Простите. Тут надо ровненько.',
    side: 'r',
    d: 1.8,
    sfx: [
      [0.1, 'rumble'],
      [CUT, 'ult'],
      [0.9, 'hit'],
      [1.1, 'hit'],
      [1.35, 'crit'],
    ],
    act: (S, P) => (S.t < CUT ? roar(S, P) : needlework(S, P)),
  },
})
