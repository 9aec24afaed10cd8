// A domain on the battle screen: which wave or battle this is, what a victory paid, and the way to the next one.
import type { Context } from '../../../art/canvas.ts'
import { keepAuto } from '../../../battle/screen/auto.ts'
import { battleScreen } from '../../../battle/screen/kinds.ts'
import { calyxOf, guideCalyxKind } from '../../../core/content/calyx.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleOutcome } from '../../../world/battle-options.ts'
import { KIND_NAME, outOf, tierName } from './kinds.ts'
import type { InvDelta } from './rules/gains.ts'
import { calyxNext, calyxRepeat, calyxStop, type SeriesOutcome } from './rules/visits.ts'
import { domainHints, domainLoot, domainLootGrid, type LootEntry } from './widgets.ts'

/**
 * A battle outcome known to be a victory in a domain, with `calyx` no longer optional.
 */
type DomainWin = BattleOutcome & Required<Pick<BattleOutcome, 'calyx'>>

const NEXT_SEC = 3
const MIDDLE = W / 2
const LEFT = 114

/**
 * Tests only `win`. The promise that `calyx` is there rests on the domain kind's `ended`, which
 * fills it in for every outcome before the screen sees one.
 */
const domainWin = (result: BattleOutcome | null | undefined): result is DomainWin => !!result?.win

const wavesCleared = ({ done, n }: { done: number; n: number }): string =>
  `${t('Пройдено волн', 'Waves cleared')}: ${outOf(done, n)}`
const seriesWins = (): string => t('Побед в серии', 'Victories in the series')
const battleWord = (): string => t('Испытание', 'Battle')

/**
 * Picks the subtitle by what the visit was: cleared waves first, then the tier's name for a lone
 * battle, then the series. While a series runs it shows the current battle (k 2 of n 3); once
 * `total` is set it shows victories instead.
 */
function progress({ waves, series, calyx }: DomainWin): string {
  if (waves) return wavesCleared(waves)
  if (!series) return tierName(calyx.tier)
  return series.total ? `${seriesWins()}: ${outOf(series.wins, series.n)}` : `${battleWord()} ${outOf(series.k, series.n)}`
}

/**
 * The panel is drawn again and again from the same delta, so the list is built once for each delta
 * object. A finished series brings a new `total` object and so gets a list of its own. A delta
 * must not be changed in place after its first drawing.
 */
const loots = new WeakMap<InvDelta, LootEntry[]>()

function lootOf(ui: UI, delta: InvDelta): LootEntry[] {
  const loot = loots.get(delta) ?? domainLoot(ui, delta)
  loots.set(delta, loot)
  return loot
}

/**
 * Lays the sums out from left to right, moving `x` by the width `ui.money` returns plus a gap of
 * 18. Experience and new levels belong to the last battle alone, so both are left out once the
 * loot shown is that of the whole series.
 */
function drawEarnings(ui: UI, { exp = 0, levelUps, series }: DomainWin, { credits, jade }: InvDelta): void {
  let x = LEFT
  if (!series?.total) x += ui.money(x, 116, 'exp1', `${inLang('Опыт')} +${fmt(exp)}`) + 18
  x += ui.money(x, 116, 'credits', `+${fmt(credits)}`) + 18
  if (jade) ui.money(x, 116, 'jade', `+${jade}`)
  if (series?.total || !levelUps.length) return
  const rises = levelUps.map(({ key, lvl }) => `${shortName(ui, key)} ${lvl}`).join(', ')
  const line = `${t('▲ Новый уровень', '▲ New level')}: ${rises}`
  ui.text(line, MIDDLE, 138, { size: 10, bold: true, align: 'center', col: C.ok, within: 436 })
}

