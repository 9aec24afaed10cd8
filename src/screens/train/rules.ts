// The services of the train and the own room.
