// Where a foe is met, in words.
import { CALYX, type CalyxDef } from '../../core/content/calyx.ts'
import { ENCOUNTERS } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { inLang } from '../../core/language.ts'
import { FOE_PLACES } from '../../world/battles/foe-places.ts'
import { MAPS } from '../../world/tables.ts'
import { idOf, wavesOf } from './sets.ts'
import type { RangeOrigin } from './types.ts'

/**
 * Takes the part of a map's name after its last ': ', or the whole name when there is none, since
 * lastIndexOf then gives -1 and the slice starts at 0. The set merges maps that shorten to the
 * same place.
 */
function placesOf(foe: string): string[] {
  const places = new Set<string>()
  for (const { name, enemies = {} } of Object.values(MAPS)) {
    if (Object.values(enemies).some(({ g }) => g.includes(foe))) places.add(name.slice(name.lastIndexOf(': ') + 1).trim())
  }
  // With places a, b, c, d the answer is c, d, a, b; one or two places keep their order.
  const list = [...places]
  // Of a foe that is everywhere, the later places say more.
  return list.length > 2 ? [...list.slice(2), ...list.slice(0, 2)] : list
}

/**
 * A domain without a boss puts undefined into the list, which never equals a foe's id.
 */
const inDomain = ({ pool = [], elite = [], boss, adds = [], waves = [] }: CalyxDef, foe: string): boolean =>
  [...pool, ...elite, boss, ...adds, ...waves.flat()].includes(foe)

/**
 * The order of tests decides: an echo reward outranks a boss, and a boss outranks elites.
 */
const domainKind = ({ reward, boss, elite }: CalyxDef): string =>
  reward === 'echo' ? 'Фахат' : boss ? 'Паговай' : elite ? 'Гробро' : 'Чашелист'

const isCalled = (foe: string): boolean =>
  Object.values(ENEMIES).some(({ skills }) => skills.some(({ t, summon }) => t === 'summon' && summon?.includes(foe))) ||
  Object.values(ENCOUNTERS).some(({ script }) => script?.deerPhase?.adds.includes(foe))

export function originOf(foe: string): RangeOrigin {
  const inStory = Object.values(ENCOUNTERS).some((encounter) =>
    wavesOf(encounter)
      .flat()
      .some((entry) => idOf(entry) === foe),
  )
  // Names are translated before they enter the set, so places that read alike in the current
  // language are told once.
  const names = new Set([
    ...placesOf(foe).map(inLang),
    ...(inStory ? [inLang('Сюжетный бой')] : []),
    ...CALYX.filter((domain) => inDomain(domain, foe)).map((domain) => inLang(domainKind(domain))),
  ])
  // These places are a fallback, asked only when maps, story and domains gave nothing.
  if (!names.size) for (const { name, foes } of FOE_PLACES) if (foes().has(foe)) names.add(inLang(name))
  if (names.size) return { text: [...names].join(', '), yurmOnly: false }
  const called = isCalled(foe)
  return { text: inLang(called ? 'Только как призыв' : 'Только в Сискайм'), yurmOnly: !called }
}