function drawCountdown(ui: UI, { n, wins }: SeriesOutcome): void {
  // Centres the row on the panel: with n = 3 the offsets are -18, 0 and 18. The first `wins`
  // diamonds are lit.
  for (let i = 0; i < n; i++) ui.diamond(MIDDLE + 18 * (i - (n - 1) / 2), 320, 5, i < wins ? C.brassHi : '#20263e', '#1a1208')
  // Rounded up, so 2.1 seconds left still reads 3. Before the first update sets `nextT`, the full
  // count is shown.
  const s = Math.max(0, Math.ceil(ui.bt?.nextT ?? NEXT_SEC))
  ui.text(t(`Следующее испытание через ${s} с`, `Next battle in ${s} s`), MIDDLE, 336, { size: 11, align: 'center' })
}

/** Turns the panel into that of the whole series. */
function stopSeries(ui: UI): void {
  // `calyxStop` gives null when the game holds no series, and then the loot of this one battle
  // stands in as the total.
  const { bt, game } = ui
  const total = (game && calyxStop(game))?.total
  if (!bt?.result?.series) return
  // `more: false` is what halts the countdown and moves the keys to the finished panel. Clearing
  // `nextT` alone would not do it, since `updateBattle` reads null as a full count.
  Object.assign(bt.result.series, { more: false, total: total ?? bt.result.calyx?.delta })
  bt.nextT = null
}

/** Toasts wait until a battle is over, so the panel itself says why. */
function deny(ui: UI, why: string): false {
  // Returns false so that a caller can refuse and report it in one statement.
  ui.sfx('deny')
  if (ui.bt) ui.bt.domainNote = why
  return false
}

/**
 * Call it only after `calyxNext` or `calyxRepeat` has succeeded: the new battle has started in the
 * game by then, and only the screen has to catch up.
 */
function showNextBattle(ui: UI): true {
  keepAuto(ui)
  ui.lastBattle = undefined
  ui.drainGameEvents()
  return true
}

function drawDomainResult(ui: UI, c: Context, result: DomainWin): void {
  const { series, lines } = result
  const calyx = calyxOf(result.calyx.id)!
  const kind = KIND_NAME[guideCalyxKind(calyx)]
  // The series total replaces the battle's own loot once the series is over. Either way it is the
  // same object on each drawing, which the cache in `lootOf` depends on.
  const loot = series?.total ?? result.calyx.delta
  c.fillStyle = 'rgba(2,3,12,0.62)'
  c.fillRect(0, 0, W, HGT)
  // Nothing that lies under the panel can be clicked.
  ui.hit(0, 0, W, HGT, () => {})
  ui.win(90, 54, 460, 372, { title: series?.total ? 'Итоги серии' : 'Победа', alpha: 1 })
  const heading = { bold: true, serif: true, col: C.gold }
  ui.text(ui.clip(calyx.name, 420, 14, true, true), MIDDLE, 72, { ...heading, size: 14, align: 'center' })
  ui.text(`${progress(result)} · ${inLang(kind)}`, MIDDLE, 92, {
    size: 11,
    align: 'center',
    col: C.sub,
  })
  drawEarnings(ui, result, loot)
  ui.text(series?.total ? 'Добыча за серию' : 'Добыча', LEFT, 158, heading)
  c.fillStyle = C.brassDk
  c.fillRect(LEFT, 174, 412, 1)
  // The smaller last number goes with a running series, when the diamonds at 320 and the countdown
  // at 336 are drawn in the lower part of the panel as well.
  domainLootGrid(ui, c, lootOf(ui, loot), LEFT, 184, 10, series?.more ? 3 : 4)
  if (lines.length) ui.text(lines[0], MIDDLE, 354, { size: 11, align: 'center', col: C.pink })
  if (ui.bt?.domainNote) ui.text(ui.bt.domainNote, MIDDLE, 369, { size: 10, align: 'center', col: C.bad })

  const on = series?.more ? 'Дальше' : 'Продолжить'
  // The buttons go through `battleKey` like the keyboard does, so clicks and keys follow the same
  // rules.
  ui.button(326, 384, 200, 26, on, () => ui.battleKey('ok', 'Enter'), { active: true })
  if (series?.more) {
    drawCountdown(ui, series)
    ui.button(LEFT, 384, 200, 26, 'Завершить', () => ui.battleKey('back', 'Escape'))
    domainHints(
      ui,
      [
        ['Enter', on],
        ['Esc', 'Завершить'],
      ],
      434,
    )
  } else {
    // There is no named key for a repeat; `battleKey` recognises it by the code `KeyR`.
    ui.button(LEFT, 384, 200, 26, 'Ещё раз', () => ui.battleKey(undefined, 'KeyR'))
    domainHints(
      ui,
      [
        ['R', 'Ещё раз'],
        ['Enter', on],
      ],
      434,
    )
  }
}

