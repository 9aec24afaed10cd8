// The services of the train and the own room.
import './room/rules.ts'
