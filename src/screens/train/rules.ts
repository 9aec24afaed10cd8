// The services of the train and the own room.
import './room/rules.ts'
import './coatroom/outfits.ts'
import './coatroom/outfits.en.ts'
