// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for names and descriptions that row.ts writes in Russian, and for the two
// labels that rules.ts holds in `AURA` and `BURST`. The Russian text is the key, so a reworded
// sentence there needs the same change here. Percentages, turns and ember counts are typed into
// the sentences by hand: the 25% for each ember, for example, stands in rules.ts as `emberMult:
// 0.25`. After a change of balance, the number has to be corrected in the Russian text, in its key
// here and in the English beside it.
addEnDict({
  'Жили-были овцы': 'Once There Were Sheep',
  'А чёрная не спала': 'And the Black One Lay Awake',
  'Урон 170%, соседним целям 70%. Печати получают уголёк.': '170% DMG, 70% to adjacent targets. Seals gain an ember.',
  'Загон Элизиума': 'Elysium Pen',
  'Урон 180% и печать. Когда её расколют ударами 2 союзника, она взрывается огнём. Две следующие атаки враг направит на Литукс, но атаки по площади бьют всех.':
    '180% DMG and a seal. Once the blows of 2 allies have cracked it, it bursts into flame. The enemy aims its next two attacks at Lithux, but area attacks still hit everybody.',
  'Считать не советую': 'Better Not Count',
  'Урон 250%, соседним целям 100%. Ставит печать или даёт ей 2 уголька.':
    '250% DMG, 100% to adjacent targets. Sets a seal or feeds it 2 embers.',
  'Шесть жёлтых глаз': 'Six Yellow Eyes',
  'Урон 200% всем врагам. Литукс становится кошмаром на 2 хода: его атаки и навык усилены, а взрыв печати лечит его на 8% макс. HP. Уходя, кошмар отнимает 15% оставшихся HP.':
    '200% DMG to all enemies. Lithux becomes a nightmare for 2 turns: his attacks and Skill are enhanced, and the burst of a seal heals him by 8% of Max HP. When it leaves, the nightmare takes 15% of the HP that he has left.',
  'Пока на врагах есть печать, Литукс получает на 20% меньше урона. Взрыв печати наносит цели огненный урон в 150% атаки и ещё 25% за каждый уголёк, соседям вдвое меньше, продвигает Литукс на 50% и даёт ему 10 энергии.':
    'While an enemy is sealed, Lithux takes 20% less DMG. The burst of a seal deals Fire DMG of 150% of ATK to the target and 25% more for each ember, half as much to its neighbours, advances Lithux by 50% and gives him 10 Energy.',
  'Сказка на ночь': 'Bedtime Tale',
  'Первый враг начинает бой под печатью с 2 угольками.': 'The first enemy starts the battle under a seal with 2 embers.',
  'Начать сказку': 'Begin a Tale',
  Зевнуть: 'Yawn',
  'Разрыв Элизиума': 'Elysium Rupture',
  'Хозяин Элизиума': 'Master of Elysium',
  'Лишний уголёк': 'A Spare Ember',
  'Печать получает на 1 уголёк больше, когда её питают.': 'A seal gains 1 more ember when it is fed.',
  'Сон в руку': 'A Dream Come True',
  'В облике кошмара атака +20%.': 'ATK +20% in the nightmare form.',
  'Спать спокойно': 'Sleep Well',
  'Кошмар отнимает вдвое меньше здоровья, а взрывы печатей в нём лечат ещё на 4% макс. HP.':
    'The nightmare costs half as much HP, and in it the bursts of seals heal another 4% of Max HP.',
  'Костёр на поляне': 'A Fire in the Clearing',
  'Новая печать начинается с 2 угольками.': 'A new seal starts with 2 embers.',
  'Волк за оградой': 'A Wolf Behind the Fence',
  'Взрыв печати игнорирует 20% защиты.': 'The burst of a seal ignores 20% of DEF.',
  'Сказка с середины': 'A Tale From the Middle',
  'Ещё одну сказку': 'One More Tale',
  'Облик кошмара держится на 1 ход дольше.': 'The nightmare form lasts 1 turn longer.',
  'Овца номер сто': 'Sheep Number One Hundred',
  'Все сосчитаны': 'All of Them Counted',
  'Взрыв печати сильнее на 30% и бьёт соседей в полную силу.':
    'The burst of a seal is 30% stronger and strikes adjacent targets in full.',
  Литукс: 'Lithux',
})
