#include "world/objects/ways/TDoor.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Jobs_data.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "ui/framework/UIController.h"
#include "ui/info/home/UIWork.h"
#include "ui/tutorial/TutorialManager.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TDoor, TActionObject, trEndPosition, trStartOuter)

enum { study, job, exam, eatOut = 4, houseInfo, concert, restaurant, catwalk = 9 };

static constexpr std::int64_t school = 8;  // row of Jobs_data
static constexpr float hoursOfStudy = 5;
static constexpr float shorterInTutorial = 1 / 5.f;

static bool IsLesson(PostTutorial lesson) {
    return HouseRules::IsTutorialRunning() && Engine::Get()->tutorial->actualPostTutorialKey == lesson;
}

// A contest of the story is to be cooked first.
static bool IsRestaurantBooked() {
    const Narrativa& story = *Engine::Get()->narrativa;
    const auto isBetween = [&](int announced, int cooked) {
        return story.IsPasoCompleted(announced) && !story.IsPasoCompleted(cooked);
    };
    return isBetween(32, 33) || isBetween(35, 36);
}
void TDoor::Start() {
    TActionObject::Start();
    SetName("door");
}

bool TDoor::IAmInTheRightHouse() const {
    if (!Loader::IsInHouse()) return true;
    const int shown = int(Loader::ActualScene) - int(Escenario::Casa1);
    return Loader::ActualScene == Escenario::Casa6 || Engine::Get()->current_house <= shown;
}

static MenuData EveningOption(std::string_view key, int action, bool possible, float daysLeft) {
    MenuData option = TActionObject::Option(key, action, possible);
    if (!possible)
        option.title = LocaleManager::getLiteral("_ui_moda_create_catwalk_disabled", "time_discount",
                                                 LocaleManager::formatTimeLeft(daysLeft));
    return option;
}

static void AddEvenings(std::vector<MenuData>& options) {
    const ChannelType channel = Engine::GetChannelType();
    const Narrativa& story = *Engine::Get()->narrativa;
    const bool mayInvite = Engine::Get()->current_house > 1 || story.CanAccessPresentations();
    if (channel == ChannelType::Music && mayInvite)
        options.push_back(EveningOption("_door_create_concert", concert, ConcertDAO::CanCreateConcert(),
                                        ConcertDAO::GetTimeLeftNextConcert()));
    if (IsLesson(PostTutorial::CrearRestaurante) ||
        (channel == ChannelType::Cocina && mayInvite && !IsRestaurantBooked()))
        options.push_back(EveningOption("cook_minigame_create_restaurant", restaurant,
                                        DesafioDAO::CanCreateDesafio(),
                                        DesafioDAO::GetTimeLeftNextDesafio()));
    if (IsLesson(PostTutorial::ModaPasarela) ||
        (channel == ChannelType::Moda &&
         (story.CanOrganizeModaCatwalk2() || story.CanOrganizeModaCatwalk3())))
        options.push_back(EveningOption("_ui_moda_create_catwalk", catwalk,
                                        ModaCatwalkDAO::CanCreateCatwalk(),
                                        ModaCatwalkDAO::GetTimeLeftNextCatwalk()));
}

void TDoor::ClickedObject(platform::vec3 point) {
    if (!BeginMenu()) return;
    HouseRules::HidePhoneHint();
    const Narrativa& story = *Engine::Get()->narrativa;
    const bool firstHouse = Engine::Get()->current_house == 0;
    const bool tutorial = HouseRules::IsTutorialRunning();
    std::vector<MenuData> options;
    if (firstHouse && HouseRules::IsFreeOr("Estudiar")) options.push_back(Option("OA_Study", study));
    if (story.CanAccessTrabajo() && HouseRules::IsFreeOr("Trabajar"))
        options.push_back(
            Option("OA_Job", job, !HouseRules::GetPlayer().is_action_in_queue(EOrderActions::OA_Job)));
    if (firstHouse && !tutorial && HouseRules::GetPlayer().canGoToExam)
        options.push_back(Option("_go_exam", exam));
    if (HouseRules::IsFreeOr("AbreHouse") && story.CanAccessChangeHouse(0) && IAmInTheRightHouse())
        options.push_back(Option("_info_house_title", houseInfo));
    if (!tutorial || HouseRules::IsObjectiveActive("ComePuerta1") ||
        HouseRules::IsObjectiveActive("CrearConciertoSiguiente") ||
        HouseRules::IsObjectiveActive("CrearConciertoFin")) {
        if (firstHouse) options.push_back(Option("OA_Eat", eatOut));
        AddEvenings(options);
    }
    OpenMenu(point, options);
}

static void GoToSchool(TDoor& door) {
    PlayerStateManager& player = HouseRules::GetPlayer();
    OrderQueue order(EOrderActions::OA_Job, player, platform::Ref<TObject>(door));
    order.jobData = std::make_shared<OrderQueue::JobData>();
    order.jobData->work = DAO::DAOExcel::Jobs_data->getByid(school);
    const float powerUp =
        1 + Engine::Get()->lifeObjectives->GetPerkPowerup(LifeObjectivesDAO::Recompensas::StudyTime);
    order.jobData->remaining =
        powerUp * hoursOfStudy / 24 * (HouseRules::IsTutorialRunning() ? shorterInTutorial : 1);
    player.EnqueueAction(std::move(order));
    HouseRules::CompleteObjective("Estudiar");
}

void TDoor::ShowJobs() {
    UIWork::lastSelectedDoor = this;
    UIController::instance->ShowScreen(EPopup::Work);
}

void TDoor::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    UIController& screens = *UIController::instance;
    const auto evening = [] { HouseRules::CompleteObjective("ComePuerta1"); };
    switch (action) {
        case study:
            GoToSchool(*this);
            break;
        case job:
            ShowJobs();
            HouseRules::CompleteObjective("Trabajar");
            break;
        case exam:
            player.EnqueueAction({EOrderActions::OA_GoExam, player, platform::Ref<TObject>(this)});
            return;
        case eatOut:
            player.EnqueueAction({EOrderActions::OA_Eat, player, platform::Ref<TObject>(this)});
            HouseRules::CompleteObjective("ComePuerta1");
            Engine::Get()->tutorial->CancelPostTutorial(TutorialManager::PostTutorial::ComerInicio);
            return;
        case houseInfo:
            screens.ShowScreen(EPopup::InfoHouse, [] { HouseRules::CompleteObjective("AbreHouse"); });
            break;
        case concert:
            screens.ShowScreen(EPopup::Concert, evening);
            break;
        case restaurant:
            screens.ShowScreen(EPopup::DesafioCocina, evening);
            break;
        case catwalk:
            screens.ShowScreen(EPopup::ModaCatwalk, evening);
            break;
        default:
            return;
    }
    HouseRules::EndTutorialOutline(this);
}
