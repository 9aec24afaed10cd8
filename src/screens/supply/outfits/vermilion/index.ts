// The films and the picture of Quainyk's vermilion armour.
import { outfitLook } from '../../../../art/people/look-of.ts'
import { OUTFIT_CUTS } from '../../../../cine/cut-ins/tables.ts'
import { finale, unsheathed } from './art.ts'
import { combo, skill, ultimate } from './battle.ts'
import { decor, entrance, life, paint } from './hall.ts'
import './vermilion.en.ts'

OUTFIT_CUTS.quainyk_vermilion = {
  ult: {
    line: 'Конечная. Дальше только пепел.',
    side: 'r',
    // The edge of the bust would cut the sword off.
    v: { acc: unsheathed(outfitLook('quainyk_vermilion')!).acc },
    d: 1.6,
    sfx: [
      [0.05, 'tech'],
      [0.48, 'glint'],
      [0.86, 'whoosh'],
      [0.95, 'swing'],
      [1.1, 'swing'],
      [1.3, 'crit'],
      [1.34, 'rumble'],
    ],
    act: ultimate,
  },
  skill: {
    d: 1.2,
    sfx: [
      [0.02, 'whoosh'],
      [0.42, 'swing'],
      [0.52, 'swing'],
      [0.6, 'crit'],
      [0.92, 'rumble'],
    ],
    act: skill,
  },
  fusions: {
    f_singularity: {
      lines: [
        [1, 'Кадр первый: гасим солнце. Ваш выход, коллега.'],
        [0, 'До затмения один глоток. Пересадка!'],
      ],
      swap: 0.85,
      d: 1.9,
      sfx: [
        [0.1, 'tech'],
        [0.35, 'rumble'],
        [0.88, 'whoosh'],
        [1, 'swing'],
        [1.3, 'crit'],
        [1.34, 'rumble'],
      ],
      act: combo,
    },
  },
  warp: {
    line: 'Доспех ждал тридцать лет. Кофе столько не ждёт.',
    d: 4.2,
    sfx: [
      [0.2, 'rumble'],
      [1.05, 'glint'],
      [1.45, 'tech'],
      [2.6, 'whoosh'],
      [2.75, 'swing'],
      [3.1, 'crit'],
    ],
    act: entrance,
    finale,
  },
  eidolon: { title: 'Зал пустых лат', aura: 'fire', paint, decor, life },
}
