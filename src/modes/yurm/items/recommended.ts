// Which advanced items suit which unit.
import type { UnitId } from '../types.ts'

/** Unit, three items, and what else helps it beside the field. */
const ROWS = `
dashas weaponMaster,photon,pureCal
fogor banner,grenade,starChase
peretrain bloodlust,furyFist,chainsaw
kaiskyn chainsaw,starChase,codexEvo antiSat
brokefas catapult,matter,railgun
hook starBlade,bloodlust,firestorm
queblik matter,agBoots,railgun
quadyk wormhole,kinetic,disarm
taiplo sail,meteor,weaponMaster
greglair kinetic,chainsaw,firestorm
vaglol meteor,weaponMaster,banner
plagyl warhead,sail,catapult
kusaith lifeRing,painChip,sturdy
beplar agBoots,antiSat,starChase
tiboth firestorm,chainsaw,codexEvo
veklaith chainsaw,starChase,firestorm
drefledux kinetic,chainsaw,disarm
rotodram meteor,catapult,banner
drahubrem matter,catapult,grenade
baifam lifeRing,pureCal,painChip
bloklovar starBlade,kinetic,matter
mitolar wormhole,disarm,firestorm
bethoth meteor,weaponMaster,kinetic
flyhusi warhead,grenade,starBlade
nefeth jokeEngine,firestorm,chainsaw
pugrigre jokeEngine,banner,starChase
plugris chainsaw,wormhole,codexEvo
tregegli lifeRing,pureCal,painChip
gamagyn grenade,warhead,catapult
blainupan wormhole,disarm,lightBoots
quainyk wormhole,exo,catapult
vaiho lifeRing,injector,painChip
vegyx chainsaw,codexEvo,starBlade
zhiragan lifeRing,pureCal,sturdy
geglamain propeller,furyFist,bloodlust
skazhegy furyFist,bloodlust,antiSat
ratio firestorm,lightBoots,chainsaw
rageplo tooth,exo,sturdy
rise banner,meteor,grenade
scar bloodlust,furyFist,starBlade
blipefor chainsaw,agBoots,firestorm
grobrax starBlade,wormhole,bloodlust bunker,photon,exo
trikeshal tooth,photon,exo
bigroth tooth,bloodlust,chainsaw
bigar antiSat,exo,railgun
quavrol lifeRing,painChip,sturdy
nemok pureCal,lifeRing,sturdy
skofyblak starChase,banner,catapult
zibek lifeRing,jokeEngine,painChip
bredipal starBlade,bloodlust,wormhole
gladryn warhead,sail,catapult
shozhim photon,tooth,bunker
lablun sail,perpetual,starChase
gabesku weaponMaster,kinetic,injector
klehogyth agBoots,disarm,bloodlust
greplek antiSat,exo,railgun
grorax perpetual,railgun,sail
pazhaglyn codexEvo,chainsaw,wormhole
zyzeth chainsaw,disarm,wormhole
fytry chainsaw,codexEvo,firestorm
klidryfax railgun,antiSat,catapult`

/**
 * The ids are keys of the ADVANCED table in table.ts. They are plain strings here, so the compiler
 * won't notice a misspelt one.
 */
interface Recommended {
  /**
   * Second field of a row, three ids in each.
   */
  readonly on: readonly string[]
  /**
   * Third field of a row, empty for units whose row stops after two fields. Just kaiskyn and
   * grobrax have one.
   */
  readonly off: readonly string[]
}

/**
 * The default covers rows without a third field, where the argument is undefined. Splitting an
 * empty string gives [''], so the filter is what turns that into an empty list.
 */
const list = (ids = ''): string[] => ids.split(',').filter(Boolean)

/**
 * The row 'kaiskyn chainsaw,starChase,codexEvo antiSat' becomes { on: ['chainsaw', 'starChase',
 * 'codexEvo'], off: ['antiSat'] } under 'kaiskyn'. trim() removes the line break that opens the
 * template, which would otherwise add an entry with an empty id. Fields are split at single
 * spaces, so a doubled space would push the items into the wrong field. The compiler doesn't check
 * that every UnitId has a row: a unit left out gives undefined in spite of the type, and of two
 * rows for one unit the later wins.
 */
export const REC: Readonly<Record<UnitId, Recommended>> = Object.fromEntries(
  ROWS.trim()
    .split('\n')
    .map((row) => row.split(' '))
    .map(([id, on, off]) => [id, { on: list(on), off: list(off) }]),
)
