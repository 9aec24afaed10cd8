// The screens of the train and of the own room.
import './room/art/furniture/index.ts'
