#include "world/objects/TObject.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "platform/scene/ComponentType.h"
#include "simulation/scene/Game.h"
#include "world/objects/computer/OwnedCase.h"

COMPONENT(TObject, id, price)

void TObject::Awake() {
    if (!Game::instance) return;
    auto& things = Game::instance->tObjects;
    if (std::ranges::find(things, platform::Ref<TObject>(this)) == things.end()) things.push_back(this);
}
void TObject::OnDestroy() {
    if (Game::instance) std::erase(Game::instance->tObjects, platform::Ref<TObject>(this));
}

platform::Ref<CameraWebCamRealtimeRT> TObject::GetCameraWebcamController() const {
    return {};
}

void TObject::AddToUseQueue(Character character) {
    Game::instance->AddToUseQueue(GetQueueKey(), character);
}
Character TObject::NextUser() {
    return Game::instance->NextUser(GetQueueKey());
}
bool TObject::IsNextUser(Character character) {
    return Game::instance->IsNextUser(GetQueueKey(), character);
}
void TObject::RemoveFromQueue(Character character) {
    Game::instance->RemoveFromQueue(GetQueueKey(), character);
}

void TObject::loadPrice() {
    const OwnedCase found = OwnedCase::Find(GetGroup());
    if (found.item) price = found.item->Price == 0 ? 100 : found.item->Price;
}
