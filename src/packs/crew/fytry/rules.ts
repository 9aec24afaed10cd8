// Fytry: six notes call her singer to the stage, who plays them all and takes a last bow.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { OF_SUMMONS } from '../../../battle/cones/passives.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, coneP, coneSkill, healthiest, round3, spdOf } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff, makeSummon } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'

const numbers = tuning({
  notesMax: 6,
  notesPerTurn: 2,
  vebreSpd: 150,
  maestroAtk: 0.6,
  afterMax: 24,
  afterStart: 10,
  afterCritD: 0.025,
  curtainPerAfter: 0.03,
  outroDmg: 0.25,
})

/** Strings strike the healthiest foe, winds and cadenzas everybody. */
type Note = 'str' | 'wind' | 'cad'

const NOTES: Record<Note, { name: string; m: number; tough: number; delay: number }> = {
  str: { name: 'Струнные', m: 1.2, tough: 15, delay: 0.1 },
  wind: { name: 'Духовые', m: 1.2, tough: 5, delay: 0 },
  cad: { name: 'Каденция', m: 1.2, tough: 10, delay: 0.1 },
}

const MAESTRO = 'Маэстро'
const AFTERTONE = 'Послезвучие'
const BOW = 'Финальный поклон'

/** The singer plays the next notes, and bows once there are none. */
function vebreTurn(battle: Battle, vebre: BattleUnit): void {
  const { owner } = vebre
  const left = owner?.flags.maestro?.left
  if (!owner || !alive(owner) || !left) return vebreLeave(battle, vebre)
  if (!left.length) return curtainCall(battle, vebre)
  battle.beginAction(vebre, 'summon')
  for (let n = 0; n < TUNING.notesPerTurn && left.length && !battle.over && battle.living.length; n++) {
    playNote(battle, owner, left.shift() as Note, vebre)
  }
  battle.endAction()
  battle.cleanup()
  vebre.av = TUNING.avBase / spdOf(vebre)
}

/** Plays one note. The blow is the owner's. */
function playNote(battle: Battle, owner: BattleUnit, kind: Note, vebre: BattleUnit, quiet?: boolean): void {
  const foes = battle.living
  if (!foes.length) return
  const { name, m, tough, delay } = NOTES[kind]
  if (!quiet) battle.push({ t: 'act', u: vebre, name: `Вебре: ${name}`, kind: 'summon', note: kind })
  const strongest = kind === 'str' ? healthiest(battle) : null
  for (const foe of strongest ? [strongest] : foes) {
    sing(battle, owner, foe, m, tough, name)
    if (!alive(foe)) continue
    if (delay) battle.delay(foe, delay)
    battle.tell('noteHit', owner, foe, kind)
  }
  gainAfter(battle, owner, 1)
  const dmgP = coneP(owner, 'lethe', 2)
  if (!dmgP) return
  const skill = coneSkill(owner)
  battle.addBuff(owner, { s: 'dmgP', v: dmgP, turns: 2, name: skill }, true)
  battle.addBuff(owner, { s: 'defIgnore', v: coneP(owner, 'lethe', 3), turns: 2, name: skill }, true)
}

/** The last bow strikes everybody, the harder the longer the music has lasted, and lifts whoever acts next. */
function curtainCall(battle: Battle, vebre: BattleUnit): void {
  const { owner } = vebre
  if (owner && alive(owner) && battle.living.length && !battle.over) {
    battle.beginAction(vebre, 'summon')
    battle.push({ t: 'act', u: vebre, name: BOW, kind: 'summon' })
    const music = 1 + TUNING.curtainPerAfter * (owner.flags.after ?? 0)
    const m = 1.2 * music * (1 + battle.sum('curtainUp', owner))
    for (const foe of battle.living) sing(battle, owner, foe, m, 20, BOW)
    battle.endAction()
    battle.cleanup()
  }
  vebreLeave(battle, vebre)
  if (!owner || !alive(owner) || battle.over) return
  let next = owner
  for (const u of battle.livingAllies) if (u !== owner && (next === owner || u.av < next.av)) next = u
  const v = TUNING.outroDmg + battle.sum('outroUp', owner)
  battle.addBuff(next, { s: 'dmgP', v, turns: 1, name: 'Под аплодисменты' })
}

