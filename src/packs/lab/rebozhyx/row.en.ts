// The English of this hero's row and rules.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the Russian of row.ts and the labels of rules.ts in full, numbers included. A
// new percentage therefore has to be changed in the Russian text, in the key and in the English,
// besides the number that the battle uses: the 18% of her answer, for example, is rzFollowHp in
// rules.ts. Russian writes 1,5 where English has 1.5. Names such as Освящение are also compared as
// buff names in overlay.ts, so translate the value and leave the key alone. One-word keys are
// valid identifiers and need no quotes.
addEnDict({
  'Вам посылка': 'Parcel for You',
  'Урон 30% её макс. HP, соседним целям 15%.': 'DMG of 30% of her Max HP, 15% to adjacent targets.',
  'Где-то тут подарки': 'Presents, Somewhere',
  'Освящение до начала её третьего хода: пробивание сопротивлений всех союзников +24%.':
    'Consecration until her third turn from now begins: RES PEN of all allies +24%.',
  'Здесь будет мир. Скоро': 'Peace Is on Its Way',
  'Доставка мира': 'Peace Delivery',
  'Урон 30% её макс. HP всем врагам. Зона до начала её второго хода: враги получают на 30% больше урона, а за каждую цель атаки самый здоровый из задетых получает ещё 12% её макс. HP.':
    'DMG of 30% of her Max HP to all enemies. A Zone until her second turn from now begins: enemies take 30% more DMG, and for each target of an attack the healthiest one hit takes another 12% of her Max HP.',
  'После абсолютной техники союзника наносит всем врагам квантовый урон в 18% своего макс. HP и получает 5 энергии: раз за каждого союзника, до её собственной абсолютной техники.':
    'After the Ultimate of an ally she deals Quantum DMG of 18% of her Max HP to all enemies and gains 5 Energy: once for each ally, until her own Ultimate.',
  'В кои-то веки заранее': 'Early, for Once',
  'Бой начинается с Освящением до начала её третьего хода.':
    'The battle starts with Consecration, which lasts until her third turn begins.',
  'Спеть поздравление': 'Sing a Greeting',
  'Вручить чужой подарок': 'Give the Wrong Present',
  'Ягнёнок до востребования': 'A Lamb, Poste Restante',
  'После бонус-атаки её урон +72% на 3 хода, до 3 раз.': 'After her follow-up attack her DMG +72% for 3 turns, up to 3 times.',
  'Шар с крылышками': 'A Globe with Wings',
  'Пока открыта Зона, её макс. HP выше на 9% макс. HP всего отряда.':
    'While the Zone is open, her Max HP rises by 9% of the Max HP of the whole party.',
  'Ой, уже началось': 'Oh, It Has Started',
  'В начале боя 30 энергии, и ещё 1,5 за каждого врага, задетого союзником.':
    '30 Energy as the battle begins, and 1.5 more for each enemy that an ally hits.',
  'Лично в руки': 'Delivered by Hand',
  'Удары Зоны завершает истинный урон: 24% урона атаки.': 'The hits of the Zone end with true DMG: 24% of the DMG of the attack.',
  'И ещё открытка': 'And a Postcard Too',
  'Удары Зоны сильнее на 20%, и их на 1 больше.': 'The hits of the Zone are 20% stronger, and there is 1 more.',
  'Другой список': 'The Other List',
  'Без конверта': 'No Envelope',
  'При Освящении союзники игнорируют 18% защиты.': 'Under Consecration allies ignore 18% of DEF.',
  'Варежки нашлись': 'The Mittens Turned Up',
  'Всё доставлено': 'Everything Delivered',
  'Бонус-атака следует и за её собственной абсолютной техникой. Урон бонус-атаки +729%.':
    'The follow-up attack comes after her own Ultimate too. Its DMG +729%.',
  Освящение: 'Consecration',
  Зона: 'Zone',
  'Истинный урон': 'True DMG',
  'У Ребожикс столько дел': 'Rebozhyx Is So Busy',
  Предсказание: 'Presage',
})
