// Klidryfax on the battle screen: the reticle of her signature, the chains of her shackles, and her capsule.
import { type Context, oval } from '../../../art/canvas.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { hasFallen } from '../../../battle/screen/hud/ally-cards.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { t } from '../../../core/language.ts'
import type { Point, UI } from '../../../shell/ui.ts'
import { chestOf, faded, fill, PLABROM, polygon, stroke, TURN } from '../paint.ts'
import { type AwayCard, awayCard, stageOf } from '../stage.ts'
import { SHACKLE, SIG } from '../titles.ts'
import { gynoidChores } from './gynoids-figure.ts'

/**
 * How long a chain flash lasts. The shackle event stores it as the time left, and over divides by
 * it to get the 1 to 0 that chainFlash takes.
 */
const FLASH_LEN = 0.6
/** Under pale lines, which a white foe would swallow. */
const EDGE = 'rgba(6, 16, 44, 0.7)'

/**
 * A function and not a constant, so the language is asked each time the name is shown and not once
 * at load.
 */
const capsuleName = (): string => t('Капсула', 'Capsule')

const ON_THE_SHIP: AwayCard = {
  veil: 'rgba(6, 16, 44, 0.5)',
  panel: '#060e24',
  rule: PLABROM,
  lines: ['На корабле', 'вернётся в свой ход'],
  inks: ['#b8d8ff', '#a0c0e8'],
}

/**
 * The ticks join the circle's path, so both strokes cover circle and ticks: a dark one 4 wide
 * first, then a pale one 1.5 wide on top. The pale alpha swings between 0.4 and 1.
 */
function sigReticle(c: Context, { x, y }: Point, r: number, time: number): void {
  oval(c, x, y, r, r)
  // Four ticks a quarter turn apart, from 5 inside the circle to 7 outside it, turning with time.
  for (let i = 0; i < 4; i++) {
    const angle = 0.8 * time + (i * TURN) / 4
    c.moveTo(x + (r - 5) * Math.cos(angle), y + (r - 5) * Math.sin(angle))
    c.lineTo(x + (r + 7) * Math.cos(angle), y + (r + 7) * Math.sin(angle))
  }
  stroke(c, EDGE, 4)
  stroke(c, `rgba(122, 180, 255, ${(0.7 + 0.3 * Math.sin(4 * time)).toFixed(2)})`, 1.5)
  c.fillStyle = PLABROM
  c.fillRect(x - 1, y - 1, 2, 2)
}

/** A ring of links that turns as it fades; `k` goes from 1 to 0. */
function chainFlash(c: Context, { x, y }: Point, r: number, k: number): void {
  // The factor stays above 1 until k falls under 0.625, so the fading belongs to the later part of
  // the flash.
  faded(c, 1.6 * k, () => {
    for (let i = 0; i < 12; i++) {
      // The ring has turned by 2 radians when k reaches 0. The 0.55 below flattens it into an
      // ellipse, and odd links get an extra quarter turn so that neighbours cross.
      const angle = (i * TURN) / 12 + 2 * (1 - k)
      c.beginPath()
      c.ellipse(x + r * Math.cos(angle), y + 0.55 * r * Math.sin(angle), 5, 3, angle + (i % 2 ? TURN / 4 : 0), 0, TURN)
      stroke(c, EDGE, 4)
      stroke(c, '#e8f2ff', 2)
    }
    oval(c, x, y, 1.1 * r, 0.62 * r)
    stroke(c, PLABROM, 1)
  })
}

/**
 * Drawn around its own origin, about 26 long and 16 high before scaling, so callers choose only
 * the centre and the scale. The save and restore keep the shift, scale and tilt from leaking into
 * later drawing.
 */
function capsuleGlyph(ui: UI, c: Context, x: number, y: number, scale: number): void {
  c.save()
  c.translate(x, y)
  c.scale(scale, scale)
  c.rotate(-0.35)
  // The flame goes first so that the hull covers its root. Its tip flickers between -17 and -23.
  polygon(c, [-11, -3.5, -20 - 3 * Math.sin(20 * ui.t), 0, -11, 3.5])
  fill(c, '#ffb060')
  oval(c, 0, 0, 13, 8)
  fill(c, '#0a1020')
  oval(c, 0, 0, 11.5, 6.6)
  fill(c, '#e2e8f8')
  oval(c, 2, -1.5, 5, 3)
  fill(c, '#6792c4')
  c.restore()
}

