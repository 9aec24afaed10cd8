// Trikeshal: he strikes his shield into the snow, and a wall of ice grows around him.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, FLOOR, hx, lerp, LH, LW, rect, rgba, seg, stageEdges } = Kit
const STRIKE = 0.5

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const grown = eOut(seg(t, STRIKE, 0.95))

  g.save()
  if (t > STRIKE && t < 0.8) S.shake(t, 3)
  S.bg('snow', T)
  rect(g, rgba('#061230', 0.55), -8, 0, LW + 16, LH)
  for (let i = 0; i < 12; i++)
    Kit.iceSpike(g, '#bfefff', lerp(left, right, (i + 0.5) / 12), FLOOR + 2, 14, (40 + 40 * hx(i, 2, 7)) * grown, 0)
  Kit.hero(S, P, 160, t < STRIKE ? 262 : 268)
  Kit.hexShield(g, 160, 130, 120 * grown, grown, T, '#9ae0ff')
  g.restore()
  Kit.snowfall(g, T, 40, 9, { speed: 50, wind: 20 })
  Kit.flare(S, '#ffffff', 0.7, STRIKE, 0.7)
}

Kit.addFilms('trikeshal', {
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
})
