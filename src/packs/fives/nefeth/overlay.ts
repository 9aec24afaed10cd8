// Nefeth's apotheosis, and which of his two ultimates is ready.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { notice, ROSE } from '../stage.ts'
import { APOTHEOSIS } from '../titles.ts'

function ready({ kit: { ult, grand }, energy }: BattleUnit): 'grand' | 'small' | undefined {
  if (!grand?.cost || !ult.cost || energy < ult.cost) return undefined
  return energy < grand.cost ? 'small' : 'grand'
}

const READY = {
  small: { tag: 'Ульта 90', line: 'Малая ульта: 90 энергии', text: 'Остаток энергии сохранится. Со 180 готова большая.' },
  grand: { tag: 'Ульта 180', line: 'Большая ульта готова', text: 'Удар по всем врагам и ещё 6 по случайным.' },
}

function readyTexts(u: BattleUnit) {
  const size = ready(u)
  return size && READY[size]
}

onScreen('nefeth', {
  commands(ui, c, u, _x, y) {
    const texts = readyTexts(u)
    if (texts) notice(ui, c, texts.line, y, ROSE)
  },
  /** Two rows of pips leave room for the tag. */
  card(ui, _c, u, x, y) {
    const lit = u.dApo ?? u.flags.apo ?? 0
    const columns = Math.ceil(Math.max(lit, TUNING.nfApoMax) / 2)
    for (let k = 0; k < 2 * columns; k++)
      ui.diamond(x + 7 + 4.5 * (k >> 1), y + 90.5 + 5 * (k % 2), 2.3, k < lit ? ROSE : '#20263e', '#0a1020')
    return x + 7 + 4.5 * columns
  },
  tags: (u) => [readyTexts(u)?.tag],
  states(u, battle) {
    const texts = readyTexts(u)
    const most = battle.ask('apoK', u)?.max ?? TUNING.nfApoMax
    return [
      gauge(APOTHEOSIS, u.flags.apo, most, 'Растёт с каждым задетым врагом.'),
      texts && { name: texts.line, text: texts.text },
    ]
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dApo?: number
  }
}
