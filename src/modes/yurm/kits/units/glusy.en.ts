// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { glusy } from './glusy.ts'

// Pairs the Russian texts of the glusy kits with their English. The Russian sentence is the key
// and has to equal the original to the letter, while the English may be reworded freely as long as
// it keeps the same marks. The marks have no names, so their order is what tells them apart: the
// tide text has @, @, #, # in both languages, for points, hits, damage and the wave. Numbers
// written out, such as "1 to 3 drops, 5 in all" or "half for its neighbours", are fixed words and
// need a change in both languages when the rule changes.
addKitEnglish(glusy, {
  'В начале хода достаёт из рукава очки навыка: @. После первого же действия прячет обратно, если есть что.':
    'When her turn begins, she pulls Skill Points out of her sleeve: @. After her very first action they go back, if there are any left.',
  'За обычной и усиленной атакой следуют ещё фишки: ударов @, квантовый урон # за каждый. Спать, и побыстрее.':
    'Her basic and enhanced attacks are followed by more tiles. Hits: @, # Quantum DMG each. Bed, and soon.',
  'Натягивает тетиву для всех: атака союзников +# на 2 хода.': 'Draws the bow for everyone: allies gain # ATK for 2 turns.',
  'Абсолютная техника проскакивает на красный: шанс крита союзников +#, крит. урон +# на 2 хода.':
    'Her Ultimate runs the red light: allies gain # CRIT Rate and # CRIT DMG for 2 turns.',
  'Фокус с огнём для самого крупного врага: урон #, соседям половина, всем троим Горение # на 2 хода. Каждый раз они разогреты сильнее: получаемый урон +# до конца боя, до @ раз.':
    'A fire trick for the biggest enemy: # DMG, half for its neighbours, and a # Burn on all three for 2 turns. Each time warms them up: they take # more DMG until the end of the battle, up to @ times.',
  'Абсолютная техника бьёт всех на #, разогретых на # сильнее за каждый раз, и Горение сразу срабатывает на #.':
    'Her Ultimate hits everyone for #, # more for each time they were warmed up, and Burn deals # of its DMG at once.',
  'Усиленная атака, на которую ушло @ очка навыка, поднимает прилив: @ ударов по # мнимого урона. С четвёртого волна достаёт и остальных врагов, # каждому.':
    'An enhanced attack that took @ Skill Points raises the tide: @ hits of # Imaginary DMG. From the fourth on, the wave reaches the other enemies as well, # each.',
  'Абсолютная техника приносит ещё одну Чешую. С ней их может быть до @. На суше весь его урон ниже на #.':
    'His Ultimate brings one more Scale. That way he can have up to @. Ashore, he deals # less DMG.',
  'Прописывает самому раненому воду и сон: # HP Жираган и ещё @. Спорить нельзя, поэтому отряд получает 1 очко навыка. Один раз за бой не даёт союзнику погибнуть, возвращает ему # HP и бережёт отсчёт.':
    "Prescribes water and sleep to the most wounded ally: # of Zhiragan's HP plus @. No arguing, so the team gains 1 Skill Point. Once a battle she keeps an ally from dying, returns # of their HP and spares the countdown.",
  'Абсолютная техника проливает дождь из тыквы: всем # HP Жираган и ещё @. Каждый получает от 1 до 3 капель, до 5 вместе: урон +# за каплю на 2 хода.':
    "Her Ultimate pours rain out of the gourd: # of Zhiragan's HP plus @ for everyone. Each gets 1 to 3 drops, 5 in all at most: # more DMG a drop for 2 turns.",
  'Обрушивает на самого крупного врага всю коллекцию клинков: ледяной урон # и заморозка с базовым шансом #. Этот клинок точно последний.':
    'Brings his whole collection of blades down on the biggest enemy: # Ice DMG and a base chance of # to Freeze. This blade is definitely the last.',
  'После атаки союзника с шансом # ещё один меч падает на случайного врага: урон #.':
    "After an ally's attack there is a # chance that one more sword falls on a random enemy: # DMG.",
  'Молится за самого раненого: лечит на # своей атаки и ещё @ и снимает ослабление.':
    'Prays for the most wounded ally: heals by # of his ATK plus @ and takes off a debuff.',
  'С каждой молитвой расцветает Цветок, до @. За каждый урон отряда +#, а союзник, который атакует, лечится на # такой молитвы. Близко не стойте.':
    'Every prayer makes a Flower bloom, up to @. For each one, the team deals # more DMG, and an ally who attacks is healed by # of such a prayer. Do not stand too close.',
})
