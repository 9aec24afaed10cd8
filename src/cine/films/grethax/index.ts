// Films and stills of the ship-city.
import './backdrops.ts'
import './map-stills.ts'
import './voyage.ts'
import './voyage.en.ts'
