// Plays a scene outside a battle or a draw: nothing is spent, drawn or saved.
import { backdropChores } from '../../../cine/cut-ins/art/stage.ts'
import type { CutIn } from '../../../cine/cut-ins/players/cut-in.ts'
import { allSamples, type Sample, sampleFoes } from '../../../cine/cut-ins/samples.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { DrawShow } from '../../../draws/film/draw-show.ts'
import { WarpShow } from '../../../draws/film/warp-show.ts'
import type { IntroResult } from '../../../draws/intros/warp-intro.ts'
import { FAMILIES } from '../../../draws/screen/families.ts'
import type { UI } from '../../../shell/ui.ts'
import type { JoinResult, WarpResult } from '../../../world/draws/glow.ts'
import type { SceneChoice } from '../state.ts'
import { isCut, type SceneKindId, type SceneNow, sceneAbility } from './kinds.ts'

export const AIMS = [
  { id: 'auto', label: 'Как в бою' },
  { id: 'all', label: 'Все враги' },
  { id: 'single', label: 'Один враг' },
  { id: 'self', label: 'Без врагов' },
] as const

export const WARP_CUTS = [
  { id: 'full', label: 'Весь прыжок' },
  { id: 'intro', label: 'Только появление' },
] as const

export const WARP_BANS = [
  { id: 'ev', label: 'Событийный' },
  { id: 'std', label: 'Стандартный' },
] as const

export const WARP_RES: readonly { id: JoinResult; label: string }[] = [
  { id: 'new', label: 'Новый персонаж' },
  { id: 'eid', label: 'Эйдолон +1' },
  { id: 'max', label: 'Все эйдолоны открыты' },
]

let samples: Readonly<Record<string, Sample>> | undefined

/** `chores` gets the film's rehearsal, to be worked off a little in each frame; without it all is done at once. */
export function makeCut(
  ui: UI,
  { kind, id = '', outfit }: SceneNow,
  sc: SceneChoice,
  chores?: (() => unknown)[],
): CutIn | undefined {
  if (!isCut(kind.id)) return undefined
  samples ??= allSamples()
  const group = { ult: 'ult', fus: 'fusion', skin: 'skill', skill: 'skill' }[kind.id]
  const aim = AIMS[sc.aim].id
  const foes = sampleFoes(aim === 'auto' ? (sceneAbility(kind.id, id)?.target ?? 'single') : aim)
  chores?.push(...backdropChores('station', ui.wide()))
  const sample = samples[`${group}.${id}${kind.id === 'skin' ? `.${outfit}` : ''}`]
  return sample(ui, { foes, outfit, bg: 'station', ...(chores && { chores }) })
}

export const genderOf = (ui: UI, { gen }: SceneChoice): 'm' | 'f' => gen ?? ui.game!.state.gender
export const bodyName = (gender: 'm' | 'f'): string => (gender === 'f' ? 'Дифин' : 'Дитрон')

type SampleResult = IntroResult & WarpResult

/** What a draw would have brought. */
export function drawResult(ui: UI, { kind, id = '', outfit }: SceneNow, sc: SceneChoice): SampleResult {
  const { rarity: rar, name } = CHARS[id]
  const hero = { kind: 'char', id, pick: id, rar, name, res: WARP_RES[sc.res].id } as const
  if (kind.id === 'warp') return { ...hero, outfit }
  if (kind.id !== 'guild' || id !== 'grobrax') return hero
  const [gender, own] = [genderOf(ui, sc), ui.game!.state]
  return { ...hero, gender, name: gender === own.gender ? own.name : bodyName(gender) }
}

/** The film of a draw; with the shorter cut it begins with the hero's entrance. */
export function makeDraw(ui: UI, now: SceneNow, sc: SceneChoice): DrawShow {
  const kind: SceneKindId = now.kind.id
  const Film = FAMILIES[kind]?.film ?? WarpShow
  const film = new Film(ui, [drawResult(ui, now, sc)], { ban: kind === 'warp' ? WARP_BANS[sc.ban].id : kind })
  if (WARP_CUTS[sc.cut].id === 'intro' && film.phase === 'cine') film.enter()
  return film
}
