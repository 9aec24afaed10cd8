// The buttons of the cabinet, and the choice of a difficulty that some of them lead to.

import { inLang, t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import type { Game } from '../../../../world/game.ts'
import { hdCanDiff, hdClaimable } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { hdRun } from '../../run/solo.ts'
import type { HdDiffId, HdRun } from '../../types.ts'
import { DIFF_IDS, diffName } from '../kit/names.ts'

/** What a difficulty is chosen for: to begin a game of the standard or of the build mode, or for later games. */
export type Choice = 'start' | 'set' | 'custom'

export type HubDoor = 'dossier' | 'recs' | 'asc' | 'week' | 'trials' | 'hist' | 'rules'
export type HubAct = HubDoor | 'go' | 'new' | 'custom' | 'rejoin' | 'coop' | 'diff' | 'quit' | 'close' | 'back' | 'pick'

export interface HubItem {
  id: HubAct
  label: string
  /** The difficulty to pick. */
  diff?: HdDiffId
  off?: boolean
}

/** Buttons in a row. */
export const COLUMNS = 3

/** The one that the player has set, as long as it is open. */
export function preferredDiff(game: Game): HdDiffId {
  const { diff } = hd(game).opts
  return diff && hdCanDiff(game, diff) ? diff : 'normal'
}

export const isLocked = (game: Game, choice: Choice, diff: HdDiffId): boolean =>
  !hdCanDiff(game, diff, choice === 'custom' ? 'custom' : undefined)

function goLabel({ mode, phase, wave }: HdRun): string {
  const where = phase !== 'draft' ? inLang(`волна ${wave}`) : inLang(mode ? 'броски' : 'выбор героя')
  return `${inLang('Продолжить')} (${mode ? t('Сборка, ', 'Build, ') : ''}${where})`
}

export function deckItems(game: Game): HubItem[] {
  const run = hdRun(game)
  const { client } = lumox
  const claims = hdClaimable(game)
  const counted = (label: string, n: number): string => (n ? `${inLang(label)} (${n})` : label)
  return [
    ...(run
      ? [{ id: 'go', label: goLabel(run) } as const]
      : [{ id: 'new', label: '1 ИГРОК: начать оборону' } as const, { id: 'custom', label: '1 ИГРОК: СБОРКА' } as const]),
    ...(client?.me?.table ? [{ id: 'rejoin', label: 'Вернуться за стол' } as const] : []),
    { id: 'coop', label: client ? '2–4 ИГРОКА' : '2–4 ИГРОКА: скоро', off: !client },
    { id: 'diff', label: `${inLang('Сложность')}: ${inLang(diffName(preferredDiff(game)))}` },
    { id: 'dossier', label: 'Досье героев' },
    { id: 'recs', label: 'Рекорды' },
    { id: 'asc', label: counted('Продвижение', claims.asc) },
    { id: 'week', label: counted('Недельные очки', claims.week) },
    { id: 'trials', label: counted('Испытания', claims.trials) },
    { id: 'hist', label: t('История', 'History') },
    { id: 'rules', label: 'Правила' },
    ...(run ? [{ id: 'quit', label: 'Сдаться' } as const] : []),
    { id: 'close', label: 'Закрыть' },
  ]
}

export const choiceItems = (game: Game, choice: Choice): HubItem[] => [
  ...DIFF_IDS.map((diff): HubItem => {
    const locked = isLocked(game, choice, diff)
    return { id: 'pick', diff, off: locked, label: inLang(diffName(diff)) + (locked ? t(' (закрыта)', ' (locked)') : '') }
  }),
  { id: 'back', label: 'Назад' },
]
