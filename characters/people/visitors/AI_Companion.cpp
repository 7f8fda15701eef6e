#include "characters/people/visitors/AI_Companion.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT_FROM(AI_Companion, AI_Base)

namespace {

constexpr float stay = .75f, longestPastime = .3f;  // game days

}  // namespace

void AI_Companion::Init() {
    AI_Base::Init();
    Game::instance->companionReference = manager;
    Arrive(stay, true);
}

void AI_Companion::Update() {
    if (IsGameStill() || IsLeaving()) return;
    const float days = Engine::Get()->delta_time;
    if (IsAtLeisure()) {
        if (forceMove) return NewAction(true);
        if (timeAction <= 0) NewAction(false);
        timeAction -= days;
    } else if (IsBusy()) {
        timeAction += days;
        if (timeAction > longestPastime) manager->CancelCurrentAction();
    }
}

void AI_Companion::NewAction(bool forceWalk) {
    canDo.clear();
    if (forceWalk) return ForceWalk();
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Cocina && IsThereAfreeCocinaSeat()) canDo.push_back(ECanDO::Cocina);
    if (channel == ChannelType::Music && IsThereAFreeMusicSeat()) canDo.push_back(ECanDO::Music);
    if (channel == ChannelType::Gaming && IsThereAFreeConsole()) canDo.push_back(ECanDO::Console);
    if (IsThereAFreeComputer()) canDo.push_back(ECanDO::PC);
    timeAction = 0;
    if (canDo.empty()) return Stroll();

    const ECanDO chosen = canDo[Random::Shared().Index(canDo.size())];
    if (!std::exchange(onceSalutation, true)) ShowCompanionSalutComment(chosen);
    switch (chosen) {
        case ECanDO::Console:
            PlayConsole();
            break;
        case ECanDO::Music:
            MakeMusic();
            break;
        case ECanDO::Cocina:
            CookAtTheStove();
            break;
        default:
            UseComputer();
    }
    manager->HideAlertSign();
}

void AI_Companion::ShowCompanionSalutComment(ECanDO action) {
    using enum VidstarAction;
    if (Ui::IsTherePopupOrQueue()) return;
    const VidstarController& player = *Engine::Get()->vidstar;
    for (const VidstarAction one : {player.action(), player.nextAction})
        if (one == Recording || one == RespondingComments || one == Editing) return;
    if (player.action() != Thinking) Greet("_friend_invite_salut_title", GetCompanionSalutComment(action));
}

std::string AI_Companion::GetCompanionSalutComment(ECanDO action) const {
    constexpr int perPastime = 5, forFashion = 4, firstForAll = 25, lastForAll = 34;
    const int first = action == ECanDO::Console   ? 6
                      : action == ECanDO::Music   ? 11
                      : action == ECanDO::Cocina  ? 16
                      : action == ECanDO::Fashion ? 21
                                                  : 1;
    const int count = action == ECanDO::Fashion ? forFashion : perPastime;
    const int drawn = Random::Shared().Range(0, count + lastForAll - firstForAll + 1);
    return LocaleManager::getLiteral(
        Join("_comment_companyero_piso", drawn < count ? first + drawn : firstForAll + drawn - count));
}
