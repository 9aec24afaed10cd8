// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the names and texts of row.ts, along with «Карма!», which rules.ts shows when Karma
// becomes full, and «Взыскание цепью», the name of the chains' attack. The numbers in these
// sentences are plain text, not taken from the rules: 240% and 40 stand in row.ts as m 2.4 and
// tough 40, +60% is mitolarUltBonus, 8 is karmaMax, 90% is karmaHit, and the 6 Energy is written
// inside strike. A new balance value must therefore be entered in the rule, in the Russian text
// and in both halves of the pair here.
addEnDict({
  'Нога решила': 'The Leg Has Decided',
  'Большинством рук': 'By a Show of Arms',
  'Принято единогласно': 'Carried Unanimously',
  'Наносит выбранному врагу квантовый урон в 240% атаки и снимает 40 стойкости при любых уязвимостях. Чем больше стойкости снято, тем сильнее удар: до +60%.':
    'Deals Quantum DMG of 240% of ATK to a single enemy and removes 40 Toughness whatever its weaknesses. The more Toughness it removes, the harder the blow: up to +60%.',
  'Копит Карму: 1 за каждые 10 снятой ею стойкости и 1 за действие союзника, снявшее стойкость. При 8 Кармы цепи трижды бьют случайных врагов на 90% атаки и дают 6 энергии. Эффект пробития Митолар выше на 40 пунктов.':
    "Gathers Karma: 1 for every 10 Toughness she removes and 1 for an ally's action that removes any. At 8 Karma her chains strike random enemies three times for 90% of ATK and give 6 Energy. Mitolar's Break Effect is 40 points higher.",
  'Привод без повестки': 'Brought In Unsummoned',
  'Все враги получают квантовый урон в 80% атаки.': 'All enemies take Quantum DMG of 80% of ATK.',
  'Позвенеть цепью': 'Rattle the Chain',
  'Отстегнуть руку': 'Detach an Arm',
  'Латунная хватка': 'A Grip of Brass',
  'Урон повышен на величину эффекта пробития в начале боя, не больше чем на 240%.':
    'DMG rises by her Break Effect at the start of battle, up to 240%.',
  'Взять целым': 'Take Them Whole',
  'Урон абсолютной техники +10%, если у цели не меньше половины стойкости.':
    'Ultimate DMG +10% if the target has half of its Toughness or more.',
  'Остаток переносится': 'Carried Forward',
  'Лишняя Карма, до 4, возвращается после удара цепей.': 'Up to 4 excess Karma comes back after the chains strike.',
  'Левая передумала': 'The Left Arm Reconsiders',
  'Урон цепей таланта +40%.': "DMG of the Talent's chains +40%.",
  'Цепь не спрашивает': 'The Chain Does Not Ask',
  'Цепи таланта снимают стойкость при любых уязвимостях.': "The Talent's chains remove Toughness whatever the weaknesses.",
  'Чёрная книга': 'The Black Book',
  'Свежая смазка': 'Freshly Oiled',
  'Абсолютная техника повышает эффект пробития на 40% на 2 хода.': 'The Ultimate raises Break Effect by 40% for 2 turns.',
  'Полдня выходного': 'Half a Day Off',
  Кворум: 'Quorum',
  'Для удара цепей хватает 6 Кармы.': '6 Karma is enough for the chains to strike.',
  Карма: 'Karma',
  'Карма!': 'Karma!',
  'Взыскание цепью': 'Collected by Chain',
})
