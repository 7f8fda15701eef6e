#include "minigames/touch/MinigameBaseHandler.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(MinigameBaseHandler, buttonType)

void MinigameBaseHandler::WarnOfNoGame(std::string_view game) const {
    LogWarning(game, " null in ", GetObject().name, "type ", NameOf(buttonType));
}
