// The form of everything a fighter can do: abilities and the effects that they consist of.
import type { ElementId } from '../elements.ts'

/**
 * Whom an ability reaches. `single` and `bounce` take the chosen foe, `blast` its neighbours too, `all` every foe;
 * `ally` takes the chosen ally, `allies` every one, `self` the user.
 */
export type TargetKind = 'single' | 'blast' | 'all' | 'bounce' | 'ally' | 'allies' | 'self'

export type DotType = 'burn' | 'shock' | 'bleed' | 'shear' | 'entangle'

/**
 * One effect of an ability. `k` names its kind: `dmg`, `heal`, `shield`, `dot`, `buff`, `debuff`, `freeze`, `delay`,
 * `advance`, `energy`, or the mechanic of one hero. Packs with mechanics of their own add fields by declaring this
 * interface again.
 */
export interface AbilityEffect {
  k: string
  /** Multiplier of the source's attack; of its max hit points for heals, of its defence for shields. */
  m?: number
  /** Element of the hit; the actor's when absent. */
  e?: ElementId
  /** Toughness damage; the engine's default for the kind of action when absent. */
  tough?: number
  /** The hit lowers toughness whatever the foe's weaknesses. */
  anyTough?: boolean
  /** Character id whose living unit supplies the numbers (combo attacks). */
  statOf?: string
  /** Extra base damage as multiples of the source's defence, max hit points and tally of paid hit points. */
  plusDef?: number
  hpM?: number
  tallyM?: number
  /** The same for the neighbours of a blast. */
  adj?: number
  adjTough?: number
  adjDef?: number
  adjHp?: number
  adjTally?: number
  /** Number of hits of a bounce. */
  hits?: number
  /** Damage bonus against a foe at half of its hit points or more. */
  vsHalf?: number
  /** Extra multiplier against a slowed foe. */
  vsSlow?: number
  /** Multiple of the actor's defence that a `swing` adds. */
  def?: number
  /** Base chance of a status, before the effect hit rate and resistance. */
  chance?: number
  turns?: number
  /** Kind of damage over time. */
  type?: DotType
  /** Stat key of a buff or debuff. */
  s?: string
  /** Value of a buff or debuff, share of a turn, amount of energy or points; for some mechanics an id. */
  v?: number | string
  /** Display name of a buff or debuff. */
  name?: string
  /** Receivers: `allies`, `self` or `member:` and a character id; the ability's ally target when absent. */
  who?: string
  /** Flat addition of heals and shields, which grows with the level. */
  flat?: number
  /** Further heals on the ally with the least health, each weaker by `decay` times its number. */
  bounce?: number
  decay?: number
  /** A buff that shows no floating text. */
  quiet?: boolean
  /** The number does not grow with the ability's level. */
  fixed?: boolean
  /** The hit scales with a hero's own resource. */
  volt?: number | boolean
  chant?: number | boolean
  ecst?: number | boolean
  charged?: number | boolean
  holy?: number | boolean
  luck?: number | boolean
}

export interface AbilityDef {
  name: string
  /** Short label for skill lists and charge levels. */
  short?: string
  /** The cut-in film of an ability that has one of its own. */
  cut?: string
  text?: string
  /** Wins over `text` where both exist. */
  desc?: string
  target: TargetKind
  /** Applied in order. */
  fx: AbilityEffect[]
  /** Energy spent by an ultimate that does not empty the bar. */
  cost?: number
  /** Energy gained on use in place of the usual amount. */
  energy?: number
  /** May not target its user: the first other living ally is taken. */
  noSelf?: boolean
  /** May pick a fallen ally and revives it in place of its effects. */
  revive?: boolean
  /** Using it does not end the turn. */
  keepTurn?: boolean
  /** Paid with hit points and not with a skill point. */
  noSp?: boolean
  /** Level of a charged form. */
  lv?: number
  /** Humour points gained on use. */
  punch?: number
  /** An ultimate for the whole team that auto-battle uses even when nobody is hurt. */
  support?: boolean
  /** Numbers of single heroes' mechanics. */
  tier?: number
  elRider?: number
  plolokAdv?: number
}
