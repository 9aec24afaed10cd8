// The adventurer's card: skills that the people of Baitre teach for points, and the mark that an explosion gets.
import { wrap } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { Game } from '../../game.ts'
import { outworld } from './event.ts'
import { MIVVEL } from './tables.ts'

const EQUIPPED = 2

/** The least score of each band; a rating sets the flag of one. */
const RATES = [
  ['ks_rate_hi', 90],
  ['ks_rate_mid', 50],
  ['ks_rate_low', 0],
] as const

/** The mark for a blast that nobody was looking at. */
const UNSEEN = 70

export function exchangeLearn(game: Game, id: string): boolean {
  if (!exchangeCanLearn(game, id)) return false
  const { skills, equip } = exchangeCard(game)
  skills.push(id)
  if (equip.length < EQUIPPED) equip.push(id)
  return true
}

export function exchangeCard(game: Game) {
  const ks = outworld(game)
  ks.skills ??= []
  ks.equip ??= []
  return { ...ks, skills: ks.skills, equip: ks.equip }
}

/** Free points of the card. */
export function exchangePoints(game: Game): number {
  const earned = MIVVEL.SP_FLAGS.filter((flag) => game.state.flags[flag]).length
  return Math.max(0, earned - exchangeCard(game).skills.length)
}

/** Whether the skill is new and there is a point for it. */
export function exchangeCanLearn(game: Game, id: string): boolean {
  return Object.hasOwn(MIVVEL.SKILLS, id) && !exchangeCard(game).skills.includes(id) && exchangePoints(game) > 0
}

/** Takes a learned skill into battle, or out of it. */
export function exchangeEquip(game: Game, id: string): boolean {
  const { skills, equip } = exchangeCard(game)
  if (!skills.includes(id)) return false
  if (equip.includes(id)) equip.splice(equip.indexOf(id), 1)
  else if (equip.length < EQUIPPED) equip.push(id)
  else return false
  return true
}

/** Scenes ask for a free point or a learned skill as for any flag. */
function refreshFlags(game: Game): void {
  const { flags } = game.state
  const put = (flag: string, on: boolean): void => {
    if (on) flags[flag] = true
    else delete flags[flag]
  }
  put('ks_sp', exchangePoints(game) > 0)
  const { skills } = exchangeCard(game)
  for (const id of Object.keys(MIVVEL.SKILLS)) put(`ks_sk_${id}`, skills.includes(id))
}

wrap(
  Game,
  'cond',
  (previous) =>
    function (condition) {
      if (condition && (condition.includes('ks_sp') || condition.includes('ks_sk'))) refreshFlags(this)
      return previous.call(this, condition)
    },
)

wrap(
  Game,
  'resume',
  (previous) =>
    function (value) {
      const { pending } = this
      if (pending?.type === 'ui' && pending.ui === 'kslearn' && pending.skill) exchangeLearn(this, pending.skill)
      if (pending?.type === 'ui' && pending.ui === 'ksrate') {
        const { flags } = this.state
        const score = Number.isFinite(value) ? clamp(Math.round(value as number), 0, 100) : UNSEEN
        outworld(this).score = score
        for (const [flag] of RATES) delete flags[flag]
        const band = RATES.find(([, least]) => score >= least)
        if (band) flags[band[0]] = true
      }
      previous.call(this, value)
    },
)

declare module '../../script.ts' {
  interface UiFields {
    /** The card skill that is taught. */
    skill?: string
    /** The report that counts who covered for whom. */
    final?: boolean
  }
}
