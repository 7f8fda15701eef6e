#include "characters/states/social/PlayerTalkState.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/machine/TurningFeet.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/Seller.h"
#include "characters/states/social/TalkOffers.h"
#include "data/tables/Company_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_response_action.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "services/interface/Bubble.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

STATE(PlayerTalkState, PS_Talk)

namespace {

constexpr float faceTime = 4, longestInCinema = 5;  // seconds
constexpr int wrongClothes = -2;                    // a value of talkAdequation

bool IsRepresentant(const PlayerStateManager& character) {
    return character.vidstar && character.vidstar->data->Is_professional ==
                                    std::int64_t(VidstarDAO::Profesionality::CompanyRepresentant);
}

}  // namespace

PlayerTalkState::PlayerTalkState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_Talk, EPlayerActions::PA_Talk_Interaction, EFriendActions::Talk,
                    "talk_yes_active", "talk_yes_passive", "talk_no_active", "talk_no_passive", "talk"}) {}

void PlayerTalkState::OnEnterState() {
    talked_ = left_ = 0;
    BasePlayerInteractionState::OnEnterState();
    if (targetPlayer) EnterStateRelation();
}

// If the star speaks to somebody who hardly knows or hates them, the two talk without laughing.
void PlayerTalkState::EnterStateRelation() {
    const VidstarController* player = Engine::Get()->vidstar.get();
    const DAO::Friend_data* relation = player ? player->currentFriendInteraction : nullptr;
    const bool isLow = relation && (relation->Relation == int(EFriendRelation::Unknown) ||
                                    relation->Relation == int(EFriendRelation::Someone) ||
                                    relation->Relation == int(EFriendRelation::Hater));
    for (PlayerStateManager* one : {&manager, targetPlayer.Get()})
        one->AnimatorSetBool("isLowFriendRelation", isLow);
}

bool PlayerTalkState::IsSubjectBlackMarket() const {
    using enum ETalkSubject;
    const ETalkSubject subject = manager.talkSubject;
    return subject == BlackMarket || subject == BlackMarketConsole || subject == BlackMarketGame;
}

bool PlayerTalkState::IsDisliked() const {
    return manager.IsMainPlayer() && manager.playerIsActive && manager.talkAdequation < 0;
}

void PlayerTalkState::OnAccepted() {
    using enum ETalkSubject;
    if (!manager.IsMainPlayer()) return;
    PlayerStateManager& partner = *targetPlayer;
    const ETalkSubject subject = manager.talkSubject;
    ++partner.timesTalkedInCurrentAppearence;
    if (EventController& event = *Engine::Get()->eventController; !Loader::IsInHouse())
        subject == None ? event.AddRelationAction(EFriendActions::Talk) : event.AddPromotionScore(subject);

    if (subject == GamePresentation || subject == FreeSong || subject == FreeReceta) {
        // Note it only now, because the player could call off the order while the star was on the way.
        partner.GetObject().FindComponent<TPlayer>()->NoteAsked(subject);
        if (partner.hasGamePresentation) TalkOffers::prepareGift(partner);
    } else if (IsSubjectBlackMarket() && partner.seller) {
        partner.seller->Talk(subject);
    } else if (subject == NPCEventStory && partner.isStoryNPC) {
        TalkOffers::EnterStateNPCEventStory(manager, partner);
        isOver_ = true;  // a save needn't keep the talk, because the offer is made again by itself
    }
    if (partner.vidstar && !partner.seller) PlayerStateManager::OnEvent_event_TalkedWith(partner.vidstarID);
}

void PlayerTalkState::StartAnimation(PlayerStateManager& character) {
    if (&character == targetPlayer && success && IsDisliked())
        character.AnimatorSetTrigger(kind.trigger_no_passive);
    else
        BasePlayerInteractionState::StartAnimation(character);
}

