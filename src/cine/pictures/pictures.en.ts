// The English of the gallery.
import { addEnDict } from '../../core/english/record.ts'

// The call runs when the module is loaded. Nothing is exported, so an import for its effect is
// enough to add these phrases.
addEnDict({
  'Чёрно-белая': 'Black and white',
  'Декор ожил': 'Moving decor',
  'Сцена живёт': 'The scene is alive',
  'вернёт картине цвет': 'brings colour back to the picture',
  'оживит декор картины': "sets the picture's decor in motion",
  'оживит героя и всю сцену': 'brings the hero and the whole scene to life',
  'добавит фрагмент картины': 'adds a fragment to the picture',
})
