/*
 * Picks the anchor and the template for the player's kind of channel, adds the house's number to
 * the template's path, and puts the copy under the anchor one frame later.
 */
#include "world/furnishing/ObjectsLoaderChannel.h"

#include "data/tables/Channel.h"
#include "platform/scene/ComponentType.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "world/furnishing/Placing.h"

COMPONENT(ObjectsLoaderChannel, gamingChannelAnchor, musicChannelAnchor, cocinaChannelAnchor,
          modaChannelAnchor)

platform::Routine ObjectsLoaderChannel::GenerateChannelObjects() {
    channelType = ChannelType(ChannelDAO::getChannel()->Type);
    NumHouse = Engine::Get()->current_house;
    Node anchor;
    std::string path;
    switch (channelType) {
        case ChannelType::Gaming:
            anchor = gamingChannelAnchor;
            path = gamingChannelPrefabName;
            break;
        case ChannelType::Music:
            anchor = musicChannelAnchor;
            path = musicChannelPrefabName;
            break;
        case ChannelType::Cocina:
            anchor = cocinaChannelAnchor;
            path = cocinaChannelPrefabName;
            break;
        case ChannelType::Moda:
            anchor = modaChannelAnchor;
            path = modaChannelPrefabName;
            break;
        // Other kinds of channel have no room, so nothing is created.
        default:
            co_return;
    }
    // A music channel in house 2 gives "Musica/MusicStudioRoom_2".
    path += std::to_string(NumHouse);
    if (!anchor) co_return;
    const Node room = Placing::Create(path);
    co_await platform::NextFrame();
    // The room is empty if there is no such template, and the anchor is tested again because a
    // frame has passed since the first test.
    if (room && anchor) Placing::PutUnder(*room, *anchor);
}
