/*
 * Keeps the first copy alive across scenes and shows its children only in scenes that bring a
 * copy. Each later copy destroys itself in Awake, but first marks the kept one as being in the
 * scene. The sceneLoaded listener takes that mark back, and hides the children if no copy had set
 * it, so Awake must run before that signal.
 */
#include "services/utilities/CommonClon.h"

#include "data/DAOExcel.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT(CommonClon)

Ref<CommonClon> CommonClon::instance;

void CommonClon::Awake() {
    if (instance && !(instance == this)) {
        GetObject().SetActive(false);
        GetObject().Destroy();
    } else {
        instance = this;
        World::Get().KeepAcrossScenes(GetObject());
        Listen(World::Get().sceneLoaded, [this](const std::string& scene) {
            // A scene added to the current one changes nothing here.
            const bool isAdded = scene != World::Get().GetSceneName();
            if (!isAdded && isOutdated_) return GetObject().Destroy();
            if (!isAdded && !std::exchange(isInScene_, false)) Check();
        });
    }
    instance->isInScene_ = true;
    CheckAvailability();
}

void CommonClon::Renew() {
    if (instance) instance->isOutdated_ = true;
}

void CommonClon::CheckAvailability() {
    if (instance) instance->Check();
}

void CommonClon::Check() {
    // Noted once, before anything is hidden, so that children that were off stay off when the
    // others return.
    if (!std::exchange(isNoted_, true))
        for (const auto& child : GetObject().GetChildren())
            children_.push_back({*child, child->IsActiveSelf()});
    for (const Child& child : children_)
        if (child.object) child.object->SetActive(isInScene_ && child.wasActive);
    if (UIController::instance) UIController::instance->Reset();
    // Go on only if this scene has a running game. The menu has none, for example.
    const bool hasGame = Game::instance && DAO::DAOExcel::Savegame;
    if (!hasGame) return;
    Game::instance->loaded = Game::instance->loading = false;
    Game::instance->Initialize();
}
