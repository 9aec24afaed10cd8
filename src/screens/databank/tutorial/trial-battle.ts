// How a trial differs from other battles: who stands there in what state, talk without luck, and auto-battle that obeys the coach.
import type { Battle } from '../../../battle/battle.ts'
import { tryToTalk } from '../../../battle/foes/contact.ts'
import { joins } from '../../../battle/moments.ts'
import { autoTarget } from '../../../battle/turns/auto.ts'
import { abilityFor, availableFusions, skillCost, useFusion } from '../../../battle/turns/commands.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { TrialFoe, TrialStep } from './content/records.ts'
import { TRAINING_TRIALS } from './content/trials.ts'

/**
 * Fields that the trial leaves out keep the foe's own values. `hp` is a share and not an amount: a
 * foe with 400 and a share of 0.25 gets 100, and never less than 1. Maximum, current and base
 * value are set together so that they agree.
 */
function arrange(battle: Battle, foe: BattleUnit, { hp, spd, tough, weak, startBuff, startCharge, startJoy }: TrialFoe): void {
  if (hp !== undefined) {
    foe.maxHp = Math.max(1, Math.round(foe.maxHp * hp))
    foe.hp = foe.maxHp
    foe.base.hp = foe.maxHp
  }
  if (spd !== undefined) foe.base.spd = spd
  if (tough !== undefined) Object.assign(foe, { tough, maxTough: tough })
  // Each place gets its own copy of the list, and `data` is replaced, not written to, so neither
  // the trial's record nor another holder of the old `data` object is changed.
  if (weak) Object.assign(foe, { weak: [...weak], data: { ...foe.data, weak: [...weak] } })
  if (startBuff) foe.buffs.push(makeBuff(startBuff))
  if (startCharge !== undefined) Object.assign(foe, { charging: startCharge, lockTarget: battle.allies[0] })
  if (startJoy !== undefined) foe.mood.happy = startJoy
}

/**
 * A skill for one ally goes to the ally that the step names, else to the first living one who
 * isn't the user, else to the user. Without `targetAlly` the index is -1, which finds nobody and
 * falls through.
 */
function skillTarget(battle: Battle, u: BattleUnit, { targetAlly }: TrialStep): BattleUnit | null {
  const { target } = abilityFor(battle, u, 'skill').ab
  if (target === 'allies' || target === 'self') return u
  if (target !== 'ally') return autoTarget(battle, u)
  return battle.allies[targetAlly ?? -1] ?? battle.livingAllies.find((ally) => ally !== u) ?? u
}

/** Does what a step asks for. False when that can't be done now. */
function obey(battle: Battle, u: BattleUnit, step: TrialStep): boolean {
  const { cmd } = step
  // Ultimates and fusions are handled before the check of whose turn it is. The caster comes from
  // the command: `ult:2` is cast by `allies[2]`, whoever `u` is.
  if (cmd?.startsWith('ult:')) {
    const ally = battle.allies[Number(cmd.slice('ult:'.length))]
    return !!ally && battle.ult(ally, autoTarget(battle, ally))
  }
  if (cmd === 'fusion') {
    const choice = availableFusions(battle).find(({ ready }) => ready)
    return !!choice && useFusion(battle, choice.id, autoTarget(battle, u))
  }
  if (step.u && step.u !== u.charId) return false
  if (cmd === 'basic') return battle.act('basic', autoTarget(battle, u))
  if (cmd === 'skill') return battle.sp >= skillCost(battle, u) && battle.act('skill', skillTarget(battle, u, step))
  return cmd === 'contact' && tryToTalk(battle, 0, battle.living[0])
}

joins(({ opts }) => !!opts.tutorial)({
  steady: () => true,
  plan(battle) {
    const run = battle.opts.tutorial!
    // After the last step there is no entry at `run.step`, and the plan answers false.
    const step = TRAINING_TRIALS.find(({ id }) => id === run.id)?.steps[run.step]
    return !!step && !!battle.current && obey(battle, battle.current, step)
  },
  foes(battle, foes) {
    // The trial's foes are matched by index with the battle's own enemy list, so any other list is
    // left alone.
    if (foes !== battle.enemies) return
    battle.opts.tutorial!.enemies.forEach((own, i) => {
      if (foes[i]) arrange(battle, foes[i], own)
    })
  },
  start({ opts, allies }) {
    opts.tutorial!.party.forEach(({ startDebuff }, i) => {
      if (startDebuff) allies[i]?.buffs.push(makeBuff({ debuff: true, ...startDebuff }))
    })
  },
})
