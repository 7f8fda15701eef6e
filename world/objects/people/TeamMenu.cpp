// The part of a friend's menu that gives a teammate work, and collects what is finished.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/OtherLuck.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/Workload.h"

using enum EObjective;

namespace {

enum {
    makeVideo = 801,
    holiday = 803,
    takeCourse = 804,
    showCourse = 805,
    inventRecipe = 842,
    showRecipe = 843,
    designOutfit = 846,
    showOutfit = 847,
    discardVideo = 869,
    publishVideo = 906
};

bool IsAnyTeammateInCourse() {
    const auto engine = Engine::Get();
    return std::ranges::any_of(engine->collaborators->collaborators, [&](const auto& one) {
        return one && one != engine->vidstar.get() &&
               (one->action() == VidstarAction::Coursing || engine->courses->IsCourseActive(one->GetID()));
    });
}

// Tells the player how to make room if there is none for what the teammate would invent.
bool HasRoom(const std::string& howToMakeRoom) {
    if (!howToMakeRoom.empty()) Ui::ShowAlertUnlessPopup(howToMakeRoom);
    return howToMakeRoom.empty();
}

std::string LuckOfRecipe(const VidstarController& cook) {
    return platform::Join("recipe_luck_", cook.GetID());
}

void InventRecipe(PlayerStateManager& cook) {
    VidstarController& vidstar = *cook.vidstar;
    DAO::SaveNumber(LuckOfRecipe(vidstar), platform::Random::Shared().Range(1, 1'000'000'000));
    cook.CancelAllOrders();
    vidstar.SetCreateRecipeRemainingTime(
        float(DAO::DAOExcel::Game_balance_channels->cooking_create_recipe->Value));
    vidstar.hasRecetaReady = false;
    vidstar.isDiscoveringReceta = true;
    vidstar.nextAction = VidstarAction::CreateRecetaAuto;
    cook.BeginNow({EOrderActions::OA_CreateRecetaAuto, cook}, EPlayerStates::PS_CreateRecetaAuto,
                  EPlayerActions::PA_CreateRecetaAuto);
    cook.ChangeState(EPlayerStates::PS_Idle);
}

// A recipe is stored only when the player keeps it. Until then it is made from a saved random number, so that
// it is the same again after leaving the game. It changes if the player's level or the cook's course rises.
CocinaLibraryDAO::Recipe RecipeOf(const VidstarController& cook) {
    const platform::OtherLuck luck(DAO::SavedNumber(LuckOfRecipe(cook)));
    return CocinaLibraryDAO::CreateColabReceta(
        Engine::Get()->courses->GetBestRecetaCourseCompleted(cook.GetID()));
}

}  // namespace

void TPlayer::AddTeamOptions(const Workload& work) {
    if (!targetPlayer->vidstar) return;
    const auto engine = Engine::Get();
    const VidstarController& vidstar = *targetPlayer->vidstar;
    const std::int64_t id = vidstar.GetID();
    const Courses& courses = *engine->courses;
    const ChannelType channel = Engine::GetChannelType();
    const auto mayBeAsked = [&](EObjective lesson) {
        return !work.isBeingTaught || Tutorial::IsActiveObjective(lesson);
    };
    // Also refuse a teammate who is just leaving the house; `whyNotMeet` tells that.
    const Refusal whyNotCreate = work.whyNotFree ? work.whyNotFree : work.whyNotMeet;

    if (channel == ChannelType::Cocina && vidstar.hasRecetaReady)
        Add("cook_colab_recipe_result", showRecipe, Tutorial::IsFreeOr(RecetaFinalizaCreacion));
    else if (channel == ChannelType::Cocina && targetPlayer->isCollaborator &&
             courses.HasCourse(int(CourseType::CrearReceta_bas), id))
        Add("cook_colab_discover_recipe", inventRecipe, !work.isBeingTaught,
            whyNotCreate ? whyNotCreate
                         : RefuseIf(vidstar.isDiscoveringReceta, "refused_busy", vidstar.name()));
    if (channel == ChannelType::Moda && vidstar.hasModaSetReady) {
        if (Tutorial::IsFreeOr(SeleccionarColaborador_ModaResult))
            Add("moda_colab_moda_set_result", showOutfit);
    } else if (channel == ChannelType::Moda && targetPlayer->isCollaborator &&
               courses.HasCourse(int(CourseType::CrearModaSet_bas), id)) {
        Add("moda_colab_discover_moda_set", designOutfit,
            Tutorial::IsFreeOr(SeleccionarColaborador_ModaCreate),
            whyNotCreate ? whyNotCreate
                         : RefuseIf(bool(vidstar.createModaSetInfo), "refused_busy", vidstar.name()));
    }

    // Offer the result even after the contract has ended: the course isn't over until the player sees it.
    const auto addCourseResult = [&] {
        if (courses.GetIsCoursePending(id) && !Tutorial::IsActiveObjective(SeleccionarColaborador_Video))
            Add("_vidstar_course_ready", showCourse);
    };
    if (!Game::instance->IsInPlayers(id) || friendRow->Relation != std::int64_t(EFriendRelation::Colaborator))
        return addCourseResult();
    Add("_select_vidstar_click", makeVideo, mayBeAsked(SeleccionarColaborador_Video),
        work.whyNotWork ? work.whyNotWork
                        : RefuseIf(channel == ChannelType::Moda && ModaSetOwnedDAO::GetSetsOwnedCount() < 1,
                                   "refused_no_outfit"));
    if (work.isDiscardable) Add("OA_Discard_video", discardVideo);
    if (work.isPendingToPublish) Add("_player_pending_video_to_publish", publishVideo);
    const bool knowsCourses = engine->narrativa->CanCollaboratorsMakeCourses();
    Add(knowsCourses ? "_select_vidstar_course" : "_ui_unknown_feature", takeCourse,
        mayBeAsked(SeleccionarColaborador_ModaCurso),
        !knowsCourses             ? Refusal{"refused_courses_later"}
        : work.whyNotWork         ? work.whyNotWork
        : IsAnyTeammateInCourse() ? Refusal{"refused_other_learns"}
                                  : HouseRules::WhyNotLearn());
    if (const auto contract = engine->collaborators->GetContract(id); contract && !contract->Is_on_vacation)
        Add("_manage_collab_give_holidays", holiday, !work.isBeingTaught, work.whyNotFree);
    addCourseResult();
}

bool TPlayer::ChooseInTeamMenu(int action) {
    if (!targetPlayer->vidstar) return false;
    const auto engine = Engine::Get();
    VidstarController& vidstar = *targetPlayer->vidstar;
    const std::int64_t id = vidstar.GetID();
    const Workload work(*targetPlayer);
    switch (action) {
        case makeVideo: {
            HouseRules::ForgetDuoVideos();
            PlayerStateManager& player = HouseRules::GetPlayer();
            player.EnqueueAction(
                OrderQueue(EOrderActions::OA_Collection, player, FindThing<TCollectionGames>(), id));
            Tutorial::CompleteObjective(SeleccionarColaborador_Video);
            break;
        }
        case discardVideo:
            StoryDAO::RemoveAssignedStory(id);  // first, because it looks which request the video is for
            engine->CancelCurrentWorkingVideo(id);
            targetPlayer->CancelAllOrders();
            break;
        case publishVideo:
            Tutorial::CompleteObjective(SeleccionarColaborador_Video);
            if (work.video) Ui::ShowVideoResult(work.video.get());
            break;
        case holiday:
            TeamDecisions::OfferHoliday(vidstar);
            break;
        case takeCourse:
            engine->courses->vidstarCourse = id;
            Ui::ShowScreen(EPopup::Courses);
            Tutorial::CompleteObjective(SeleccionarColaborador_ModaCurso);
            break;
        case showCourse:
            Ui::ShowScreen(FinishedCourse{id});
            break;
        case inventRecipe:
            if (HasRoom(CocinaRecetaOwnedDAO::HowToMakeRoom())) InventRecipe(*targetPlayer);
            break;
        case showRecipe:
            Ui::ShowScreen(FinishedRecipe{&vidstar, RecipeOf(vidstar)});
            break;
        case designOutfit:
            if (HasRoom(ModaSetOwnedDAO::HowToMakeRoom())) Ui::ShowScreen(OutfitToOrder{targetPlayer});
            break;
        case showOutfit:
            vidstar.ShowFinishedOutfit();
            break;
        default:
            return false;
    }
    return true;
}
