// What a report tells of the running game. It only reads.
import type { Battle } from '../../battle/battle.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { labOnly } from '../../core/lab.ts'
import type { Fields } from '../../core/records.ts'
import type { UI } from '../../shell/ui.ts'
import type { BattleContext } from '../../world/battle-options.ts'
import type { Game } from '../../world/game.ts'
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
  const { boss, wave, waves, round, actions, phase, sp, current, over, allies, enemies, opts } = battle
  return {
    ...{ enc: ctx?.encId ?? '', boss, wave: wave + 1, waves: waves.length, round, actions, phase, sp },
    current: current?.charId || current?.id || '',
    over,
    allies: allies.map(unit),
    enemies: enemies.map(unit),
    quov: !!ctx?.o.quov,
    range: !!opts.range,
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

function tableInfo({ netSession: s }: UI): Fields | undefined {
  if (!s) return undefined
  const { code, seat, n: turn, last, A, resyncs } = s
  const { state: link = null, rtt } = globalThis.Lumox ?? {}
  const time = rtt === undefined ? null : Math.round(rtt)
  return { code, seat, turn, last, tick: A?.tick ?? null, wave: A?.wave ?? null, resyncs, link, rtt: time }
}

/** The modes in progress. They are read as they are stored: asking the modes themselves would bring their games in order. */
function subModes({ state }: Game): Fields {
  const { quov, range, drelm, yurm, hd } = state
  return {
    quov: quov ? flat(quov, 1) : undefined,
    range: range && flat(range, 2),
    drelm: drelm?.run ? flat(drelm.run, 1) : undefined,
    yurm: yurm?.run ? flat(yurm.run, 1) : undefined,
    hd: hd?.run?.phase ? flat(hd.run, 1) : undefined,
  }
}

/** Without the fields that don't apply. */
const present = (fields: Fields): Fields => Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))

export function gameInfo(ui: UI, game: Game): Fields {
  const { state, map, player, battle, battleCtx, replay } = game
  const { credits, jade, starlight, embers, power, dbgUsed = 0 } = state
  const lab = Object.keys(state.roster).filter(labOnly)
  return present({
    cheats: dbgUsed > 0,
    dbgUsed,
    lab: lab.length ? lab : undefined,
    table: tableInfo(ui),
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
    ...subModes(game),
    atlas: replay && { node: replay.node, beat: replay.cur },
  })
}
