// The guide book: it opens, turns to a section, and hands that section its frames and keys.
import type { Context } from '../../../art/canvas.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import type { Key } from '../../../shell/keys.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { veil } from './paper.ts'
import { type GuideScreen, keptPages, showCategory, wrapped } from './screen.ts'
import { GUIDE_INDEX, GUIDE_SECTIONS, type SectionId } from './tables.ts'

interface SectionView {
  draw(ui: UI, c: Context, scr: GuideScreen): void
  /** True when the key was used. */
  key(ui: UI, scr: GuideScreen, key: Key | undefined, code: string): boolean
  hints(scr: GuideScreen): Hint[]
}

const CHOOSE: Hint = ['↑↓←→', 'Выбор']

function indexHints({ focus, cat }: GuideScreen): Hint[] {
  const [rows, target] = [focus === 'rows', GUIDE_INDEX[cat].id === 'target']
  const hints: Hint[] = [CHOOSE, ['Enter', rows ? t('Войти', 'Go') : 'Открыть']]
  if (target) hints.push(['C', 'Цель'], ['R', 'Рекомендуемые'])
  if (rows) hints.push(['F', 'Купон'])
  if (rows && !target) hints.push(['L', 'Испытание'])
  return hints
}

const VIEWS: Record<SectionId, SectionView> = {
  grobrax: {
    draw: (ui, c, scr) => ui.guideGrobrax(c, scr),
    key: (ui, scr, key) => ui.guideGrobraxKey(scr, key),
    hints: ({ focus }) => [CHOOSE, ['Enter', focus === 'cards' ? 'Глава' : 'Открыть']],
  },
  index: {
    draw: (ui, c, scr) => ui.guideIndex(c, scr),
    key: (ui, scr, key, code) => ui.guideIndexKey(scr, key, code),
    hints: indexHints,
  },
  daily: {
    draw: (ui, c, scr) => ui.guideDailyView(c, scr),
    key: (ui, scr, key, code) => ui.guideDailyKey(scr, key, code),
    hints: () => [
      ['←→', 'Задача'],
      ['↑↓', 'Шкала'],
      ['Enter', 'Получить'],
      ['F', 'Всё'],
    ],
  },
  cosmic: {
    draw: (ui, c, scr) => ui.guideCosmicView(c, scr),
    key: (ui, scr, key, code) => ui.guideCosmicKey(scr, key, code),
    hints: () => [
      ['↑↓', 'Мир'],
      ['Enter', 'Перейти'],
      ['B', 'Магазин Кайскин'],
    ],
  },
  treasure: {
    draw: (ui, c, scr) => ui.guideTreasureView(c, scr),
    key: (ui, scr, key, code) => ui.guideTreasureKey(scr, key, code),
    hints: () => [
      ['↑↓', 'Режим'],
      ['Enter', 'Перейти'],
      ['B', 'Лавка'],
      ['F', 'Награды'],
    ],
  },
}

/** Of the current section, unless it is locked. */
const viewOf = (ui: UI, { tab }: GuideScreen): SectionView | undefined =>
  ui.guideLock(tab) ? undefined : VIEWS[GUIDE_SECTIONS[tab].id]

function drawBook(ui: UI, c: Context, scr: GuideScreen, top: boolean): void {
  ui.fullBg(c)
  veil(ui, 0.5)
  ui.guideHeader(c, scr)
  ui.guidePaper(c)
  ui.guideTabs(c, scr)
  const view = viewOf(ui, scr)
  if (view) view.draw(ui, c, scr)
  else ui.guideLockedBody(c, ui.guideLock(scr.tab)!)
  if (top) ui.hints([['Q/E', 'Раздел'], ['I', 'Правила'], ...(view?.hints(scr) ?? []), ['Esc', 'Закрыть']], ui.left + 12, 462)
}

const isGuide = (screen?: { name?: string }): screen is GuideScreen => screen?.name === 'guide'

const book = extend(UI, {
  /** On a section, given by its id or its place; else on the first that is open. */
  openIpg(tab?: string | number): GuideScreen {
    const asked = GUIDE_SECTIONS.findIndex(({ id }, i) => tab === id || tab === i)
    const scr: GuideScreen = {
      name: 'guide',
      full: true,
      toastFoot: 456,
      tab: asked >= 0 ? asked : GUIDE_SECTIONS.findIndex((_, i) => !this.guideLock(i)),
      focus: 'list',
      act: 0,
      card: 0,
      cat: this.game!.guideTarget() ? 0 : 1,
      row: 0,
      isc: { top: 0 },
      trow: 0,
      tsc: { top: 0 },
      wsel: 0,
      tsel: 0,
      dfocus: 'cards',
      dcard: 0,
      dstep: 0,
      dsc: { top: 0 },
      pages: keptPages(this, (): number => scr.cat),
      setTab: (i) => {
        scr.tab = wrapped(i, GUIDE_SECTIONS.length)
        scr.focus = 'list'
        this.sfx('select')
      },
      draw: (c, top) => drawBook(this, c, scr, top),
      key: (key, code) => {
        if (code === 'KeyQ' || code === 'KeyE') scr.setTab(scr.tab + (code === 'KeyQ' ? -1 : 1))
        else if (code === 'KeyI') this.openGuideRules(scr.tab)
        else if (!viewOf(this, scr)?.key(this, scr, key, code) && key === 'back') this.pop()
      },
    }
    return this.push(scr)
  },

  /** Turns the guide, when it is the top screen, to the category of its index that has this id. */
  showGuideCategory(id: string): void {
    const top = this.top()
    const cat = GUIDE_INDEX.findIndex((category) => category.id === id)
    if (isGuide(top) && cat >= 0) showCategory(top, cat)
  },
})

type GuideBook = typeof book
declare module '../../../shell/ui.ts' {
  interface UI extends GuideBook {}
}
