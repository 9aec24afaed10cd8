// What a report tells of the running game. It only reads.
import type { Battle } from '../../battle/battle.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { labOnly } from '../../core/lab.ts'
import type { Fields } from '../../core/outside-data.ts'
import { BESIDE } from '../../shell/saves/beside.ts'
import type { UI } from '../../shell/ui.ts'
import type { BattleContext } from '../../world/battle-options.ts'
import type { Game } from '../../world/game.ts'
import { REPORTED } from '../../world/reported.ts'
import { flat } from './flat.ts'

const NEAR = 3
const MOST_NEAR = 8
const STEP_LENGTH = 200

const unit = ({ id, charId, name, lvl, hp, maxHp, energy, maxEnergy, tough, maxTough, weak, dead }: BattleUnit): Fields => ({
  id: charId || id,
  name,
  lvl,
  hp: Math.round(hp),
  maxHp: Math.round(maxHp),
  ...(maxEnergy && { energy: Math.round(energy) }),
  ...(maxTough && { tough: Math.round(tough) }),
  weak,
  ...((dead || hp <= 0) && { dead: true }),
})

export function battleInfo(battle: Battle, ctx: BattleContext | null): Fields {
  const { boss, wave, waves, round, actions, phase, sp, current, over, allies, enemies } = battle
  return {
    ...{ enc: ctx?.encId ?? '', boss, wave: wave + 1, waves: waves.length, round, actions, phase, sp },
    current: current?.charId || current?.id || '',
    over,
    allies: allies.map(unit),
    enemies: enemies.map(unit),
    ...mapOf(REPORTED, ({ fight }) => fight?.(battle, ctx)),
  }
}

interface Named {
  name?: string
  who?: string
  script?: string
}

function nearby({ map, player }: Game): Fields[] {
  return map.ents
    .filter(({ x, y }) => Math.abs(x - player.x) + Math.abs(y - player.y) <= NEAR)
    .slice(0, MOST_NEAR)
    .map((ent) => {
      const own = ent as Named
      const def: Named = 'def' in ent ? (ent.def as Named) : {}
      const name = own.name ?? def.name ?? def.who ?? ''
      return { kind: ent.kind, name, script: own.script ?? def.script ?? '', at: [ent.x, ent.y] }
    })
}

function scriptInfo({ script }: Game): Fields | undefined {
  if (!script) return undefined
  const { name, pc, steps } = script
  const step = steps[pc]
  return { name, pc, steps: steps.length, step: typeof step === 'string' ? step.slice(0, STEP_LENGTH) : '{…}' }
}

/** What each entry of a register answers. */
const mapOf = <T>(register: Readonly<Record<string, T>>, answer: (entry: T) => unknown): Fields =>
  Object.fromEntries(Object.entries(register).map(([name, entry]) => [name, answer(entry)]))

/** Without the fields that don't apply. */
const present = (fields: Fields): Fields => Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))

export function gameInfo(ui: UI, game: Game): Fields {
  const { state, map, player, battle, battleCtx } = game
  const { credits, jade, starlight, embers, power, dbgUsed = 0 } = state
  const lab = Object.keys(state.roster).filter(labOnly)
  return present({
    cheats: dbgUsed > 0,
    dbgUsed,
    lab: lab.length ? lab : undefined,
    ...mapOf(BESIDE, ({ about }) => about(ui)),
    map: map?.id ?? state.map,
    mapName: map?.def.name ?? '',
    pos: [player.x, player.y, player.dir],
    near: map && nearby(game),
    script: scriptInfo(game),
    objective: state.obj,
    mission: state.missions.track,
    party: state.party.map((id) => {
      const { lvl, hp } = state.roster[id] ?? {}
      return { id, lvl, hp: typeof hp === 'number' ? Math.round(hp) : hp }
    }),
    money: { credits, jade, starlight, embers, power: Math.round(power) },
    tl: state.tl,
    pity: state.pity,
    playTime: Math.round(state.time),
    battle: battle ? battleInfo(battle, battleCtx) : undefined,
    ...mapOf(REPORTED, ({ state: own, depth }) => {
      const value = own(game)
      return value ? flat(value, depth) : undefined
    }),
  })
}
