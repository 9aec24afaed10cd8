// The English of rift.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'На дальнем складе Вома прогрызли дыру в другой мир. Оттуда выходят двое из Майскайзо, с бланком.':
    'In the far store the Voma have gnawed a hole into another world. Two officials of Maiskaizo step out of it, with a form.',
  'За дальними ящиками светится дыра. Из неё тянет сквозняком и канцелярией.':
    'Behind the far crates a hole is glowing. It lets in a draught and a smell of offices.',
  'Голос из-за ящиков': 'Voice behind the crates',
  'Гладрин издалека': 'Gladryn, from afar',
  'Не подходите, пожалуйста. Форма ещё не заполнена.': 'Please stay back. The form has not been filled in yet.',
  'Командировка сквозь стену: бланк': 'Through the Wall on Business: The Form',
  '{name} касается бланка, и дыра решает, что её приняли официально. Гостей приходится выпроваживать.':
    '{name} touches the form, and the hole decides that it has been officially admitted. Its guests have to be shown out.',
  'Управление Майскайзо. Закрываем каверны. Это каверна. Спасибо за терпение.':
    'Office of Maiskaizo. We close caverns. This is a cavern. Thank you for your patience.',
  'Командировка на один день, бланк на три. Распишитесь вот здесь, за стену.':
    'The assignment takes one day, the form takes three. Sign here, please, for the wall.',
  'Стена не моя.': "The wall isn't mine.",
  'Тогда за дыру.': 'For the hole, then.',
  '{name} касается бланка. Все три страницы заполняются сами. Дыра читает и решает, что теперь она официальная.':
    '{name} touches the form. All three pages fill themselves in. The hole reads them and decides that it is official now.',
  'Вошли двое. Вышел один. Второй где-то на складе и притворяется. Следующая... Следующий.':
    'Two came in. One went out. The other is somewhere in this store, pretending. Next, please.',
  'Ищите то, чего нет в описи. Оно будет очень старательно лежать.':
    'Look for what is not on the inventory. It will be lying there very diligently.',
  'Командировка сквозь стену: анекдот': 'Through the Wall on Business: The Joke',
  'Посылка отправлена домой, дыра закрывается. Гладрин не успевает договорить анекдот.':
    "The parcel has been posted home, the hole closes. Gladryn doesn't get to the end of her joke.",
  'Посылка оформлена. Каверна закрывается. Спасибо, что были вежливы.':
    'The parcel has been registered. The cavern is closing. Thank you for being polite.',
  'На прощание анекдот. Встречаются две каверны. Одна говорит: «Заходи». А вторая отвечает...':
    'In parting, a joke. Two caverns meet. One says: "Do come in". And the other one answers...',
  'Дыра закрывается. От неё остаётся только печать на стене: «Закрыто».':
    'The hole closes. All that is left of it is a stamp on the wall: "Closed".',
  'Что отвечает?': 'Answers what?',
  'Стена молчит.': 'The wall says nothing.',
  'Командировка сквозь стену: посылка': 'Through the Wall on Business: The Parcel',
  'Второй гость из дыры притворился посылкой и хочет, чтобы его отправили домой.':
    'The second guest from the hole has turned into a parcel and wants to be posted home.',
  'Посылка. На ней три марки и один глаз. Обратный адрес: «Туда».':
    'A parcel, with three stamps and one eye. Sender: "Over there".',
  'Наклеить ещё марку': 'Add another stamp',
  Потрясти: 'Shake it',
  'Посылка довольна. Потом вспоминает, что она чудовище.': 'The parcel is pleased. Then it remembers that it is a monster.',
  'Внутри что-то булькает и обижается.': 'Something inside gurgles and takes offence.',
  'Хрупкое. Жидкое. Живое. Три наклейки, одна доплата. Несите к стене.':
    'Fragile. Liquid. Alive. Three stickers, one surcharge. To the wall, please.',
  '{name} берёт посылку под мышку. Она почти не кусается.': '{name} tucks the parcel under one arm. It hardly bites.',
})
