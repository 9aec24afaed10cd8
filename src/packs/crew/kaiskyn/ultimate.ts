// Kaiskyn: the true one looks on from above while her doll spins in a ring of ice.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, eIn, eOut, flare, lerp, lighter } = Kit
const { rgba, seg, shine, skyOf, sm } = Kit

function spinTheDoll(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0, 0.6))
  const flung = eIn(seg(t, 1, 1.35))
  const rx = lerp(110, 330, flung)
  const ry = lerp(30, 120, flung)
  const crystals = (near: boolean): void => {
    const from = near ? 0 : Math.PI
    lighter(g, () => arc(g, rgba('#8adfff', 0.35 * risen), 2, 160, 156, rx, ry, from, from + Math.PI))
    for (let i = 0; i < 12; i++) {
      const angle = 4 * T + (Math.PI * i) / 6
      const dx = rx * Math.cos(angle)
      const dy = ry * Math.sin(angle)
      if (dy > 0 !== near) continue
      const outward = lerp(-Math.PI / 2, Math.atan2(dy, dx), sm(seg(t, 0.85, 1.05)))
      shine(g, 160 + dx, 156 + dy, 14, '#8adfff', 0.4 * risen)
      Kit.crystal(g, 160 + dx, 156 + dy, 22 + 5 * Math.sin(angle), outward, risen)
    }
  }

  skyOf(g, '#120a1e', '#2a1a3a')
  S.bust(P.look, 160, lerp(440, 212, risen), 230, { tint: '#8c5ccc', ta: 0.5, a: 0.6 })
  crystals(false)
  shine(g, 160, 170, 60, '#c8f0ff', 0.4)
  S.fig(P.look, 160, 214, { flip: Math.floor(10 * t) % 2 === 1, rot: 0.05 * Math.sin(20 * t) })
  crystals(true)
  flare(S, '#c8f0ff', 0.4, 1.02, 1.35)
}

export const kaiskynUlt = {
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
} satisfies Partial<Kit.HeroFilms>