function vebreLeave(battle: Battle, vebre: BattleUnit): void {
  if (vebre.gone) return
  vebre.gone = true
  battle.summons = battle.summons.filter((u) => u !== vebre)
  const { owner } = vebre
  if (owner) {
    owner.flags.maestro = null
    owner.buffs = owner.buffs.filter(({ name }) => name !== MAESTRO)
  }
  battle.push({ t: 'vebre', u: vebre, owner, on: false })
  battle.push(battle.orderSnap(battle.current))
}

/** The music goes on ringing in her ears. */
function gainAfter(battle: Battle, u: BattleUnit, n: number, quiet?: boolean): void {
  const before = u.flags.after ?? 0
  const after = Math.min(TUNING.afterMax, before + n)
  u.flags.after = after
  u.buffs = u.buffs.filter(({ name }) => name !== AFTERTONE)
  u.buffs.push(makeBuff({ s: 'critD', v: round3(TUNING.afterCritD * after), turns: 999, name: AFTERTONE, perm: true }))
  if (after !== before && !quiet) battle.push({ t: 'after', u, v: after })
}

/** Writes a note down, unless the music is playing already. The oldest plain one makes room for a seventh. */
export function writeNote(battle: Battle, u: BattleUnit, kind: Note): void {
  const { kit, flags } = u
  if (!alive(u) || !kit.notes || flags.maestro) return
  const add = flags.cad ? 'cad' : kind
  flags.cad = false
  const notes = [...(flags.notes ?? []), add]
  if (notes.length > TUNING.notesMax) {
    const plain = notes.findIndex((note) => note !== 'cad')
    notes.splice(plain < 0 ? notes.length - 1 : plain, 1)
  }
  flags.notes = notes
  battle.push({ t: 'notes', u, notes, add })
}

/** The singer comes out with all the notes. */
function maestro(battle: Battle, u: BattleUnit): void {
  const { flags } = u
  flags.maestro = { left: [...(flags.notes ?? [])] }
  flags.notes = []
  flags.reinc = false
  battle.push({ t: 'notes', u, notes: [] })
  battle.addBuff(u, { s: 'atkP', v: TUNING.maestroAtk, turns: 999, name: MAESTRO })
  battle.tell('maestroIn', u)
  const vebre = makeSummon('vebre', u, TUNING.vebreSpd, { name: 'Вебре', elem: 'quant' })
  battle.summons = [...battle.livingSummons, vebre]
  battle.push({ t: 'vebre', u: vebre, owner: u, on: true, notes: [...flags.maestro.left] })
  battle.push(battle.orderSnap(battle.current))
}

function sing(battle: Battle, owner: BattleUnit, foe: BattleUnit, m: number, tough: number, label: string): void {
  const o: HitOptions = { e: 'quant', kind: 'vebre', side: 'vebre', tough, label }
  battle.hit(owner, foe, m * battle.traceTalent(owner), o)
}

