// The gynoids on the battle screen: their figure and its escort, their beam, and their place in the turn order.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { stepOf } from '../../../battle/screen/motion.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { EnemyLayout } from '../../../battle/screen/pack-hooks.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import type { Chore } from '../../../battle/screen/warm-up.ts'
import { wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { chestOf, faded, fill, PLABROM, SCAN, stroke } from '../paint.ts'
import { qivUi, type TromitoStage } from '../stage.ts'

const GYNOID = { id: 'gynoid', fam: 'automaton' }

const GYN_AT: Spot = { x: 568, y: 336, s: 128 }
const GYN_AT_WIDE: Spot = { x: 254, y: 248, s: 118 }
/** Where the escort stands from their feet, and its scale. */
const SQUAD: readonly Spot[] = [
  { x: -26, y: -30, s: 0.66 },
  { x: 24, y: -30, s: 0.66 },
  { x: -48, y: -12, s: 0.78 },
  { x: 44, y: -12, s: 0.78 },
]
/** Height of the eye, as a share of the figure. */
const EYE = 0.66

const gynAt = (ui: UI): Spot => (ui.wide() ? GYN_AT_WIDE : GYN_AT)

export function gynoidChores(ui: UI): Chore[] {
  const sizes = new Set([1, ...SQUAD.map(({ s }) => s)].map((scale) => Math.round(Math.round(gynAt(ui).s * scale) / 2)))
  const frames = Gfx.foeMoves(GYNOID.id) ? [0, 1] : [0]
  return [...sizes, 100].flatMap((n) => frames.map((frame) => () => Gfx.foeCanvas(GYNOID.id, n, frame)))
}

function gynoidFigure(c: Context, x: number, y: number, size: number, t: number, shooting: boolean): void {
  oval(c, x, y, 0.2 * size, 6)
  fill(c, 'rgba(10, 20, 50, 0.35)')
  Gfx.drawEnemy(c, GYNOID, x, y + 2 * Math.sin(2.2 * t), size, { t, aura: false, flash: shooting ? 0.25 : 0 })
  if (!shooting) return
  const [eye, r] = [y - EYE * size, 0.12 * size]
  const glow = c.createRadialGradient(x, eye, 0, x, eye, r)
  glow.addColorStop(0, 'rgba(108, 206, 251, 0.9)')
  glow.addColorStop(1, 'rgba(108, 206, 251, 0)')
  oval(c, x, eye, r, r)
  fill(c, glow)
}

function drawGynoids(
  ui: UI,
  c: Context,
  { u, t, a, shotT, volley }: NonNullable<TromitoStage['gyn']>,
  layout: EnemyLayout,
): void {
  const { x, y, s } = gynAt(ui)
  const shooting = shotT > 0
  const front = x + (ui.wide() ? 0.6 : -0.6) * stepOf(ui.bt, u)
  faded(c, a, () => {
    if (u.flags.squad || (shooting && volley)) {
      faded(c, 0.85, () => {
        for (const at of SQUAD) gynoidFigure(c, x + at.x, y + at.y, Math.round(s * at.s), t + at.x, false)
      })
    }
    gynoidFigure(c, front, y, s, t, shooting)
    if (!shooting) return
    c.beginPath()
    for (const [foe, spot] of layout) {
      if (ui.hasFallen(foe) || !(volley || foe.dSig)) continue
      const chest = chestOf(spot)
      c.moveTo(front, y - EYE * s)
      c.lineTo(chest.x, chest.y)
    }
    faded(c, 3 * shotT, () => {
      stroke(c, SCAN, 3)
      stroke(c, '#ffffff', 1)
    })
  })
}

onScreen('gynoids', {
  events: {
    gynoids(ui, { u, on }, bt) {
      const stage = qivUi(bt)
      if (on) {
        stage.gyn = { u, t: 0, a: 0, shotT: 0, volley: false, leaving: false }
        shout(bt, 'ГИНОИДЫ', 'Клидрифакс вызывает подмогу', PLABROM, 0.9)
        ui.sfx('warp')
      } else if (stage.gyn?.u === u) stage.gyn.leaving = true
    },
  },

  act(_ui, { u, volley = false }, { qiv }) {
    if (u.id === 'gynoids' && qiv?.gyn) Object.assign(qiv.gyn, { shotT: 0.5, volley })
  },

  update({ qiv }, dt) {
    if (!qiv?.gyn) return
    const { gyn } = qiv
    gyn.t += dt
    gyn.shotT = Math.max(0, gyn.shotT - dt)
    gyn.a = gyn.leaving ? gyn.a - 2 * dt : Math.min(1, gyn.a + 2.5 * dt)
    if (gyn.leaving && gyn.a <= 0) qiv.gyn = null
  },

  anyStates(u, battle) {
    const own = battle.gynoids().find((summon) => summon === u || summon.owner === u)
    const turns = own?.flags.squad
    return [
      own && {
        name: 'Гиноиды',
        right: 'на поле',
        text: 'Ходят сами и стреляют во врага с Сигнатурой. Уйдут, если Клидрифакс падёт.',
      },
      turns && { name: 'Залп отряда', turns, text: 'Гиноиды стреляют по всем врагам вполсилы.' },
    ]
  },
})

wrap(UI, 'gynoidIcon', () => (c, x, y, size) => Gfx.foeIcon(c, GYNOID, x, y, size, { border: false }))

wrap(
  UI,
  'gynoidPos',
  () =>
    function () {
      const { x, y, s } = gynAt(this)
      return { x, y: y - 0.55 * s }
    },
)

wrap(
  UI,
  'tromitoField',
  (previous) =>
    function (c, layout) {
      previous.call(this, c, layout)
      const gyn = this.bt?.qiv?.gyn
      if (gyn) drawGynoids(this, c, gyn, layout)
    },
)

wrap(
  UI,
  'tromitoRail',
  (previous) =>
    function (c, u, x, y, size) {
      previous.call(this, c, u, x, y, size)
      if (u.id !== 'gynoids' || !u.flags.squad) return
      for (let i = 0; i < 5; i++) {
        if (this.wide()) this.gynoidIcon(c, x + 8 * i, y - 13, 10)
        else this.gynoidIcon(c, x + size + 4 + 11 * i, y + size / 2 - 6, 12)
      }
    },
)
