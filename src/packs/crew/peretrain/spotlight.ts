// Peretrain looks for his dog, who has come in a costume and wins.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.peretrain = {
  brief: 'found',
  jury: 'pose',
  beats: scene({
    search: `${Kit.BAR}: 0.1 step, 0.5 scan, 0.9 step, 1.3 glint`,
    found: `${Kit.BAR / 2}: 0.05 step, 0.25 heal, 0.6 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.45 star4`,
  }),
}

const { eOut, ell, hx, lerp, lighter, path, placed, poly, rect, rgba, seg, shine } = Kit
const { abs, atan2, cos, floor, sin } = Math
const VIOLET = '#b48cff'
const RED = '#e0304a'

/** Laiduth as a red cat: two ears on a band. He looks to the left. */
function catDog(g: Kit.Context, x: number, y: number, s: number, T: number, flip = false): void {
  placed(g, Math.round(x), Math.round(y), 0, s, () => {
    if (flip) g.scale(-1, 1)
    Kit.laiduth(g, 0, 0, 1, T)
    // He hops.
    g.translate(0, -2.5 * abs(sin(4 * T)))
    path(g, '#2a1420', 1.2, [-17.6, -21.5, -15, -24.4, -11, -25.2, -7, -24.2, -4.6, -21])
    for (const [left, tip, right] of [
      [-18, -18.4, -11.6],
      [-10.4, -4, -4.4],
    ]) {
      poly(g, '#7a1428', [left - 0.6, -22, tip, -35, right + 0.6, -22.6])
      poly(g, RED, [left, -22.4, tip, -33.6, right, -23])
      poly(g, '#ff9aa8', [left + 1.8, -23, lerp(tip, (left + right) / 2, 0.3), -29.6, right - 1.8, -23.2])
    }
  })
}

/** A rosette for the first prize. */
const rosette = Kit.thing((g) => {
  for (const side of [-1, 1]) poly(g, '#a81c34', [0, 2, 5 * side, 13, 2.4 * side, 11.4, side, 14])
  for (let i = 0; i < 8; i++) ell(g, RED, 5 * cos(i * 0.785), 5 * sin(i * 0.785), 2.4, 2.4)
  ell(g, '#ffe080', 0, 0, 4.6, 4.6)
  rect(g, '#8a4a10', -0.6, -2.6, 1.4, 5.4)
})

const DOG = { x: 232, y: 222 }

function search(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 1)
  const x = lerp(36, 84, going)
  const found = seg(t, 1.25, 1.4)
  Kit.hallShot(
    S,
    () => {
      for (const [id, place] of [
        ['shozhim', 158],
        ['blipefor', 200],
        ['klidryfax', 252],
      ] as const) {
        Kit.guest(S, Kit.lookOf(id, S.game, false), place, 0.5, {}, 212)
      }
      Kit.guest(S, 'pugrigre', 296, 0.5, {}, 212)
      const sway = 3 * sin(2 * T)
      catDog(g, DOG.x + sway, DOG.y, 1.7, T)
      Kit.guest(S, hero, x, 0.64, { hop: Kit.bounce(t, going), v: Kit.unarmed({ look: hero }) })
      const from = Kit.handOf(S, hero, x, 0.64, 1)
      const aim = atan2(DOG.y - 28 - from.y, DOG.x - 20 - from.x)
      const angle = lerp(-0.25 + 0.34 * sin(4 * t), aim, found)
      placed(g, from.x, from.y, angle, 1, () => {
        rect(g, '#a87820', -8, -3, 18, 6)
        rect(g, '#f0c050', -8, -3, 18, 2)
        poly(g, '#d8a038', [9, -3, 15, -5.5, 15, 5.5, 9, 3])
        const ray = g.createLinearGradient(15, 0, 200, 0)
        ray.addColorStop(0, rgba('#fff0a8', 0.34))
        ray.addColorStop(1, rgba('#fff0a8', 0))
        lighter(g, () => {
          g.fillStyle = ray
          for (const half of [32, 22]) {
            g.beginPath()
            for (const [x1, y1] of [
              [15, -4],
              [200, -half],
              [200, half],
              [15, 4],
            ])
              g.lineTo(x1, y1)
            g.fill()
          }
        })
        shine(g, 15, 0, 14, '#fff0b0', 0.9)
      })
      if (found > 0) {
        shine(g, DOG.x - 10, DOG.y - 26, 44, '#fff0b0', 0.5 * found)
        Kit.mark(g, '!', x + 34, 74, 34 * eOut(found))
      }
    },
    0.4,
  )
}

