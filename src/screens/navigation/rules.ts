// The story atlas with its replays, and the tasks of the guide.
