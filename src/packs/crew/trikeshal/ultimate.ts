// Trikeshal: he strikes his shield into the snow, and a wall of ice grows around him.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, eOut, flare, FLOOR, hero } = Kit
const { hx, iceSpike, lerp, LH, LW, placed, poly, rect } = Kit
const { rgba, seg, stageEdges } = Kit
const STRIKE = 0.5

function towerShield(g: Context, x: number, y: number): void {
  placed(g, x, y, 0, 1, () => {
    const plate = (col: string, w: number, h: number): void =>
      poly(g, col, [0, -h, w, -0.7 * h, w, 0.7 * h, 0, h, -w, 0.7 * h, -w, -0.7 * h])
    plate('#14203c', 23, 49)
    plate('#d8b050', 22, 47)
    plate('#d4e0f0', 19, 43)
    poly(g, '#9ab0d0', [0, -43, 19, -30, 19, 30, 0, 43])
    plate('#d8b050', 8, 14)
    plate('#2a68e8', 6, 11)
    rect(g, '#ffffff', -3, -6, 2, 5)
  })
}

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const grown = eOut(seg(t, STRIKE, 0.95))
  const lifted = eOut(seg(t, 0.05, 0.35)) - eIn(seg(t, 0.4, STRIKE))

  g.save()
  if (t > STRIKE && t < 0.8) S.shake(t, 3)
  S.bg('snow', T)
  rect(g, rgba('#061230', 0.55), -8, 0, LW + 16, LH)
  Kit.hexShield(g, 160, 130, 120 * grown, grown, T, '#9ae0ff')
  for (let i = 0; i < 12; i++) {
    const aside = (i - 5.5) / 5.5
    const height = 30 + 50 * Math.abs(aside) + 34 * hx(i, 2, 7)
    iceSpike(g, '#bfefff', lerp(left, right, (i + 0.5) / 12), FLOOR + 2, 17, height * grown, 14 * aside * grown)
  }
  hero(S, P, 160, t < STRIKE ? 262 : 268)
  towerShield(g, 192, 184 - 34 * lifted)
  if (t > STRIKE && t < 1.1) Kit.shards(g, seg(t, STRIKE, 1.1), 192, 190, 18, 3, '#bfefff', 130)
  g.restore()
  Kit.snowfall(g, T, 40, 9, { speed: 50, wind: 20 })
  flare(S, '#ffffff', 0.7, STRIKE, 0.7)
}

export const trikeshalUlt = {
  ult: {
    line: 'Шарфы выше, держим стену!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.5, 'break'],
      [0.55, 'rumble'],
      [0.9, 'shield'],
    ],
    act: raiseTheWall,
  },
} satisfies Partial<Kit.HeroFilms>
