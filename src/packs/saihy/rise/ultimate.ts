// Thutuvrak's ultimate: one light, one voice, and then the whole hall sings.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { arc, eased, flare, hero, lerp, rgba, seg } = Kit

function singAlong(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const chorus = eased(t, 0.6, 0.9)
  Saihy.concertHall(g)
  Kit.flash(g, '#04020a', 0.75 * (1 - chorus))
  Kit.lightCone(g, '#ffd8f0', 0.3, 120, 120, 56)
  Saihy.searchlights(g, T, 0.5 * chorus)
  Saihy.double(S, 'lanux', 222, 156, eased(t, 0.45, 0.8))
  for (let i = 0; i < 4; i++) {
    const k = (1.2 * T + i / 4) % 1
    arc(g, rgba(i % 2 ? '#ffe080' : '#ff9ad8', chorus * (1 - k)), 2, 120, 130, 30 + 170 * k, 20 + 110 * k)
  }
  // She dances to the beat.
  const step = (['raise', 'open', 'cheer', 'open'] as const)[Math.floor(4 * t) % 4]
  hero(S, P, 120, 218 - 5 * chorus * Math.abs(Math.sin(8 * T)), {
    s: Saihy.WHOLE.s,
    pose: t < 0.5 ? (t < 0.2 ? 'stand' : 'kneel') : step,
    flip: t > 1.05,
    v: Saihy.shouting(t, 0.6),
  })
  Saihy.risingHearts(g, 2 * T, 22, seg(t, 0.7, 1))
  Saihy.wavingCrowd(g, T, lerp(236, 202, chorus))
  flare(S, '#ffe0f0', 0.6, 0.6, 0.7)
}

Kit.addFilms('rise', {
  ult: {
    line: 'Зал, припев вы знаете!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.7,
    team: 'buff',
    sfx: [
      [0.1, 'glint'],
      [0.6, 'ult'],
      [0.9, 'sparkle'],
      [1.3, 'buff'],
    ],
    act: singAlong,
  },
})
