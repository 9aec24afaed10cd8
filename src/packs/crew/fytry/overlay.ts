// Fytry's staff of notes, and the singer whom she calls onto the stage.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { shakeAtLeast, shout } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { buffName } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import type { UI } from '../../../shell/ui.ts'

/** The singer who was called onto the stage. */
interface VebreStage {
  /**
   * Compared by identity: summon actions and exit events that concern another unit leave this
   * stage untouched.
   */
  u: BattleUnit
  /**
   * The unit whose staff shows the maestro band while the singer is present.
   */
  owner: BattleUnit | null
  /** Seconds on the stage. */
  t: number
  /** Opacity. */
  a: number
  /** The last note, and how long it is still shown. */
  note: string | null
  /**
   * Counts down from NOTE_TIME to 0 and alone decides whether a note is drawn; `note` itself is
   * not cleared when the time runs out.
   */
  noteT: number
  /**
   * Set by the exit event. The stage stays in place while she fades, and `update` drops it
   * afterwards.
   */
  leaving: boolean
}

/** What she writes down. */
const NOTE: Readonly<Record<string, { name: string; col: string }>> = {
  str: { name: 'Струнные', col: '#ff5a6e' },
  wind: { name: 'Духовые', col: '#b484ff' },
  cad: { name: 'Каденция', col: '#ffd060' },
}

/** How far a note stands below the middle line. */
const PITCH: Readonly<Record<string, number | undefined>> = { str: 4, cad: -4 }

/**
 * Leaves the fill style set to `col`, which noteStaff relies on for the stem that it draws next.
 */
function head(c: Context, x: number, y: number, rx: number, ry: number, col: string): void {
  c.beginPath()
  c.ellipse(x, y, rx, ry, -0.4, 0, Math.PI * 2)
  c.fillStyle = col
  c.fill()
}

/** The notes that have been written, centred on (cx, cy). */
function noteStaff(ui: UI, c: Context, u: BattleUnit, cx: number, cy: number, ready: boolean): void {
  // The staff is 42 by 26, so its corner lies 21 left of and 13 above the centre; the plate adds a
  // margin of 2 on each side.
  const x = cx - 21
  const y = cy - 13
  const stage = ui.bt?.vebre
  // False as soon as she starts to leave, so the band vanishes at once while she is still fading
  // out.
  const maestro = stage?.owner === u && !stage.leaving
  c.fillStyle = 'rgba(0, 0, 0, 0.62)'
  c.fillRect(x - 2, y - 2, 46, 30)
  // A full staff takes precedence over the maestro colour. The hue moves 200 degrees a second, one
  // full turn in 1.8 seconds.
  c.strokeStyle = ready ? `hsl(${Math.round(200 * ui.t) % 360}, 90%, 65%)` : maestro ? '#ff6a96' : '#5a3a4a'
  c.lineWidth = ready ? 2 : 1
  c.strokeRect(x - 1.5, y - 1.5, 45, 29)
  c.fillStyle = 'rgba(242, 220, 154, 0.32)'
  for (let line = 0; line < 5; line++) c.fillRect(x + 1, y + 5 + 4 * line, 40, 1)

  // The list from the last `notes` event comes first, so the staff follows the events as they are
  // shown; the unit's flags serve until one has arrived.
  const notes = u.dNotes ?? u.flags.notes ?? []
  // Runs over the slots, not the notes: empty slots get a faint dot, and notes beyond notesMax are
  // not drawn.
  for (let i = 0; i < TUNING.notesMax; i++) {
    const at = Math.round(x + 5 + 6.4 * i)
    const note = notes[i]
    if (!note) {
      c.fillStyle = 'rgba(242, 220, 154, 0.25)'
      c.fillRect(at - 1, y + 14, 2, 2)
      continue
    }
    // Strings land at y + 19, winds at y + 15 because they have no PITCH entry, and cadenzas at y
    // + 11. An unknown note also stands at y + 15, in white.
    const top = y + 15 + (PITCH[note] ?? 0)
    const col = NOTE[note]?.col ?? '#ffffff'
    // The larger dark head goes first and leaves a rim around the coloured one. The order also
    // matters for the stem, which takes the colour of the last head.
    head(c, at, top, 3.2, 2.4, '#100810')
    head(c, at, top, 2.5, 1.8, col)
    c.fillRect(at + 2, top - 8, 1, 8)
  }
  if (maestro) {
    c.fillStyle = 'rgba(40, 6, 20, 0.72)'
    c.fillRect(x, y + 18, 42, 8)
    ui.text('Маэстро', cx, y + 17, { size: 8, bold: true, align: 'center', col: '#ff9ac0', shadow: false })
  }
  Gfx.elemIcon(c, u.elem, x - 4, y - 4, 6)
}

const BOW = { name: 'Поклон', col: '#ff9ac0' }
const NOTE_TIME = 0.7

/**
 * `y` is the floor under her feet and `s` her height; the light, the shadow and the rising notes
 * are all measured from these.
 */
const VEBRE_AT: Spot = { x: 112, y: 330, s: 150 }
/**
 * The negative x puts her to the left of the zero line in the wide layout.
 */
const VEBRE_AT_WIDE: Spot = { x: -38, y: 248, s: 132 }
const vebreAt = (ui: UI): Spot => (ui.wide() ? VEBRE_AT_WIDE : VEBRE_AT)

