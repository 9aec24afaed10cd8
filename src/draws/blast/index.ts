// The film of the guild's banners. `cuts.ts` has the heroes' scenes, `heroes/` paints them.
import './blast.en.ts'
import './heroes/index.ts'
