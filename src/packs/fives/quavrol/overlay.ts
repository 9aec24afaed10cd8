// Quavrol's flowers, and the rings of his zone under the foes.
import { oval } from '../../../art/canvas.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { AMBER, onStage, turnsOf } from '../stage.ts'
import { ZONE } from '../titles.ts'
import { zoneOn } from './rules.ts'

// All of this only reads the battle: the flags shown here are set and counted down in rules.ts.
onScreen('quavrol', {
  behind(ui, c, _bt, layout) {
    const battle = ui.game?.battle
    const u = battle?.ally('quavrol')
    // Outside a battle, without him in the team, or once he has fallen or the zone has run out, no
    // rings are drawn.
    if (!u || !(battle && zoneOn(u))) return
    // The strength breathes between 0.12 and 0.24.
    c.strokeStyle = `rgba(240, 210, 110, ${(0.18 + 0.06 * Math.sin(2 * ui.t)).toFixed(3)})`
    c.lineWidth = 2
    for (const [, { x, y, s }] of onStage(layout)) {
      oval(c, x, y + 4, 0.42 * s, 12)
      c.stroke()
    }
  },
  // `??` lets a `dFlower` of 0 win over the flag; `||` would fall through to the flag. The 2
  // repeats FLOWERS in rules.ts, so change both together.
  pips: (u) => ({ lit: u.dFlower ?? u.flags.flowers ?? 0, most: 2, col: AMBER }),
  // There is one tag at most: the zone's turns hide the prayer's wait, which shows once the zone
  // is over. With neither, the list holds a falsy entry.
  lastTags(u) {
    const turns = turnsOf(u, ZONE)
    return [turns ? `Зона ${turns}` : u.flags.qvCd && `Молитва ${u.flags.qvCd}`]
  },
  // At a wait of 0 or none, the second entry is that falsy value and not a state.
  states: ({ flags: { flowers, qvCd } }) => [
    gauge('Цветки', flowers, 2, 'Два Цветка открывают Зону.'),
    qvCd && { name: 'Молитва уже звучала', turns: qvCd, text: 'Пока сама не прозвучит.' },
  ],
  named: { [ZONE]: 'Союзник, который атакует, лечится.' },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dFlower?: number
  }
}