onScreen('klidryfax', {
  passing: [SIG],
  form: ({ dAway }) =>
    dAway === 'capsule' ? { alpha: 0.55, sign: (ui, c, x, y, s) => capsuleGlyph(ui, c, x, y - 44 * s, 0.85 * s) } : undefined,
  chores: gynoidChores,
  // The tag shows while the capsule is still to be spent; the capsule event sets dCapsuleUsed and
  // so removes it for good.
  lastTags: ({ dead, dCapsuleUsed }) => [!dead && !dCapsuleUsed && capsuleName()],

  events: {
    mark(ui, { u, text }, bt) {
      // The signature sits on one foe at a time, so the flag is cleared on all of them before the
      // new one gets it.
      for (const foe of bt.foes) foe.dSig = false
      u.dSig = true
      floatAt(ui, u, text, PLABROM, 11)
      ui.sfx('debuff')
    },

    // A tick comes after the shackles have struck at the foe's turn and brings the flash; without
    // it they have just been put on. The last tick has n = 0, which also takes the tag away in
    // retag.
    shackle(ui, { u, n, tick }, bt) {
      u.dShackle = n
      if (tick) {
        stageOf(bt).chains.set(u, FLASH_LEN)
        floatAt(ui, u, 'Оковы!', PLABROM, 13)
        ui.sfx('glint')
      } else floatAt(ui, u, `Оковы ${n}`, PLABROM, 10)
    },

    capsule(ui, { u, on, text, hp }, bt) {
      u.dAway = on ? 'capsule' : undefined
      u.dCapsuleUsed = true
      // Going in, the event carries no hp, so a bar that the lethal blow took to 0 is shown at 1,
      // the health that the save leaves her. Coming back, the event's own hp is used.
      u.dHp = hp ?? Math.max(1, u.dHp ?? 0)
      if (on) {
        u.dShield = 0
        shout(bt, 'КАПСУЛА', `${u.name} на корабле`, PLABROM, 0.9)
      } else floatAt(ui, u, text, '#90ffb0', 12)
      ui.sfx(on ? 'warp' : 'heal')
    },
  },

  holds: { mark: 0.15, shackle: 0.2, capsule: 0.6 },

  update({ tromito }, dt) {
    if (!tromito) return
    // A Map may lose the entry being visited during the loop, and setting a present key does not
    // queue it again, so every flash is counted down once per update.
    for (const [foe, left] of tromito.chains) {
      if (left > dt) tromito.chains.set(foe, left - dt)
      else tromito.chains.delete(foe)
    }
  },

  /** The reticle tells of the signature, and the shackles come first with their count. */
  retag({ dShackle }, tags) {
    // The includes check matters: indexOf would give -1 for an absent title, and splice(-1, 1)
    // would cut the last tag instead.
    for (const title of [SIG, SHACKLE]) if (tags.includes(title)) tags.splice(tags.indexOf(title), 1)
    if (dShackle) tags.unshift(`${SHACKLE} ${dShackle}`)
  },

  over(ui, c, { tromito }, layout) {
    for (const [foe, spot] of layout) {
      if (hasFallen(ui, foe)) continue
      if (foe.dSig) sigReticle(c, chestOf(spot), Math.max(20, 0.3 * spot.s), ui.t)
      // Both the map and the foe's entry may be missing, in which case only the reticle is drawn.
      const flash = tromito?.chains.get(foe)
      if (flash) chainFlash(c, chestOf(spot), 0.36 * spot.s, flash / FLASH_LEN)
    }
  },

  anyCard(ui, c, u, x, y, tags) {
    if (u.dAway !== 'capsule' || hasFallen(ui, u)) return
    // Emptying the array in place clears the caller's own tags, which assigning a new array here
    // would not do.
    tags.length = 0
    awayCard(ui, c, x, y, ON_THE_SHIP, () => capsuleGlyph(ui, c, x + 46, y + 50, 1.1))
  },

  overCell(ui, c, { dAway }, x, y, size) {
    if (dAway !== 'capsule') return
    c.fillStyle = 'rgba(6, 16, 44, 0.55)'
    c.fillRect(x, y, size, size)
    // The glyph scales with the cell: a cell of 40 gives a scale of 1.
    capsuleGlyph(ui, c, x + size / 2, y + size / 2, size / 40)
  },

  // These rows read the battle's own flags, while the drawing above reads the d fields that change
  // only as events are played.
  states: ({ flags }) => [
    flags.away === 'capsule' && { name: 'На корабле', next: true, text: 'Враги её не достанут. Вернётся подлеченной.' },
    !flags.capsuleUsed && { name: capsuleName(), right: 'наготове', text: 'Один раз за бой спасёт от смертельного удара.' },
  ],
  anyStates: ({ flags: { shackle } }) => [shackle && { name: SHACKLE, count: `Осталось действий: ${shackle.n}` }],
  marks: { shackle: () => 'Перед каждым действием врага бьют его квантовым уроном и снижают стойкость при любой уязвимости.' },
  extra: { [SIG]: 'Гиноиды стреляют в этого врага, а когда он падёт, возьмутся за самого крупного.' },
})

declare module '../../../battle/unit.ts' {
  // Screen copies, written by the event handlers above. The rules keep their own record in flags
  // and tromitoSig.
  interface BattleUnit {
    dSig?: boolean
    dShackle?: number
    dCapsuleUsed?: boolean
  }
}