/** What a lost or fled visit has paid all the same. */
function domainLostLine({ waves, series }: BattleOutcome): string {
  // Waves come before the series. An empty string means that nothing was paid, and `drawResult`
  // then adds no line.
  if (waves?.done) return `${wavesCleared(waves)}, ${t('награда за них получена.', 'their rewards are yours.')}`
  return series?.wins ? `${seriesWins()}: ${series.wins}, ${t('их добыча сохранена.', 'their loot is kept.')}` : ''
}

/**
 * Reached from both the confirm key and the countdown. A refusal ends the series, so the panel
 * changes to the total with the reason under it instead of trying again.
 */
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
      // Anything but a victory keeps the ordinary handling. After a victory that ends the visit,
      // confirm and back both close the panel, and R repeats the visit.
      if (!domainWin(result)) previous.call(this, key, code)
      else if (!result.series?.more) {
        if (code === 'KeyR') domainAgain(this)
        else if (key === 'ok' || key === 'back') this.closeResult()
      } else if (key === 'ok') domainNext(this)
      else if (key === 'back') {
        // Going back in the middle of a series does not close the panel. It turns into the total
        // of the series, and the next confirm or back closes it.
        stopSeries(this)
        this.sfx('cancel')
      }
    },
  updateBattle: (previous) =>
    function (dt) {
      previous.call(this, dt)
      const { bt } = this
      if (!bt || !domainWin(bt.result) || !bt.result.series?.more) return
      // The first update of a result starts from 3 seconds, because both undefined and null count
      // as "not started".
      bt.nextT = (bt.nextT ?? NEXT_SEC) - dt
      if (bt.nextT > 0) return
      // Cleared before the next battle starts, so that the countdown after it begins in full
      // again.
      bt.nextT = null
      domainNext(this)
    },
  drawBattle: (previous) =>
    function (c) {
      previous.call(this, c)
      const { bt, game } = this
      // Without a `calyx` in the battle's context, `n` is 1 and `run` is undefined, so no plate is
      // drawn.
      const { n = 1, run } = game?.battleCtx?.calyx ?? {}
      if (!bt || !game?.battle || bt.intro > 0 || bt.result || bt.ult) return
      // `wave` counts from 0. After a defeat `n` has shrunk to the waves left, so a retry after 2
      // of 5 begins at 1 / 3.
      if (n > 1) this.plate(66, 10, `${inLang('Волна')} ${game.battle.wave + 1} / ${n}`)
      else if (run) this.plate(66, 10, `${battleWord()} ${run.k} / ${run.n}`)
    },
  drawResult: (previous) =>
    function (c) {
      const result = this.bt?.result
      if (domainWin(result)) return drawDomainResult(this, c, result)
      previous.call(this, c)
      // The ordinary panel is drawn first and this line goes on top of it, at a place and width
      // that differ between a defeat and a flight.
      const line = result && domainLostLine(result)
      if (!line) return
      const [room, y] = result.lost ? [340, 194] : [250, 210]
      this.text(line, MIDDLE, y, { size: 10, align: 'center', col: C.gold, within: room, stop: true })
    },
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
