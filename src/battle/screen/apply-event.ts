// What each event of a battle changes on the screen.
import { BREAK_EFFECT, ELEMENTS, type ElementId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { buffName } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { C } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleEvent, EventKind, EventOf } from '../events.ts'
import type { BattleUnit } from '../unit.ts'
import { Films } from './films.ts'
import { MOOD_COL, MOOD_NAME, NOTE } from './marks.ts'
import { type BattleScreenState, stageChanged } from './state.ts'

type Effect<K extends EventKind> = (ui: UI, e: EventOf<K>, bt: BattleScreenState) => void
type Effects = { [K in EventKind]?: Effect<K> }

/** Seconds that a rising text lives. */
const FLOAT_TIME = 1.1
/** How far down the texts of one unit may pile up before they start at the top again. */
const LONGEST_PILE = 56

const colourOf = (e: ElementId | null | undefined): string | undefined => (e ? ELEMENTS[e]?.col : undefined)

function say(bt: BattleScreenState, text: string, seconds = 1.6, warn = false): void {
  bt.msg = text
  bt.msgT = seconds
  bt.msgWarn = warn
}

function shout(bt: BattleScreenState, text: string, sub: string, col: string, t: number, members?: readonly BattleUnit[]): void {
  bt.big = { text, sub, col, t, members }
}

const shakeAtLeast = (bt: BattleScreenState, pixels: number): void => {
  bt.shake = Math.max(bt.shake, pixels)
}

/** A new foe as it comes on. */
function enter(u: BattleUnit): void {
  u.appear = true
  u.dHp = u.hp
  u.dTough = u.tough
  u.dShield = 0
}

