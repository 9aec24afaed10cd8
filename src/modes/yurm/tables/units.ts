// The units of the auto-chess: what each costs, where it fights, what it does there and to which bonds it belongs.
import type { Cost, Steps, UnitId, UnitPos, UnitRole, YurmUnitDef } from '../types.ts'

/** Their health counts for more than their blows, so that stars raise it less. */
export const HP_HEROES: readonly UnitId[] = [
  'skazhegy',
  'geglamain',
  'nemok',
  'kusaith',
  'baifam',
  'quavrol',
  'rageplo',
  'shozhim',
  'scar',
  'peretrain',
]

/** Id, cost, place, role, bonds. */
const ROWS = `
dashas 1 off s express,shield
fogor 1 off p scholars,energy
peretrain 1 on a scholars,hpburn
kaiskyn 1 both a scholars,follow
brokefas 1 off a mabreska,dot,aoe
hook 1 on a brigevro,aoe
queblik 1 off a mabreska,travelers,dot
quadyk 1 on a rupagar,break
taiplo 1 off p rupagar,sp,energy
greglair 1 on a glusy,sp
vaglol 1 off p glusy,energy
plagyl 1 off a glusy,dot,glaiklor
kusaith 1 off l rupagar,heal
beplar 2 off a saihy,debuff
tiboth 2 on a vrofetha,aoe
veklaith 2 on a express,debuff
drefledux 2 on a glusy,sp
rotodram 2 off p scholars,break
drahubrem 2 off a mabreska,debuff
baifam 2 off l mabreska,heal
bloklovar 2 on a brigevro,break
mitolar 2 on a rupagar,break,quantum
bethoth 2 on p rupagar,sp
flyhusi 2 off a shozham,dot
nefeth 2 off a travelers,energy
pugrigre 2 both a pugrigre,glaiklor
plugris 2 on a saihy,break
tregegli 2 on l saihy,heal
gamagyn 2 off a vrofetha,maiskaizo,quantum
blainupan 2 on a vrofetha,maiskaizo,follow
quainyk 3 off a express,aoe,break
vaiho 3 on l brigevro,heal
vegyx 3 on a brigevro,quantum
zhiragan 3 off l glusy,heal,sp
geglamain 3 off a rupagar,hpburn
skazhegy 3 off a shozham,hpburn
ratio 3 on a scholars,follow,debuff
rageplo 3 on s pugrigre,shield
rise 3 off p saihy,debuff
scar 3 on a travelers,hpburn
blipefor 3 on a tromito,glaiklor
grobrax 4 both s express,shield,break
trikeshal 4 on s mabreska,shield
bigroth 4 on a brigevro,follow
bigar 4 off a glusy,follow
quavrol 4 off l glusy,heal
nemok 4 off s rupagar,shield,quantum
skofyblak 4 off a shozham,quantum,debuff
zibek 4 on l pugrigre,heal
bredipal 4 on a saihy,aoe
gladryn 4 off a vrofetha,maiskaizo,dot
shozhim 4 on s tromito,shield
lablun 5 on a express,debuff
gabesku 5 on p mabreska,sp
klehogyth 5 on a rupagar,energy
greplek 5 off a travelers,follow
grorax 5 off a pugrigre,energy,glaiklor
pazhaglyn 5 on a saihy
zyzeth 5 on a maiskaizo,aoe
fytry 5 on a travelers,quantum,hpburn
klidryfax 5 off a tromito,quantum`

const unitOf = (row: string): YurmUnitDef => {
  const [id, cost, pos, role, bonds] = row.split(' ')
  return {
    id,
    cost: Number(cost) as Cost,
    pos: pos as UnitPos,
    role: role as UnitRole,
    bonds: bonds.split(','),
    hpHero: HP_HEROES.includes(id),
    kitOn: id,
    // The hero of the story keeps a wall for those who fight.
    kitOff: id === 'grobrax' ? 'grobrax_p' : id,
  }
}

export const UNITS: Readonly<Record<UnitId, YurmUnitDef>> = Object.fromEntries(
  ROWS.trim()
    .split('\n')
    .map(unitOf)
    .map((def) => [def.id, def]),
)

/** Every unit, in the order in which the pool is drawn from. */
export const POOL: readonly UnitId[] = Object.keys(UNITS)

export const ROLE: Readonly<Record<UnitRole, string>> = { a: 'атака', p: 'поддержка', l: 'лечение', s: 'щит' }
export const POS: Readonly<Record<UnitPos, string>> = { on: 'на поле', off: 'вне поля', both: 'на поле и вне поля' }
export const COST_COL: Readonly<Record<Cost, string>> = { 1: '#b4b4b4', 2: '#6cce9f', 3: '#7196ff', 4: '#927fe7', 5: '#ffd471' }

interface StarRow {
  /** Shares that health and speed gain, power in percent; the fields with H are for `HP_HEROES`. */
  readonly hp: Steps
  readonly hpH: Steps
  readonly pow: Steps
  readonly powH: Steps
  readonly spd: Steps
}

/** By cost, then by star. The last star of the two dearest is a leap. */
export const STARS: Readonly<Record<Cost, StarRow>> = {
  1: {
    hp: [0, 0.3, 0.6, 0.9],
    hpH: [0, 0.2, 0.4, 0.6],
    pow: [100, 160, 220, 280],
    powH: [100, 130, 160, 190],
    spd: [0, 0.1, 0.2, 0.3],
  },
  2: {
    hp: [0.15, 0.49, 0.84, 1.18],
    hpH: [0.1, 0.32, 0.54, 0.76],
    pow: [125, 200, 275, 350],
    powH: [125, 162, 200, 237],
    spd: [0.1, 0.21, 0.32, 0.43],
  },
  3: { hp: [0.3, 0.69, 1.08], hpH: [0.2, 0.44, 0.68], pow: [150, 240, 330], powH: [150, 195, 240], spd: [0.2, 0.32, 0.44] },
  4: { hp: [0.45, 0.88, 1.32], hpH: [0.3, 0.56, 0.82], pow: [175, 280, 500], powH: [175, 227, 360], spd: [0.3, 0.43, 0.56] },
  5: { hp: [0.6, 1.08, 5], hpH: [0.4, 0.68, 4], pow: [200, 320, 2000], powH: [200, 320, 2000], spd: [0.45, 0.6, 3] },
}

const CHEAP_HEAL = [60, 70, 80, 80]
const DEAR_HEAL = [75, 85, 100]
/** What everybody heals and shields with whose role it isn't, in percent of what the kit says. */
export const PLAIN_POW = 60
/** Of the healers, by cost and star. */
export const HEAL_POW: Readonly<Record<Cost, Steps>> = {
  1: CHEAP_HEAL,
  2: CHEAP_HEAL,
  3: [60, 70, 80],
  4: DEAR_HEAL,
  5: DEAR_HEAL,
}
/** Of those who shield. */
export const SHIELD_POW: Readonly<Record<Cost, Steps>> = {
  1: CHEAP_HEAL,
  2: CHEAP_HEAL,
  3: [70, 85, 100],
  4: [90, 105, 120],
  5: [90, 105, 120],
}
