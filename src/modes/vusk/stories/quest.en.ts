// The English of quest.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each key repeats a Russian string of quest.ts to the letter, so a changed comma there needs the
// same change here. Chat lines are keyed without their speaker: 'messenger|До свидания.' is listed
// as 'До свидания.'. Choices such as 'Бывает.' have entries of their own, apart from the replies
// to them. The form switch {|а} stays in the key, but the English drops it because "You blinked"
// fits either gender. The stranger opens with a goodbye and ends on a hello, and a rewording has
// to keep that reversal. rules.ts imports this module purely for this call.
addEnDict({
  'Опоздавшее отражение': 'The Late Reflection',
  'Отражения в вагоне-салоне отстают на полсекунды. Кто-то на той стороне извиняется за задержку.':
    'Reflections in the parlour car run half a second late. Somebody on the other side apologises for the delay.',
  'Вернуться в поезд и расспросить Хидрескан': 'Go back to the train and question Hidreskan',
  'Незнакомка просит остановить проводника. Он третий час трёт стекло, и ей щекотно.':
    'A stranger asks you to stop the conductor. He has been rubbing the glass for three hours, and it tickles.',
  'Найти странность в вагоне-салоне': 'Find what is odd in the parlour car',
  'Окна чистые. Значит, опаздывает что-то другое. Команда могла заметить, где именно.':
    'The windows are clean, so something else is running late. The crew may have noticed where.',
  'Рассмотреть странное зеркало': 'Take a look at the strange mirror',
  'За чемоданами стоит зеркало. Полсекунды назад его там не было.':
    'A mirror stands behind the suitcases. Half a second ago it did not.',
  'Пройти любой этап Делот': 'Clear any stage of Delot',
  'В каждом огне чей-то последний взгляд на перрон и бой, от которого уехали. Нужно досмотреть хотя бы один.':
    "Each light holds somebody's last look at a platform, and a fight that they left behind. See at least one of them through.",
  'Поговорить с Посланником у зеркала': 'Talk to the Messenger at the mirror',
  'Огонь погас. Посланник ждёт по ту сторону стекла и уже попрощалась.':
    'The light has gone out. The Messenger is waiting behind the glass and has already said goodbye.',
  'Рассказать о зеркале команде: Лаблун ждёт': 'Tell the crew about the mirror: Lablun is waiting',
  'Посланник просит передать всем привет. Один из команды её рисует, одна обходит, один трёт.':
    'The Messenger sends her regards to everybody. One of the crew draws her, one walks around her, and one rubs her.',

  'Сад воспоминаний, вход через Хранителя памяти.': 'Garden of recollections. Ask the Keeper of Memory at the gate.',
  'До свидания.': 'Goodbye.',
  'Ты моргнул{|а} в окно вагона-салона. Я не успела моргнуть в ответ.':
    "You blinked at a window in the parlour car. I didn't manage to blink back.",
  'Опоздала на полсекунды. Прости, дорога длинная.': 'I was half a second late. Sorry, it is a long way.',
  'Бывает.': 'It happens.',
  'Кто это?': 'Who is this?',
  'Я стою за твоим отражением. Не оборачивайся, с твоей стороны меня нет.':
    "I'm standing behind your reflection. Don't turn round, I'm not there on your side.",
  'Ваш проводник третий час трёт стекло. Думает, оно отстаёт из-за пыли.':
    'Your conductor has been rubbing the glass for three hours. He thinks dust is what makes it late.',
  'Останови его, пожалуйста. Мне щекотно.': 'Please stop him. It tickles.',
  'Где ты?': 'Where are you?',
  'В вагоне-салоне. Только чуть позже, чем ты. Здравствуй.': 'In the parlour car. Only a little later than you. Hello.',
  'Я ему скажу.': "I'll tell him.",
  'Спасибо. Вот теперь здравствуй.': 'Thank you. And now, hello.',
})
