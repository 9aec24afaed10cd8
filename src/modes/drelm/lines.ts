// How the foes of a wave come in: from a shuffled bag into a line.
import type { Random } from '../../core/random.ts'
import { TUN } from './tuning.ts'
import type { DrelmWave } from './types.ts'
import { kindOf, special } from './waves.ts'

/** All foes of a wave in the order in which they come, a boss first. */
export function bagOf({ pool }: DrelmWave, random: Random): string[] {
  const bag = pool.flatMap(([id, count]) => Array.from({ length: count }, () => id))
  for (let i = bag.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1))
    ;[bag[i], bag[j]] = [bag[j], bag[i]]
  }
  const boss = bag.findIndex((id) => kindOf(id) === 'boss')
  if (boss > 0) bag.unshift(...bag.splice(boss, 1))
  return bag
}

/** Takes the next foe out of the bag, when `specials` bosses and elites stand already. Nothing when nobody may come. */
export function nextOf(bag: string[], specials: number): string | undefined {
  const at = specials < TUN.maxSpecial ? 0 : bag.findIndex((id) => !special(id))
  return at < 0 ? undefined : bag.splice(at, 1)[0]
}

/** The foes that a wave begins with; a boss stands in the middle. */
export function firstLine(bag: string[], { max }: DrelmWave): string[] {
  const line: string[] = []
  while (line.length < max) {
    const id = nextOf(bag, line.filter(special).length)
    if (id === undefined) break
    line.push(id)
  }
  if (line.length && kindOf(line[0]) === 'boss') line.splice(Math.min(line.length - 1, Math.floor(max / 2)), 0, line.shift()!)
  return line
}
