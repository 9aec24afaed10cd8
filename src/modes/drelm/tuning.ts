// The numbers that the score attack is tuned by.
import { CYCLES } from '../cycles.ts'

export const TUN = {
  /** Days of a season. */
  days: 42,
  /** Stages that come over into the next season, and seasons remembered, at most. */
  quickMax: 3,
  histMax: 6,
  /** By stage: the foes' level, the multipliers of their hit points and attack, and the cycles of a battle. */
  lvl: [40, 49, 58, 68],
  hp: [2.5, 2.7, 5, 5],
  atk: [2, 3, 5, 8],
  cycles: [5, 5, 4, 4],
  ...CYCLES,
  /** What is left of the energy for a kill. */
  energyKill: 0.5,
  /** The total that passes a stage, and those of its three stars. */
  clear: 30_000,
  stars: [40_000, 50_000, 60_000],
  /** Points of each wave. */
  waveValue: [10_000, 10_000, 20_000],
  normal: { d: 300, k: 200 },
  boss: { d: 5000, k: 3000 },
  /** By what is left of the wave's points for each of them. */
  elite: { 2000: { d: 1500, k: 500 }, 3000: { d: 2000, k: 1000 }, 4000: { d: 2500, k: 1500 } },
  dazazar: { 2000: { d: 500, k: 1500 }, 2500: { d: 1000, k: 1500 } },
  /** Turns after which a piggy bank runs away. */
  dazazarFlee: 2,
  /** Bosses and elites on the field at once, at most. */
  maxSpecial: 2,
  /** Seconds for which a foe's entry is shown. */
  spawnHold: 0.12,
  /** Places on the screen: the distance by the length of the line, the middle of a boss's line, and its sides. */
  pitch: { 4: 110, 5: 92 },
  bossPitch: 160,
  bossSide: 83,
  /** Damage of a shatter by its level, and the seconds for which it is shown. */
  shatter: [0, 0.06, 0.16, 0.3, 0.46, 0.66, 0.9],
  shatterHold: 0.1,
  exciteChance: 0.8,
  /** Ultimate damage for a shattered foe, and how often it counts. */
  ruptureStep: 0.15,
  ruptureMax: 20,
  /** Kills in a wave that let its boss fall, what it then takes on top, and the seconds for which that is shown. */
  eloq: 12,
  eloqVuln: 5,
  eloqHold: 0.7,
  /** The foes of the second season, by stage. */
  sharpFoes: { hp: [2.4, 4.2, 6, 6.5], atk: [4, 6, 7.5, 12] },
  /** Damage over time on foes: what they take on top, how it grows with their hit points, what they deal less, how much sooner they act. */
  dotUp: 0.5,
  dotHp: 1.6,
  dotFoeCut: 0.35,
  dotAdv: 0.35,
  /** Share of a tick that the neighbours take. */
  slander: 0.6,
  /** Wind shear as a share of a foe's hit points, and its turns. */
  rumor: 0.08,
  rumorTurns: 2,
  /** What a tick heals and by how much it advances. */
  defameHeal: 0.1,
  defameAdv: 0.08,
} as const
