// A domain on the battle screen: which wave or battle this is, what a victory paid, and the way to the next one.
import type { Context } from '../../../art/canvas.ts'
import { keepAuto } from '../../../battle/screen/auto.ts'
import { battleScreen } from '../../../battle/screen/kinds.ts'
import { squadBox } from '../../../battle/screen/result-panel.ts'
import { calyxOf, guideCalyxKind } from '../../../core/content/calyx.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import type { BattleOutcome } from '../../../world/battle-options.ts'
import { PARTY } from '../../../world/levels.ts'
import { KIND_NAME, outOf, tierName } from './kinds.ts'
import type { InvDelta } from './rules/gains.ts'
import { calyxNext, calyxRepeat, calyxStop, type SeriesOutcome } from './rules/visits.ts'
import { domainHints, domainLoot, domainLootGrid, type LootEntry } from './widgets.ts'

type DomainWin = BattleOutcome & Required<Pick<BattleOutcome, 'calyx'>>

const NEXT_SEC = 3
const MIDDLE = W / 2
const LEFT = 114
/** Of the loot. */
const COLUMNS = 10
const LOOT_ROW = 42
const LINE = 15
const COUNTDOWN = 36

const domainWin = (result: BattleOutcome | null | undefined): result is DomainWin => !!result?.win

const wavesCleared = ({ done, n }: { done: number; n: number }): string =>
  `${t('Пройдено волн', 'Waves cleared')}: ${outOf(done, n)}`
const seriesWins = (): string => t('Побед в серии', 'Victories in the series')
const battleWord = (): string => t('Испытание', 'Battle')

function progress({ waves, series, calyx }: DomainWin): string {
  if (waves) return wavesCleared(waves)
  if (!series) return tierName(calyx.tier)
  return series.total ? `${seriesWins()}: ${outOf(series.wins, series.n)}` : `${battleWord()} ${outOf(series.k, series.n)}`
}

const loots = new WeakMap<InvDelta, LootEntry[]>()

function lootOf(ui: UI, delta: InvDelta): LootEntry[] {
  const loot = loots.get(delta) ?? domainLoot(ui, delta)
  loots.set(delta, loot)
  return loot
}

function drawEarnings(ui: UI, { exp = 0, series }: DomainWin, { credits, jade }: InvDelta, y: number): void {
  const earned: [string, string][] = [['credits', `+${fmt(credits)}`]]
  if (!series?.total) earned.unshift(['exp1', `${t('Опыт', 'EXP')} +${fmt(exp)}`])
  if (jade) earned.push(['jade', `+${jade}`])
  const widths = earned.map(([, text]) => 22 + ui.measure(text, 11, true) + 18)
  let x = MIDDLE + 9 - widths.reduce((sum, w) => sum + w, 0) / 2
  earned.forEach(([id, text], i) => {
    ui.money(x, y, id, text)
    x += widths[i]
  })
}

/** Texts of one line each, under the loot or above it. */
function notesOf(ui: UI, { lines, levelUps, series }: DomainWin): { rises: string; below: { text: string; col: string }[] } {
  const rises = series?.total ? '' : levelUps.map(({ key, lvl }) => `${shortName(ui, key)} ${lvl}`).join(', ')
  const below = [
    { text: lines[0], col: C.pink },
    { text: ui.bt?.domainNote ?? '', col: C.bad },
  ]
  return { rises: rises && `${t('▲ Новый уровень', '▲ New level')}: ${rises}`, below: below.filter(({ text }) => text) }
}

function drawCountdown(ui: UI, { n, wins }: SeriesOutcome, y: number): void {
  for (let i = 0; i < n; i++) ui.diamond(MIDDLE + 18 * (i - (n - 1) / 2), y, 5, i < wins ? C.brassHi : '#20263e', '#1a1208')
  const s = Math.max(0, Math.ceil(ui.bt?.nextT ?? NEXT_SEC))
  ui.text(t(`Следующее испытание через ${s} с`, `Next battle in ${s} s`), MIDDLE, y + 11, { size: 11, align: 'center' })
}

/** Turns the panel into that of the whole series. */
function stopSeries(ui: UI): void {
  const { bt, game } = ui
  const total = (game && calyxStop(game))?.total
  if (!bt?.result?.series) return
  Object.assign(bt.result.series, { more: false, total: total ?? bt.result.calyx?.delta })
  bt.nextT = null
}

/** Toasts wait until a battle is over, so the panel itself says why. */
function deny(ui: UI, why: string): false {
  ui.sfx('deny')
  if (ui.bt) ui.bt.domainNote = why
  return false
}

function showNextBattle(ui: UI): true {
  keepAuto(ui)
  ui.lastBattle = undefined
  ui.drainGameEvents()
  return true
}

