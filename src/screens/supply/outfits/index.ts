// Outfits: their store, their panel on the character screen, and the films of those that have any.
import './panel.ts'
import './store.ts'
import './vermilion/index.ts'
import './outfits.en.ts'
