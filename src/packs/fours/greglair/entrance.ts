// Greglair lacks one tile for her hand. The pass makes up the four while she sleeps.
import type { Context } from '../../../art/canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { tile } from '../scenes/props.ts'

const { CX, CY, eOut, LW, lerp, rect, seg } = Kit
const { sin, cos, PI } = Math

function table(g: Context): void {
  Kit.wash(g, '#0c1014', '#28342c')
  // The archive that she ought to be in.
  for (let y = 40; y < 160; y += 30) {
    for (let x = -56; x < 380; x += 8) {
      const height = 14 + 9 * Kit.hx(x + 56, y, 38)
      rect(g, height > 19 ? '#2c2820' : '#1c2828', x, y + 26 - height, 7, height)
    }
    rect(g, '#281c14', 0, y + 26, LW, 3)
  }
  rect(g, '#206c44', 0, 160, LW, 50)
  rect(g, '#124028', 0, 160, LW, 4)
  Kit.ground(g, 210, '#6a4224', '#382010')
  Kit.shine(g, 160, 140, 150, '#ffe0a0', 0.22)
}

const deal: Kit.Shot = (S, P, k) => {
  const { g } = S
  Kit.zoom(g, 144, 200, 1.5, () => {
    table(g)
    for (let i = 0; i < 4; i++) {
      const e = eOut(seg(k, 0.15 + 0.2 * i, 0.3 + 0.2 * i))
      if (e <= 0) continue
      Kit.shadow(g, 100 + 34 * i, 194, 26 * e)
      tile(g, lerp(160, 100 + 34 * i, e), lerp(-20, 180, e), 1.8, i < 3 ? 0 : 2, 4 * (1 - e), e)
    }
    Kit.pass(g, P, 202, 176, { s: 1.2, rot: -0.1, a: seg(k, 0.9, 1), glow: 0.5 })
  })
}

const winningHand: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const asleep = k < 0.45
  const start = asleep ? 5 : -4 * sin(PI * seg(k, 0.45, 0.6))
  table(g)
  S.bust(P.look, 116, Kit.BASELINE + 4 + start, 160, { v: asleep ? { closed: true } : { mouth: 'open' } })
  for (const x of [196, 222, 248]) tile(g, x, 160, 2, 0)
  Kit.pass(g, P, 276, 164, { s: 1.5, rot: -PI / 2, glow: 0.6 })
  if (asleep) {
    for (const i of [0, 1, 2])
      Kit.lettering(
        g,
        'z',
        184 + 9 * i + 3 * sin(4 * T + i),
        108 - 14 * i - 20 * k,
        `bold ${12 + 3 * i}px ${SERIF}`,
        'rgba(255, 255, 255, 0.8)',
      )
  } else Kit.twinkle(g, 280, 152, 12, 1 - seg(k, 0.45, 0.8))
}

const champion: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const tiles = (near: boolean): void => {
    for (let i = 0; i < 5; i++) {
      const angle = T + 0.4 * PI * i
      if (sin(angle) > 0 === near) tile(g, CX + 70 * cos(angle), CY - 110 + 20 * sin(angle), 1, i, 0.3 * cos(angle))
    }
  }
  Kit.settle(g, k, 1, () => {
    table(g)
    tiles(false)
    Kit.stand(g, '#7870ff')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 0.8, rot: 0.3, glow: 0.5 })
    tiles(true)
  })
}

Kit.SHOWS.greglair = {
  d: 3.2,
  line: 'М-м... я выиграла? Поездку? Чудесно. Если спросят из архива, вы меня не вытягивали.',
  sfx: [
    [0.3, 'snap'],
    [0.5, 'snap'],
    [0.7, 'snap'],
    [0.9, 'ticket'],
    [1.55, 'glint'],
    [2.1, 'shuffle'],
  ],
  act: Kit.shots([1.1, 2.1], [deal, winningHand, champion]),
}
