// A visit: a game made of a friend's train and thrown away afterwards, in which a guest may look and not touch.
import type { Look } from '../../art/people/look.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RECORDS } from '../../core/content/records.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { wrap } from '../../core/extend.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { NetCardRef, Received } from '../../link/messages.ts'
import { applyNetRoom } from '../../screens/train/room/rules/snapshot.ts'
import { towards } from '../../world/field/steps.ts'
import { Game } from '../../world/game.ts'
import { say } from '../../world/scenes/reporting.ts'
import { endRun, isLine, kindOf, type StepKind } from '../../world/scenes/run.ts'
import type { ScriptStep, StepKinds } from '../../world/script.ts'
import { newRosterEntry, newState } from '../../world/state.ts'
import { NET } from '../train/net.ts'
import { netExpressFlags } from '../train/payloads.ts'
import { entryDay, entryName, entryText } from './book-entry.ts'
import { GUEST_TALK } from './strangers.ts'

/** Whose train it is, and who walks on it. */
export interface GuestRecord {
  uid: string
  name: string
  sign: string
  gender: 'm' | 'f'
  /** The host's first hero, who stands in while the host is away. */
  lead: NetCardRef | null
  /** The visitor's own first hero, as drawn and as sent. */
  look?: Look
  ref?: NetCardRef | null
}

declare module '../../world/game.ts' {
  interface Game {
    guest?: GuestRecord
  }
}

const GUEST_SCRIPTS: ReadonlySet<string> = new Set([
  'exp_guestbook',
  'exp_photowall',
  'exp_books',
  'exp_futon',
  'exp_tv',
  'exp_dashas_bed',
  'exp_dashas_desk',
  'exp_mirror',
  'exp_rest',
  'exp_trolley',
  'exp_lounge',
  'exp_drinks',
  'exp_counter',
  'exp_arcade',
  'exp_coatroom',
  'exp_staircase',
  'exp_door_quainyk',
  'exp_door_lablun',
  'exp_quainyk_coffee',
  'exp_quainyk_charts',
  'exp_quainyk_bed',
  'exp_quainyk_case',
  'exp_lablun_shelf',
  'exp_lablun_desk',
  'exp_lablun_cane',
  'exp_lablun_projector',
  'exp_car_door',
  'rm_bed_prop',
  'rm_desk_prop',
  'rm_bath_prop',
  'rm_fridge_prop',
  'rm_bar_prop',
  'rm_pc_prop',
  'rm_vitrine_prop',
])

/** What a scene does with a guest as with the host. */
const GUEST_STEPS: ReadonlySet<StepKind> = new Set<StepKind>([
  'if',
  'rnd',
  'party',
  'day',
  'jump',
  'end',
  'script',
  'heal',
  'sfx',
  'choice',
  'menu',
])
const GUEST_SCREENS: ReadonlySet<string> = new Set(['book', 'databank', 'coatroom'])

const ONLY_HOST = 'Это можно только хозяину.'

const PARTY = 4
const count = (value: unknown, least: number, most: number, otherwise: number): number =>
  Number.isInteger(value) && (value as number) >= least && (value as number) <= most ? (value as number) : otherwise

/** Builds the train of a "visit" message. What doesn't fit is left out. */
export function visitGame({ uid, name, sign, gender, express }: Received['visit'], own: Game): Game {
  const state = newState()
  const { name: visitor, gender: self, mcPath } = own.state
  Object.assign(state, { name: visitor, gender: self, mcPath, map: 'express', x: null, y: null })
  state.anchors = ['express:0']
  const game = new Game({ state, clock: own.clock ?? undefined })

  const known = new Set(netExpressFlags())
  for (const flag of express.flags) if (known.has(flag)) game.state.flags[flag] = true
  applyNetRoom(game, express.room)
  const outfits: string[] = []
  for (const row of express.roster) {
    if (!Array.isArray(row)) continue
    const [key, lvl, eid, outfit] = row
    if (typeof key !== 'string' || (key !== 'grobrax' && !Object.hasOwn(CHARS, key))) continue
    const worn = typeof outfit === 'string' && Object.hasOwn(OUTFITS, outfit) ? outfit : null
    if (worn) outfits.push(worn)
    game.state.roster[key] = { ...newRosterEntry(count(lvl, 1, 100, 1)), eid: count(eid, 0, 6, 0), outfit: worn }
  }
  game.state.outfits = outfits
  const party = express.party.filter((key) => Object.hasOwn(game.state.roster, key)).slice(0, PARTY)
  game.state.party = party.length ? party : ['grobrax']
  game.state.record = RECORDS.some(({ id }) => id && id === express.record) ? express.record : null

  game.passing = true
  game.foreign = true
  game.guest = {
    uid,
    name: playerName(name),
    sign: clean(sign, LINE_LENGTH),
    gender,
    lead: express.lead,
  }
  game.loadMap('express', null, { silent: true })
  game.events = []
  return game
}

