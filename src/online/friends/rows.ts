// The rows of the friends list: their order, and what they tell of the side modes.
import { inLang, t } from '../../core/language.ts'
import { clean } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { FriendRow } from '../../link/messages.ts'

export interface FriendEntry extends FriendRow {
  /** Nobody's account: can be looked at, and nothing else. */
  solo?: boolean
}

const VALUE_LENGTH = 24
const MOST_CHIPS = 3

/** In the order in which they take turns. */
export const SORTS = [
  {
    id: 'on',
    label: () => inLang('в сети'),
    compare: (a: FriendRow, b: FriendRow) => Number(b.on) - Number(a.on) || (a.ago ?? 0) - (b.ago ?? 0),
  },
  { id: 'lvl', label: () => inLang('уровень'), compare: (a: FriendRow, b: FriendRow) => (b.tl || 0) - (a.tl || 0) },
  { id: 'name', label: () => t('имя', 'name'), compare: (a: FriendRow, b: FriendRow) => a.name.localeCompare(b.name, 'ru') },
] as const

/** The favourites, then the others, each in the order chosen. */
export const sortRows = (list: readonly FriendRow[], sort: number): FriendRow[] =>
  list.toSorted((a, b) => Number(b.fav) - Number(a.fav) || SORTS[sort].compare(a, b))

const CHIPS: Readonly<Record<string, ((value: string) => string) | undefined>> = {
  vusk: (value) => `${inLang('Делот')} ${value.split('/')[0].trim()}★`,
  hd: (value) => t(`Рубеж ${value.replace('Волна ', 'В')}`, `Line ${inLang(value).replace('Wave ', 'W')}`),
  yurm: (value) => inLang(value),
}

export const chipsOf = ({ merits }: Pick<FriendRow, 'merits'>): string[] =>
  merits
    .flatMap(({ id, open, value }) => {
      const chip = open && Object.hasOwn(CHIPS, id) ? CHIPS[id] : undefined
      return chip ? chip(clean(value, VALUE_LENGTH)) : []
    })
    .slice(0, MOST_CHIPS)

/** The row as the server last told it. */
export const liveRow = (row: FriendEntry): FriendEntry =>
  lumox.client?.friends?.list.find(({ uid }) => !row.solo && uid === row.uid) ?? row
