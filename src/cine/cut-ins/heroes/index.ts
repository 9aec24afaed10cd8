// The heroes' films: a folder for each home, a file for each hero.

import type { HeroId } from '../../../core/content/heroes.ts'
import { addFilms } from '../tables.ts'
import { grobrax } from './express/grobrax.ts'
import './express/grobrax.en.ts'
import { grobrax_p } from './express/grobrax-p.ts'
import './express/grobrax-p.en.ts'
import { dashas } from './express/dashas.ts'
import './express/dashas.en.ts'
import { veklaith } from './express/veklaith.ts'
import './express/veklaith.en.ts'
import { quainyk } from './express/quainyk.ts'
import './express/quainyk.en.ts'
import { lablun } from './express/lablun.ts'
import './express/lablun.en.ts'
import { vaiho } from './brigevro/vaiho.ts'
import './brigevro/vaiho.en.ts'
import { brokefas } from './mabreska/brokefas.ts'
import './mabreska/brokefas.en.ts'
import { fogor } from './station/fogor.ts'
import './station/fogor.en.ts'
import { peretrain } from './station/peretrain.ts'
import './station/peretrain.en.ts'
import { kaiskyn } from './station/kaiskyn.ts'
import './station/kaiskyn.en.ts'
import { trikeshal } from './mabreska/trikeshal.ts'
import './mabreska/trikeshal.en.ts'
import { gabesku } from './mabreska/gabesku.ts'
import './mabreska/gabesku.en.ts'
import { vegyx } from './brigevro/vegyx.ts'
import './brigevro/vegyx.en.ts'
import { queblik } from './mabreska/queblik.ts'
import './mabreska/queblik.en.ts'
import { hook } from './brigevro/hook.ts'
import './brigevro/hook.en.ts'
import { drahubrem } from './mabreska/drahubrem.ts'
import './mabreska/drahubrem.en.ts'
import { rotodram } from './station/rotodram.ts'
import './station/rotodram.en.ts'
import { zhiragan } from './grethax/zhiragan.ts'
import './grethax/zhiragan.en.ts'
import { bigar } from './grethax/bigar.ts'
import './grethax/bigar.en.ts'
import { bigroth } from './brigevro/bigroth.ts'
import './brigevro/bigroth.en.ts'
import { zyzeth } from './maiskaizo/zyzeth.ts'
import './maiskaizo/zyzeth.en.ts'
import { gladryn } from './maiskaizo/gladryn.ts'
import './maiskaizo/gladryn.en.ts'
import { fytry } from './shaskan/fytry.ts'
import './shaskan/fytry.en.ts'
import { scar } from './shaskan/scar.ts'
import './shaskan/scar.en.ts'
import { flyhusi } from './shozham/flyhusi.ts'
import './shozham/flyhusi.en.ts'
import { skofyblak } from './shozham/skofyblak.ts'
import './shozham/skofyblak.en.ts'
import { skazhegy } from './shozham/skazhegy.ts'
import './shozham/skazhegy.en.ts'
import { pugrigre } from './baitre/pugrigre.ts'
import './baitre/pugrigre.en.ts'
import { zibek } from './baitre/zibek.ts'
import './baitre/zibek.en.ts'
import { grorax } from './baitre/grorax.ts'
import './baitre/grorax.en.ts'
import { rageplo } from './baitre/rageplo.ts'
import './baitre/rageplo.en.ts'

// Hands the films to the film table in one call, made once when this module loads. The shorthand
// keys make each imported name the hero's id as well, so a binding has to be spelled like the id:
// grobrax_p keeps its underscore although its path has a hyphen. The imports without a name are
// there for their side effect; grobrax.en.ts, for one, calls addEnDict as it loads, and dropping
// such an import would leave its English lines unregistered. A new hero therefore needs a film
// import, a dictionary import and a key here.
addFilms<HeroId>({
  grobrax,
  grobrax_p,
  dashas,
  veklaith,
  quainyk,
  lablun,
  vaiho,
  brokefas,
  fogor,
  peretrain,
  kaiskyn,
  trikeshal,
  gabesku,
  vegyx,
  queblik,
  hook,
  drahubrem,
  rotodram,
  zhiragan,
  bigar,
  bigroth,
  zyzeth,
  gladryn,
  fytry,
  scar,
  flyhusi,
  skofyblak,
  skazhegy,
  pugrigre,
  zibek,
  grorax,
  rageplo,
})