/** The singer, and the notes that rise from her. */
function drawVebre(ui: UI, c: Context, { u, t, a, note, noteT }: VebreStage): void {
  const { x, y, s } = vebreAt(ui)
  c.save()
  c.globalAlpha = a
  // The glow is centred at half her height with a radius of 0.8 s, so it reaches from 1.3 s above
  // her feet to 0.3 s below. The rectangle filled with it is slightly larger, so its edges do not
  // show.
  const light = c.createRadialGradient(x, y - 0.5 * s, 6, x, y - 0.5 * s, 0.8 * s)
  light.addColorStop(0, 'rgba(255, 70, 130, 0.32)')
  light.addColorStop(1, 'rgba(255, 70, 130, 0)')
  c.fillStyle = light
  c.fillRect(x - s, y - 1.35 * s, 2 * s, 1.7 * s)
  c.fillStyle = 'rgba(120, 20, 50, 0.4)'
  oval(c, x, y + 4, 0.32 * s, 8)
  c.fill()
  // She sways 4 units up and down, once in about 3.9 seconds.
  const feet = y + 4 * Math.sin(1.6 * t)
  const flash = ui.bt?.flash.has(u) ? 0.6 : 0
  Gfx.drawEnemy(c, { id: 'vebre' }, x + 30 * (ui.bt?.lunge.get(u) ?? 0), feet, s, { alpha: a, aura: false, flash, t })
  if (noteT > 0) {
    // A null or unknown note is shown as the bow, so an action that names no note needs no case of
    // its own.
    const { name, col } = (note && NOTE[note]) || BOW
    // The label climbs 24 units a second, about 17 over its 0.7 seconds.
    const top = y - s - 6 - 24 * (NOTE_TIME - noteT)
    // Full strength until half a second is left, then a linear fade: at 0.25 seconds the factor is
    // 0.5. Her own opacity multiplies it, so a note cannot outshine a singer who is fading.
    c.globalAlpha = a * Math.min(1, 2 * noteT)
    ui.text('♪', x + 22, top, { size: 26, bold: true, serif: true, align: 'center', col })
    ui.text(name, x + 22, top + 28, { size: 10, bold: true, align: 'center', col })
  }
  c.restore()
}

onScreen('vebre', {
  spot(ui) {
    const { x, y, s } = vebreAt(ui)
    // A point a little above her middle: with y 330 and s 150 it is 330 - 82.5 = 247.5.
    return { x, y: y - 0.55 * s }
  },
  face: (_ui, c, _u, x, y, size) => Gfx.foeIcon(c, { id: 'vebre', boss: true }, x, y, size, { border: false }),
})

// The events write `dNotes`, `dAfter` and `bt.vebre`; `update` ages the stage by dt, and the tag,
// the staff and the singer are drawn from that state. Drawing changes none of it, so a new effect
// on the stage belongs in `update` or in an event.
onScreen('fytry', {
  tags: (u) => [`Послезв. ${u.dAfter ?? u.flags.after ?? 0}`],
  gauge: noteStaff,
  behind(ui, c, { vebre }) {
    if (vebre) drawVebre(ui, c, vebre)
  },
  update(bt, dt) {
    const { vebre } = bt
    if (!vebre) return
    vebre.t += dt
    vebre.noteT = Math.max(0, vebre.noteT - dt)
    // She appears in 0.4 seconds and disappears in 0.5. The clamp to exactly 0 is what lets the
    // next line recognise the end of the fade.
    vebre.a = vebre.leaving ? Math.max(0, vebre.a - 2 * dt) : Math.min(1, vebre.a + 2.5 * dt)
    if (vebre.leaving && !vebre.a) bt.vebre = null
  },
  act(_ui, { u, kind, note }, { vebre }) {
    // Summon actions also arrive for units other than her, and those must not start a note.
    if (kind !== 'summon' || vebre?.u !== u) return
    vebre.note = note ?? null
    vebre.noteT = NOTE_TIME
  },
  events: {
    notes(ui, { u, notes, add }) {
      u.dNotes = notes
      // `add` is absent when the list changes without a new note, and then nothing floats up. When
      // present it has to be a key of NOTE, since its name and colour are read without a fallback.
      if (add) floatAt(ui, u, `♪ ${buffName(NOTE[add].name)}`, NOTE[add].col, 10)
    },

    after(_ui, { u, v }) {
      u.dAfter = v
    },

    vebre(ui, { u, owner, on }, bt) {
      if (!on) {
        // An exit starts the fade and does not remove the stage. One that names a different unit
        // is ignored, so a late exit cannot dismiss a newer singer.
        if (bt.vebre?.u === u) bt.vebre.leaving = true
        return
      }
      // An entrance replaces the whole record, even one that is still fading, so opacity and time
      // start again from 0.
      bt.vebre = { u, owner, t: 0, a: 0, note: null, noteT: 0, leaving: false }
      shout(bt, 'ВАЛЬС', 'Вебре выходит на сцену', '#ff6a96', 1)
      shakeAtLeast(bt, 6)
      ui.sfx('ult')
    },
  },
  holds: { notes: 0.08, vebre: 0.7 },
  // While the maestro flag is set, the notes left to play take the place of the staff gauge: six
  // left gives "Вебре сыграет ещё нот: 6." With `after` at 0 or unset, the list holds a falsy
  // value instead of a state.
  states: ({ flags: { maestro, notes, after } }) => [
    maestro
      ? { name: 'Маэстро', text: `Вебре сыграет ещё нот: ${maestro.left.length}.` }
      : gauge('Ноты', notes?.length, TUNING.notesMax, 'Полный стан открывает абсолютную технику.'),
    after && { name: 'Послезвучие', text: `Отзвучало: ${after}.` },
  ],
})

/**
 * Values for display, kept apart from `flags`: both stay unset until their first event, and
 * readers then fall back to the flags.
 */
declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dNotes?: readonly string[]
    dAfter?: number
  }
}
/**
 * Unset before her first entrance and null once she has faded out; readers treat both as an empty
 * stage.
 */
declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    vebre?: VebreStage | null
  }
}
