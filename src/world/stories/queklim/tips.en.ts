// The English of tips.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чашелист: бой, за который платят энергией освоения. Она копится сама. Золотые дают книги опыта, кредиты и материалы. Этот первый раз бесплатный, а к цветку можно вернуться когда угодно.':
    'A Chashelist is a fight that costs Exploration Power, which grows back by itself. The golden ones give books of EXP, credits and materials. This first fight is free, and the flower will still be here later.',
  'T: заговорить с врагом вместо удара. Три удачных разговора, и он уходит с миром. Стража Типлажу любит шутки, они есть у Дашас и Квеблик. Взятки её злят.':
    'T: talk to an enemy instead of striking. After three good talks it leaves in peace. The Thyplazhu guard likes jokes, and Dashas and Queblik know some. Bribes make it angry.',
})
