// What the profile card adds up: merits in the side modes, and collections.
import { CONES } from '../../../core/content/cones.ts'
import { ENCOUNTERS } from '../../../core/content/encounters.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { extend } from '../../../core/extend.ts'
import { WORLDS } from '../../../modes/quov/tables.ts'
import { ALL } from '../../../modes/vusk/stages.ts'
import { RANKS } from '../../../modes/yurm/tables/ranks.ts'
import { Game } from '../../../world/game.ts'
import { MAPS } from '../../../world/tables.ts'
import { PETS } from '../../supply/pet/table.ts'

export interface ProfileMerit {
  id: string
  label: string
  open: boolean
  value: string
}

export interface ProfileCollection {
  id: string
  label: string
  got: number
  total: number
}

const merit = (id: string, label: string, open: boolean | undefined, value: () => string): ProfileMerit => ({
  id,
  label,
  open: !!open,
  value: open ? value() : 'Не открыто',
})

const count = <T>(all: readonly T[], has: (thing: T) => unknown) => ({ got: all.filter(has).length, total: all.length })
const outOf = ({ got, total }: { got: number; total: number }): string => `${got} / ${total}`

/** The other Paths of the player's hero are no heroes of their own. */
const heroesOf = (rarity: number): string[] =>
  Object.keys(CHARS).filter((id) => CHARS[id].rarity === rarity && (id === 'grobrax' || !id.startsWith('grobrax')))

function bestRank(game: Game): string {
  const { tier, sub } = game.yurmRankBest()
  return `${inRussian(RANKS[tier].name)} ${sub}`
}

function bestWave(game: Game): string {
  const wave = Math.max(0, ...game.hd().recs.map((row) => row.wave))
  return wave ? `Волна ${wave}` : 'Нет записей'
}

const summaries = extend(Game, {
  profileMerits(): ProfileMerit[] {
    const { flags, warpN } = this.state
    const worlds = count(WORLDS, ({ id }) => flags[`quov_clear_${id}`])
    const bosses = Object.keys(ENCOUNTERS).filter((id) => ENCOUNTERS[id].boss)
    return [
      merit('vusk', 'Делот', this.vuskOpen(), () => `${this.vuskTotal('all')} / ${3 * ALL.length} ★`),
      merit('drelm', 'Гриплут', flags.drelm_open, () => `Звёзд в сезоне ${this.drelmStarTotal()} / 12`),
      merit('quov', 'Зебрер', flags.quov_open, () => `Миров: ${worlds.got} / ${worlds.total}`),
      merit('yurm', 'Сискайм', flags.lab_yurm, () => bestRank(this)),
      merit('hd', 'Рубеж Экспресса', flags.lab_hd, () => bestWave(this)),
      merit('boss', 'Боссов побеждено', true, () => outOf(count(bosses, (id) => flags[`first_${id}`]))),
      merit('warp', 'Прыжков', true, () => String(warpN)),
      merit('time', 'В пути', true, () => this.summary().time),
    ]
  },

  profileCollections(): ProfileCollection[] {
    const { inv, bank } = this.state
    const cones = new Set(inv.cones.map(({ id }) => id))
    const chests = { got: 0, total: 0 }
    for (const map of Object.keys(MAPS)) {
      const { got, total } = this.chestCount(map)
      chests.got += got
      chests.total += total
    }
    return [
      { id: 'five', label: 'Персонажи 5★', ...count(heroesOf(5), (id) => this.guideOwned(id)) },
      { id: 'four', label: 'Персонажи 4★', ...count(heroesOf(4), (id) => this.guideOwned(id)) },
      { id: 'cones', label: 'Световые конусы', ...count(Object.keys(CONES), (id) => cones.has(id)) },
      { id: 'outfits', label: 'Наряды', ...count(Object.keys(OUTFITS), (id) => this.ownsOutfit(id)) },
      { id: 'pets', label: 'Питомцы', ...count(Object.keys(PETS), (id) => this.ownsPet(id)) },
      { id: 'foes', label: 'Враги в Архиве', ...count(Object.keys(ENEMIES), (id) => bank.enemies[id]) },
      { id: 'fusions', label: 'Слияния', ...count(Object.keys(FUSIONS), (id) => bank.fusions.includes(id)) },
      { id: 'chests', label: 'Сундуки', ...chests },
    ]
  },
})

type Summaries = typeof summaries
declare module '../../../world/game.ts' {
  interface Game extends Summaries {}
}
