// The screens of the train and of the own room.
