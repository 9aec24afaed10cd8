// The English of credit-clips.ts.
import { addEnDict } from '../english/record.ts'

// Registers the English for the texts of the credits as soon as the module is loaded; it exports
// nothing, so importing it is all that is needed. Each key is the full Russian text, and a changed
// letter, dash or quotation mark makes it a different key. The song title stands both alone and
// inside «Обмен отрядами» with the word for song before it, as two separate entries, so a new
// title has to be put into both.
addEnDict({
  'Обмен отрядами': 'Squad Exchange',
  'вор, который вернул больше, чем взял': 'a thief who gave back more than he took',
  'богиня с неоплаченным счётом': 'a goddess with an unpaid tab',
  'один взрыв в день, и ни одним меньше': 'one blast a day, and not one less',
  'щит, о который ломаются мечи': 'the shield that swords break on',
  'гость с чужим билетом': "a guest on someone else's ticket",
  'все снимки этой дороги': 'every snapshot of this road',
  'охрана вагона и терпения': 'keeper of the car and of his temper',
  'карта, чай и здравый смысл': 'maps, tea and common sense',
  'карточки, задания и ни одной жалобы': 'cards, jobs and not a single complaint',
  'уроки кражи, с распиской': 'lessons in theft, receipt included',
  'крылья, когти и суждение о каждом': 'wings, claws and an opinion of everyone',
  'головастик, ванна и всё мыло': 'tadpole, tub and all of the soap',
  Пшик: 'Fizzle',
  'здоровается языком': 'says hello with its tongue',
  'город у ворот, которые уже чинят': 'the town behind the gate that is being mended',
  'Песня «Обмен отрядами»': 'The song "Squad Exchange"',
  'громче всех в припеве — Зибек': 'Zibek is the loudest in the chorus',
  'Отряд приключенцев и пассажиры экспресса': 'The adventurers and the passengers of the express',
  'поют все, кто вернулся к ужину': 'sung by all who were back for dinner',
  'Спасибо, что ехали с нами': 'Thank you for riding with us',
})
