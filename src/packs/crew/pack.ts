// The first crew: the player's hero on both Paths, and everybody who needs no other pack.
import { addPack } from '../pack.ts'
import { bigar, bigarTraces } from './bigar/row.ts'
import { bigroth, bigrothTraces } from './bigroth/row.ts'
import { brokefas, brokefasTraces } from './brokefas/row.ts'
import { dashas, dashasTraces } from './dashas/row.ts'
import { drahubrem, drahubremTraces } from './drahubrem/row.ts'
import { flyhusi, flyhusiTraces } from './flyhusi/row.ts'
import { fogor, fogorTraces } from './fogor/row.ts'
import { fusions } from './fusions.ts'
import { fytry, fytryTraces } from './fytry/row.ts'
import { gabesku, gabeskuTraces } from './gabesku/row.ts'
import { gladryn, gladrynTraces } from './gladryn/row.ts'
import { grobrax, grobraxTraces } from './grobrax/row.ts'
import { grobrax_p, grobrax_pTraces } from './grobrax-p/row.ts'
import { grorax, groraxTraces } from './grorax/row.ts'
import { hook, hookTraces } from './hook/row.ts'
import { kaiskyn, kaiskynTraces } from './kaiskyn/row.ts'
import { lablun, lablunTraces } from './lablun/row.ts'
import { peretrain, peretrainTraces } from './peretrain/row.ts'
import { pugrigre, pugrigreTraces } from './pugrigre/row.ts'
import { quainyk, quainykTraces } from './quainyk/row.ts'
import { queblik, queblikTraces } from './queblik/row.ts'
import { rageplo, rageploTraces } from './rageplo/row.ts'
import { rotodram, rotodramTraces } from './rotodram/row.ts'
import { scar, scarTraces } from './scar/row.ts'
import { skazhegy, skazhegyTraces } from './skazhegy/row.ts'
import { skofyblak, skofyblakTraces } from './skofyblak/row.ts'
import { trikeshal, trikeshalTraces } from './trikeshal/row.ts'
import { vaiho, vaihoTraces } from './vaiho/row.ts'
import { vegyx, vegyxTraces } from './vegyx/row.ts'
import { veklaith, veklaithTraces } from './veklaith/row.ts'
import { zhiragan, zhiraganTraces } from './zhiragan/row.ts'
import { zibek, zibekTraces } from './zibek/row.ts'
import { zyzeth, zyzethTraces } from './zyzeth/row.ts'

export const CREW = addPack({
  KITS: {
    grobrax,
    grobrax_p,
    dashas,
    veklaith,
    quainyk,
    lablun,
    kaiskyn,
    fogor,
    peretrain,
    gabesku,
    trikeshal,
    brokefas,
    queblik,
    drahubrem,
    vegyx,
    vaiho,
    hook,
    bigroth,
    flyhusi,
    skofyblak,
    skazhegy,
    rotodram,
    bigar,
    zhiragan,
    zyzeth,
    gladryn,
    fytry,
    scar,
    pugrigre,
    zibek,
    grorax,
    rageplo,
  },
  TRACES: {
    grobrax: grobraxTraces,
    grobrax_p: grobrax_pTraces,
    dashas: dashasTraces,
    veklaith: veklaithTraces,
    quainyk: quainykTraces,
    lablun: lablunTraces,
    kaiskyn: kaiskynTraces,
    fogor: fogorTraces,
    peretrain: peretrainTraces,
    rotodram: rotodramTraces,
    gabesku: gabeskuTraces,
    trikeshal: trikeshalTraces,
    brokefas: brokefasTraces,
    queblik: queblikTraces,
    drahubrem: drahubremTraces,
    vegyx: vegyxTraces,
    vaiho: vaihoTraces,
    hook: hookTraces,
    bigroth: bigrothTraces,
    flyhusi: flyhusiTraces,
    skofyblak: skofyblakTraces,
    skazhegy: skazhegyTraces,
    bigar: bigarTraces,
    zhiragan: zhiraganTraces,
    zyzeth: zyzethTraces,
    gladryn: gladrynTraces,
    fytry: fytryTraces,
    scar: scarTraces,
    pugrigre: pugrigreTraces,
    zibek: zibekTraces,
    grorax: groraxTraces,
    rageplo: rageploTraces,
  },
  FUSIONS: fusions,
})
