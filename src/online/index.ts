// The online client, friends and visits.
