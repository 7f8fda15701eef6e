// Brings the room of the player's kind of channel into a house.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

enum class ChannelType : int;

class ObjectsLoaderChannel : public platform::Component {
public:
    platform::Routine GenerateChannelObjects();

    Node gamingChannelAnchor, musicChannelAnchor, cocinaChannelAnchor, modaChannelAnchor;
    ChannelType channelType{};
    int NumHouse = 0;
    // The house's number follows.
    std::string gamingChannelPrefabName = "Gaming/CONSOLES_POSITIONER_HOUSE_";
    std::string musicChannelPrefabName = "Musica/MusicStudioRoom_";
    std::string cocinaChannelPrefabName = "Cocina/Cocina_setsRooms/COOKING_SET_HOUSE";
    std::string modaChannelPrefabName = "Moda/Moda_setsRooms/MODA_SET_HOUSE";
};
