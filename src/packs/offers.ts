// The heroes of all packs are there: the draws may offer them.
import { offerHeroes } from '../core/content/banners.ts'

offerHeroes()
