// Greglair asks everybody to her table, and wins before she has woken up.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.greglair = {
  brief: 'win',
  jury: 'pose',
  beats: scene({
    table: `${Kit.BAR}: 0.1 select, 0.3 select, 0.6 step, 0.9 step, 1.2 step`,
    win: `${Kit.BAR / 2}: 0.05 chest, 0.25 crit, 0.5 deny`,
    pose: `${Kit.BAR / 2}: 0.05 glint, 0.3 select, 0.5 star4`,
  }),
}

const { ell, eOut, hx, lerp, placed, rect, rgba, seg, shine, sm } = Kit
const { sin } = Math
const JADE = '#5ad88a'

function snores(g: Kit.Context, T: number, x: number, y: number, a = 1): void {
  if (!(a > 0)) return
  for (let i = 0; i < 3; i++) {
    const rise = (0.5 * T + i / 3) % 1
    const font = `bold ${Math.round(11 + 10 * rise)}px ${Kit.SERIF}`
    const at = [x + 20 * rise + 3 * sin(5 * rise), y - 44 * rise] as const
    Kit.lettering(g, 'z', at[0] + 1, at[1] + 1, font, rgba('#0c1c14', a * (1 - rise ** 3)))
    Kit.lettering(g, 'z', ...at, font, rgba('#d8ffe4', a * (1 - rise ** 3)))
  }
}

const felt = Kit.thing((g) => {
  rect(g, '#143c28', -100, -46, 200, 46)
  for (let i = 0; i < 10; i++) rect(g, '#1f5a3c', -96 + 20 * i, -44, 10, 43)
  rect(g, '#7a4c2c', -108, -58, 216, 12)
  for (let i = 0; i < 12; i++) rect(g, '#e8c070', -100 + 18 * i, -53, 3, 2)
  rect(g, '#2f8a58', -105, -62, 210, 6)
})

/** Who invites everybody, and who has fallen asleep on her feet. */
const WAVES = [
  Kit.poseOf([-2, 3, [-8, -4], [42, 158], [-6, 0], [6, 0]], 'waves'),
  Kit.poseOf([-2, 3, [-8, -4], [48, 122], [-6, 0], [6, 0]], 'waves on'),
]
const NODDING = Kit.poseOf([5, 20, [6, 10], [10, 16], [-4, 0], [5, 0]], 'sleeps standing')

function table(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const asleep = t > 1.25
  Kit.hallShot(S, () => {
    for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
      const going = sm(seg(t, 0.5 + 0.3 * i, 0.8 + 0.3 * i))
      const x = lerp(400 + 40 * i, [146, 204, 262][i], going)
      if (going > 0)
        Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.56, { flip: true, pose: going < 1 ? Kit.walking(t, 5) : 'proud' }, 218)
    }
    Kit.guest(S, hero, 58, 0.68, {
      pose: asleep ? NODDING : WAVES[Math.floor(5 * t) % 2],
      v: asleep ? { closed: true } : { mood: 'smile' },
    })
    ell(g, 'rgba(0, 0, 0, 0.45)', 200, 222, 110, 6)
    felt(S, 200, 222)
    for (let i = 0; i < 12; i++) Kit.tile(g, 110 + 16.4 * i, 150, 1.25, i, false)
    snores(g, T, 76, 64, seg(t, 1.25, 1.35))
  })
}

function win(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const turned = seg(t, 0.05, 0.25)
  Kit.stageFloor(g, T, 0.6)
  Kit.beam(g, Kit.CX, JADE, 1, 70)
  const woken = seg(t, 0.5, 0.6)
  Kit.closeUp(S, hero, 74, 234, 142, { v: { closed: true } })
  if (woken > 0) {
    // One eye is enough to see that she has won.
    const eye = Kit.bustAt(hero, 74, 234, 142, 1)
    Kit.clip(g, eye.x - 5.4 * eye.u, eye.y - 6 * eye.u, 10.8 * eye.u, 11 * eye.u * woken, () => S.bust(hero, 74, 234, 142))
  }
  snores(g, T, 106, 100, 1 - woken)
  rect(g, 'rgba(0, 0, 0, 0.5)', 134, 168, 240, 80)
  rect(g, '#1c5236', 136, 166, 240, 80)
  rect(g, '#2f8a58', 136, 150, 240, 20)
  rect(g, '#6ad896', 136, 150, 240, 1)
  rect(g, '#6a4226', 134, 168, 242, 7)
  rect(g, '#a87044', 134, 168, 242, 1)
  for (let i = 0; i < 4; i++) {
    const x = 164 + 38 * i
    const up = turned > i / 4
    const hop = up ? 8 * sin(Math.PI * seg(t, 0.05 + 0.05 * i, 0.2 + 0.05 * i)) : 0
    if (up) shine(g, x, 130, 40, '#ffd060', 0.8 * (1 - seg(t, 0.25, 0.8)))
    Kit.tile(g, x, 132 - hop, 2.9, 0, up)
  }
  const said = seg(t, 0.3, 0.45)
  if (said > 0) {
    g.globalAlpha = said
    Kit.mark(g, 'ЧЕТЫРЕ ОДИНАКОВЫХ', 222, 88, 14, '#ffd060')
    g.globalAlpha = 1
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.05, 0.4))
  Kit.poseShot(S, hero, JADE, {
    behind() {
      for (let i = 0; i < 10; i++) {
        const rise = (0.35 * T + hx(i, 1, 77)) % 1
        g.globalAlpha = Math.min(1, 6 * rise, 6 * (1 - rise))
        Kit.tile(g, Kit.across(g, hx(i, 2, 77)), 240 - 230 * rise, 1.5, i, i % 2 === 0, 2 * T + i)
        g.globalAlpha = 1
      }
    },
    before() {
      const y = lerp(290, 124, up)
      shine(g, 254, y - 44, 60, JADE, 0.6 * up)
      Kit.hand(g, 254, y, 1.1, 1, true, hero)
      placed(g, 254, y - 52, 0.06 * sin(2 * T), 1, () => Kit.tile(g, 0, 0, 3.8, 2, true))
    },
  })
}

Kit.PAINTERS.greglair = { table, win, pose }
Kit.CUT_LINES.greglair = {
  table: 'Садитесь... я начну... хр-р...',
  win: 'М-м? Четыре? Ну вот, проснулась.',
  pose: 'Приз... положите под голову...',
}
Kit.QUOTES.greglair = 'Архиву скажите, что я на работе. Сплю, но на работе.'
