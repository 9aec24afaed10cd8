import type { Looks, Scene } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { openHdHub } from '../hub/hub.ts'
import { fresh, veteran } from '../test-veteran.ts'
import { openHdArchive } from './archive.ts'
import { openHdControls } from './controls.ts'
import { openHdDossier } from './dossier.ts'
import { rulesPages } from './pages.ts'
import { openHdRules } from './rules.ts'

const rules = (page: number): Scene => fresh(openHdRules, `${'ArrowDown '.repeat(page)}0.2`)

export default {
  ...Object.fromEntries(rulesPages().map((_, i) => [`hd-rules-${i}`, rules(i)])),
  'hd-controls': fresh((ui) => {
    openHdHub(ui)
    openHdControls(ui)
  }),
  'hd-dossier': fresh((ui) => openHdDossier(ui), '0.6 KeyE*3 ArrowDown 0.3'),
  'hd-archive': rich((ui) => {
    veteran(ui.game!)
    openHdArchive(ui)
  }, '0.6 KeyQ ArrowLeft*3 ArrowDown*2 0.8'),
  'hd-archive-new': fresh(openHdArchive, '0.8'),
} satisfies Looks
