// Pazhaglyn's entrance: at midnight the sets wake, and the pass comes out of one.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

Saihy.addEntrance(
  'pazhaglyn',
  Saihy.intro5({
    line: 'Вариант первый: я еду с вами. Второй я не придумал.',
    col: '#8ab0ff',
    trail: '#dce8ff',
    from: [277, 52],
    to: [160, 150],
    sfx: [
      [0.2, 'scan'],
      [0.9, 'glint'],
      [1.55, 'select'],
      [2.2, 'snap'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S, _P, k) {
      Saihy.tvWall(g)
      Saihy.screensOn(g, T, shot ? 1 : Kit.seg(k, 0.2, 1.3), shot === 1 ? Kit.seg(k, 0.5, 1) : shot / 2)
      Saihy.tvPicture(g, 280, 52, T, true)
      Kit.flash(g, '#0a1030', shot ? 0.6 : 0.25)
      if (shot === 2) Saihy.double(S, 'pofleflyl', 110, 164, Kit.eased(k, 0.1, 0.7))
    },
  }),
)
