// Bredipal's entrance: the pass lands among the rabbits, which somebody must have left there.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

Saihy.addEntrance(
  'bredipal',
  Saihy.intro5({
    line: 'КТО ЗВАЛ?! ...Простите. Я с вами, только нитки возьму.',
    col: '#ffd890',
    trail: '#ffd850',
    from: [-10, 60],
    to: [164, 104],
    sfx: [
      [0.2, 'whoosh'],
      [0.9, 'glint'],
      [1.55, 'select'],
      [2.2, 'rumble'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S, _P, k) {
      Saihy.atelier(g)
      if (shot === 0) {
        Saihy.seam(g, 52, Kit.seg(k, 0.1, 1.4))
        Saihy.foldingChair(g, 154, 208, 0, 2)
        Saihy.bunny(g, 166, 146, 1.8)
      }
      if (shot === 1 && k > 0.7) Kit.speedLines(g, T, 112, 150, 30, '#ffd8a0', 0.6, 70)
      if (shot === 2) Saihy.double(S, 'baibli', 110, 170, Kit.eased(k, 0.1, 0.7))
      if (shot === 2) Saihy.bunny(g, 74, 64 + 30 * (1 - Kit.eased(k, 0.1, 0.7)), 1.2 * Kit.eased(k, 0.6, 0.9))
      for (const [i, x] of [110, 128, 204].entries())
        if (shot === 0) Saihy.bunny(g, x, 194 - 4 * Kit.hump(Kit.seg(k - 0.1 * i, 1, 1.25)), 1.5)
    },
  }),
)
