#include "world/objects/people/UnexpectedIntruders.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Friend_data.h"
#include "services/interface/Tutorial.h"
#include "services/online/Logros.h"
#include "services/startup/Loader.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TObject.h"

UnexpectedIntruders::UnexpectedIntruders() : nextLoverentrance(MathFuncs::RandomRange(0.1f, 1.2f)) {}

void UnexpectedIntruders::Init() {
    loveInit = false;
}

static bool IsMarried(const DAO::Friend_data* friendRow) {
    return friendRow && friendRow->Relation == std::int64_t(EFriendRelation::Married);
}

// Whoever is here already, for example to invite the star to an evening, goes on with that. It counts as the
// visit that is due.
static bool IsHere(std::int64_t vidstar) {
    return bool(Game::instance->GetPlayerInSceneWithId(vidstar));
}

// Mom cleans once a week at 10 in the morning, from the second week on.
static bool IsTimeToClean(float today) {
    constexpr int cleaningDay = 1, cleaningHour = 10;
    return today > 7 && int(today) % 7 == cleaningDay && int(today * 24) % 24 == cleaningHour;
}

void UnexpectedIntruders::Update() {
    if (Game::instance->loading || !Loader::IsInHouse()) return;
    const float today = Engine::Get()->current_day;
    if (Loader::Here().momVisits && !IsThereIntruder() && !Tutorial::IsRunning()) {
        if (IsTimeToClean(today) && !Game::instance->momReference) Game::instance->AppearMomClean();
        if (!Engine::Get()->vidstar->LetsTimePass()) {
            AI_Mom::ComeAgain();
            AI_Mom::ComeToPay();
        }
    }
    if (!loveInit) {
        lover = DAO::DAOExcel::Friend_data->getByRelation(std::int64_t(EFriendRelation::Married));
        loveInit = true;
        lastLoverEntrance = today;
    }
    if (IsMarried(lover) && !Game::instance->loverReference &&
        today - lastLoverEntrance > nextLoverentrance) {
        if (!IsHere(lover->Vidstar)) Game::instance->AppearLover(lover->Vidstar);
        lastLoverEntrance = today;
        nextLoverentrance = MathFuncs::RandomRange(0.5f, 6.f);
    }

    const bool sharedFlat = Game::instance->num_house == 1 && Loader::Here().house == 1;
    if (!sharedFlat || Game::instance->companionReference) return;
    if (companionInit && today - lastCompanionEntrance <= nextCompanionentrance) return;
    if (companionInit && !IsHere(Narrativa::GetVidstarController()->GetID()))
        Game::instance->AppearCompanion();
    companionInit = true;
    lastCompanionEntrance = today;
    nextCompanionentrance = MathFuncs::RandomRange(2.f, 3.f);
}

// Asks the scene to bring in a visitor.
void UnexpectedIntruders::Request(int code) {
    currentIntruder = code;
    willShow = false;
    isGeneratingIntruder = true;
    Game::instance->SetUpIntruderAsync();
}

bool UnexpectedIntruders::MakeMomAppearence(AI_Mom::WhatToDo behaviour) {
    if (Game::instance->loading || oneTimeMom) return false;
    ExpectMom(behaviour);
    Request(Mom);
    return true;
}
void UnexpectedIntruders::ExpectMom(AI_Mom::WhatToDo behaviour) {
    momBehaviour = behaviour;
    oneTimeMom = isThereIntruder = true;
    currentIntruder = Mom;
}
bool UnexpectedIntruders::MakeTechnicianAppearence(platform::Ref<TObject> object) {
    if (Game::instance->loading || oneTimeTechnician) return false;
    tObject = object;
    oneTimeTechnician = true;
    Request(Technician);
    return true;
}
bool UnexpectedIntruders::MakeArrowAppearence() {
    if (Game::instance->loading || oneTimeArrow) return false;
    // All orders are cancelled below, and nothing would remind the player of the move.
    if (HouseRules::GetPlayer().IsOrderEnqueued(EOrderActions::OA_Move)) return false;
    oneTimeArrow = true;
    Request(Arrow);
    HouseRules::GetPlayer().CancelAllButWaiting();
    Logros::Unlock(LogroID::ACH_ARROW);
    return true;
}
void UnexpectedIntruders::MakeAppearence(int code) {
    if (!Game::instance->loading && !Tutorial::IsRunning()) Request(code);
}

void UnexpectedIntruders::ResetMom() {
    oneTimeMom = false;
    currentIntruder = Nobody;
}
void UnexpectedIntruders::ResetTechnician() {
    oneTimeTechnician = false;
    currentIntruder = Nobody;
}
void UnexpectedIntruders::ResetArrow() {
    isThereIntruder = oneTimeArrow = false;
    currentIntruder = Nobody;
}
bool UnexpectedIntruders::IsThereIntruder() const {
    return (isThereIntruder && currentIntruder != Nobody) || isGeneratingIntruder;
}
