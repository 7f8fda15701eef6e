// Somebody who follows the player on the social wall.
#pragma once
#include <string>

#include "platform/core/Ref.h"

class VidstarController;

struct SocialNetworkFriend {
    const std::string& GetName() const;

    platform::Ref<VidstarController> vidstar;
};
