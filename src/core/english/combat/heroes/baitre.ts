// The party from Baitre.
import { addEnDict } from '../../record.ts'

// Blank lines keep one hero's texts together. The figures live in prose, so a balance change means
// editing the Russian key and the English value together. Several entries depend on each other:
// Blast, its talent text and Chant all use the cap of 3, and 3 Chants at 35% make +105%. Ecstasy
// works the same way with a cap of 6, giving DEF +30% and a blow boosted by 72%. Family Plate and
// This Way, Please grant 3 Ecstasy apiece, so together they reach the 6 that the sure hit asks
// for. Humour, Tears, Chant and Ecstasy are fixed terms; keep one English word for each.
addEnDict({
  'Вемлуг Пугригре': 'Vemlug Pugrigre',
  'Короткий меч': 'Short Sword',
  'Чисто случайно': 'Purely by Accident',
  'Урон 160%, снимает с врага усиление или щит, иначе обезоруживает: атака −20% на 2 хода. Может принести добычу. Юмор +2.':
    '160% DMG, takes a buff or shield off the enemy, else disarms it: ATK −20% for 2 turns. May bring loot. Humour +2.',
  'Связать и бежать': 'Tie and Run',
  'Урон 110%. С базовым шансом 60% враг связан и пропускает ход, босс отстаёт на 30%. Юмор +3.':
    '110% DMG. With a 60% base chance the enemy is bound and loses its turn, a boss is delayed by 30%. Humour +3.',
  'Дружеское касание': 'Friendly Touch',
  'Урон 80% самому здоровому врагу, союзник получает энергию и здоровье и приходит в себя. Юмор +2.':
    '80% DMG to the healthiest enemy, the ally gains Energy and HP and comes round. Humour +2.',
  'Навык выбирается перед применением: украсть усиление, связать врага или передать силы союзнику.':
    'The Skill is chosen before use: steal a buff, bind an enemy or hand strength to an ally.',
  'Камень, ножницы, бумага': 'Rock, Paper, Scissors',
  'Бьёт всех врагов, затем играет 6 раундов со случайными врагами. Победа в раунде удваивает урон и даёт 1 Юмор.':
    'Strikes all enemies, then plays 6 rounds with random ones. Winning a round doubles the DMG and gives 1 Humour.',
  'Удача выше нормы': 'Luck Above the Norm',
  'Урон 280%, соседним целям 120%. Юмор +4, Плолок ходит на 20% раньше.':
    '280% DMG, 120% to adjacent targets. Humour +4, Plolok acts 20% sooner.',
  'Невероятная удача: шанс крита повышен на 10%.': 'Unbelievable Luck: CRIT Rate is 10% higher.',
  'Выбежать первым': 'First out of the Door',
  'Действия всех союзников продвигаются вперёд на 25%. Юмор +3.': "All allies' actions are advanced by 25%. Humour +3.",
  'Оно само!': "It Wasn't Me!",
  'Вернуть кошелёк': 'Return the Wallet',

  'Божий щелчок': 'Divine Flick',
  'Урон 100%, нечисти 150%. С нечисти снимает 1 усиление.': '100% DMG, 150% to the unholy. Removes 1 buff from the unholy.',
  'Чудо было!': 'It Was a Miracle!',
  'Лечит союзника на 12% макс. HP +20 HP и снимает 1 ослабление. Павшего возвращает в бой с 25% HP за 2 очка навыка.':
    'Heals an ally by 12% of Max HP +20 HP and removes 1 debuff. Brings back a fallen one with 25% HP for 2 Skill Points.',
  'Святой источник': 'Holy Spring',
  'Лечит всех союзников на 8% макс. HP +14 HP. Урон 130% всем врагам, нечисти 310%. Враги мокнут: лёд их заморозит.':
    'Heals all allies by 8% of Max HP +14 HP. 130% DMG to all enemies, 310% to the unholy. Enemies get wet: Ice will freeze them.',
  'Обычная атака и навык Зибек с шансом 20% срываются, и она плачет. Слёзы, не больше 3, усиливают её следующее лечение и урон по нечисти.':
    "Zibek's Basic Attack and Skill fail with a 20% chance, and she weeps. Tears, at most 3, boost her next healing and her DMG to the unholy.",
  'Проповедь у пруда': 'Sermon by the Pond',
  'Все союзники восстанавливают 10% макс. HP. Враги, кроме боссов, становятся добрее.':
    'All allies restore 10% of Max HP. Enemies other than bosses grow kinder.',
  Благословить: 'Bless',
  'Попросить взаймы': 'Ask for a Loan',

  'Тычок посохом': 'Staff Poke',
  'Заклинание, строфа': 'Incantation, Next Verse',
  'Напев +1 (до 3), без урона.': 'Chant +1 (up to 3), no DMG.',
  'Взрыв!': 'Blast!',
  'Урон 260% всем врагам, +35% за каждый Напев, снижает любую стойкость. Потом Гроракс лежит без сил 2 хода.':
    '260% DMG to all enemies, +35% for each Chant, lowers Toughness of any type. Then Grorax lies exhausted for 2 turns.',
  'Каждый Напев усиливает Взрыв на 35%, не больше 3 Напевов. После Взрыва Гроракс 2 хода лежит без сил.':
    'Each Chant boosts the Blast by 35%, at most 3 Chants. After the Blast Grorax lies exhausted for 2 turns.',
  'Взрыв натощак': 'Blast on an Empty Stomach',
  'Все враги получают огненный урон в 180% атаки Гроракс. Она начинает бой без сил на 1 ход.':
    "All enemies take Fire DMG of 180% of Grorax's ATK. She starts the battle exhausted for 1 turn.",
  'Прогноз: взрыв': 'Forecast: Explosive',
  'Назвать чужой меч': "Name Somebody's Sword",

  'Рагеплонда Тессим-Орвель': 'Rageplonda Tessim-Orvel',
  'Почти попала': 'Nearly Got It',
  'Ещё одну слева!': 'One More on the Left!',
  'Стойка рыцаря': "Knight's Stance",
  'Фамильные доспехи': 'Family Plate',
  'Прикрытие на 2 хода: берёт 50% урона союзников. Восстанавливает 20% макс. HP, Восторг +3, провоцирует всех врагов на 2 хода.':
    "Cover for 2 turns: takes 50% of the allies' DMG. Restores 20% of Max HP, Ecstasy +3, taunts all enemies for 2 turns.",
  'Неужели попала?!': 'Did I Really Hit?!',
  'При 6 единицах Восторга не промахивается: урон 160% и 120% от защиты, соседним целям 70% и 50% от защиты. Каждая единица усиливает удар на 12%.':
    'With 6 Ecstasy she never misses: DMG of 160% and 120% of DEF, to adjacent targets 70% and 50% of DEF. Each Ecstasy boosts the blow by 12%.',
  'Сопротивление эффектам +40%. Каждый полученный удар даёт Восторг, не больше 6: защита +5% за единицу.':
    'Effect RES +40%. Each hit taken gives Ecstasy, at most 6: DEF +5% for each.',
  'Сюда, пожалуйста': 'This Way, Please',
  'Рагепло провоцирует врагов на 2 хода и получает 3 Восторга.': 'Rageplo taunts the enemies for 2 turns and gains 3 Ecstasy.',
  'Поблагодарить за удар': 'Thank Them for the Blow',
  'Представиться полностью': 'Give Her Full Name',
})
