// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English in two ways. Fixed texts go into the dictionary under their full Russian
// wording, and the numbers are part of the key: if a heal of 21% is retuned, the sentence has to
// be changed in the Russian source, in the key and in the translation. Texts whose numbers change
// during a battle can't be listed like that, so they go in as patterns further down. Some entries
// serve more than one place: «Заседание продлено» is also the passing name in overlay.ts. Decimals
// take a point in English, 16.8% for 16,8%.
addEnDict({
  'Т-тишина в зале': 'O-order in Court',
  'Оправдательный талисман': 'Talisman of Acquittal',
  'Снимает с союзника ослабление и лечит его на 21% макс. HP Кусайт, соседей на 16,8%, с прибавкой. Даёт Жертвенность жизни на 2 хода.':
    "Removes a debuff from an ally and heals them by 21% of Kusaith's Max HP, the neighbours by 16.8%, plus a fixed amount. Grants Life's Offering for 2 turns.",
  'Слово имеет хвост': 'The Tail Has the Floor',
  'Остальные союзники с энергией восстанавливают 20% её запаса, их атака +40% на 2 хода.':
    'The other allies who use Energy restore 20% of their Max Energy, and their ATK +40% for 2 turns.',
  'Жертвенность жизни лечит союзника в начале его хода и после его абсолютной техники на 4,5% макс. HP Кусайт с прибавкой и снимает ослабление. С ним лечатся все, у кого не больше половины здоровья. До 6 раз.':
    "Life's Offering heals an ally at the start of their turn and after their Ultimate by 4.5% of Kusaith's Max HP plus a fixed amount, and removes a debuff. All at half HP or less are healed with them. Up to 6 times.",
  'Оно с-само вылезло': 'It C-came Out by Itself',
  'Хвост пугает врагов: их атака −25% на 2 хода.': 'The tail frightens the enemies: their ATK −25% for 2 turns.',
  'Испугаться первой': 'Be Scared First',
  'Огласить приговор': 'Read the Verdict',
  'Боялась заранее': 'Scared in Advance',
  'Бой начинается с Жертвенностью жизни, до первого хода Кусайт.':
    "The battle begins with Life's Offering, until Kusaith's first turn.",
  'И так дрожит': 'Shivering Already',
  'Шанс заморозить Кусайт ниже на 35%.': 'The chance to freeze Kusaith is 35% lower.',
  'Кто-то кивнул': 'Somebody Nodded',
  'Каждое лечение Жертвенности жизни даёт Кусайт 1 энергию.': "Each heal of Life's Offering gives Kusaith 1 Energy.",
  'Заседание продлено': 'The Hearing Is Extended',
  'Жертвенность жизни длится 3 хода, и при ней скорость союзников +12%.':
    "Life's Offering lasts 3 turns, and while it does, allies' SPD +12%.",
  'Смягчающие обстоятельства': 'Mitigating Circumstances',
  'Союзников, у которых не больше половины здоровья, лечит на 30% сильнее.': 'Heals allies at half HP or less by 30% more.',
  'Ночник в зале суда': 'A Night Light in Court',
  'Особое мнение хвоста': 'The Tail Dissents',
  'Абсолютная техника даёт Жертвенность жизни.': "The Ultimate grants Life's Offering.",
  'Шапка набекрень': 'The Cap Askew',
  'Дослушала стоя': 'Standing to the End',
  'Урон вылеченного союзника +30% на 2 хода.': "A healed ally's DMG +30% for 2 turns.",
  'Хвост велел': 'The Tail Says So',
})

// Patterns for the tag and the state text that overlay.ts builds. The braces stand for the numbers
// and the rest must match to the character, so «Жертв. 2 · 6» becomes "Offer. 2 · 6", with the
// turns first and the heals second. The notice by the commands needs no pattern, since it carries
// its own English.
addEnPhrases({
  'Жертв. {n} · {m}': 'Offer. {n} · {m}',
  'Лечит союзников в начале хода и после абсолютной техники. Осталось лечений: {n}.':
    'Heals allies as their turn begins and after their Ultimate. Heals left: {n}.',
})