function guestDeny(game: Game, text: string): boolean {
  game.toast(text)
  game.sfx('deny')
  return true
}

/** A guest acts on what stands ahead. */
function guestInteract(game: Game, { shift }: { shift?: boolean } = {}): boolean {
  if (game.busy() || game.player.moving) return false
  const ent = game.actable()
  if (!ent) return false
  if (ent.kind === 'npc') {
    const { def } = ent
    if (def.ghost) return guestDeny(game, 'Терминал отвечает только хозяину.')
    if (def.dir !== 'fixed') ent.dir = towards(ent, game.player)
    const who = def.who ?? ''
    const lines = Object.hasOwn(GUEST_TALK, who) ? GUEST_TALK[who] : null
    if (def.visit) game.talkTo(ent)
    else if (lines) say(game, who, game.fill(game.rng.pick(lines)))
    else return guestDeny(game, 'Сейчас не до разговоров.')
    return true
  }
  if (ent.kind !== 'prop') return guestDeny(game, ONLY_HOST)
  const { script } = ent.def
  if (shift && ent.def.shift) return guestDeny(game, 'Замок пускает только хозяина.')
  if (script === 'exp_phono') return guestDeny(game, 'Это чужая коллекция.')
  if (!script || !GUEST_SCRIPTS.has(script)) return guestDeny(game, ONLY_HOST)
  game.runScript(script)
  return true
}

wrap(
  Game,
  'interact',
  (previous) =>
    function (options) {
      return this.guest ? guestInteract(this, options) : previous.call(this, options)
    },
)

function guestMay(kind: StepKind, step: ScriptStep): boolean {
  const { ui = '', lift, goto } = step as Partial<StepKinds['ui'] & StepKinds['lift'] & StepKinds['goto']>
  const [map = ''] = lift ?? goto ?? []
  return GUEST_STEPS.has(kind) || GUEST_SCREENS.has(ui) || NET.CARS.includes(map)
}

// With a guest a scene sets its flags and nothing follows from them, it gives nothing, and what else is the host's ends it.
wrap(
  Game,
  'runStep',
  (previous) =>
    function (step, run) {
      const kind = typeof step === 'string' || isLine(step) ? undefined : kindOf(step)
      if (!this.guest || !kind || guestMay(kind, step)) return previous.call(this, step, run)
      if (kind === 'flag') this.state.flags[(step as StepKinds['flag']).flag] = true
      else if (kind !== 'give') {
        endRun(run)
        guestDeny(this, ONLY_HOST)
      }
      return false
    },
)

// No scene of the host's story starts for a guest.
wrap(
  Game,
  'loadMap',
  (previous) =>
    function (id, at, options = {}) {
      previous.call(this, id, at, this.guest ? { ...options, silent: true } : options)
      const { def } = this.map
      if (this.guest && !options.silent) this.emit({ t: 'map', id: this.map.id, name: def.name, music: this.mapMusic(def) })
    },
)

// What friends wrote stands before the train's own entries.
wrap(
  Game,
  'bookPages',
  (previous) =>
    function (kind) {
      const pages = previous.call(this, kind)
      const book = this.guest ? lumox.client?.room?.book : lumox.client?.book
      if (kind !== 'guests' || !book) return pages
      const written = book.map((entry) => ({ who: `${entryName(entry)} · ${entryDay(entry)}`, text: entryText(entry) }))
      return [...written, ...pages]
    },
)
