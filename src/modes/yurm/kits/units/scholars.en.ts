// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { scholars } from './scholars.ts'

addKitEnglish(scholars, {
  'Рассыпает по случайным врагам @ искр: огненный урон # каждая. За каждого задетого врага атака союзников +# на 2 хода, уязвимый к огню считается за двоих, всего не больше 5.':
    'Scatters @ sparks over random enemies, # Fire DMG each. For every enemy touched, allies gain # ATK for 2 turns; one weak to Fire counts as two, and no more than 5 count.',
  'Абсолютная техника: скорость всех союзников +@ на 2 хода. Всё за счёт Фогор.':
    "Ultimate: all allies gain @ SPD for 2 turns. It's all on Fogor.",
  'Чем меньше у Перетрайн здоровья, тем больнее он бьёт: до +# урона на последнем дыхании.':
    'The less HP Peretrain has left, the harder he hits: up to # more DMG on his last breath.',
  'После абсолютной техники лечится на # макс. HP за каждого поражённого врага. Спасение от гибели отнимает у отсчёта лишь # обычного: само заживёт.':
    "After his Ultimate he heals by # of his Max HP for every enemy hit. Rescuing him from death takes only # of the usual time off the countdown: it'll heal by itself.",
  'Когда здоровье врага падает до половины (у элиты и боссов у каждой четверти), кукла Кайскин бьёт всех льдом: урон #. Вне поля Кайскин и сама колет всех иглами: урон #.':
    "When an enemy falls to half its HP (elites and bosses: to each quarter), Kaiskyn's doll strikes everyone with ice: # DMG. Off the field, Kaiskyn also pricks them all with needles herself: # DMG.",
  'Каждый сражённый ею враг попадает в коллекцию. Экспонат даёт +# силы и остаётся с ней до конца игры, вместе не больше #.':
    'Every enemy she fells joins the collection. An exhibit gives # power and stays with her until the end of the game, # in all at most.',
  'Настраивает отряд: урон всех союзников +# и стойкость врагов снижают на # быстрее, 2 хода.':
    'Tunes the team: all allies deal # more DMG and wear Toughness down # faster for 2 turns.',
  'На каждое пробитие сыплет инеем: ещё # ледяного урона пробития. Абсолютная техника пускает побеги: пробивание сопротивлений у всех союзников +# на 2 хода.':
    'Sprinkles frost on every Break: another # of Ice Break DMG. Her Ultimate puts out shoots: all allies ignore # of enemy resistances for 2 turns.',
  'Навык доказывает врагу, что тот не прав: 2 хода цель получает на # больше урона.':
    'His Skill proves the enemy wrong: the target takes # more DMG for 2 turns.',
  'Затем следуют Выводы по # мнимого урона. В среднем их @, и ещё @ за каждое ослабление цели, но не больше @. Если цель не дослушала, доска достаётся другому.':
    'Then come Conclusions of # Imaginary DMG. On average there are @, and another @ for each debuff on the target, but never more than @. If the target leaves before the end, somebody else gets the blackboard.',
})
