// The content tables of heroes, foes, goods and worlds, for the language switch.
import { BANNERS } from '../content/banners.ts'
import { CALYX, CALYX_TIERS } from '../content/calyx.ts'
import { CONES } from '../content/cones.ts'
import { CONTACT } from '../content/contact.ts'
import { CREDIT_CLIPS } from '../content/credit-clips.ts'
import { DOCS } from '../content/documents.ts'
import { ENCOUNTERS } from '../content/encounters.ts'
import { ENEMIES } from '../content/foes.ts'
import { FUSIONS } from '../content/fusions.ts'
import { CHARS } from '../content/heroes.ts'
import { ITEMS } from '../content/items.ts'
import { MAIL } from '../content/mail.ts'
import { MISSION_TYPES } from '../content/missions.ts'
import { QUESTS } from '../content/quests.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../content/relics.ts'
import { RUMORS } from '../content/rumors.ts'
import { SHOPS } from '../content/shops.ts'
import { SPEAKERS } from '../content/speakers.ts'
import { STAT_NAMES } from '../content/stats.ts'
import { TRACE_PATH_LINES, TRACES } from '../content/traces.ts'
import { HIDRESKAN_OUTFITS, OUTFITS, PHONE_SKINS } from '../content/wardrobe.ts'
import { DESTINATIONS, EXPRESS_AREA, EXPRESS_AREAS, WORLDS } from '../content/worlds.ts'
import { BREAK_EFFECT, ELEMENTS, PATHS } from '../elements.ts'
import { addEnTables } from './tables.ts'

// Hands the content tables to addEnTables in one object, and does so while the module loads, so
// importing it is enough. The shorthand form makes each imported name the key of its table:
// renaming an import here also renames the key. That matters for CONES, ENEMIES and TRACES, which
// have a form of their own under exactly these keys in FORMS of forms.ts; the other names have no
// entry there. The object holds references, so addEnTables gets the very tables that the content
// modules export, not copies.
addEnTables({
  BANNERS,
  BREAK_EFFECT,
  CALYX,
  CALYX_TIERS,
  CHARS,
  CONES,
  CONTACT,
  CREDIT_CLIPS,
  DESTINATIONS,
  DOCS,
  ELEMENTS,
  ENCOUNTERS,
  ENEMIES,
  EXPRESS_AREA,
  EXPRESS_AREAS,
  FUSIONS,
  HIDRESKAN_OUTFITS,
  ITEMS,
  MAIL,
  MISSION_TYPES,
  OUTFITS,
  PATHS,
  PHONE_SKINS,
  QUESTS,
  RELIC_SETS,
  RELIC_SLOTS,
  RUMORS,
  SHOPS,
  SPEAKERS,
  STAT_NAMES,
  TRACE_PATH_LINES,
  TRACES,
  WORLDS,
})
