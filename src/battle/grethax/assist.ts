// Help that gathers while the party fights, and strikes every foe when it is called.
import type { Battle } from '../battle.ts'
import { joins } from '../moments.ts'
import { followUps } from '../turns/after.ts'
import { canAct, inputBack } from '../turns/commands.ts'
import { assistGain, autoAllyActs, scriptBeat } from './encounters.ts'

export function assistReady(battle: Battle): boolean {
  const help = battle.script?.assist
  return !!help && canAct(battle) && (battle.assistGauge ?? 0) >= help.max
}

/** Calls it. The current ally still has its turn. */
export function assistUse(battle: Battle): boolean {
  const help = battle.script?.assist
  const u = battle.current
  if (!help || !u || !assistReady(battle)) return false
  const { name, pct, e, tough } = help
  battle.assistGauge = 0
  battle.phase = 'run'
  battle.beginAction(u, 'assist')
  battle.push({ t: 'act', u, name, kind: 'assist' })
  scriptBeat(battle, 'roar')
  const foes = battle.living
  const raw = pct * (foes.find(({ data }) => data.boss) ?? foes[0]).maxHp
  for (const foe of foes) battle.hit(u, foe, 0, { raw, e, tough, anyTough: true, label: name })
  battle.endAction()
  battle.cleanup()
  if (!battle.over) followUps(battle)
  inputBack(battle)
  return true
}

joins(({ script }) => !!script)({
  actOver(battle, _u, kind) {
    if (kind === 'basic' || kind === 'skill') assistGain(battle, battle.script?.assist?.act ?? 0)
  },
  plan: (battle) => (assistReady(battle) ? assistUse(battle) : autoAllyActs(battle)),
})

declare module '../hit-options.ts' {
  interface ActionKinds {
    assist: true
  }
}
