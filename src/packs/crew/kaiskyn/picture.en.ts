// The English of Kaiskyn's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the title and the six fragments of picture.ts. The keys are the Russian
// strings themselves, so a changed letter or full stop there needs the same change here, or the
// two no longer match. One-word keys such as Кукла are valid identifiers and need no quotes. This
// word is Puppet here, while row.en.ts says Doll.
addEnDict({
  'Хранилище диковин': 'Vault of Curios',
  Кукла: 'Puppet',
  'Каждой кукле она оставляет один изъян. Эта, например, боится щекотки.':
    'She leaves one flaw in every puppet. This one, for instance, is ticklish.',
  Витрина: 'Showcase',
  'Список изъянов заперт под этим камнем. Считается, что они случайны.':
    'The list of flaws is locked under this stone. They pass for accidents.',
  'Табличка с номером': 'Number Plaque',
  'Номеру восемьдесят три не положено икать, краснеть и любить ириски.':
    'Number Eighty-Three is not supposed to hiccup, blush or be fond of toffee.',
  'Макет станции': 'Station Model',
  'Поэтому она раздала всё это куклам и расселила их по станции.':
    'So she handed all that out to the puppets and sent them round the station.',
  'Запасные куклы': 'Spare Puppets',
  'Та, что любит кружиться, вышла в двух экземплярах. Одной не хватило.':
    'The one that loves to twirl was made twice. One was not enough to hold it.',
  Голограмма: 'Hologram',
  'Если собрать всех в одной комнате, получится девочка. Она не собирает.':
    'Put them all in one room and you would get a little girl. She never does.',
})
