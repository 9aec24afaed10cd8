// Grorax's chant, and her exhaustion after it.
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { say } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { hasFallen } from '../../../battle/screen/hud/ally-cards.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'

/**
 * The flag exists only when the sixth eid has raised the limit to one above the tuned number, so 3
 * becomes 4. The pips and the gauge both measure against this, and the rules use the same
 * fallback.
 */
const mostOf = ({ flags }: BattleUnit): number => flags.chantMax ?? TUNING.chantMax

// The rules change u.flags before they push an event, so the flags can run ahead of what the
// player has seen. The events here copy their values into dChant and dCollapse as they are shown;
// the card and the pips read those first and fall back on the flags until a first event has come.
onScreen('grorax', {
  // While she is awake the entry is 0 or undefined instead of a tag, so the list may hold a falsy
  // item.
  allyTags: ({ flags: { collapse } }) => [collapse && `Без сил ${collapse}`],
  anyCard(ui, c, u, x, y) {
    // The ?? matters: once waking has set dCollapse to 0, that 0 wins over the flag and the card
    // is no longer darkened. An || here would go back to the flag.
    if (!(u.dCollapse ?? u.flags.collapse) || ui.wide() || hasFallen(ui, u)) return undefined
    c.fillStyle = 'rgba(40, 0, 12, 0.5)'
    c.fillRect(x + 3, y + 3, 58, 58)
    ui.text('Без сил', x + 32, y + 25, { size: 10, bold: true, align: 'center', col: '#ffb8b8' })
    return undefined
  },
  // An emptied chant stays at 0 for the same reason, since ?? passes over only null and undefined.
  pips: (u) => ({ lit: u.dChant ?? u.flags.chant ?? 0, most: mostOf(u), col: '#ff6a5a' }),
  events: {
    // v is the total after capping, not the step gained, so it is assigned and not added.
    chant(ui, { u, v, line }, bt) {
      u.dChant = v
      floatAt(ui, u, `Напев ${v}`, '#ff7a6a', 11)
      say(bt, `${u.name}: «${line}»`)
      ui.sfx('buff')
    },

    // Falling leaves the pips as they are; only waking (on is false) empties them. The same switch
    // picks the words and the colour that float up.
    collapse(ui, { u, on, v }) {
      u.dCollapse = v
      if (!on) u.dChant = 0
      floatAt(ui, u, on ? 'Без сил' : 'Снова в строю', on ? '#ff9090' : '#90ffb0', 12)
    },
  },
  holds: { chant: 0.55, collapse: 0.4 },
  // Unlike the pips, this list reads the flags directly. The second item is falsy when she is not
  // exhausted.
  states: (u) => [
    gauge('Напев', u.flags.chant, mostOf(u), 'Каждый шаг усиливает абсолютную технику.'),
    u.flags.collapse && { name: 'Без сил', turns: u.flags.collapse, text: 'Пропускает ходы.' },
  ],
  named: {
    'Без сил: беззащитна': 'Враги чаще выбирают этого героя.',
  },
  conditions: {
    chantFull: 'Нужен полный Напев.',
    collapse: 'Действует, пока героиня без сил.',
  },
})

/**
 * Both fields are optional because undefined has a meaning: no event has been shown yet, so the
 * flags are used.
 */
declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    /**
     * Chant steps as last shown on screen.
     */
    dChant?: number
    /**
     * Turns of exhaustion as last shown; 0 means she has been seen to wake.
     */
    dCollapse?: number
  }
}
