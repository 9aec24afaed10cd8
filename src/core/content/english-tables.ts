// The content tables of heroes, foes, goods and worlds, for the language switch.
import { BREAK_EFFECT, ELEMENTS, PATHS } from '../elements.ts'
import { addEnTables } from '../english/tables.ts'
import { BANNERS } from './banners.ts'
import { CALYX, CALYX_TIERS } from './calyx.ts'
import { CONES } from './cones.ts'
import { CONTACT } from './contact.ts'
import { CREDIT_CLIPS } from './credit-clips.ts'
import { DOCS } from './documents.ts'
import { ENCOUNTERS } from './encounters.ts'
import { ENEMIES } from './foes.ts'
import { FUSIONS } from './fusions.ts'
import { CHARS } from './heroes.ts'
import { ITEMS } from './items.ts'
import { MAIL } from './mail.ts'
import { MISSION_CHAPTERS, MISSION_TYPES } from './missions.ts'
import { QUESTS } from './quests.ts'
import { RELIC_SETS, RELIC_SLOTS } from './relics.ts'
import { RUMORS } from './rumors.ts'
import { SHOPS } from './shops.ts'
import { SPEAKERS } from './speakers.ts'
import { STAT_NAMES } from './stats.ts'
import { TRACE_PATH_LINES, TRACES } from './traces.ts'
import { HIDRESKAN_OUTFITS, OUTFITS, PHONE_SKINS } from './wardrobe.ts'
import { DESTINATIONS, EXPRESS_AREA, EXPRESS_AREAS, WORLDS } from './worlds.ts'

// Hands the content tables to the language switch, once, when the module is loaded. Shorthand
// properties make each constant's own name the key it is registered under, so renaming a constant
// renames its key as well. The tables go in as the objects themselves: `DOCS` starts out empty and
// is filled by features and stories, and those additions land in the same object. A new table with
// text needs an import and an entry here, unless it registers itself as `FOE_LORE` does.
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
  MISSION_CHAPTERS,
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
