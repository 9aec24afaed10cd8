// Films and stills of the ship-city.
import './backdrops.ts'
import './voyage.ts'
import './voyage.en.ts'
