// The numbers by which the auto-chess is played.
import type { Cost, Steps, YurmModeDef } from '../types.ts'

export const TUN = {
  /** Coins of a fight that pays, and for each length of a winning streak. */
  baseGold: 5,
  streakGold: [0, 0, 1, 1, 2, 2, 3] as Steps,
  /** A coin for every so many held. */
  interestStep: 10,
  interestCap: 5,
  refreshCost: 2,
  expCost: 4,
  expPerBuy: 4,
  expPerFight: 2,
  /** Experience to leave a level. */
  levelExp: [0, 2, 2, 4, 8, 12, 20, 32, 48, 72] as Steps,
  maxLevel: 10,
  startHp: 100,
  startHpA5: 80,
  startUnits: 3,
  rankExpMul: 1.25,
  onField: 4,
  offField: 9,
  bench: 10,
  shopSize: 5,
  maxStar: { 1: 4, 2: 4, 3: 3, 4: 3, 5: 3 } as Readonly<Record<Cost, number>>,
  /** Copies of every unit. */
  pool: { 1: 30, 2: 27, 3: 18, 4: 12, 5: 9 } as Readonly<Record<Cost, number>>,
  /** The chances of each cost, in percent, by level. */
  shopOdds: [
    [100, 0, 0, 0, 0],
    [100, 0, 0, 0, 0],
    [100, 0, 0, 0, 0],
    [100, 0, 0, 0, 0],
    [65, 25, 10, 0, 0],
    [45, 33, 20, 2, 0],
    [30, 40, 25, 5, 0],
    [19, 30, 40, 10, 1],
    [18, 25, 32, 22, 3],
    [15, 20, 25, 30, 10],
    [5, 10, 20, 40, 25],
  ] as readonly Steps[],
  /** What a lost fight takes at least, by plane. */
  hpLoss: { fight: [5, 10, 15], boss: [10, 15, 20] },
  /** In action value. */
  countdown: { fight: [180, 150, 120], boss: [200, 160, 160] },
  rewardLimit: 600,
  nearDeathAv: 15,
  nearDeathA3: 35,
  baseDmg: 60,
  /** Of every unit and every foe. */
  lvl: 60,
  minProgress: 0.4,
  minProgressMul: 3,
  foeHp: 0.8,
  bossHp: 0.42,
  rewardFoeHp: 0.25,
  foeAtk: 10,
  rewardCoins: [1, 2],
  oreChance: 0.2,
  /** Of an ore that it is the better one. */
  goldOre: 0.2,
  bigDazazar: 20,
  harvestGold: [6, 9, 12],
  planeHp: [1, 1.5, 1.7],
  bossPlaneHp: [1, 1.3, 1.6],
  planeAtk: [1, 1.1, 1.15],
  /** How much of a rank's percentages counts. */
  rankHpK: 0.06,
  rankAtkK: 0.2,
  rankSpdK: 0.15,
  perkPowS: 0.5,
  finaleAt: 100,
  finaleMul: 2,
  tierHp: [1.04, 1.16, 1.45, 2, 1.95, 2.15, 2.8, 2.3, 2.1],
  diffHp: 0.02,
  diffAtk: 0.01,
  starHp: [1, 2, 4],
  starAtk: [1, 1.25, 1.6],
  starOdds: {
    base: 0.05,
    plane: 0.15,
    node: 0.15,
    tier: 0.02,
    top: 0.55,
    p3Plane: 0.08,
    p3Node: 0.1,
    p3Tier: 0.01,
    p3Off: 0.1,
    p3Top: 0.25,
  },
  frenzy: { hp: 1.5, atk: 1.25, gold: 1.5, max: 2 },
  /** What every unit wears. */
  gear: { hp: 0.5, atk: 0.45, def: 0.3, critR: 0.15, critD: 0.3, spd: 30 },
  energyStart: 0.5,
  luckyDmg: 0.5,
  luckyOver: 0.5,
  flatK: 0.4,
  /** Of a signature cone, by superimposition. */
  sigOwn: [0.12, 0.18, 0.24, 0.3, 0.36],
  sigSquad: [0.06, 0.09, 0.12, 0.15, 0.18],
  off: { spd: 1, hit: 1.6, tough: 10, buff: 0.24, heal: 0.1, healHp: 0.04, shield: 0.45, shieldHp: 0.05 },
} as const

/** The most units that a team can have, with every gem. */
export const TEAM_CAP = 13

/** What a kind of node is called, whether it is fought, and whether it pays base coins, streak and interest. */
export const NODE = {
  reward: { name: 'Награды', fight: true, pay: false },
  fight: { name: 'Битва', fight: true, pay: true },
  enc: { name: 'Встреча', fight: true, pay: true },
  supply: { name: 'Снабжение', fight: false, pay: false },
  boss: { name: 'Босс', fight: true, pay: true },
} as const

/** Nodes with an opponent of the run and a countdown. */
export const COMBAT: ReadonlySet<string> = new Set(['fight', 'enc', 'boss'])

export const MODES: Readonly<Record<'standard' | 'quick', YurmModeDef>> = {
  standard: {
    name: 'Стандартная игра',
    planes: [
      ['reward', 'reward', 'fight', 'fight', 'supply', 'fight', 'enc', 'reward', 'boss'],
      ['fight', 'fight', 'supply', 'fight', 'enc', 'reward', 'boss'],
      ['fight', 'fight', 'supply', 'fight', 'enc', 'reward', 'boss'],
    ],
    lvl: 3,
    gold: 5,
    interest: true,
  },
  quick: {
    name: 'Быстрая игра',
    planes: [
      ['reward', 'fight', 'supply', 'fight', 'enc', 'boss'],
      ['fight', 'supply', 'fight', 'reward', 'boss'],
      ['fight', 'supply', 'fight', 'reward', 'boss'],
    ],
    lvl: 4,
    gold: 8,
    interest: false,
    nodeGold: 3,
    nodeExp: 2,
  },
}

/** How strong a plane's fights are, spread from its first to its last. */
export const PLANE_MUL: readonly Steps[] = [
  [1, 1.1, 1.2, 1.3, 1.4],
  [2.25, 2.5875, 2.925, 3.2625, 3.6],
  [5.5, 6.325, 7.15, 7.975, 8.8],
]