function found(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.1, 0.4))
  const [x, y, size] = [122, 232, 154]
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 170, '#d8388a', 1, 76)
  Kit.closeUp(S, hero, x, y, size, { v: { mood: 'gentle', blush: true } })
  Kit.wink(S, hero, x, y, size, seg(t, 0.4, 0.5), { v: { mood: 'gentle', blush: true } })
  catDog(g, 218, lerp(350, 214, up), 3.1, T)
  // His arm is under the dog.
  const low = lerp(120, 0, up)
  path(g, '#1c1c26', 27, [74, 240, 150, 218 + low, 240, 211 + low])
  path(g, '#3a3a44', 23, [74, 238, 150, 216 + low, 240, 209 + low])
  path(g, '#8a5ad8', 23, [232, 210 + low, 237, 209.4 + low])
  ell(g, '#b8866a', 249, 209 + low, 13, 10)
  ell(g, '#eecab0', 248, 208 + low, 12, 9)
  const shown = seg(t, 0.4, 0.6)
  for (let i = 0; i < 4; i++) {
    const k = (0.8 * T + i / 4) % 1
    Kit.heartAt(g, 172 + 16 * i + 3 * sin(3 * T + i), 120 - 46 * k, 12, shown * (1 - k))
  }
  // The jury's mark.
  const card = eOut(seg(t, 0.34, 0.48))
  if (card <= 0) return Kit.vignette(g, 0.4)
  placed(g, 52, lerp(-30, 52, card), -0.08, 1, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -38, -19, 80, 44)
    rect(g, '#fff4d8', -40, -22, 80, 44)
    rect(g, RED, -40, -22, 80, 13)
    Kit.lettering(g, 'ЛУЧШИЙ КОТ', 0, -12, `bold 9px ${Kit.FONT}`, '#ffffff')
    Kit.lettering(g, '10 / 10', 0, 13, `bold 20px ${Kit.SERIF}`, '#c8860c')
  })
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, VIOLET, {
    behind() {
      for (let i = 0; i < 5; i++) {
        const x = 30 + 65 * i
        const a = 0.8 * (1 - ((3 * T + hx(i, 1, 41)) % 1))
        g.globalAlpha = a
        Kit.bolt(g, x, 36, x + 24 * (hx(i, 2, 41) - 0.5), 132, floor(8 * T) + 31 * i, VIOLET, 1)
        g.globalAlpha = 1
      }
    },
    before() {
      const x = lerp(300, 246, up)
      shine(g, x + 8, 70, 60, VIOLET, 0.5 * up)
      // A broad sword, point up.
      placed(g, x, 128, 0.12, 1, () => {
        g.globalAlpha = up
        poly(g, '#16121f', [-11, 0, 11, 0, 10, -92, 0, -108, -10, -92])
        poly(g, '#4c4660', [-9, 0, 9, 0, 8, -91, 0, -104, -8, -91])
        poly(g, '#6e6688', [-9, 0, -1, 0, -1, -102, -8, -91])
        rect(g, VIOLET, -1, -94, 2, 92)
        rect(g, '#2a2438', -17, -1, 34, 7)
        rect(g, VIOLET, -17, -1, 34, 2)
        g.globalAlpha = 1
      })
      Kit.hand(g, x, 146, 1.05, up, true, hero)
      Kit.bolt(g, x - 6, 122, x + 14, 26, floor(10 * T), VIOLET, 1)
      // The winner stands on his shoulder.
      const feet = lerp(150, 187, eOut(seg(t, 0.3, 0.45)))
      if (t <= 0.3) return
      catDog(g, 61, feet, 1.3, T, true)
      rosette(g, 69, feet - 10 - 3 * abs(sin(4 * T)), 0.8)
    },
  })
}

Kit.PAINTERS.peretrain = { search, found, pose }
Kit.CUT_LINES.peretrain = {
  search: 'Собака. Белая. Видели?',
  found: 'Лайдут. Почему кот?',
  pose: 'Он выиграл. Честно.',
}
Kit.QUOTES.peretrain = 'Сад подождёт. Автографы.'