void PlayerTalkState::OnBegun() {
    if (auto* const visitor = dynamic_cast<AI_Talk*>(manager.currentAI.Get())) visitor->BeginWords();
    if (!manager.IsMainPlayer()) return;
    targetPlayer->subs.clear();  // there will be new subjects next time
    if (success && manager.talkSubject == ETalkSubject::Yatch && TalkOffers::InviteToTheBoat(*targetPlayer))
        return;
    const auto show = [](const PlayerStateManager& who, int face) {
        if (who.uiBubble) who.uiBubble->SetOnce(face, faceTime);
    };
    show(manager, success ? Bubble::SPRITE_HAPPY : Bubble::SPRITE_SAD);
    show(*targetPlayer, IsDisliked() || !success ? Bubble::SPRITE_FURIOUS : Bubble::SPRITE_HAPPY);
    if (success && !GoesOn()) Reply();
}

void PlayerTalkState::Reply() {
    const auto* talker = dynamic_cast<const AI_Talk*>(targetPlayer->currentAI.Get());
    if (!targetPlayer->vidstar || (talker && talker->callback.HasListeners())) return;
    const Ref<Engine> engine = Engine::Get();
    const std::string reply = engine->socialNetworkDAO->GetMessageNPC(
        Engine::GetChannelType(), int(manager.talkSubject), manager.talkAdequation);
    if (reply.empty()) return;
    const std::string& name = targetPlayer->vidstar->name();
    const bool isSubjectDisliked = IsDisliked() && manager.talkAdequation != wrongClothes;
    const std::string why =
        isSubjectDisliked ? "\n" + LocaleManager::getLiteral("talk_subject_disliked", "name", name) : "";
    Ui::Say({.title = name, .text = reply + why, .face = targetPlayer->vidstar.Get()});
    if (!Loader::IsInHouse()) engine->eventController->AddComment(reply, targetPlayer->vidstarID);
}

// Ends the talk after the length of its animation. A talk with the star doesn't end here while a popup
// is open on the screen.
void PlayerTalkState::TalkOn() {
    constexpr float afterWords = 2;  // seconds
    const Animator::State shown = manager.root_animator_player()->GetState();
    if (!shown.IsTagged(kind.animationTag)) return;
    if (left_ == 0) left_ = shown.seconds;
    const bool isHeard = manager.IsMainPlayer() || (targetPlayer && targetPlayer->IsMainPlayer());
    if (isHeard && Ui::IsTherePopupVisible()) left_ = std::max(left_, afterWords);
    left_ = std::max(left_ - BodySeconds(manager), .001f);
    if (left_ <= .001f) manager.AnimatorSetTrigger("exitSubstate");
}

void PlayerTalkState::OnUpdate() {
    TalkOn();
    BasePlayerInteractionState::OnUpdate();
    if (!Loader::Here().showsFilm || !manager.IsMainPlayer()) return;
    talked_ += Time::Delta();
    if (talked_ > longestInCinema) manager.CancelCurrentAction();
}

// A subject that the other person doesn't like, or the wrong clothes, make the relation worse.
void PlayerTalkState::IncreaseRelation() {
    VidstarController& player = *Engine::Get()->vidstar;
    const int suits = manager.talkAdequation == wrongClothes ? -1 : manager.talkAdequation;
    player.IncreaseFriendLevelRelation(
        *player.currentFriendInteraction,
        Time::Delta() * float(player.currentNPCResponse->Inc_relation) * float(suits), false);
}

void PlayerTalkState::OnExitState() {
    BasePlayerInteractionState::OnExitState();
    if (!manager.IsMainPlayer() || !targetPlayer || !Ui::Exists() || !IsRepresentant(*targetPlayer)) return;
    const auto company = CompanyDAO::GetCompanyByRepresentant(targetPlayer->vidstar->GetID());
    if (!company) return;
    const int level = std::clamp(CompanyDAO::getCompanyLevel(company->Id), 0, 4);
    const std::string name = LocaleManager::getLiteral(company->Name);
    const std::string comment =
        LocaleManager::getLiteral(AnyKey(Join("_representante_comment_level", level, "_"), 0, 3), "name",
                                  Engine::Get()->vidstar->name(), "companyName", name);
    Ui::Say({.title = name, .text = comment, .face = targetPlayer->vidstar.Get()});
    if (!Loader::IsInHouse()) Engine::Get()->eventController->AddComment(comment, targetPlayer->vidstarID);
}