function drawDomainResult(ui: UI, c: Context, result: DomainWin): void {
  const { series } = result
  const more = !!series?.more
  const calyx = calyxOf(result.calyx.id)!
  const gains = series?.total ?? result.calyx.delta
  const loot = lootOf(ui, gains)
  const rows = clamp(Math.ceil(loot.length / COLUMNS), 1, more ? 2 : 3)
  const { rises, below } = notesOf(ui, result)
  const h = 140 + (rises ? LINE : 0) + LOOT_ROW * rows + LINE * below.length + (more ? COUNTDOWN : 0)
  c.fillStyle = 'rgba(2,3,12,0.62)'
  c.fillRect(0, 0, W, HGT)
  // Nothing that lies under the panel can be clicked.
  ui.hit(0, 0, W, HGT, () => {})
  const title = series?.total ? 'Итоги серии' : 'Победа'
  const top = squadBox(ui, c, 'won', { w: 460, h, title, alpha: 1, keys: ui.game!.state.party.slice(0, PARTY) })

  const heading = { bold: true, serif: true, col: C.gold }
  ui.text(ui.clip(calyx.name, 420, 14, true, true), MIDDLE, top + 7, { ...heading, size: 14, align: 'center' })
  const sub = `${progress(result)} · ${inLang(KIND_NAME[guideCalyxKind(calyx)])}`
  ui.text(sub, MIDDLE, top + 26, { size: 11, align: 'center', col: C.sub })
  drawEarnings(ui, result, gains, top + 44)
  let y = top + 64
  if (rises) ui.text(ui.clip(rises, 436, 10, true), MIDDLE, y, { size: 10, bold: true, align: 'center', col: C.ok })
  if (rises) y += LINE
  const lootTitle = series?.total ? 'Добыча за серию' : 'Добыча'
  ui.text(lootTitle, LEFT, y, heading)
  rule(c, LEFT + ui.measure(lootTitle, 12, true, true) + 8, y + 8, 404 - ui.measure(lootTitle, 12, true, true))
  y += 20
  domainLootGrid(ui, c, loot, LEFT, y, COLUMNS, rows)
  y += LOOT_ROW * rows + 2
  for (const { text, col } of below) {
    ui.text(text, MIDDLE, y, { size: 11, align: 'center', col })
    y += LINE
  }
  if (more) drawCountdown(ui, series, y + 9)
  if (more) y += COUNTDOWN

  const on = more ? 'Дальше' : 'Продолжить'
  ui.button(326, y + 4, 200, 26, on, () => ui.battleKey('ok', 'Enter'), { active: true })
  if (more) ui.button(LEFT, y + 4, 200, 26, 'Завершить', () => ui.battleKey('back', 'Escape'))
  else ui.button(LEFT, y + 4, 200, 26, 'Ещё раз', () => ui.battleKey(undefined, 'KeyR'))
  const hints: Hint[] = more
    ? [
        ['Enter', on],
        ['Esc', 'Завершить'],
      ]
    : [
        ['R', 'Ещё раз'],
        ['Enter', on],
      ]
  domainHints(ui, hints, top + h + 10)
}

/** What a lost or fled visit has paid all the same. */
function domainLostLine({ waves, series }: BattleOutcome): string {
  if (waves?.done) return `${wavesCleared(waves)}, ${t('награда за них получена.', 'their rewards are yours.')}`
  return series?.wins ? `${seriesWins()}: ${series.wins}, ${t('их добыча сохранена.', 'their loot is kept.')}` : ''
}

function domainNext(ui: UI): boolean {
  const next = calyxNext(ui.game!)
  if (next.ok) return showNextBattle(ui)
  stopSeries(ui)
  const stopped = t('Серия остановлена.', 'The series has stopped.')
  if (next.why !== 'power') return deny(ui, stopped)
  const short = t(`Не хватает энергии гробракса: ещё ${next.short}.`, `Not enough Exploration Power: ${next.short} more needed.`)
  return deny(ui, `${short} ${stopped}`)
}

function domainAgain(ui: UI): boolean {
  return calyxRepeat(ui.game!) ? showNextBattle(ui) : deny(ui, 'Не хватает Энергии гробракса для повтора.')
}

battleScreen('domain', {
  auto: null,
  battleKey: (previous) =>
    function (key, code) {
      const result = this.bt?.result
      if (!domainWin(result)) previous.call(this, key, code)
      else if (!result.series?.more) {
        if (code === 'KeyR') domainAgain(this)
        else if (key === 'ok' || key === 'back') this.closeResult()
      } else if (key === 'ok') domainNext(this)
      else if (key === 'back') {
        stopSeries(this)
        this.sfx('cancel')
      }
    },
  updateBattle: (previous) =>
    function (dt) {
      previous.call(this, dt)
      const { bt } = this
      if (!bt || !domainWin(bt.result) || !bt.result.series?.more) return
      bt.nextT = (bt.nextT ?? NEXT_SEC) - dt
      if (bt.nextT > 0) return
      bt.nextT = null
      domainNext(this)
    },
  drawBattle: (previous) =>
    function (c) {
      previous.call(this, c)
      const { bt, game } = this
      const { n = 1, run } = game?.battleCtx?.calyx ?? {}
      if (!bt || !game?.battle || bt.intro > 0 || bt.result || bt.ult || bt.sub) return
      if (n > 1) this.plate(66, 10, `${t('Волна', 'Wave')} ${game.battle.wave + 1} / ${n}`)
      else if (run) this.plate(66, 10, `${battleWord()} ${run.k} / ${run.n}`)
    },
  drawResult: (previous) =>
    function (c) {
      const result = this.bt?.result
      if (domainWin(result)) return drawDomainResult(this, c, result)
      previous.call(this, c)
    },
  resultNote: () => domainLostLine,
  loseOptions: null,
  closeResult: null,
})

declare module '../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** Seconds until the next battle of a series. */
    nextT?: number | null
    /** Why the visit can't go on. */
    domainNote?: string
  }
}
