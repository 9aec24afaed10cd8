// Dashas photographs the hero's swing, and the print develops in the frost.
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, fig, LH, lerp, rect, rgba, seg, vgrad } = Kit
const SHUTTER = 0.9

/** She takes aim at the hero among the foes, and then we see the swing as she does. */
function throughTheLens(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grobrax, dashas] = P.m
  const swing = 0.52
  const v = Kit.without(grobrax, 'bat')

  if (t < 0.4) {
    Kit.backdrop(S, P, 0.35, '#06223a')
    Kit.beaten(S, P, 128, 204)
    const hand = Kit.far(S, grobrax, 40, { k: 1.6, pose: 'raise', v })
    Kit.bat(g, hand.x, hand.y, -2)
    const o = { flip: true, pose: 'aim', v: { mouth: 'open' } } as const
    const held = Kit.near(S, dashas, 256, o)
    Kit.handCamera(g, { x: held.x - 6, y: held.y - 6 }, 2)
    Kit.grip(S, dashas.look, ...Kit.closeUp(256, o))
    return
  }
  const swung = eOut(seg(t, swing - 0.08, swing + 0.08))
  const focus = eOut(t / 0.7)
  Kit.jolted(S, swing, 3, () => {
    Kit.backdrop(S, P, 0.35, '#06223a')
    Kit.beaten(S, P, 210, 206, swing)
    const hand = Kit.near(S, grobrax, 92, { pose: t < swing ? 'raise' : 'strike', v: { ...v, mood: 'stern', mouth: 'open' } })
    Kit.placed(g, hand.x, hand.y, 0, 1.7, () => Kit.bat(g, 0, 0, lerp(-2, 0.4, swung)))
    if (swung > 0) {
      const trail = rgba('#ffe7a0', 0.8 * (1 - seg(t, 0.66, 0.86)))
      Kit.lighter(g, () => Kit.arc(g, trail, 14, 96, 130, 100, 100, -2, lerp(-2, 0.3, swung)))
    }
    Kit.burstOn(S, 'phys', { x: 196, y: 190, s: 90 }, swing)
  })
  Kit.viewfinder(g, T)
  Kit.brackets(g, '#9affb0', 166, 124, lerp(130, 84, focus), lerp(102, 66, focus), 10)
}

/** The print, `t` seconds after the shutter. */
function thePrint(S: Kit.CineStage, P: Kit.FusionProps, t: number): void {
  const { g, T } = S
  const [grobrax, dashas] = P.m
  const picture = [-80, -67, 160, 112] as const

  vgrad(g, 0, LH, [
    [0, '#0c1c3c'],
    [1, '#040a1c'],
  ])
  Kit.placed(g, 160, 120, lerp(-0.07, -0.04, eOut(t / 0.3)), 1, () => {
    rect(g, rgba('#000000', 0.4), -84, -71, 176, 150)
    rect(g, '#f4f0e6', -88, -75, 176, 150)
    g.save()
    Kit.clipPoly(g, [-80, -67, 80, -67, 80, 45, -80, 45])
    vgrad(
      g,
      -67,
      45,
      [
        [0, '#3a78d0'],
        [1, '#cfeaff'],
      ],
      -80,
      160,
    )
    Kit.star5(g, 54, -46, 9, 0.3, '#fff2b0')
    // It has caught everybody in the air.
    for (const [i, one] of P.foes.slice(0, 3).entries())
      Kit.foe(S, one, { x: -6 + 32 * i, y: 26 - 10 * (i % 2), scale: 34 / one.s, felled: ['phys', 0.2] })
    const hand = Kit.acted(S, grobrax, -46, 56, { k: 1.1, pose: 'strike', v: { ...Kit.without(grobrax, 'bat'), mouth: 'open' } })
    Kit.placed(g, hand.x, hand.y, 0, 0.8, () => Kit.bat(g, 0, 0, 0.3))
    fig(S, dashas, 50, 84, { k: 1.3, flip: true, pose: 'cheer', v: { mood: 'smile' } })
    rect(g, rgba('#ffffff', 1 - seg(t, 0.05, 0.4)), ...picture)
    g.restore()
    // The caption.
    for (const [x, w] of [
      [-74, 34],
      [-35, 22],
      [-8, 40],
    ])
      rect(g, '#9a96a0', x, 58, w, 2)
    Kit.heartFx(g, 66, 57, 5, 1)
    const frost = eOut(seg(t, 0.3, 0.8))
    for (const x of [-88, 88]) {
      for (const y of [-75, 75]) {
        for (const fan of [-0.6, 0, 0.6]) Kit.crystal(g, x, y, (fan ? 16 : 26) * frost, Math.atan2(-y, -x) + fan, 0.9)
      }
    }
  })
  Kit.snowfall(g, T, 40, 6)
  Kit.dazzle(g, '#ffffff', 1 - t / 0.12)
}

Kit.addFusionFilm('f_photo', {
  lines: [
    [1, 'Второй план, замах пошире!'],
    [0, 'Только не говори, что я моргаю.'],
  ],
  swap: 0.8,
  d: 1.75,
  team: 'shield',
  sfx: [
    [0.1, 'select'],
    [0.52, 'swing'],
    [SHUTTER, 'shutter'],
    [1.25, 'glint'],
  ],
  act: (S, P) => (S.t < SHUTTER ? throughTheLens(S, P) : thePrint(S, P, S.t - SHUTTER)),
})
