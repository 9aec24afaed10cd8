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

const { eOut, ell, lerp, lighter, path, placed, poly, rect, rgba, seg, shine } = Kit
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

/** A torch held out, step by step. */
const LIGHTS = [
  Kit.poseOf([3, 0, [18, 28], [60, 88], [-16, -26], [17, 2]], 'walks with a torch'),
  Kit.poseOf([3, 0, [-18, -6], [60, 88], [15, 0], [-18, -30]], 'walks on with a torch'),
]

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
      Kit.guest(S, hero, x, 0.64, {
        pose: going < 1 ? LIGHTS[Math.round(5 * t) % 2] : 'reach',
        v: { ...Kit.unarmed({ look: hero }), mood: found > 0.5 ? 'smile' : 'serious' },
        holds(from) {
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
        },
      })
      if (found > 0) {
        shine(g, DOG.x - 10, DOG.y - 26, 44, '#fff0b0', 0.5 * found)
        Kit.mark(g, '!', x + 34, 74, 34 * eOut(found))
      }
    },
    0.4,
  )
}

const STOOPS = Kit.poseOf([8, 14, [10, 30], [20, 34], [-8, -2], [8, 2]], 'stoops to his dog')
const EMBRACES = Kit.poseOf([4, 12, [-4, 74], [26, -62], [-8, -2], [8, 2]], 'embraces his dog')

function found(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.05, 0.35))
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 160, '#d8388a', 1, 76)
  S.lamp({ at: [340, 40], colour: '#ffc0e0', reach: 150, shadow: '#281038', depth: 0.5 })
  Kit.waistUp(S, hero, 168, {
    pose: Kit.between(STOOPS, EMBRACES, up),
    v:
      up > 0.9
        ? { ...Kit.unarmed({ look: hero }), closed: true, mood: 'smile', blush: true }
        : { ...Kit.unarmed({ look: hero }), mood: 'gentle' },
    hands: [1, -1],
    whole: true,
    // His arms are around the dog.
    holds: () => catDog(g, 176, lerp(330, 204, up), 3.2, T),
  })
  const shown = seg(t, 0.4, 0.6)
  for (let i = 0; i < 4; i++) {
    const k = (0.8 * T + i / 4) % 1
    Kit.heartAt(g, 226 + 16 * i + 3 * sin(3 * T + i), 120 - 66 * k, 12, shown * (1 - k))
  }
  // The jury's mark.
  const card = eOut(seg(t, 0.34, 0.48))
  if (card <= 0) return Kit.vignette(g, 0.4)
  placed(g, 56, lerp(-30, 66, card), -0.08, 1.2, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -38, -19, 80, 44)
    rect(g, '#fff4d8', -40, -22, 80, 44)
    rect(g, RED, -40, -22, 80, 13)
    Kit.lettering(g, 'ЛУЧШИЙ КОТ', 0, -12, `bold 9px ${Kit.FONT}`, '#ffffff')
    Kit.lettering(g, '10 / 10', 0, 13, `bold 20px ${Kit.SERIF}`, '#c8860c')
  })
  Kit.vignette(g, 0.4)
}

const broadsword = Kit.thing((g) => {
  poly(g, '#4c4660', [-9, -6, 9, -6, 8, -91, 0, -104, -8, -91])
  poly(g, '#6e6688', [-9, -6, -1, -6, -1, -102, -8, -91])
  rect(g, VIOLET, -1, -94, 2, 88)
  rect(g, '#2a2438', -17, -9, 34, 6)
  rect(g, VIOLET, -17, -9, 34, 2)
  rect(g, '#3a2a30', -3, -3, 6, 16)
  ell(g, VIOLET, 0, 15, 4, 4)
})

/** The dog on one arm, and then the sword in the other hand. */
const HUGGING = Kit.poseOf([2, -4, [-12, 62], [14, 20], [-8, -2], [8, 2]], 'carries a dog')
const WINNERS = Kit.poseOf([-3, -2, [-12, 62], [64, 116], [-8, -2], [8, 2]], 'carries a dog and lifts a sword')

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.02, 0.22))
  Kit.poseShot(S, hero, VIOLET, {
    x: 146,
    k: 4.4,
    top: 18,
    pose: Kit.between(HUGGING, WINNERS, up),
    v: { ...Kit.unarmed({ look: hero }), mood: t > 0.45 ? 'smile' : 'serious' },
    hands: [1, -1],
    whole: true,
    holds(hand, arm) {
      broadsword(S, hand.x, hand.y, 1, 0.24)
      Kit.bolt(g, hand.x + 3, hand.y - 14, hand.x + 20, hand.y - 96, floor(10 * T), VIOLET, 1)
      catDog(g, arm.x - 22, arm.y + 8, 2.2, T, true)
      rosette(g, arm.x - 6, arm.y - 14 - 5 * abs(sin(4 * T)), 1.5 * eOut(seg(t, 0.4, 0.5)))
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
