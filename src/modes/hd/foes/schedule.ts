// A wave's schedule: which foes come, in which groups, from which rift and when. Everything is drawn from the wave's own
// generator, in a fixed order, so that all players of a table get the same one.
import { extend } from '../../../core/extend.ts'
import { inLang } from '../../../core/language.ts'
import { Arena } from '../arena/arena.ts'
import { TUN } from '../tables/constants.ts'
import { FOES } from '../tables/foes.ts'
import { THREATS } from '../tables/threats.ts'
import { WAVES } from '../tables/waves.ts'
import type { HdRift, HdSpawnGroup, HdThreat } from '../types.ts'

export const RIFTS: readonly HdRift[] = ['n', 'w', 'e']

const schedule = extend(Arena, {
  /** The first and the second threat of the run. */
  threatPair(): readonly [first: HdThreat, second: HdThreat] {
    const [a, b = a] = this.threats as [string, string?]
    return [THREATS[a]!, THREATS[b]!]
  },

  /** So many of the players' foes; more players meet more. */
  crowd(n: number): number {
    return Math.round(n * this.coopK('groups'))
  },

  /** Foes of a threat that stay together; `ranged` is the chance that a pack shoots. */
  packsOf(threat: HdThreat, n: number, ranged?: number): string[][] {
    const packs: string[][] = []
    for (let left = n; left > 0; ) {
      const shoots = ranged !== undefined && this.rng() < ranged && threat.ranged.length
      const id = this.rng.pick(shoots ? threat.ranged : threat.normals)
      const size = Math.min(FOES[id]!.pack ?? 1, left)
      packs.push(Array(size).fill(id))
      left -= size
    }
    return packs
  },

  buildWave(): HdSpawnGroup[] {
    const { rng } = this
    const { a, b, ea = 0, eb = 0, ranged, pig, bigPig, boss, reinf, rifts, dur } = WAVES[this.wave - 1]!
    const [first, second] = this.threatPair()
    const packs = [
      ...(a ? this.packsOf(first, this.crowd(a), ranged) : []),
      ...(b ? this.packsOf(second, this.crowd(b), ranged) : []),
      ...Array.from({ length: ea }, () => [rng.pick(first.elites)]),
      ...Array.from({ length: eb }, () => [rng.pick(second.elites)]),
    ]
    for (let i = packs.length - 1; i > 0; i--) {
      const j = rng.int(i + 1)
      ;[packs[i], packs[j]] = [packs[j]!, packs[i]!]
    }
    const groups = this.grouped(packs)
    const gap = dur / Math.max(1, groups.length)
    const start = rng.int(rifts.length)
    const waves: HdSpawnGroup[] = groups.map((ids, i) => ({
      t: TUN.riftGlow + i * gap,
      rift: rifts[(start + i) % rifts.length]!,
      ids,
    }))
    if (pig || bigPig) {
      const rift = rng.pick(RIFTS)
      const goal = rng.pick(RIFTS.filter((other) => other !== rift))
      waves.push({ t: TUN.riftGlow + dur / 2, rift, ids: [bigPig ? 'pimbrel_big' : 'pimbrel'], o: { goal } })
    }
    if (boss) {
      const big = boss === 'big'
      const o = big ? { big, reinf } : {}
      waves.push({ t: TUN.riftGlow + dur, rift: 'n', ids: [big ? second.big : first.small], o })
    }
    return waves
  },

  /** Packs in groups, each closed as soon as it has reached a size of its own. */
  grouped(packs: readonly (readonly string[])[]): string[][] {
    const [least, most] = TUN.spawnGroup
    const size = (): number => least + this.rng.int(most - least + 1)
    const groups: string[][] = []
    let open: string[] = []
    let wanted = size()
    for (const pack of packs) {
      open.push(...pack)
      if (open.length < wanted) continue
      groups.push(open)
      open = []
      wanted = size()
    }
    if (open.length) groups.push(open)
    return groups
  },

  /** Who comes in a wave, for its banner. */
  waveLabel(wave: number): string {
    const [first, second] = this.threatPair()
    const { a, b, boss } = WAVES[wave - 1] ?? {}
    if (a && b) return `${first.name}${inLang(' и ')}${second.name}`
    return (b || boss === 'big' ? second : first).name
  },
})

type Schedule = typeof schedule
declare module '../arena/arena.ts' {
  interface Arena extends Schedule {}
}
