// What cones need to grow.
import { byMember, type Tiered } from './material-lines.ts'

export type ConeRarity = 3 | 4 | 5

/** From each phase to the next; `cr` is the price before `upCredit`. */
export const coneCost: Readonly<Record<ConeRarity, readonly { cr: number; foe: Tiered; path?: Tiered }[]>> = {
  3: [
    { cr: 3000, foe: [1, 4] },
    { cr: 6000, foe: [1, 8], path: [1, 2] },
    { cr: 12000, foe: [2, 4], path: [2, 2] },
    { cr: 30000, foe: [2, 6], path: [2, 4] },
    { cr: 60000, foe: [3, 3], path: [3, 3] },
    { cr: 120000, foe: [3, 5], path: [3, 6] },
  ],
  4: [
    { cr: 4000, foe: [1, 5] },
    { cr: 8000, foe: [1, 10], path: [1, 3] },
    { cr: 16000, foe: [2, 6], path: [2, 3] },
    { cr: 40000, foe: [2, 9], path: [2, 6] },
    { cr: 80000, foe: [3, 5], path: [3, 4] },
    { cr: 160000, foe: [3, 7], path: [3, 8] },
  ],
  5: [
    { cr: 5000, foe: [1, 8] },
    { cr: 10000, foe: [1, 12], path: [1, 4] },
    { cr: 20000, foe: [2, 8], path: [2, 4] },
    { cr: 50000, foe: [2, 12], path: [2, 8] },
    { cr: 100000, foe: [3, 6], path: [3, 5] },
    { cr: 200000, foe: [3, 8], path: [3, 10] },
  ],
}

/** Experience from level L to L + 1, for L from 1 to 79. */
export const coneExp: Readonly<Record<ConeRarity, readonly number[]>> = {
  3: [
    40, 60, 100, 160, 220, 300, 380, 480, 580, 700, 820, 950, 1090, 1240, 1390, 1560, 1730, 1910, 2090, 2170, 2260, 2350, 2430,
    2520, 2620, 2710, 2800, 2900, 2990, 3100, 3200, 3300, 3400, 3510, 3620, 3730, 3830, 3950, 4060, 4170, 4580, 4840, 5110, 5380,
    5660, 5950, 6230, 6530, 6830, 7140, 7450, 7760, 8090, 8410, 8750, 9080, 9430, 9770, 10130, 10480, 10970, 11560, 12160, 12760,
    13370, 13990, 14620, 15260, 15910, 16570, 18490, 20230, 22000, 23790, 25610, 27450, 29320, 31220, 33140,
  ],
  4: [
    50, 80, 140, 210, 300, 400, 510, 640, 780, 930, 1090, 1260, 1460, 1650, 1860, 2080, 2300, 2540, 2790, 2900, 3010, 3130, 3240,
    3360, 3490, 3610, 3740, 3860, 3990, 4130, 4260, 4400, 4540, 4680, 4820, 4970, 5110, 5260, 5410, 5560, 6100, 6450, 6810, 7180,
    7550, 7930, 8310, 8710, 9110, 9520, 9940, 10350, 10780, 11220, 11660, 12110, 12570, 13030, 13500, 13980, 14630, 15420, 16210,
    17010, 17830, 18660, 19500, 20350, 21220, 22100, 24650, 26970, 29330, 31720, 34140, 36600, 39100, 41620, 44180,
  ],
  5: [
    60, 100, 170, 260, 370, 500, 640, 800, 970, 1160, 1360, 1580, 1820, 2060, 2320, 2600, 2880, 3180, 3490, 3620, 3760, 3910,
    4050, 4200, 4360, 4510, 4670, 4830, 4990, 5160, 5330, 5500, 5670, 5850, 6030, 6210, 6390, 6580, 6760, 6950, 7630, 8060, 8510,
    8970, 9440, 9910, 10390, 10890, 11390, 11900, 12420, 12940, 13480, 14020, 14580, 15140, 15710, 16290, 16880, 17470, 18290,
    19270, 20260, 21260, 22290, 23320, 24370, 25440, 26520, 27620, 30810, 33710, 36660, 39650, 42680, 45750, 48870, 52030, 55230,
  ],
}

/** The line of foe materials with which a cone ascends. */
export const coneFoe = byMember({
  legion: `
    arrows collapsing night patience vaizo kyfaim manastaff adamantite trotaihus baptism goodluck
    sneering zhizhenu moles planetary mavomex shozhyl blink sizheth bripablax morrow thermae`,
  core: `
    amber databank swordplay postop dripilam lethe lullaby masquerade truth thread dradrigum
    divaim quyhak affection gaze gadrosar woof breakfast totor drynakek cruising texture
    solitary calculus curtain bredame dayone tizhe montage greetings bradredor showtime warmth`,
  ancient: `
    void shrine weaver rain starlight vault battery zerududi river irreplaceable grosa
    fevraith clamor promise choreo getaway skanuvrir sydeth kaideth shutaith`,
  silver: `
    chorus cornucopia memories goodnight vradoklu moment dusaithletter dusaithmagic dusaithperydem dusaithgorilla dusaithbadge
    dusaithstandee blissful fermata quid makovrom silence skupoplar concert kovrox laiskak nowhere
    journey`,
  scion: `
    trend dripazhe geniuses mirror unreachable drusagam brighter maveson fright feglax grory
    bigrin peaceful pursuit shozhi davezovade zader`,
  artifex: `
    coffin breglukim shared klovrequa pearls subscribe skydubras poised shadowed wheat`,
})
