// The English of tips.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чашелист: бой, за который платят энергией освоения. Она копится сама. Золотые дают книги опыта, кредиты и материалы. Этот первый раз бесплатный, а к цветку можно вернуться когда угодно.':
    'A Chashelist is a fight that costs Exploration Power, which grows back by itself. The golden ones give books of EXP, credits and materials. This first fight is free, and the flower will still be here later.',
  'Стражу можно и уговорить: T, и три удачных разговора. Она любит шутки, они есть у Дашас и Квеблик. Взятки её злят.':
    'The guard can be talked round, too: T, and three good talks. It likes jokes, and Dashas and Queblik know some. Bribes make it angry.',
})