const effects: Effects = {
  act(ui, e, bt) {
    const { u, name, kind } = e
    const panel = ui.followCineOn(e)
    if (!panel) {
      bt.banner = { name, who: u.name, side: u.side, kind }
      bt.bannerT = 1.2
    }
    bt.actor = u
    bt.lunge.set(u, 0.35)
    if (kind === 'summon' && bt.vebre?.u === u) {
      bt.vebre.note = e.note ?? null
      bt.vebre.noteT = 0.7
    }
    ui.tromitoAct(e)
    ui.fivesAct(e)
    const resonance = (kind as string) === 'res'
    if (resonance) {
      const path = ui.game?.quovPath?.()
      shout(bt, 'РЕЗОНАНС ПУТИ', path ? `${path.name} · ${path.aeon}` : '', path?.col ?? C.gold, 1.1)
      bt.shake = 8
    }
    ui.sfx(kind === 'ult' || kind === 'fusion' || resonance ? 'ult' : kind === 'contact' ? 'text' : 'swing')
    if (panel && !e.hold && Films.SkillCuts) e.hold = Films.SkillCuts.followCut(ui, e).d
  },

  dmg(ui, e, bt) {
    const { u, src, v, crit, dot, label, el } = e
    u.dHp = e.hp
    u.dShield = e.shield
    const ally = u.side === 'ally'
    if (src?.side === 'ally' && !ally) {
      const by = (src.summon && src.owner) || src
      bt.dmgBy.set(by, (bt.dmgBy.get(by) ?? 0) + v)
      bt.board = undefined
    }
    const col = colourOf(e.e) ?? '#ffffff'
    const plain = dot ? col : ally ? '#ff8080' : '#ffffff'
    ui.floatAt(u, `${crit ? '!' : ''}${v}`, crit ? '#ffe040' : plain, crit ? 20 : dot ? 12 : 16, !!el)
    if (label && !(el && label === 'Глайклор')) ui.floatAt(u, label, col, 10)
    bt.flash.set(u, 0.2)
    ui.sparks(u, 8, [col], { vx: 260, vy: 220, up: 0.7, g: 400, t: 0.45 })
    if (crit) bt.shake = 6
    else if (ally) shakeAtLeast(bt, 3)
    ui.sfx(crit ? 'crit' : 'hit')
  },

  tough(_ui, { u, v }) {
    u.dTough = v
  },

  break(ui, { u, e }, bt) {
    u.dTough = 0
    shout(bt, 'ПРОБИТИЕ!', BREAK_EFFECT[e], ELEMENTS[e].col, 0.9)
    bt.shake = 10
    ui.sfx('break')
  },

  heal(ui, { u, v, hp }) {
    u.dHp = hp
    if (v > 0) ui.floatAt(u, `+${v}`, '#60ff90', 14)
    ui.sfx('heal')
  },

  shield(ui, { u, v }) {
    u.dShield = v
    ui.floatAt(u, `Щит ${v}`, '#80c0ff', 11)
    ui.sfx('shield')
  },

  status(ui, { u, text, col, debuff }) {
    ui.floatAt(u, text, col ?? (debuff ? '#ff9090' : '#90ffb0'), 10)
    ui.sfx(debuff ? 'debuff' : 'buff')
  },

  kill(ui, { u }, bt) {
    bt.fade.set(u, 1)
    if (u.side === 'ally') ui.floatAt(u, 'Повержен', '#ff6060', 12)
  },

  text(_ui, { text, warn }, bt) {
    say(bt, text, 1.6, !!warn)
  },

  lock(_ui, { text }, bt) {
    say(bt, text, 1.8, true)
  },

  mood(ui, { u, mood, text }, bt) {
    say(bt, text)
    if (u) ui.floatAt(u, MOOD_NAME[mood], MOOD_COL[mood], 13)
  },

  summon(ui, { u }, bt) {
    if (!bt.foes.includes(u)) bt.foes.push(u)
    enter(u)
    stageChanged(bt)
    ui.floatAt(u, 'Подкрепление', '#ff9090', 11)
  },

  wave(_ui, { n, list }, bt) {
    bt.foes = [...list]
    for (const u of list) enter(u)
    shout(bt, `ВОЛНА ${n}`, '', C.gold, 0.9)
  },

  recover(ui, { u }) {
    u.dTough = u.maxTough
    ui.floatAt(u, 'Стойкость восстановлена', '#ffffff', 10)
  },

  revive(ui, { u, hp, text }, bt) {
    u.dHp = hp
    bt.fade.delete(u)
    stageChanged(bt)
    ui.floatAt(u, text || 'Возрождение', '#ffe040', 13)
    ui.sfx('heal')
  },

  miss(ui, { u }) {
    ui.floatAt(u, 'Промах!', '#d8d0ff', 15)
    ui.sfx('swing')
  },

  fail(ui, { u }) {
    ui.floatAt(u, 'Провал!', '#9ad0ff', 15)
    ui.sfx('deny')
  },

  chant(ui, { u, v, line }, bt) {
    u.dChant = v
    ui.floatAt(u, `Напев ${v}`, '#ff7a6a', 11)
    say(bt, `${u.name}: «${line}»`)
    ui.sfx('buff')
  },

  collapse(ui, { u, on, v }) {
    u.dCollapse = v
    if (!on) u.dChant = 0
    ui.floatAt(u, on ? 'Без сил' : 'Снова в строю', on ? '#ff9090' : '#90ffb0', 12)
  },

  loot(ui, { u, text }) {
    ui.floatAt(u, text, C.gold, 11)
    ui.sfx('glint')
  },

  pidrazem(ui, { u, v }) {
    u.dPidrazem = v
    if (v >= (u.flags.pidrazemMax ?? TUNING.pidrazemMax)) ui.floatAt(u, 'Дар Пидразем!', '#7affc0', 12)
  },

  implant(ui, { u, e, text }) {
    u.dImplant = e
    ui.floatAt(u, text, colourOf(e) ?? '#c0c0c0', 11)
    if (e) ui.sfx('debuff')
  },

  ecstasy(ui, { u, v, add }) {
    u.dEcst = v
    if (v >= TUNING.ecstasyMax && add > 0) ui.floatAt(u, 'Восторг!', '#ff9ad0', 12)
  },

  leave(_ui, { u }, bt) {
    bt.fade.set(u, 1)
  },

  flee(_ui, { u, text }, bt) {
    bt.fade.set(u, 1)
    say(bt, text, 1.4)
  },

  fusion(ui, { name, members }, bt) {
    shout(bt, 'СЛИЯНИЕ', name, C.pink, 1.1, members)
    ui.sfx('star4')
  },

  order(_ui, e, bt) {
    bt.order = e
    bt.actor = e.cur
  },

  frost(ui, { u, v, add }) {
    u.dFrost = v
    if (add > 0) ui.floatAt(u, `Изморозь +${add}`, '#bfe8ff', 10)
  },

  icefire(ui, { u, v }) {
    u.dIce = v
    if (v) ui.floatAt(u, `Ледяное пламя ${v}`, '#8ad8ff', 10)
  },

  chaos(ui, { u }, bt) {
    shout(bt, 'ХАОС', 'Старые аномалии взорвались', '#ff78d8', 0.6)
    shakeAtLeast(bt, 8)
    ui.floatAt(u, 'Хаос!', '#ff78d8', 14)
    ui.sfx('break')
  },

  stance(ui, { u, stance, text }) {
    u.dStance = stance
    ui.floatAt(u, text, '#c8b0ff', 11)
    ui.sfx('buff')
  },

  turn(ui, { u, extra, keep, oneMore }, bt) {
    bt.pick = ui.game?.battle?.basicLocked(u) ? 'skill' : 'basic'
    bt.actor = u
    bt.charge = 0
    bt.allyMode = null
    if (extra) ui.floatAt(u, 'Доп. ход!', '#ffe040', 13)
    if (keep && !oneMore) ui.floatAt(u, 'Ход продолжается', '#ff9a8a', 11)
    if (oneMore) ui.askAllOut()
  },

  notes(ui, { u, notes, add }) {
    u.dNotes = notes
    if (add) ui.floatAt(u, `♪ ${buffName(NOTE[add].name)}`, NOTE[add].col, 10)
  },

  after(_ui, { u, v }) {
    u.dAfter = v
  },

  vebre(ui, { u, owner, on }, bt) {
    if (!on) {
      if (bt.vebre?.u === u) bt.vebre.leaving = true
      return
    }
    bt.vebre = { u, owner, t: 0, a: 0, note: null, noteT: 0, leaving: false }
    shout(bt, 'ВАЛЬС', 'Вебре выходит на сцену', '#ff6a96', 1)
    shakeAtLeast(bt, 6)
    ui.sfx('ult')
  },

  elys(_ui, { u, elys }) {
    u.dElys = elys
  },

  seal(ui, { u, left, elys }) {
    u.dElys = elys
    ui.floatAt(u, left > 0 ? 'Печать сломана' : 'Элизиум трещит!', '#ffb070', 11)
    ui.sfx('debuff')
  },

  elysBurst(ui, { u }, bt) {
    u.dElys = null
    shakeAtLeast(bt, 9)
    ui.sparks(u, 18, ['#ffd8a0', '#ff8a3a'], { vx: 380, vy: 300, up: 0.6, g: 380, t: 0.6 })
    ui.floatAt(u, 'Разрыв Элизиума!', '#ff9a40', 13)
    ui.sfx('break')
  },

  elysEnd(ui, { u }) {
    u.dElys = null
    ui.floatAt(u, 'Элизиум рассеялся', '#c8a890', 10)
  },

  form(ui, { u, on }, bt) {
    u.dForm = on
    if (!on) {
      ui.floatAt(u, 'Облик сброшен', '#c8b0ff', 11)
      return
    }
    shout(bt, 'АБЕРРАНТНЫЙ КОШМАР', `${u.name} меняет облик`, '#c890ff', 1)
    shakeAtLeast(bt, 8)
    ui.sfx('ult')
  },

  cycle(ui, e) {
    ui.vuskCycleEvent(e)
  },

  win(ui) {
    ui.sfx('win')
  },

  lose(ui) {
    ui.sfx('lose')
  },

  fled() {},

  ward(_ui, e, bt) {
    bt.ward = e
  },
}

