// The English of parlor.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs each Russian line of the parlour car with its English. The keys repeat the texts in
// parlor.ts without the bar that opens them there, so a line that is reworded in the script needs
// its key reworded here too, down to the punctuation. A {name} in the key stands in its English as
// well, since both are filled in for whoever the trolley stops at.
addEnDict({
  'Кофе налит доверху. Ложка стоит сама.': 'Filled to the brim. The spoon stands by itself.',
  'Кофейник пуст. Квайник варит раз в день: чаще не выдерживает посуда.':
    "The coffee pot is empty. Quainyk brews once a day. The crockery can't take more.",
  'Сорок снимков Веклайт. На каждом он выходит из кадра.': 'Forty pictures of Veklaith. In each he is leaving the frame.',
  'А сорок первый твой: стоишь у окна и не убегаешь.':
    "But the forty-first is yours: you stand by the window, and you aren't running away.",
  'Между снимками висит рисунок: светящийся человек и фонарик. Подпись: «А почему ты не пишешь?»':
    'A drawing hangs between the pictures: somebody who glows, and a torch. It says: "But why don\'t you write?"',
  'Тележка едет по вагону сама и останавливается у того, кто голоден.':
    'The trolley rolls through the car by itself and stops where somebody is hungry.',
  'Отражение моргает на полсекунды позже.': 'The reflection blinks half a second late.',
  'Тележка останавливается у {name}. На ней миска супа и ложка, повёрнутая ручкой.':
    'The trolley stops beside {name}. On it stand a bowl of soup and a spoon, its handle turned this way.',
  'Тележка проверяет {name} и едет дальше. Кто-то ещё не ужинал.':
    "The trolley inspects {name} and rolls on. Somebody else hasn't had supper.",
})
