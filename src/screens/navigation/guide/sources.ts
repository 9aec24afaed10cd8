// Where the domains lie, and which of them pays a material.
import { CALYX, type CalyxDef, calyxTitle, type DomainKind, guideCalyxKind } from '../../../core/content/calyx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TRACE_FOE_OF_FAMILY, TRACE_PATH_LINES } from '../../../core/content/traces.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { Game } from '../../../world/game.ts'
import type { MarkDef } from '../../../world/map-def.ts'
import { MAPS } from '../../../world/tables.ts'
import { TRACE_FOE_LINES } from '../../growth/rules/material-lines.ts'

/** A mark of a map. */
export interface GuideSite {
  /**
   * Key of the map in MAPS; `ch` below is the key of the mark within that map's `marks`.
   */
  map: string
  ch: string
  /** It is the train's simulator. */
  sim?: boolean
}

export interface GuideIndexRow {
  kind: 'calyx'
  id: string
  c: CalyxDef
  name: string
  cost: number
  open: boolean
  /** What keeps it closed. */
  why: string
  place: string
}

/**
 * With a `row` the need leads to a domain; without one only the text in `src` is left, and
 * `supply` tells whether the shop can help.
 */
export interface NeedSource {
  row?: GuideIndexRow
  src: string
  /** The supply shop sells it. */
  supply?: boolean
}

/**
 * Returns the first mark that fits, in the order of MAPS and then of each map's marks. A map
 * without marks counts as empty, and undefined means that no mark fitted.
 */
function findMark(fits: (mark: MarkDef) => boolean): GuideSite | undefined {
  for (const [map, { marks = {} }] of Object.entries(MAPS)) {
    for (const [ch, mark] of Object.entries(marks)) if (fits(mark)) return { map, ch }
  }
  return undefined
}

/**
 * The reason is worked out for every row, open ones too, so read it only when `open` is false. A
 * needed material is named before a needed Path.
 */
function whyClosed({ ownsMat, owns }: CalyxDef): string {
  if (ownsMat) return t('Нужен герой с этим материалом.', 'Needs a hero who uses this material.')
  if (owns) return t(`Нужен герой Пути ${PATHS[owns].name}.`, `Needs a hero of the Path of ${PATHS[owns].name}.`)
  return t('Откроется по сюжету.', 'Opens with the story.')
}

/** The kind of domain that pays an item, and how to know the right one. */
function payer(id: string): readonly [DomainKind, (domain: CalyxDef) => boolean] | undefined {
  // An id that ITEMS doesn't hold leaves these undefined. It then gets a domain only through the
  // id tests further down, as 'credits' can.
  const { mat, line = '', coneExp } = ITEMS[id] ?? {}
  if (mat === 'path') return ['crimson', ({ path }) => path === TRACE_PATH_LINES[line]?.[0]]
  // A golden domain fits when at least one foe in its pool belongs to a family whose trace line is
  // this item's line.
  if (mat === 'foe') return ['golden', ({ pool = [] }) => pool.some((foe) => TRACE_FOE_OF_FAMILY[ENEMIES[foe]?.fam] === line)]
  if (mat === 'echo' || mat === 'asc') return [mat === 'asc' ? 'shadow' : 'echo', (domain) => domain.mat === id]
  // The pattern takes 'exp' and exactly one digit: 'exp2' leads to 'cx_exp', while 'exp10' goes on
  // to the `coneExp` test. An item that passes no test has no paying domain.
  const golden = id === 'credits' ? 'cx_credits' : /^exp\d$/.test(id) ? 'cx_exp' : coneExp && 'cx_aether'
  return golden ? ['golden', (domain) => domain.id === golden] : undefined
}

const sources = extend(Game, {
  /** The entrance of a domain; the simulator for one that has none. */
  guideSite(_kind: 'calyx', id: string): GuideSite | undefined {
    // `calyx` on a mark may be a single id or a list of ids; wrapping and flattening lets one test
    // serve both.
    const entrance = findMark((mark) => mark.type === 'prop' && [mark.calyx].flat().includes(id))
    if (entrance) return entrance
    const simulator = findMark((mark) => mark.type === 'prop' && mark.script === 'exp_calyx')
    return simulator && { ...simulator, sim: true }
  },

  // An undefined site gives an empty string, which `needSource` relies on to leave out the comma
  // after the domain's name.
  guidePlace(site: GuideSite | undefined): string {
    if (!site) return ''
    return site.sim ? t('Rudazara, Симулятор', 'Rudazara, Simulator') : MAPS[site.map].name
  },

  /** The domains of a kind, open ones first. */
  guideIndexRows(kind: DomainKind): GuideIndexRow[] {
    // `filter` makes a new array, so the sort below leaves CALYX as it is. The sort is stable:
    // open and closed rows each keep their CALYX order.
    return CALYX.filter((c) => guideCalyxKind(c) === kind)
      .map(
        (c): GuideIndexRow => ({
          kind: 'calyx',
          id: c.id,
          c,
          name: calyxTitle(c),
          cost: c.cost,
          open: this.calyxOpen(c),
          why: whyClosed(c),
          place: this.guidePlace(this.guideSite('calyx', c.id)),
        }),
      )
      .sort((a, b) => Number(b.open) - Number(a.open))
  },

  needSource(id: string): NeedSource {
    const [kind, pays] = payer(id) ?? []
    // Open rows come first, so a closed domain is picked only when no open one pays the item.
    const row = kind && this.guideIndexRows(kind).find(({ c }) => pays?.(c))
    if (row) return { row, src: row.place ? `${row.name}, ${row.place}` : row.name }
    const { mat, line = '', src = '' } = ITEMS[id] ?? {}
    if (mat === 'foe') return { src: `${t('Враги', 'Enemies')}: ${TRACE_FOE_LINES[line][0]}` }
    return mat === 'tracks'
      ? { src: t('Снабжение, награды проводника', "Supply, the conductor's rewards"), supply: true }
      : { src }
  },
})

type Sources = typeof sources
/**
 * Merging the types into Game lets other modules call these methods on a Game; `extend` only
 * supplies them at run time.
 */
declare module '../../../world/game.ts' {
  interface Game extends Sources {}
}