interface Burst {
  /** The widest spread of the speeds, and the share of it that goes up. */
  vx: number
  vy: number
  up: number
  g: number
  t: number
}

const events = extend(UI, {
  /** Shows one event. Kinds that the screen does not know go to the packs and modes. */
  applyEvent(e: BattleEvent): void {
    const { bt } = this
    if (!bt) return
    const effect = effects[e.t] as Effect<EventKind> | undefined
    if (effect) effect(this, e, bt)
    else if (
      !this.glaiklorEvent?.(e) &&
      !this.foursEvent(e) &&
      !this.tromitoEvent(e) &&
      !this.vrofethaEvent(e) &&
      !this.fivesEvent(e)
    )
      this.saihyEvent(e)
  },

  /** Lets a text rise over a unit. */
  floatAt(u: BattleUnit, text: string, col: string, size = 14, rainbow = false): void {
    const { bt } = this
    if (!bt) return
    const { x, y } = this.unitPos(u)
    const top = y - 10
    // Stands under what has just risen from there, not on it.
    const last = bt.floats.findLast((float) => float.u === u)
    const under = last ? last.y + last.size + 1 : top
    const at = { x: x - 15 + 30 * Math.random(), y: under > top && under < top + LONGEST_PILE ? under : top }
    bt.floats.push({ ...at, u, text, col, size, t: FLOAT_TIME, rainbow })
  },

  /** Sparks that fly off a unit, in turn of each colour. */
  sparks(u: BattleUnit, count: number, colours: readonly string[], { vx, vy, up, g, t }: Burst): void {
    const { x, y } = this.unitPos(u)
    for (let i = 0; i < count; i++) {
      const speed = { vx: (Math.random() - 0.5) * vx, vy: (Math.random() - up) * vy }
      this.particles.push({ x, y, ...speed, g, t, col: colours[i % colours.length] })
    }
  },

  /** A line in the message box that does not come from the battle. */
  battleNote(text: string): void {
    if (this.bt) say(this.bt, text, 1.8)
  },
})

type Events = typeof events
declare module '../../shell/ui.ts' {
  interface UI extends Events {}
}
