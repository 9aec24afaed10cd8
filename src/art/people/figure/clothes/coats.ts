// Which garment is painted how on the figure.
import type { Coat } from '../../look.ts'
import type { Fig } from '../fig.ts'
import { coatBack } from './coat-parts.ts'
import * as bare from './coats-bare.ts'
import * as covered from './coats-covered.ts'

const COATS: Readonly<Partial<Record<Coat, (f: Fig) => void>>> = {
  tabard: covered.tabard,
  robe: covered.robe,
  shrug: covered.shrug,
  split: covered.split,
  crusader: covered.crusader,
  bolero: covered.bolero,
  cut: covered.cut,
  overalls: covered.overalls,
  hoodie: covered.hoodie,
  trashcan: covered.trashcan,
  raglan: covered.raglan,
  kid: covered.kid,
  suit: covered.suit,
  avia: covered.avia,
  ranger: covered.ranger,
  jacket: covered.jacket,
  long: covered.longCoat,
  mid: covered.longCoat,
  closed: covered.closedTunic,
  dress: covered.dress,
  vest: covered.vest,
  shirt: covered.shirt,
  parka: covered.parka,
  cape: bare.cape,
  hoodcape: bare.hoodcape,
  vyrnvest: bare.vyrnvest,
  memovest: bare.memovest,
  sleeveless: bare.sleeveless,
  openvest: bare.openvest,
  half: bare.half,
  offcoat: bare.offcoat,
  crop: bare.crop,
  doll: bare.doll,
  wrap: bare.wrap,
  leo: bare.leo,
  bodice: bare.bodice,
  frost: bare.frost,
  bikini: bare.bikini,
  bunnyvest: bare.bunnyvest,
  haori: bare.haori,
  maid: bare.maid,
  valk: bare.valk,
  bridal: bare.bridal,
  volt: bare.volt,
  gyaru: bare.gyaru,
  heartcorset: bare.heartCorset,
}

export function coat(f: Fig): void {
  const paint = f.look.coat && COATS[f.look.coat]
  if (paint) paint(f)
  else covered.plainTop(f)
}

/** What of a coat lies behind the legs. */
export function behindLegs(f: Fig): void {
  const { look, tones, coatEnd, b } = f
  if (look.coat === 'split' || look.coat === 'long' || (look.coat === 'mid' && (look.coatLen ?? 0) > 8)) {
    coatBack(f, look.lining || look.coatLow || tones.top, coatEnd)
  }
  if (look.coat === 'cape') coatBack(f, look.lining || tones.top, b.knee + 4)
}
