#include "characters/people/collaborators/TeamDecisions.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;
using Texts = LocaleManager;

namespace {

Collaborators& Team() {
    return *Engine::Get()->collaborators;
}

using Agreed = std::function<void(VidstarController&)>;

// Ignores the answer if the person has left the team meanwhile.
Ui::Result IfStillHere(VidstarController& teammate, Agreed agreed) {
    return [kept = Ref<VidstarController>(teammate), agreed = std::move(agreed)](bool accepted) {
        if (accepted && kept && Team().IsCollaborator(kept->GetID())) agreed(*kept);
    };
}

bool CanAskAbout(const VidstarController& teammate) {
    return !Ui::IsTherePopupVisible() && Team().IsCollaborator(teammate.GetID());
}

void Confirm(VidstarController& teammate, std::string question, std::string_view yes, Agreed agreed) {
    if (CanAskAbout(teammate))
        Ui::ShowConfirmPopup(std::move(question), Texts::getLiteral(yes), Texts::getLiteral("_cancel"),
                             IfStillHere(teammate, std::move(agreed)));
}

// nullptr if the person isn't here, or is leaving.
Game::Character FindBody(const VidstarController& vidstar) {
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(vidstar.GetID());
    return body && body->GetObject().IsActive() && body->currentAction != EPlayerActions::PA_ExitHouse
               ? body
               : nullptr;
}

void WalkUpTo(PlayerStateManager& other, EFriendActions action) {
    Engine::Get()->npc->PerformAction(PlayersBody().Get(), &other, action,
                                      other.GetObject().FindComponent<TPlayer>(),
                                      FriendData::GetByVidstar(other.vidstarID), ETalkSubject::None, 1);
}

void Sign(std::int64_t id, float days, float salary) {
    Team().NewContract(id, days, salary);
    FriendData::IncreaseRelation(*FriendData::GetByVidstar(id), false);
}

}  // namespace

static bool MakesOtherVideos(const VidstarController& candidate) {
    const auto channel = ChannelDAO::getVidstarChannel(candidate.GetID());
    return channel && ChannelType(channel->Type) != Engine::GetChannelType();
}

bool TeamDecisions::CanEverHire(const VidstarController& candidate) {
    return !MakesOtherVideos(candidate) && !Team().IsHaterBlocked(candidate.GetID());
}

std::string_view TeamDecisions::WhyNotHire(const VidstarController& candidate) {
    const DAO::Friend_data* row = FriendData::GetByVidstar(candidate.GetID());
    if (Engine::Get()->vidstar->mainLevel < candidate.mainLevel) return "_manage_collab_popup_alert_contract";
    if (MakesOtherVideos(candidate)) return "_manage_collab_popup_alert_same_channel";
    if (Team().IsHaterBlocked(candidate.GetID())) return "_manage_collab_alert_cant_contract";
    if (!Team().CanHireMorecollaborators()) return "_manage_collab_alert_max_number";
    if (!row || row->Relation != std::int64_t(EFriendRelation::Friend))
        return "_manage_collab_alert_only_friends";
    return {};
}

PlayerStateManager* TeamDecisions::CandidateAtHome() {
    for (const Game::Character& guest : Game::instance->friends)
        if (guest && guest->vidstar && guest->GetObject().IsActive() &&
            guest->currentStateEnum != EPlayerStates::PS_ExitHouse && WhyNotHire(*guest->vidstar).empty())
            return guest.Get();
    return nullptr;
}

void TeamDecisions::Hire(VidstarController& candidate, float days) {
    const float salary = Team().CalculateSalaryLevel(candidate);
    if (const Game::Character body = FindBody(candidate)) {
        body->pendingCollaboratorSalary = salary;
        body->pendingCollaboratorDuration = days;
        WalkUpTo(*body, EFriendActions::AskColaboration);
    } else {
        Sign(candidate.GetID(), days, salary);
    }
    Tutorial::CompleteObjective(EObjective::ContratarColaborador);
}

void TeamDecisions::OfferRenewal(VidstarController& teammate, float days, Done done) {
    const float least = Team().CalculateSalaryLevel(teammate, Collaborators::Mood::Motivated);
    const float total = Team().CalculateSalaryLevel(teammate);
    Confirm(teammate,
            Texts::getLiteral("_manage_collab_popup_confirmation_renew_desc",
                              {{"collab_name", teammate.name()},
                               {"old_salary", Texts::Dollars(Team().GetCollaboratorSalary(teammate.GetID()))},
                               {"level", Join(teammate.mainLevel)},
                               {"salary_mood", Texts::Dollars(least)},
                               {"amount_by_mood", Texts::Dollars(total - least)},
                               {"total_salary", Texts::Dollars(total)}}),
            "_manage_collab_sign", [=](VidstarController& one) {
                Sign(one.GetID(), days, total);
                if (done) done();
            });
}

void TeamDecisions::OfferHoliday(VidstarController& teammate, Done done) {
    const auto& keys = *DAO::DAOExcel::Collaborator_keys;
    Confirm(teammate,
            Texts::getLiteral(
                "_manage_collab_popup_confirmation_hollidays_desc",
                {{"collab_name", teammate.name()},
                 {"collaborator_hollidays_days", Texts::formatDate(Collaborators::EndOfHoliday())},
                 {"collaborator_mood_points_hollidays",
                  Texts::formatNumber(std::int64_t(keys.collaborator_mood_points_hollidays->Value))}}),
            "_manage_collab_send_off", [done](VidstarController& one) {
                Team().SendToVacation(one);
                if (done) done();
            });
}

// Whoever leaves takes along an outfit that the player hasn't seen yet, whether it is finished or not.
static std::string_view QuestionBeforeFiring(bool losesFilm, bool losesOutfit) {
    if (losesFilm) return losesOutfit ? "fire_loses_film_and_outfit" : "fire_loses_film";
    return losesOutfit ? "fire_loses_outfit" : "_manage_collab_popup_confirmation_fire_desc";
}

void TeamDecisions::OfferFiring(VidstarController& teammate, std::function<void(bool isFired)> decided) {
    if (!CanAskAbout(teammate)) return;
    const float cost = Team().GetMoneyFirecollaborator(teammate);
    const auto film = VideoOrder::FilmOf(teammate.GetID());
    Ui::AskBeforeLoss(
        Texts::getLiteral(QuestionBeforeFiring(bool(film), bool(teammate.createModaSetInfo)),
                          {{"collab_name", teammate.name()},
                           {"cost_fire_collab", Texts::Dollars(cost)},
                           {"title", film ? std::string(film->data->Title) : ""}}),
        Texts::getLiteral("_manage_collab_fire_button"), Texts::getLiteral("_manage_collab_keep"),
        IfStillHere(teammate, [=](VidstarController& one) {
            if (!CanPay(cost)) {
                if (decided) decided(false);
                return Ui::ShowAlertPopup(Texts::getLiteral("_cant_fire_collab", "collab_name", one.name()));
            }
            Engine::Get()->SpendWithoutCheck(cost);
            // Drop these first, so that no news tell of them: the question has named them.
            Engine::Get()->CancelCurrentWorkingVideo(one.GetID());
            ModaSetCreatorDAO::DropModaSet(one);
            // A star who has no time for one more order leaves out the goodbye.
            const Game::Character body = FindBody(one);
            if (body && !PlayersBody()->WhyNot({EOrderActions::OA_BreakCol, body}))
                WalkUpTo(*body, EFriendActions::StopColaboration);
            FriendData::BreakRelation(*FriendData::GetByVidstar(one.GetID()), EFriendRelation::Hater);
            if (decided) decided(true);
        }));
}
