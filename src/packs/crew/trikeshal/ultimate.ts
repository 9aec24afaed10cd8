// Trikeshal: he strikes his shield into the snow, and a wall of ice grows around him.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, eOut, flare, FLOOR, hx, iceSpike, lerp, LH, LW } = Kit
const { poly, rect, rgba, seg, shine, stageEdges } = Kit

const STRIKE = 0.5

const towerShield = Kit.prop((g) => {
  const plate = (col: string, w: number, h: number): void =>
    poly(g, col, [0, -h, w, -0.7 * h, w, 0.7 * h, 0, h, -w, 0.7 * h, -w, -0.7 * h])
  const [gold, steel, shade, blue] = ['#d8b050', '#d4e0f0', '#9ab0d0', '#2a68e8']
  plate(gold, 23, 49)
  plate(steel, 19, 43)
  poly(g, shade, [0, -43, 19, -30, 19, 30, 0, 43])
  for (const y of [-24, 22]) {
    rect(g, gold, -19, y, 38, 3)
    for (const x of [-16, -9, 7, 14]) rect(g, '#fff0b0', x, y + 0.6, 2, 1.6)
  }
  // A snowflake above, and what blows have left below.
  for (let i = 0; i < 3; i++) {
    const [dx, dy] = [6 * Math.cos((i * Math.PI) / 3), 6 * Math.sin((i * Math.PI) / 3)]
    Kit.path(g, blue, 1.6, [-dx, -31 - dy, dx, -31 + dy])
  }
  Kit.path(g, '#6a80a4', 1.2, [-14, 10, -7, 17, -9, 19])
  Kit.path(g, '#6a80a4', 1.2, [8, -18, 14, -12])
  plate(gold, 9, 15)
  plate(blue, 6.4, 11)
  rect(g, '#ffffff', -3, -6, 2, 5)
})

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const right = stageEdges(g)[1]
  const grown = eOut(seg(t, STRIKE, 0.95))
  const lifted = eOut(seg(t, 0.05, 0.35)) - eIn(seg(t, 0.4, STRIKE))

  g.save()
  if (t > STRIKE && t < 0.8) S.shake(t, 3)
  S.bg('snow', T)
  rect(g, rgba('#061230', 0.55), -8, 0, LW + 16, LH)
  Kit.onlookers(S, P, [24, 62, 100], 0.56, 1.1)
  // The wall stands between them and what comes flying out of the storm.
  for (const near of [false, true])
    for (let i = 0; i < 7; i++) {
      const height = (near ? 34 : 92) + (near ? 38 : 62) * hx(i, near ? 2 : 4, 7)
      const at = lerp(near ? 226 : 238, right + 6, i / 6)
      iceSpike(g, near ? '#d8f6ff' : '#8ac8ec', at, FLOOR + 2, near ? 15 : 19, height * grown, (near ? 12 : 20) * grown)
    }
  for (let i = 0; i < 4; i++) {
    const k = seg(t, 0.62 + 0.16 * i, 0.8 + 0.16 * i)
    const since = seg(t, 0.8 + 0.16 * i, 1.1 + 0.16 * i)
    const end = { x: 252 + 12 * (i % 2), y: 88 + 26 * ((2 * i) % 3) }
    const { x, y } = Kit.thrown({ x: right + 50, y: end.y - 50 }, end, k)
    if (k <= 0 || since >= 1) continue
    if (k < 1) Kit.fireTail(g, x, y, Math.atan2(50, end.x - right - 50), 60, 8, '#ff6a30')
    else Kit.shards(g, since, x, y, 14, i, '#e8fbff', 60, '#ffb060')
    shine(g, x, y, k < 1 ? 16 : 30 + 26 * since, '#ff9a50', 1 - since)
  }
  Kit.hexShield(g, 196, 126, 62 * grown, 0.8 * grown, T, '#9ae0ff')
  const pose = t < 0.08 ? 'stand' : t < STRIKE - 0.06 ? 'raise' : t < 0.8 ? 'strike' : 'guard'
  const hand = Kit.whole(S, P, 150, { pose, v: { mouth: t >= STRIKE - 0.06 ? 'open' : undefined, mood: 'stern' } })
  towerShield(S, lerp(202, hand.x + 6, lifted), lerp(168, hand.y + 46, lifted))
  if (t > STRIKE && t < 1.1) Kit.shards(g, seg(t, STRIKE, 1.1), 204, 190, 18, 3, '#bfefff', 130)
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
