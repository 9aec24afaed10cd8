// What the hero receives.
import { addEnPatterns } from '../record.ts'
import { tr } from '../translate.ts'

// Amounts are copied as written, while captured names go through `tr` for their own English.
// Ornaments may end in a count like " ×2"; without one, the empty default keeps "undefined" out of
// the text.
addEnPatterns([
  [/^([\d,. ]+) нефрита$/, '$1 jade'],
  [/^([\d,. ]+) кредитов$/, '$1 credits'],
  [/^конус «(.+)»$/, (_, name) => `cone "${tr(name)}"`],
  [/^наряд «(.+)»$/, (_, name) => `outfit "${tr(name)}"`],
  [/^костюм Хидрескан «(.+)»$/, (_, name) => `Hidreskan's costume "${tr(name)}"`],
  [/^обои «(.+)»$/, (_, name) => `wallpaper "${tr(name)}"`],
  [/^реликвия «(.+)» \((.+)\)$/, (_, set, slot) => `relic "${tr(set)}" (${tr(slot)})`],
  [/^украшения «(.+)»( ×\d+)?$/, (_, set, times = '') => `ornaments "${tr(set)}"${times}`],
])
