// Two children call the robot, and its hand comes down.
import { clipped } from '../../../../art/canvas.ts'
import { shock } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, FLOOR, lerp, line, rgba, ring, seg, shine } = Kit
const SLAM = 1.2
/** Where the robot's arm begins, and its elbow and fist: raised, and on the floor. */
const SHOULDER = { x: 204, y: 104 }
const RAISED = { elbow: { x: 242, y: 104 }, fist: { x: 226, y: 58 }, angle: 2.9 }
const DOWN = { elbow: { x: 238, y: 122 }, fist: { x: 172, y: 172 }, angle: 0.35 }

function robotInCharge(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [bigroth, hook] = P.m
  const swooped = eIn(seg(t, 0.95, SLAM))
  const after = seg(t, SLAM, 1.8)
  const hop = 7 * Math.sin(Math.PI * seg(t, SLAM, 1.42))

  const raised = seg(t, 0.8, 0.95)

  Kit.backdrop(S, P, 0.4, '#0a0614')
  if (t > SLAM && t < 1.45) S.shake(t, 3)
  const robot = (): void => Kit.tresodrun(g, 164, lerp(FLOOR + 210, FLOOR + 40, eOut(seg(t, 0.2, 0.9))), 1, T, seg(t, 0.7, 0.95))
  if (raised > 0) {
    // The arm that it raises no longer hangs at its side.
    clipped(g, { x: -60, y: 0, w: 250, h: FLOOR }, robot)
    clipped(g, { x: 190, y: 0, w: 60, h: 113 }, robot)
  } else robot()
  // Its legs are in the dust that it has raised.
  const dust = 0.75 * raised
  Kit.vgrad(g, 104, FLOOR, [
    [0, rgba('#141830', 0)],
    [1, rgba('#141830', dust)],
  ])
  const row = Kit.beaten(S, P, 162, 208, SLAM)
  // It takes aim at each of them.
  for (const [i, one] of row.entries()) {
    const locked = eOut(seg(t, 0.7 + 0.07 * i, 0.86 + 0.07 * i))
    const { x, y } = Kit.chestOf(one)
    const ink = rgba('#ff4a8a', locked * (1 - seg(after, 0.1, 0.4)))
    const r = 12 + 30 * (1 - locked)
    ring(g, ink, 2, x, y, r)
    for (const [dx, dy] of [
      [1, 0],
      [0, 1],
    ])
      line(g, ink, 1, x - 1.5 * r * dx, y - 1.5 * r * dy, x + 1.5 * r * dx, y + 1.5 * r * dy)
  }
  const glad = t > SLAM + 0.1
  Kit.acted(S, bigroth, 40, 240 - hop, {
    k: 2.3,
    pose: t < 0.12 ? 'stand' : glad || t < 0.7 ? 'cheer' : 'reach',
    v: { mouth: 'open', closed: glad },
  })
  const torch = Kit.acted(S, hook, 286, 240 - hop, {
    k: 2.3,
    flip: true,
    pose: glad ? 'cheer' : 'lift',
    v: { mouth: 'open', closed: glad },
  })
  shine(g, torch.x, torch.y - 10, 30 + 5 * Math.sin(12 * T), '#ff7a20', 0.95)
  shine(g, torch.x, torch.y - 10, 12, '#fff0c0', 1)
  if (raised > 0) {
    const down = swooped * (1 - 0.6 * Kit.sm(seg(t, 1.42, 1.7)))
    const reach = (from: Kit.Point, to: Kit.Point): Kit.Point => ({ x: lerp(from.x, to.x, down), y: lerp(from.y, to.y, down) })
    const fist = reach({ x: RAISED.fist.x, y: lerp(150, RAISED.fist.y, eOut(raised)) }, DOWN.fist)
    const angle = lerp(RAISED.angle, DOWN.angle, down) * eOut(raised)
    Kit.tresodrunArm(g, SHOULDER, reach(RAISED.elbow, DOWN.elbow), fist, angle, 0.8)
  }
  if (after <= 0) return
  shock(g, 170, 200, 130, after, '#ff7a20', '#ffd0a0')
  Kit.sparks(g, T, 170, 196, 26, 5, '#ffb050', 110)
  Kit.flare(S, '#ffd0a0', 0.6, SLAM, 1.32)
}

Kit.addFusionFilm('f_kids', {
  lines: [
    [1, 'Великий Мрак велит: робота!'],
    [0, 'Тресодрун просит всех отойти.'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'confirm'],
    [0.4, 'rumble'],
    [0.85, 'steam'],
    [1.2, 'break'],
    [1.28, 'crit'],
  ],
  act: robotInCharge,
})
