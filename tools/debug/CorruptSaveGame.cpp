#include "tools/debug/CorruptSaveGame.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CorruptSaveGame, path)

void CorruptSaveGame::Start() {
    UNBUILT;
}
