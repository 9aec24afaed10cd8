import type { Looks } from '../../../look.ts'
import { runBattle } from './test-run-battle.ts'

export default {
  'run-resonance': { show: (ui) => runBattle(ui, 'vagren', 35), play: '2.5' },
  'run-resonance-ready': { show: (ui) => runBattle(ui, 'glaiklor', 100), play: '2.5' },
  'run-resonance-fired': { show: (ui) => runBattle(ui, 'glaiklor', 100), play: '2.5 KeyF 0.5' },
  'run-resonance-short': { show: (ui) => runBattle(ui, 'sasil', 35), play: '2.5 KeyF 0.3' },
} satisfies Looks
