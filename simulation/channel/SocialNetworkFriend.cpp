/*
 * Takes a follower's name from the controller, which must be set.
 */
#include "simulation/channel/SocialNetworkFriend.h"

#include "simulation/vidstar/VidstarController.h"

const std::string& SocialNetworkFriend::GetName() const {
    return vidstar->name();
}
