// Drahubrem tracks the pass across her map, files it, and approves it.
import type { Context } from '../../../art/canvas.ts'
import { impact } from '../../../cine/kit/elements.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { atHome, done } from '../../../draws/intros/plain-entrance.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eIn, eOut, lerp, rect, seg } = Kit

const office = (g: Context): void => Kit.wash(g, '#080c20', '#202c58')

function desk(g: Context, y: number): void {
  Kit.ground(g, y, '#6a4428', '#301c10')
  rect(g, '#a06c3c', 0, y, Kit.LW, 1)
}

const approval: Kit.Shot = (S, P, k) => {
  const { g } = S
  const slide = eOut(seg(k, 0.1, 0.3))
  const down = eIn(seg(k, 0.4, 0.48))
  office(g)
  if (k > 0.48 && k < 0.6) g.translate(0, Math.round(2 * Math.sin(70 * k)))
  desk(g, 150)
  Kit.shine(g, 50, 110, 150, '#ffb060', 0.4)
  Kit.folder(g, 20, 158, 150, 50)
  S.bust(P.look, 238, Kit.BASELINE, 160, { v: { mood: k < 0.7 ? 'serious' : 'sly' } })
  Kit.pass(g, P, lerp(Kit.across(g, 0) - 20, 56, slide), lerp(140, 182, slide), { s: 2, rot: 0.1 * slide, glow: 0.4 })
  if (k >= 0.4) Kit.stamp(g, 130, lerp(120, 184, down), lerp(2, 1.25, down), down < 1 ? 0.7 : 1)
  Kit.twinkle(g, 268, 138, 12, Math.sin(Math.PI * seg(k, 0.75, 1)))
}

/** Shelves of files, 130 wide and 176 high. */
const archive = Kit.thing((g) => {
  rect(g, '#3c2418', -65, -176, 130, 176)
  rect(g, '#7a4c30', -65, -176, 130, 4)
  for (const x of [-65, -2, 61]) rect(g, '#6a4028', x, -176, 4, 176)
  for (let row = 0; row < 6; row++) {
    const shelf = -146 + 29 * row
    rect(g, '#1a0f10', -61, shelf - 24, 59, 24)
    rect(g, '#1a0f10', 2, shelf - 24, 59, 24)
    rect(g, '#8a5838', -65, shelf, 130, 3)
    for (const from of [-60, 3]) {
      for (let i = 0; i < 4; i++) {
        const [x, kind] = [from + 14.5 * i, Kit.hx(i + from + 70, row, 53)]
        if (kind < 0.22) {
          // Rolled maps.
          for (let roll = 0; roll < 3; roll++)
            Kit.ell(g, roll % 2 ? '#e8dcb8' : '#c8b488', x + 3 + 4 * roll, shelf - 3 - 4 * (roll % 2), 2.6, 2.6)
          continue
        }
        const col = ['#3c5c94', '#8c4440', '#5c7c68', '#b89458'][Math.floor(kind * 3.99)]
        rect(g, col, x, shelf - 21, 13, 21)
        rect(g, '#f0e8d0', x + 3, shelf - 17, 7, 6)
        rect(g, '#1a0f10', x + 4, shelf - 15, 5, 1)
        Kit.ell(g, '#e8c878', x + 6.5, shelf - 6, 1.8, 1.8)
      }
    }
  }
})

const press = Kit.thing((g) => {
  rect(g, '#8a5a30', -6, -5, 16, 10)
  Kit.ell(g, '#b07840', -8, 0, 7, 7)
  rect(g, '#d8b050', 10, -12, 5, 24)
  rect(g, '#c02c30', 15, -11, 4, 22)
})

const form = Kit.thing((g) => {
  rect(g, '#c8b890', -34, -46, 72, 96)
  rect(g, '#f4ecd4', -34, -46, 69, 93)
  for (let i = 0; i < 9; i++) rect(g, '#9a9484', -27, -38 + 9 * i, i % 3 === 2 ? 34 : 54, 2)
})

// Approved.
DEEDS.drahubrem = {
  from: 'raise',
  to: 'thrust',
  x: 90,
  at: [150, 202],
  v: { mood: 'serious' },
  before({ g, S, t, hand }) {
    const blown = eOut(t / 0.25)
    const [x, y] = [236 + 14 * blown, 112]
    Kit.placed(g, x, y, 0.07 * blown, 1, () => {
      form(g, 0, 0, 1.3)
      if (t > 0) Kit.stamp(g, 0, 6, 2, 1)
    })
    press(g, hand.x + 6, hand.y, 1.7, t < 0 ? -0.9 : 0)
    impact(g, x - 20, y + 6, 70, t / 0.35, '#ffb0a0')
    // Everything else on the desk is put in order by it, too.
    for (let i = 0; i < 9 && t > 0; i++) {
      const k = t - 0.02 * i
      if (k > 0 && k < 1.4)
        Kit.placed(g, 190 + 16 * i + 30 * k * (i - 4), 196 - 260 * k + 300 * k * k, 4 * k + i, 1, () =>
          rect(g, '#f4ecd4', -9, -6, 18, 12),
        )
    }
    S.shake(t, t < 0 ? 0 : 5 * (1 - seg(t, 0, 0.4)))
  },
}

const onFile: Kit.Shot = (S, P, k) => {
  const { g } = S
  office(g)
  for (const x of [64, -68, 196, 328, 460]) archive(g, x, 194)
  Kit.shine(g, 100, 100, 130, '#ffc880', 0.4)
  desk(g, 194)
  done(S, P, k)
}

addEntrance('drahubrem', {
  d: 3.2,
  line: 'Параграф двенадцать: предъявитель билета обязан прочесть одну книгу. И честно сказать, как она.',
  sfx: [
    [0.1, 'scan'],
    [0.85, 'beep'],
    [1.25, 'shuffle'],
    [1.58, 'hit'],
    [1.9, 'glint'],
    [2.1, 'confirm'],
  ],
  act: Kit.shots([1.1, 2.1], [atHome(0.95), approval, onFile]),
})
