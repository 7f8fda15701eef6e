#include "characters/machine/OrderQueue.h"

#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/work/TChefDesk.h"

namespace {

std::string MakeUniqueId(EOrderActions order) {
    const platform::Ref<Engine> engine = Engine::Get();
    if (!engine) return std::string(platform::NameOf(order));
    return platform::Join(engine->vidstar ? engine->vidstar->GetID() : 0, "_", engine->current_day, "_",
                          platform::NameOf(order));
}

}  // namespace

OrderQueue::OrderQueue(EOrderActions order, Character target)
    : order(order), uniqueID(MakeUniqueId(order)), targetPlayer(target) {}

OrderQueue::OrderQueue(EOrderActions order, Character target, std::int64_t video)
    : OrderQueue(order, target) {
    id_vidstar_video = video;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object) : OrderQueue(order, target) {
    targetObject = object;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, platform::vec3 position)
    : OrderQueue(order, target, object) {
    targetPosition = position;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, std::int64_t video)
    : OrderQueue(order, target, object) {
    id_vidstar_video = video;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, VidstarAction exitDoorAction)
    : OrderQueue(order, target, object) {
    this->exitDoorAction = exitDoorAction;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, const DAO::Food_data* foodToEat)
    : OrderQueue(order, target, object) {
    this->foodToEat = foodToEat;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, DAO::Friend_data* friendData)
    : OrderQueue(order, target, object) {
    this->friendData = friendData;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, Thing object, bool playerIsActive,
                       ETalkSubject talkSubject, int talkAdequation)
    : OrderQueue(order, target, object) {
    this->playerIsActive = playerIsActive;
    this->talkSubject = talkSubject;
    this->talkAdequation = talkAdequation;
}

OrderQueue::OrderQueue(EOrderActions order, Character target, const CocinaStateData& cocina, TChefDesk& desk)
    : OrderQueue(order, target, &desk) {
    cocinaStatedata = cocina;
    targetPosition = (desk.trStart ? *desk.trStart : desk.GetObject()).GetPosition();
}

OrderQueue::OrderQueue(EOrderActions order, Character target, std::string tweet, std::int64_t motivacion)
    : OrderQueue(order, target) {
    tweetStatedata = {std::move(tweet), motivacion};
}
