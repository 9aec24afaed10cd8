// Rebozhyx's zone, golden rings and motes among the foes, and how long her gifts still last.
import { type Context, oval } from '../../../art/canvas.ts'
import { pct } from '../../../battle/formats.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { EnemyLayout } from '../../../battle/screen/placement.ts'
import { hash } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import { rebozhyxZoneOn } from './rules.ts'

const MOTES = 18
const PALE_GOLD = 'rgba(255, 236, 190, 0.85)'
const AMBER = 'rgba(255, 190, 110, 0.8)'

function drawZone(ui: UI, c: Context, layout: EnemyLayout): void {
  // The opacity swings between 0.24 and 0.44.
  c.strokeStyle = `rgba(255, 214, 120, ${(0.34 + 0.1 * Math.sin(2 * ui.t)).toFixed(2)})`
  c.lineWidth = 2
  for (const [{ dead, gone }, { x, y, s }] of layout) {
    // Foes that are dead or gone keep their place in the layout but get no ring.
    if (dead || gone) continue
    oval(c, x, y + 4, 0.46 * s, 14)
    c.stroke()
  }
  for (let i = 0; i < MOTES; i++) {
    // The hashes depend on the index alone, so each mote keeps its own speed, starting height and
    // column from frame to frame with nothing stored. The remainder sends it back to the top: 0.25
    // is drawn at y = 80, and just under 1 at y = 320.
    const fallen = (ui.t * (0.04 + 0.05 * hash(i, 5, 41)) + hash(i, 6, 41)) % 1
    c.fillStyle = i % 2 ? PALE_GOLD : AMBER
    c.fillRect(ui.left + Math.round(hash(i, 7, 41) * ui.vw), Math.round(320 * fallen), 2, 2)
  }
}

onScreen('rebozhyx', {
  passing: ['Освящение', 'Шар с крылышками'],
  behind(ui, c, _bt, layout) {
    const battle = ui.game?.battle
    // The same test guards the extra damage in rules.ts, so the rings show only while she is alive
    // and the zone has turns left.
    if (battle && rebozhyxZoneOn(battle.rebozhyxKeeper)) drawZone(ui, c, layout)
  },

  firstTags: ({ flags: { rebozhyxZone } }) => [rebozhyxZone && `Зона ${rebozhyxZone}`],
  lastTags: ({ flags: { rebozhyxNum } }) => [rebozhyxNum && `Осв ${rebozhyxNum}`],

  // The second state counts the answers she still has. She is one of the allies herself, hence the
  // 1 taken off: with four allies and one already answered it shows ×2. Opening the zone empties
  // rebozhyxUsed, which brings it back to ×3.
  states: ({ flags: { rebozhyxZone, rebozhyxAdd = 0, rebozhyxUsed } }, { allies }) => [
    rebozhyxZone && {
      name: 'Зона',
      turns: rebozhyxZone,
      text: `За каждую цель атаки союзника бьёт на ${pct(rebozhyxAdd)} её макс. HP.`,
    },
    {
      name: 'У Ребожикс столько дел',
      count: `×${allies.length - 1 - (rebozhyxUsed?.size ?? 0)}`,
      text: 'Ударит всех врагов после абсолютной техники союзника, раз за каждого.',
    },
  ],

  // Foes carry no buff for the zone, so its state is built from the keeper's flags. The turns
  // shown are hers, not those of the unit that is being looked at.
  anyStates({ side, buffs }, battle) {
    const { rebozhyxNum, rebozhyxZone, rebozhyxVuln = 0 } = battle.rebozhyxKeeper?.flags ?? {}
    if (side === 'enemy')
      return [
        rebozhyxZone && { group: 'debuff', name: 'Зона', turns: rebozhyxZone, text: `Получаемый урон +${pct(rebozhyxVuln)}.` },
      ]
    // With several givers the longest count is shown.
    const presage = Math.max(...battle.allies.map(({ flags }) => flags.tfPresage ?? 0))
    // The buffs themselves have no end: their givers count the turns.
    const left = (name: string, turns?: number) => buffs.some((buff) => buff.name === name) && turns && { name, turns }
    return [left('Освящение', rebozhyxNum), left('Предсказание', presage)]
  },

  named: {
    'Шар с крылышками': 'Макс. HP выше, пока открыта Зона.',
  },
})
