#include "characters/people/guests/AI_Segurata.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"

using namespace platform;

COMPONENT_FROM(AI_Segurata, AI_Base)

static constexpr float looksAtPlayer = 2.5f;  // seconds

void AI_Segurata::Init() {
    AI_Base::Init();
    startingRotation = GetObject().GetForward();
}

bool AI_Segurata::IsObjectiveMet() const {
    switch (objective) {
        case ObjectiveType::NumFollowers: {
            const auto channel = ChannelDAO::getChannel();
            return channel && channel->Subscribers >= valueObjective;
        }
        case ObjectiveType::HaveConsole:
            return GamingPlatformDAO::isGamingPlatformOwned(valueObjective) != PuchaseState::NotOwned;
        default:
            return GamingGamesOwnedDAO::HasGameForConsole(valueObjective);
    }
}

std::string AI_Segurata::WhatItTakes() const {
    return objective == ObjectiveType::NumFollowers
               ? LocaleManager::formatNumber(std::int64_t(valueObjective))
               : GamingGameLibraryDAO::getConsoleFullName(
                     GamingPlatformDAO::GetConsoleEnumName(valueObjective));
}

Refusal AI_Segurata::WhyNotPass() const {
    static constexpr std::string_view reasons[] = {"refused_star_subs", "refused_star_console",
                                                   "refused_star_game"};
    return RefuseIf(!IsObjectiveMet(), reasons[std::size_t(objective)], WhatItTakes());
}

bool AI_Segurata::SecurityBreach() {
    wantedRotationReached = false;
    mayTalkWithClient = IsObjectiveMet();
    return !mayTalkWithClient;
}

void AI_Segurata::Update() {
    if (IsLoading() || hasAllowedTalk) return;
    const Ref<PlayerStateManager> player = GetPlayer();
    if (!wantedRotationReached && player) {
        wantedRotationReached = TurnAlong(player->GetObject().GetPosition() - GetObject().GetPosition());
        if (wantedRotationReached) Answer();
    } else if (!backToStartingRotation) {
        backToStartingRotation = TurnAlong(startingRotation);
    }
}

bool AI_Segurata::TurnAlong(vec3 way) {
    way.y = 0;
    return glm::dot(way, way) < 1e-6f || manager->currentState->RotateUpdate(TurnTowards(way));
}

void AI_Segurata::Answer() {
    CallLater(looksAtPlayer, [this] { RotateBack(); });
    const std::string key =
        Join(mayTalkWithClient ? "segurata_yes_" : "segurata_no_desc_", NameOf(objective));
    const char* const label = objective == ObjectiveType::NumFollowers ? "n" : "name";
    Ui::Say({.title = LocaleManager::getLiteral(mayTalkWithClient ? "segurata_yes" : "segurata_no"),
             .text = LocaleManager::getLiteral(key, label, WhatItTakes()),
             .picture = AssetsLoader::Instance().GetImage("Store/Other/segurata_face").sprite});
    manager->AnimatorSetTrigger(mayTalkWithClient ? "security_pass" : "security_stop");
    hasAllowedTalk = mayTalkWithClient;
}

void AI_Segurata::RotateBack() {
    backToStartingRotation = false;
}
