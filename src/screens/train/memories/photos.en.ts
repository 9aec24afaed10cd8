// The English of photos.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Новоселье у {name}. Дубль один, он же последний. Веклайт в кадре, но за Лаблун. Полшарфа мои!':
    "{name}'s housewarming. Take one, and the last. Veklaith is in the shot, behind Lablun. The half scarf is mine!",
  'Команда до меня. Нашла в ящике. Квайник и Лаблун спорят, Хидрескан держит обоих. Ничего не изменилось!':
    'The crew before me. Found it in a drawer. Quainyk and Lablun are arguing, Hidreskan is holding on to both. Nothing has changed!',
  'Станция «Кайскин». {name}, возраст три часа. Веклайт не успел выйти из кадра, потому что читал бирку.':
    'Kaiskyn Station. {name}, aged three hours. Veklaith had no time to leave the frame, because he was reading the tag.',
  'Первый снимок на борту. Самое раннее «раньше», какое есть у {name}. Не трогать, не переснимать!':
    'The first picture on board. The earliest "before" that {name} has. Do not touch, do not retake!',
  'Квеклим-VI. Белое сверху: небо. Белое снизу: снег. Синие посередине: мы.':
    'Queklim-VI. The white at the top is sky, the white at the bottom is snow. The blue in the middle is us.',
  'Мабреска накануне праздника. Трикешал велел всем застегнуться. Квеблик взял деньги за то, что попал в кадр.':
    'Mabreska on the eve of the feast. Trikeshal told everybody to button up. Queblik charged for being in the picture.',
  'Приём в Вуртаны. Великий Мрак стоит на ящике, ящик просили не снимать. Вайхо ждёт, когда кто-нибудь упадёт.':
    'Joining the Vurtany. The Great Gloom is standing on a crate, which I was asked to leave out. Vaiho is waiting for somebody to fall.',
  'Кестрода, пять минут девятого. Верхняя и нижняя стоят рядом и делают вид, что так вышло. Дубль один!':
    'Kestroda, five past eight. One from above and one from below, side by side, pretending it just happened. Take one!',
  'Бигрот и {name}. Тресодрун тоже на снимке: он и есть всё серое позади.':
    'Bigroth and {name}. Tresodrun is in the picture too: all the grey at the back is him.',
  'Концерт для сугробов. Снимок смазан звуком. Не знала, что так бывает!':
    'The concert for snowdrifts. The picture is blurred by the sound. I did not know that could happen!',
  'Холм Блорехо, утро. Первое за четырнадцать лет. Никто не позировал, все просто смотрели.':
    'Bloreho Hill, morning. The first in fourteen years. Nobody posed, they all just looked.',
  'Дубль сорок три. Моргнули все, и я тоже, хотя снимала. Лучший кадр на этой стене.':
    'Take forty-three. Everybody blinked, me too, and I was the one taking it. The best shot on this wall.',
  'Хидрескан спит. Стоя, в дверях, с флажком. Снимала без вспышки и в носках.':
    'Hidreskan asleep. Standing up, in the doorway, with his flag. Taken without flash and in my socks.',
  'Сменный отряд. Через секунду Гроракс скажет последнее слово заклинания. Следующий кадр весь белый.':
    'The exchange squad. In a second Grorax will say the last word of her spell. The next frame is all white.',
  'Гавань, которая плывёт. Горизонт завален не у меня, а у них!':
    'A harbour that sails. It is not my horizon that is crooked, it is theirs!',
  'Веклайт. Лицом. Сам попросил. Печатаю в одном экземпляре.':
    'Veklaith. From the front. He asked for it himself. I am making one print only.',
  'Пассажир {name} с билетом. Хидрескан говорит, что ему в глаз попало конфетти от компостера.':
    'Passenger {name}, with a ticket. Hidreskan says a bit of paper from the punch got in his eye.',
})
