// Baitre and the country around it: the guest world of two squads that change places.
import { MAPS } from '../../tables.ts'
import { estate } from './estate.ts'
import { forest } from './forest.ts'
import { fort } from './fort.ts'
import { gate } from './gate.ts'
import { guild } from './guild.ts'
import { lake } from './lake.ts'
import { lovraim } from './lovraim.ts'
import { mansion } from './mansion.ts'
import { meadow } from './meadow.ts'
import { stable } from './stable.ts'
import { town } from './town.ts'
import { wizard } from './wizard.ts'
import './grevrar.en.ts'

Object.assign(MAPS, {
  ax_meadow: meadow,
  ax_town: town,
  ax_guild: guild,
  ax_wiz: wizard,
  ax_stable: stable,
  ax_fort: fort,
  ax_lake: lake,
  ax_forest: forest,
  ax_lovraim: lovraim,
  ax_estate: estate,
  ax_mansion: mansion,
  ax_gate: gate,
})
