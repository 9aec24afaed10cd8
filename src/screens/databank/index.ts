// Databank, bookshelf and tutorial.
