// Thutuvrak's entrance: the lights look for her all over the stage, and find the pass.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

Saihy.addEntrance(
  'rise',
  Saihy.intro5({
    line: 'Внимание, зал: сейчас вы обрадуетесь. Я же говорила!',
    col: '#ff9ad8',
    trail: '#ffd8f0',
    from: [40, 210],
    to: [160, 116],
    lift: 80,
    sfx: [
      [0.2, 'sparkle'],
      [0.9, 'glint'],
      [1.55, 'select'],
      [2.2, 'buff'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S, _P, k) {
      Saihy.concertHall(g)
      Saihy.searchlights(g, T, 0.4)
      if (shot === 0) Saihy.wavingCrowd(g, T, 198)
      if (shot === 2) Saihy.double(S, 'lanux', 108, 156, Kit.eased(k, 0.1, 0.7))
    },
    near: (g, T, k) => Saihy.risingHearts(g, T, 12, Kit.seg(k, 0.6, 0.9)),
    after: (g, T) => Saihy.risingHearts(g, T, 12, 0.9),
  }),
)
