#include "world/furnishing/ObjectsLoaderChannel.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderChannel, gamingChannelAnchor, musicChannelAnchor, cocinaChannelAnchor,
          modaChannelAnchor)

platform::Routine ObjectsLoaderChannel::GenerateChannelObjects() {
    return UNBUILT;
}
