// Kaiskyn: the true one looks on from above while her doll spins in a ring of ice.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, eOut, lerp, seg } = Kit

function spinTheDoll(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0, 0.6))
  const flung = eIn(seg(t, 1, 1.35))
  const [rx, ry] = [lerp(110, 330, flung), lerp(30, 120, flung)]
  const crystals = (near: boolean): void => {
    for (let i = 0; i < 12; i++) {
      const angle = 4 * T + (Math.PI * i) / 6
      const dy = ry * Math.sin(angle)
      if (dy > 0 === near) Kit.crystal(g, 160 + rx * Math.cos(angle), 156 + dy, 22 + 5 * Math.sin(angle), -Math.PI / 2, risen)
    }
  }

  Kit.skyOf(g, '#120a1e', '#2a1a3a')
  S.bust(P.look, 160, lerp(440, 212, risen), 230, { tint: '#8c5ccc', ta: 0.5, a: 0.6 })
  crystals(false)
  S.fig(P.look, 160, 214, { flip: Math.floor(10 * t) % 2 === 1 })
  crystals(true)
  Kit.flare(S, '#c8f0ff', 0.4, 1.02, 1.35)
}

Kit.addFilms('kaiskyn', {
  ult: {
    line: 'Даю одно слово: брысь.',
    side: 'r',
    d: 1.4,
    sfx: [
      [0.15, 'glint'],
      [0.6, 'whoosh'],
      [1.02, 'break'],
    ],
    act: spinTheDoll,
  },
})
