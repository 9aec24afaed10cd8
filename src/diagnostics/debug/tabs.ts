// The tabs of the debug menu. Those of a mode are there while one is in the mode.
import type { UI } from '../../shell/ui.ts'

export type TabId = 'chars' | 'cones' | 'relics' | 'items' | 'scenes' | 'yurm' | 'hd' | 'music'

export interface Tab {
  id: TabId
  label: string
  icon: string
}

const GRANTS: readonly Tab[] = [
  { id: 'chars', label: 'Персонажи', icon: 'chars' },
  { id: 'cones', label: 'Конусы', icon: 'cones' },
  { id: 'relics', label: 'Реликвии', icon: 'relic' },
  { id: 'items', label: 'Предметы', icon: 'bag' },
]
const SCENES: Tab = { id: 'scenes', label: 'Сцены', icon: 'archive' }
const YURM: Tab = { id: 'yurm', label: 'Сискайм', icon: 'warp' }
const HD: Tab = { id: 'hd', label: 'Рубеж', icon: 'warp' }
const MUSIC: Tab = { id: 'music', label: 'Музыка', icon: 'disc' }

export function tabsOf(ui: UI): Tab[] {
  const within = (mark: string): boolean => ui.screens.some((screen) => Boolean(Reflect.get(screen, mark)))
  return [...GRANTS, SCENES, ...(within('yurm') || ui.game?.battle?.yurm ? [YURM] : []), ...(within('hd') ? [HD] : []), MUSIC]
}
