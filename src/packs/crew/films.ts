// The films of the crew's ultimates and skills.
import { addFilms } from '../../cine/cut-ins/tables.ts'
import { bigarSkill } from './bigar/skill.ts'
import { bigarUlt } from './bigar/ultimate.ts'
import { bigrothSkill } from './bigroth/skill.ts'
import { bigrothUlt } from './bigroth/ultimate.ts'
import { brokefasSkill } from './brokefas/skill.ts'
import { brokefasUlt } from './brokefas/ultimate.ts'
import { dashasSkill } from './dashas/skill.ts'
import { dashasUlt } from './dashas/ultimate.ts'
import { drahubremSkill } from './drahubrem/skill.ts'
import { drahubremUlt } from './drahubrem/ultimate.ts'
import { flyhusiSkill } from './flyhusi/skill.ts'
import { flyhusiUlt } from './flyhusi/ultimate.ts'
import { fogorSkill } from './fogor/skill.ts'
import { fogorUlt } from './fogor/ultimate.ts'
import { fytrySkill } from './fytry/skill.ts'
import { fytryUlt } from './fytry/ultimate.ts'
import { gabeskuSkill } from './gabesku/skill.ts'
import { gabeskuUlt } from './gabesku/ultimate.ts'
import { gladrynSkill } from './gladryn/skill.ts'
import { gladrynUlt } from './gladryn/ultimate.ts'
import { grobraxSkill } from './grobrax/skill.ts'
import { grobraxUlt } from './grobrax/ultimate.ts'
import { grobrax_pSkill } from './grobrax-p/skill.ts'
import { grobrax_pUlt } from './grobrax-p/ultimate.ts'
import { groraxSkill } from './grorax/skill.ts'
import { groraxUlt } from './grorax/ultimate.ts'
import { hookSkill } from './hook/skill.ts'
import { hookUlt } from './hook/ultimate.ts'
import { kaiskynSkill } from './kaiskyn/skill.ts'
import { kaiskynUlt } from './kaiskyn/ultimate.ts'
import { lablunSkill } from './lablun/skill.ts'
import { lablunUlt } from './lablun/ultimate.ts'
import type { CREW } from './pack.ts'
import { peretrainSkill } from './peretrain/skill.ts'
import { peretrainUlt } from './peretrain/ultimate.ts'
import { pugrigreSkill } from './pugrigre/skill.ts'
import { pugrigreUlt } from './pugrigre/ultimate.ts'
import { quainykSkill } from './quainyk/skill.ts'
import { quainykUlt } from './quainyk/ultimate.ts'
import { queblikSkill } from './queblik/skill.ts'
import { queblikUlt } from './queblik/ultimate.ts'
import { rageploSkill } from './rageplo/skill.ts'
import { rageploUlt } from './rageplo/ultimate.ts'
import { rotodramSkill } from './rotodram/skill.ts'
import { rotodramUlt } from './rotodram/ultimate.ts'
import { scarSkill } from './scar/skill.ts'
import { scarUlt } from './scar/ultimate.ts'
import { skazhegySkill } from './skazhegy/skill.ts'
import { skazhegyUlt } from './skazhegy/ultimate.ts'
import { skofyblakSkill } from './skofyblak/skill.ts'
import { skofyblakUlt } from './skofyblak/ultimate.ts'
import { trikeshalSkill } from './trikeshal/skill.ts'
import { trikeshalUlt } from './trikeshal/ultimate.ts'
import { vaihoSkill } from './vaiho/skill.ts'
import { vaihoUlt } from './vaiho/ultimate.ts'
import { vegyxSkill } from './vegyx/skill.ts'
import { vegyxUlt } from './vegyx/ultimate.ts'
import { veklaithSkill } from './veklaith/skill.ts'
import { veklaithUlt } from './veklaith/ultimate.ts'
import { zhiraganSkill } from './zhiragan/skill.ts'
import { zhiraganUlt } from './zhiragan/ultimate.ts'
import { zibekSkill } from './zibek/skill.ts'
import { zibekUlt } from './zibek/ultimate.ts'
import { zyzethSkill } from './zyzeth/skill.ts'
import { zyzethUlt } from './zyzeth/ultimate.ts'

addFilms<keyof typeof CREW.KITS>({
  grobrax: { ...grobraxSkill, ...grobraxUlt },
  grobrax_p: { ...grobrax_pSkill, ...grobrax_pUlt },
  dashas: { ...dashasSkill, ...dashasUlt },
  veklaith: { ...veklaithSkill, ...veklaithUlt },
  quainyk: { ...quainykSkill, ...quainykUlt },
  lablun: { ...lablunSkill, ...lablunUlt },
  vaiho: { ...vaihoSkill, ...vaihoUlt },
  brokefas: { ...brokefasSkill, ...brokefasUlt },
  fogor: { ...fogorSkill, ...fogorUlt },
  peretrain: { ...peretrainSkill, ...peretrainUlt },
  kaiskyn: { ...kaiskynSkill, ...kaiskynUlt },
  trikeshal: { ...trikeshalSkill, ...trikeshalUlt },
  gabesku: { ...gabeskuSkill, ...gabeskuUlt },
  vegyx: { ...vegyxSkill, ...vegyxUlt },
  queblik: { ...queblikSkill, ...queblikUlt },
  hook: { ...hookSkill, ...hookUlt },
  drahubrem: { ...drahubremSkill, ...drahubremUlt },
  rotodram: { ...rotodramSkill, ...rotodramUlt },
  zhiragan: { ...zhiraganSkill, ...zhiraganUlt },
  bigar: { ...bigarSkill, ...bigarUlt },
  bigroth: { ...bigrothSkill, ...bigrothUlt },
  zyzeth: { ...zyzethSkill, ...zyzethUlt },
  gladryn: { ...gladrynSkill, ...gladrynUlt },
  fytry: { ...fytrySkill, ...fytryUlt },
  scar: { ...scarSkill, ...scarUlt },
  flyhusi: { ...flyhusiSkill, ...flyhusiUlt },
  skofyblak: { ...skofyblakSkill, ...skofyblakUlt },
  skazhegy: { ...skazhegySkill, ...skazhegyUlt },
  pugrigre: { ...pugrigreSkill, ...pugrigreUlt },
  zibek: { ...zibekSkill, ...zibekUlt },
  grorax: { ...groraxSkill, ...groraxUlt },
  rageplo: { ...rageploSkill, ...rageploUlt },
})
