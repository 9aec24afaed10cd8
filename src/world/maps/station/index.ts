// The space station.
import { MAPS } from '../../tables.ts'
import { base } from './base.ts'
import { control } from './control.ts'
import { office } from './office.ts'
import { storage } from './storage.ts'
import { storage2 } from './storage2.ts'
import { supply } from './supply.ts'
import './station.en.ts'

Object.assign(MAPS, {
  vo_base: base,
  vo_storage: storage,
  vo_storage2: storage2,
  vo_control: control,
  vo_supply: supply,
  vo_office: office,
})
