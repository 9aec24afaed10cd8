import type { Looks, Scene } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { fresh, veteran } from '../test-veteran.ts'
import { rulesPages } from './pages.ts'

const rules = (page: number): Scene => fresh((ui) => ui.openHdRules(), `${'ArrowDown '.repeat(page)}0.2`)

export default {
  ...Object.fromEntries(rulesPages().map((_, i) => [`hd-rules-${i}`, rules(i)])),
  'hd-controls': fresh((ui) => {
    ui.openHdHub()
    ui.openHdControls()
  }),
  'hd-archive': rich((ui) => {
    veteran(ui.game!)
    ui.openHdArchive()
  }, '0.6 KeyQ ArrowLeft*3 ArrowDown*2 0.8'),
  'hd-archive-new': fresh((ui) => ui.openHdArchive(), '0.8'),
} satisfies Looks