kit('fytry', {
  ability(_battle, { kit, flags }, kind) {
    if (kind !== 'basic') return undefined
    if (flags.maestro && kit.cue) return { ab: kit.cue, kind }
    return flags.reinc && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  paid(_battle, { flags }, { kind }) {
    if (kind === 'enhanced') flags.reinc = false
  },

  ultReady(battle, u) {
    const { notes, maestro } = u.flags
    const ready = alive(u) && !battle.over && !u.frozen && !maestro && (notes?.length ?? 0) >= TUNING.notesMax
    return ready ? 'yes' : 'no'
  },

  /** A great moment of somebody else's asks for a cadenza. */
  allyFinale(_battle, { flags }) {
    flags.cad = true
  },

  auto: (battle, { flags }) => ({ skill: battle.sp >= 2 && !flags.maestro && !flags.reinc }),

  enter(battle, u) {
    if (battle.hasBonus(u, 'a2')) gainAfter(battle, u, TUNING.afterStart, true)
    if (!battle.eidOn(u, 1)) return
    u.flags.notes = ['cad', 'cad']
    battle.push({ t: 'notes', u, notes: [...u.flags.notes] })
  },

  curtainUp: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.3 : 0),
  outroUp: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.15 : 0),

  maestroIn(battle, u) {
    const { maestro } = u.flags
    if (battle.eidOn(u, 2)) gainAfter(battle, u, 14)
    if (maestro && battle.eidOn(u, 4)) maestro.left = maestro.left.map(() => 'cad')
  },

  allyBreak(battle, u, src) {
    if (src === u) gainAfter(battle, u, 1)
  },

  kill: (battle, u) => gainAfter(battle, u, 1),

  noteHit(battle, u, foe, note) {
    if (note === 'cad' && battle.eidOn(u, 4)) battle.addBuff(foe, { debuff: true, ...gift(u, 4, 'atkP', -0.2, 2) }, true)
  },

  dmg(battle, u, _foe, { kind, side, label }) {
    if (kind === 'skill' || kind === 'enhanced') return battle.eidOn(u, 1) ? 0.8 : 0
    if (kind === 'ult') return battle.eidOn(u, 2) ? 0.75 : 0
    return side === 'vebre' && label !== BOW && battle.eidOn(u, 6) ? 0.24 : 0
  },

  act(battle, u, kind, { main }) {
    if ((kind !== 'skill' && kind !== 'enhanced') || !alive(main) || !battle.eidOn(u, 6)) return
    battle.hit(u, main, 1.2, { e: 'quant', kind: 'follow', side: 'vebre' })
    gainAfter(battle, u, 8)
  },
})

OF_SUMMONS.add('vebre')
kit('vebre', {
  summonTurn(battle, vebre) {
    vebreTurn(battle, vebre)
  },

  ownerDown(battle, vebre) {
    vebreLeave(battle, vebre)
    return true
  },
})

effects({
  note: (battle, { v }, src) => writeNote(battle, src, v as Note),

  reinc(_battle, _f, { flags }) {
    flags.reinc = true
  },

  maestro: (battle, _f, src) => maestro(battle, src),

  /** Every note that has been written, or is still to be played, at once. */
  notesAll(battle) {
    const u = battle.ally('fytry')
    if (!u) return
    const { flags } = u
    const notes = flags.maestro ? flags.maestro.left.splice(0) : (flags.notes ?? [])
    flags.notes = []
    for (const note of notes) if (!battle.over) playNote(battle, u, note, u, true)
    battle.push({ t: 'notes', u, notes: [] })
  },
})

techniques({
  fytryTech(battle, src) {
    writeNote(battle, src, 'cad')
    writeNote(battle, src, 'cad')
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** The notes written so far; `add` is the new one. */
    notes: { u: BattleUnit; notes: readonly Note[]; add?: Note }
    /** The singer `u` comes or leaves. */
    vebre: { u: BattleUnit; owner: BattleUnit | null; on: boolean; notes?: readonly Note[] }
    after: { u: BattleUnit; v: number }
  }
}
declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    vebre: true
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The notes written, and whether the next one is a cadenza. */
    notes?: Note[]
    cad?: boolean
    /** The singer is on stage; the notes that she still has to play. */
    maestro?: { left: Note[] } | null
    /** The next basic attack is the enhanced one. */
    reinc?: boolean
    /** How long the music has lasted. */
    after?: number
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Writes the note `v`, is reborn, calls her singer; plays all notes at once. */
    note: true
    reinc: true
    maestro: true
    notesAll: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The singer has come out; a note has struck. */
    maestroIn(): void
    noteHit(target: BattleUnit, note: string): void
    /** Added to the last bow, and to what it gives the next ally. */
    curtainUp(): number
    outroUp(): number
  }
}
