// The services of the train and the own room.
// Missions are listed in the order in which they load: the conductor's errands come before the room.
import './errands/rules.ts'
import './room/rules.ts'
import './coatroom/outfits.ts'
import './coatroom/outfits.en.ts'
import './booth/claims.ts'
import './memories/pages.ts'
import './memories/photos.en.ts'
import './visitors.ts'
import './visitors.en.ts'
