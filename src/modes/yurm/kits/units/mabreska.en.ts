// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { mabreska } from './mabreska.ts'

addKitEnglish(mabreska, {
  'Бьёт током самого крупного врага: урон #, соседям половина, и Шок # на 2 хода. Уже стоявшему под Шоком ещё #.':
    'Electrifies the biggest enemy: # DMG, half for its neighbours, and a # Shock for 2 turns. One already in Shock takes another #.',
  'Абсолютная техника накрывает и задние ряды: всем урон #, и Шок сразу срабатывает на #. ГРОМЧЕ!':
    'Her Ultimate reaches the back rows too: # DMG to all, and Shock deals # of its DMG at once. LOUDER!',
  'Разбрасывает склянки: # ветряного урона самому крупному врагу и ещё @ раз случайным. Каждая случайная склянка оставляет Порыв ветра # на 4 хода, до 5 раз.':
    'Throws vials about: # Wind DMG to the biggest enemy and @ times more to random ones. Each random vial leaves a # Wind Shear for 4 turns, up to 5 of them.',
  'Пятый Порыв открывает Глаз бури: с ним каждая склянка сразу наносит # всего его урона. Возврату не подлежит.':
    'The fifth Wind Shear opens the Eye of the Storm: with it, each vial deals # of all its DMG at once. No refunds.',
  'Снимает с самого крупного врага усиление и наносит ему ледяной урон #. Если тот ослаблен, Драхубрем получает ещё @ энергии.':
    'Takes a buff off the biggest enemy and deals # Ice DMG to it. If it is debuffed, Drahubrem gains another @ Energy.',
  'Абсолютная техника зачитывает список слабых мест: защита всех врагов ниже на # на 2 хода, урон #.':
    'Her Ultimate reads out a list of weak points: all enemies lose # DEF for 2 turns and take # DMG.',
  'Кормит самого раненого: лечит на # своих HP и ещё @. К тушёнке идёт шоколад: 2 хода союзник получает на # меньше урона и в начале хода восстанавливает # HP.':
    'Feeds the most wounded ally: heals by # of her HP plus @. The stew comes with chocolate: for 2 turns the ally takes # less DMG and regains # HP when a turn begins.',
  'Абсолютная техника снимает со всех по ослаблению, лечит на # HP Байфам и повышает урон союзников на # на 2 хода. Спасённый от гибели получает добавку: # энергии.':
    "Her Ultimate takes one debuff off everyone, heals them by # of Baifam's HP and raises their DMG by # for 2 turns. Whoever is saved from death gets seconds: # Energy.",
  'В начале боя, после навыка и после абсолютной техники раздаёт всем шапки и шарфы: щит в # своей защиты и ещё @ на 3 хода.':
    'At the start of the battle, after his Skill and after his Ultimate, hands out hats and scarves: everyone gets a Shield of # of his DEF plus @ for 3 turns.',
  'Считает ходы врагов, и сражённый, по его мнению, тоже сходил. Каждый @-й ход прикладывает холодный компресс: ледяной урон в # защиты и ещё # от всех щитов отряда, поровну на всех врагов.':
    "Counts the enemies' turns, and in his opinion a fallen one has had its turn too. Every @th gets a cold compress: Ice DMG of # of his DEF and another # of all the team's Shields, split evenly among all enemies.",
  'После навыка Габеску и самый сильный её союзник получают на 2 хода +# силы и +# к шансу счастливого удара, а союзник сразу ходит.':
    'After her Skill, Gabesku and her strongest ally gain # power and # lucky hit chance for 2 turns, and the ally acts at once.',
  'Под знаменем Бригевро силы ещё на # больше, урон +# и щит в # макс. HP. Абсолютная техника тогда лечит всех на # их HP, с глубочайшим уважением.':
    'Under the banner of Brigevro it is another # power, # DMG and a Shield of # of Max HP. Her Ultimate then heals everyone by # of their HP, with the deepest respect.',
})
