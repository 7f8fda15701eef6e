// The small stories of the five famous rivals and of some companies. They go on on the wall, a post every
// few days, from when the player has a phone that shows it.
#pragma once

class SocialNetworkDAO;

void TellTownStories(SocialNetworkDAO& wall);  // once a day
