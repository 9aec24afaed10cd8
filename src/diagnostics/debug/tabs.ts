// The tabs of the debug menu.
import { DEBUG_TABS } from '../../shell/debug/tabs.ts'
import type { UI } from '../../shell/ui.ts'

export interface Tab {
  id: string
  label: string
  icon: string
}

const GRANTS: readonly Tab[] = [
  { id: 'chars', label: 'Персонажи', icon: 'chars' },
  { id: 'cones', label: 'Конусы', icon: 'cones' },
  { id: 'relics', label: 'Реликвии', icon: 'relic' },
  { id: 'items', label: 'Предметы', icon: 'bag' },
  { id: 'scenes', label: 'Сцены', icon: 'archive' },
]
const MUSIC: Tab = { id: 'music', label: 'Музыка', icon: 'disc' }

export const tabsOf = (ui: UI): Tab[] => [...GRANTS, ...DEBUG_TABS.filter(({ within }) => within(ui)), MUSIC]
