// The foes: how waves are made up, what plain foes do, and the brains of those that have one.
import './foes.en.ts'
import './schedule.ts'
import './skills.ts'
import { FOE_AI } from '../registry.ts'
import { brakkum, tresodrun } from './bosses/automatons.ts'
import { bigPig } from './bosses/big-pig.ts'
import { gorvanel } from './bosses/gorvanel.ts'
import { gabesku, trikeshal } from './bosses/thyplazhu.ts'
import { echo, trirasom } from './bosses/winter.ts'

Object.assign(FOE_AI, {
  gorvanel,
  gabesku_b: gabesku,
  trikeshal_b: trikeshal,
  brakkum,
  tresodrun_b: tresodrun,
  trirasom_echo: echo,
  trirasom1: trirasom,
  trirasom2: trirasom,
  pimbrel_big: bigPig,
})
