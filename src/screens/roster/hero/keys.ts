// The keys of the character screen, and the hints that tell of them.
import { has } from '../../../cine/pictures/gallery.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { traceHints, tracesKey } from '../../growth/traces/section.ts'
import { outfitHints, outfitKey } from '../../supply/outfits/panel.ts'
import { openSkillFocus, skillHints, skillsKey } from '../skills/view/view.ts'
import { openCharStats } from '../stats/sheet.ts'
import { openCharList } from '../team/grid.ts'
import { skipAssembly, starsKey, viewPicture } from './eidolons.ts'
import { infoKey } from './info.ts'
import { type CharScreen, SECTIONS } from './record.ts'
import { relicsKey } from './relics.ts'

const HINTS_Y = 463
const BACK: Hint = ['Esc', 'Назад']

/** The field that gives a section the keys. */
const FOCUS = {
  traces: 'trFocus',
  relics: 'slotFocus',
  skills: 'skillFocus',
  eidolons: 'starFocus',
  info: 'infoFocus',
  outfits: 'outfitFocus',
} as const

function focused(s: CharScreen): boolean {
  const { id } = SECTIONS[s.sec]
  return id !== 'details' && !!s[FOCUS[id]]
}

/** True when the key was the section's own. */
function sectionKey(ui: UI, s: CharScreen, key: Key | undefined, code: string): boolean {
  const { id } = SECTIONS[s.sec]
  if (id === 'relics') return relicsKey(ui, s, key, code)
  if (id === 'details' && code === 'KeyD') openCharStats(ui, s.k)
  else if (id === 'eidolons' && code === 'KeyV' && has(s.k)) viewPicture(ui, s)
  else if (!focused(s)) return false
  else if (id === 'eidolons') return starsKey(ui, s, key)
  else if (id === 'info') infoKey(ui, s, key, code)
  else if (id === 'outfits') outfitKey(ui, s, key, code)
  else if (id === 'traces') tracesKey(ui, s, key, code, s.k)
  else skillsKey(ui, s, key, code, s.k)
  return true
}

function enterSection(ui: UI, s: CharScreen): void {
  const { id } = SECTIONS[s.sec]
  if (id === 'details') s.openActions()
  else if (id === 'skills') openSkillFocus(ui, s)
  else {
    s[FOCUS[id]] = true
    ui.sfx('confirm')
  }
}

export function heroKey(ui: UI, s: CharScreen, key: Key | undefined, code: string): void {
  if (s.asm) skipAssembly(ui, s)
  else if (code === 'KeyF') s.toggleFav()
  else if (code === 'KeyL') openCharList(ui, s)
  else if (code === 'KeyU' && !ui.game!.state.roster[s.k].guest) ui.openLevelUp(s.k)
  else if (sectionKey(ui, s, key, code)) return
  else if (code === 'KeyQ' || key === 'left') s.switchChar(-1)
  else if (code === 'KeyE' || key === 'right') s.switchChar(1)
  else if (key === 'up' || key === 'down') {
    s.sec = (s.sec + (key === 'up' ? SECTIONS.length - 1 : 1)) % SECTIONS.length
    ui.sfx('select')
  } else if (key === 'ok') enterSection(ui, s)
  else if (key === 'back') ui.pop()
}

function sectionHints(ui: UI, s: CharScreen): readonly Hint[] {
  const picture: Hint[] = has(s.k) ? [['V', 'Картина']] : []
  switch (SECTIONS[s.sec].id) {
    case 'details':
      return [
        ['Enter', 'Действия'],
        ['D', 'Подробнее'],
        ['U', 'Повысить уровень'],
      ]
    case 'traces':
      return traceHints(s)
    case 'relics':
      if (!s.slotFocus)
        return [
          ['Enter', 'К слотам'],
          ['A', 'Авто-реликвии'],
        ]
      return [['←↑↓→', 'Слот'], ['Enter', 'Сменить'], ['Del', 'Снять'], ['A', 'Авто'], BACK]
    case 'skills':
      return skillHints(s, s.k)
    case 'eidolons':
      if (s.asm) return [['Enter', 'Пропустить сборку']]
      return s.starFocus ? [['←↑↓→', 'Эйдолон'], ...picture, BACK] : [['Enter', 'К созвездию'], ...picture]
    case 'info':
      return s.infoFocus ? [['←→', 'Вкладка'], ['↑↓', 'Прокрутка'], BACK] : [['Enter', 'Читать']]
    case 'outfits':
      return outfitHints(ui, s, s.k)
  }
}

/** Where one row would reach past `edge`, the screen's own hints stand above the section's. */
export function drawHints(ui: UI, s: CharScreen, edge: number): void {
  const deep = focused(s) && SECTIONS[s.sec].id !== 'relics'
  const own: Hint[] = [['Q/E', 'Персонаж']]
  if (!deep) own.push(['↑↓', 'Раздел'])
  const section = sectionHints(ui, s)
  const x = ui.left + 8
  const width = [...own, ...section].reduce((sum, [key, caption]) => sum + ui.keycapWidth(key) + ui.measure(caption, 10) + 16, 0)
  const col = '#c4cbea'
  if (x + width - 8 <= edge) ui.hints([...own, ...section], x, HINTS_Y, { col })
  else {
    ui.hints(own, x, HINTS_Y - 16, { col })
    ui.hints(section, x, HINTS_Y, { col })
  }
}
