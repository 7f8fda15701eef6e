#include "ui/hud/people/UIBoxRelacioStatus.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "ui/widgets/Relations.h"

using namespace platform;

COMPONENT(UIBoxRelacioStatus, content, nameText, hoverText, bar, rank, arrow)

namespace {

constexpr float staysFor = 2, arrowRests = 1;  // seconds

constexpr std::string_view moods[] = {"angry", "sad", "happy", "fun"};  // icons for the moods of the team

}  // namespace

// Returns the friend whom the player is talking to, or writing to at the computer; null if there is none.
DAO::Friend_data* UIBoxRelacioStatus::PartnerOf(const PlayerStateManager& player, bool& isChat) {
    const VidstarController& vidstar = *player.vidstar;
    if (dynamic_cast<const BasePlayerInteractionState*>(player.currentState))
        return vidstar.currentFriendInteraction;
    isChat = player.currentStateEnum == EPlayerStates::PS_ComputerUse &&
             vidstar.action() == VidstarAction::ChatingFriend &&
             player.currentOrder == EOrderActions::OA_ChatWithFriend;
    return isChat ? vidstar.futureFriendChat : nullptr;
}

void UIBoxRelacioStatus::CheckData() {
    const Game* const game = HudRules::OpenGame();
    PlayerStateManager* const player = HudRules::Player();
    if (!game || !player || !player->vidstar || player->currentFloor != game->currentActiveFloor ||
        !HudRules::IsMainCameraActive())
        return DisableCosmetic();
    bool isChat = false;
    DAO::Friend_data* const partner = PartnerOf(*player, isChat);
    if (!partner) {
        if (!IsCallWaiting("dismiss")) DisableCosmetic();
        return;
    }
    const auto other = player->currentOrderQueue ? player->currentOrderQueue->targetPlayer : nullptr;
    if (!isChat && other && (other->seller || other->isStoryNPC)) return GetObject().SetActive(false);
    ShowFriend(*partner);
    // If a refusal has hurt the friendship, show the falling arrow during the whole talk, because at a party
    // the friendship rises again at once, and the player would never see what the refusal cost.
    const auto* const talk = dynamic_cast<const BasePlayerInteractionState*>(player->currentState);
    if (talk && talk->hurtFriendship) ShowArrow(-1);
    const float part = FriendData::GetPercent(*partner) / 100;
    if (!isChat) CheckTalkStep(lastPart_, part);
    lastPart_ = part;
    EnableCosmetic();
    CancelCalls("dismiss");
    CallLater(staysFor, [this] { Dismiss(); }, "dismiss");
}

void UIBoxRelacioStatus::ShowFriend(DAO::Friend_data& friendRow) {
    const float part = FriendData::GetPercent(friendRow) / 100;
    if (friendRow.Vidstar != friendId_) {
        friendId_ = friendRow.Vidstar;
        nameText->text = FriendData::GetName(friendRow);
        relation_ = friendRow.Relation;
        lastLevel_ = 0;
        lastPart_ = part;  // don't compare with the bar of another friend
        shownPercent_ = -1;
    }
    if (friendRow.Relation != relation_)
        ShowStep(EFriendRelation(relation_), EFriendRelation(friendRow.Relation));
    else if (lastLevel_ != 0)
        startAnimArrows(std::max(friendRow.Level, 0.f) - std::max(lastLevel_, 0.f));
    relation_ = friendRow.Relation;
    lastLevel_ = friendRow.Level;
    ShowRank(friendRow);
    const int percent = int(part * 100);
    if (percent == shownPercent_) return;
    shownPercent_ = percent;
    bar->value = std::clamp(part, 0.f, 1.f);
    hoverText->text = LocaleManager::Percent(Join(percent));
}

void UIBoxRelacioStatus::ShowRank(const DAO::Friend_data& friendRow) {
    const auto engine = Engine::Get();
    const auto relation = EFriendRelation(friendRow.Relation);
    const bool isTeam = engine->collaborators && engine->collaborators->IsCollaborator(friendRow.Vidstar);
    const std::string_view sign =
        isTeam ? moods[std::size_t(engine->collaborators->GetCollaboratorMood(friendRow.Vidstar))]
               : SignOf(relation);
    const std::string_view hint = FriendData::SFriendRelationDescriptions[std::size_t(relation)];
    if (rank->icon.Get() == sign && shownHint_ == hint) return;
    rank->icon = std::string(sign);
    shownHint_ = hint;
    HudRules::SetTooltip(*rank, hint);
}

// Each time the bar passes a multiple of `step`, this counts as one talk for the mood of the fans.
void UIBoxRelacioStatus::CheckTalkStep(float before, float now) {
    const std::int64_t percent = LocaleManager::getBalanceValue("talk_percent_bar_value");
    const float step = float(percent > 0 ? percent : 10) / 100;
    if (std::floor(before / step) == std::floor(now / step)) return;
    if (const auto channel = ChannelDAO::getChannel(); channel && channel->Subscribers > 0)
        ChannelDAO::UpdateMoral(*channel, MoralSystemDAO::Action::talk, 1);
}

void UIBoxRelacioStatus::startAnimArrows(float relDelta) {
    if (std::abs(Time::SinceSceneLoaded() - arrowChanged_) < arrowRests) return;
    arrowChanged_ = Time::SinceSceneLoaded();
    ShowArrow(relDelta);
}

void UIBoxRelacioStatus::ShowArrow(float relDelta) {
    arrow->icon = relDelta > 0 ? "rise" : relDelta < 0 ? "fall" : "flat";
    arrow->scale = std::abs(relDelta) < .01f ? 1 : std::abs(relDelta) < .03f ? 1.25f : 1.5f;
    arrow->tone = relDelta > 0 ? Style::good : relDelta < 0 ? Style::bad : Style::info;
}

// Shows a rising arrow if the relation has become closer, and a falling one otherwise.
void UIBoxRelacioStatus::ShowStep(EFriendRelation from, EFriendRelation to) {
    using enum EFriendRelation;
    const bool isCloser = to != Hater && (from == Hater || to > from);
    arrowChanged_ = Time::SinceSceneLoaded();
    ShowArrow(isCloser ? 1 : -1);
}

void UIBoxRelacioStatus::Dismiss() {
    CancelCalls("dismiss");
    DisableCosmetic();
}
void UIBoxRelacioStatus::EnableCosmetic() {
    content->GetObject().SetActive(true);
}
void UIBoxRelacioStatus::DisableCosmetic() {
    content->GetObject().SetActive(false);
}
void UIBoxRelacioStatus::OnDisable() {
    CancelCalls("dismiss");
}
