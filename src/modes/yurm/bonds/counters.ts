// What the bonds count over a fight.
import type { BattleUnit } from '../../../battle/unit.ts'
import { infoFields } from '../battle/info.ts'
import type { YurmEcho } from '../types.ts'

infoFields(() => ({
  cats: 0,
  misfortune: 0,
  days: 0,
  dayT: 0,
  dayLucky: 0,
  dayDmg: 0,
  boom: false,
  quelm: 0,
  chaosTurn: 0,
  applause: 0,
  encores: 0,
  encorePow: 0,
  jury: 0,
  wave: 0,
  combo: 0,
  chain: 0,
  followDmg: 0,
  ultE: 0,
  markHits: 0,
  arena: 0,
  arenaU: null,
  burnMax: 1,
  burnLost: 0,
  plolokU: null,
  joyT: 0,
  prizeT: 0,
  sp: 0,
  spCoins: 0,
  chainUsed: false,
  breaks: 0,
  chainElite: false,
  offDmg: 0,
  allDmg: 0,
  echoGot: [],
  overQ: 0,
  heatAct: -1,
  heatN: 0,
}))

declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** The stars of the society's members. */
    cats: number
    /** Mishaps on the way to a lucky day, and the lucky days so far. */
    misfortune: number
    days: number
    /** Turns of allies that the lucky day still lasts, and what it gives to everybody. */
    dayT: number
    dayLucky: number
    dayDmg: number
    /** The explosion has happened. */
    boom: boolean
    /** Extra actions on the way to the group attack. */
    quelm: number
    /** Bursts of anomalies since a foe's last turn. */
    chaosTurn: number
    applause: number
    encores: number
    /** Power that the encores have brought to the members of their bond. */
    encorePow: number
    /** Damage that the jury has seen. */
    jury: number
    /** Breaks on the way to the shockwave. */
    wave: number
    /** The party's turns since a foe's last one, and the bonus that they have brought. */
    chain: number
    combo: number
    /** Damage of the bond's bonus attacks since the last common blow. */
    followDmg: number
    /** Energy of ultimates on the way to the discharge. */
    ultE: number
    /** Hits on marked foes since the last beams. */
    markHits: number
    /** The arena, its charge, the health of its bond's members, and how much of it they have lost. */
    arenaU: BattleUnit | null
    arena: number
    burnMax: number
    burnLost: number
    /** The bond's own Plolok, and the turns of allies that the joy and the main prize still last. */
    plolokU: BattleUnit | null
    joyT: number
    prizeT: number
    /** Skill points at the last look, and the coins that their lottery has paid. */
    sp: number
    spCoins: number
    /** The chain attack was used since a foe's last turn; one has felled an elite or a boss. */
    chainUsed: boolean
    chainElite: boolean
    breaks: number
    /** Damage to foes: of those beside the field, and of everybody. */
    offDmg: number
    allDmg: number
    /** Foes who will come back as echoes. */
    echoGot: YurmEcho[]
    /** Rounds of overexcitement that fallen foes have added. */
    overQ: number
    /** The last action that left residual heat, and how often. */
    heatAct: number
    heatN: number
  }
}
