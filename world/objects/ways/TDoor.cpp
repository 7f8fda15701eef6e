#include "world/objects/ways/TDoor.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Jobs_data.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/stories/Events.h"
#include "world/objects/HouseRules.h"
#include "world/objects/HouseScreens.h"

COMPONENT_FROM(TDoor, TActionObject, trEndPosition, trStartOuter)

enum { study, job, exam, eatOut = 4, houseInfo, concert, restaurant, catwalk = 9, events };

static constexpr std::int64_t school = 8;  // id in Jobs_data
static constexpr float hoursOfStudy = 5;
static constexpr float shorterInTutorial = 1 / 5.f;

static bool IsLesson(PostTutorial lesson) {
    return Tutorial::IsRunning(lesson);
}

void TDoor::Start() {
    TActionObject::Start();
    SetName("door");
}

bool TDoor::IAmInTheRightHouse() const {
    return !Loader::IsInHouse() || Engine::Get()->current_house <= Loader::Here().house;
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
        (channel == ChannelType::Cocina && mayInvite && !RestaurantPlan::IsContest()))
        options.push_back(EveningOption("cook_minigame_create_restaurant", restaurant,
                                        DesafioDAO::CanCreateDesafio(),
                                        DesafioDAO::GetTimeLeftNextDesafio()));
    if (IsLesson(PostTutorial::ModaPasarela) ||
        (channel == ChannelType::Moda &&
         (story.CanOrganizeModaCatwalk1() || story.CanOrganizeModaCatwalk2() ||
          story.CanOrganizeModaCatwalk3())))
        options.push_back(EveningOption("_ui_moda_create_catwalk", catwalk,
                                        ModaCatwalkDAO::CanCreateCatwalk(),
                                        ModaCatwalkDAO::GetTimeLeftNextCatwalk()));
}

static OrderQueue SchoolOrder(TDoor& door) {
    OrderQueue order(EOrderActions::OA_Job, HouseRules::GetPlayer(), platform::Ref<TObject>(door));
    order.jobData = std::make_shared<OrderQueue::JobData>();
    order.jobData->work = DAO::DAOExcel::Jobs_data->getByid(school);
    order.jobData->remaining = hoursOfStudy / 24 * (Tutorial::IsRunning() ? shorterInTutorial : 1);
    return order;
}

// School and work have the same kind of order, so the job tells them apart.
static bool IsSchoolPlanned() {
    return std::ranges::any_of(HouseRules::GetPlayer().actionQueue, [](const auto& order) {
        return order->jobData && order->jobData->work && std::int64_t(order->jobData->work->Id) == school;
    });
}

std::vector<MenuData> TDoor::Offer() {
    if (!IsPlayerFree()) return {};
    const Narrativa& story = *Engine::Get()->narrativa;
    const bool firstHouse = Engine::Get()->current_house == 0;
    const bool tutorial = Tutorial::IsRunning();
    std::vector<MenuData> options;
    if (firstHouse && Tutorial::IsFreeOr(EObjective::Estudiar)) {
        const OrderQueue lesson = SchoolOrder(*this);
        options.push_back(LongOption("OA_Study", study, lesson.jobData->remaining)
                              .Unless(HouseRules::GetPlayer().WhyNot(lesson)));
    }
    if (story.CanAccessTrabajo() && Tutorial::IsFreeOr(EObjective::Trabajar))
        options.push_back(
            Option("OA_Job", job)
                .Unless(RefuseIf(HouseRules::GetPlayer().is_action_in_queue(EOrderActions::OA_Job),
                                 IsSchoolPlanned() ? "refused_school" : "refused_planned")));
    if (firstHouse && !tutorial && HouseRules::GetPlayer().canGoToExam)
        options.push_back(
            Option("_go_exam", exam)
                .Unless(RefuseIf(HouseRules::IsOrdered(EOrderActions::OA_GoExam), "refused_planned")));
    if (Tutorial::IsFreeOr(EObjective::AbreHouse) && story.CanAccessChangeHouse(0) && IAmInTheRightHouse())
        options.push_back(Option("_info_house_title", houseInfo));
    if (firstHouse && Tutorial::IsFreeOr(EObjective::Comer)) options.push_back(Option("OA_Eat", eatOut));
    if (Tutorial::IsFreeOr(EObjective::ComePuerta1) ||
        Tutorial::IsActiveObjective(EObjective::CrearConciertoSiguiente) ||
        Tutorial::IsActiveObjective(EObjective::CrearConciertoFin))
        AddEvenings(options);
    if (!tutorial && Engine::Get()->events->GetNextEvent()) options.push_back(Option("events_open", events));
    return options;
}

// The guide speaks only once the jobs are there, because a page that opens takes keys and gamepad.
void TDoor::ShowJobs() {
    Ui::ShowScreen(JobsAtDoor{this}, [] { Tutorial::CompleteObjective(EObjective::Trabajar); });
}

void TDoor::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    const auto evening = [] { Tutorial::CompleteObjective(EObjective::ComePuerta1); };
    switch (action) {
        case study:
            player.EnqueueAction(SchoolOrder(*this));
            Tutorial::CompleteObjective(EObjective::Estudiar);
            break;
        case job:
            ShowJobs();
            break;
        case exam:
            player.EnqueueAction({EOrderActions::OA_GoExam, player, platform::Ref<TObject>(this)});
            return;
        case eatOut:
            player.EnqueueAction({EOrderActions::OA_Eat, player, platform::Ref<TObject>(this)});
            Tutorial::CompleteObjective(EObjective::Comer);
            Tutorial::CancelPostTutorial(PostTutorial::ComerInicio);
            return;
        case events:
            Ui::ShowScreen(EPopup::Party);
            break;
        case houseInfo:
            Ui::ShowScreen(EPopup::InfoHouse, [] { Tutorial::CompleteObjective(EObjective::AbreHouse); });
            break;
        case concert:
            Ui::ShowScreen(EPopup::Concert, evening);
            break;
        case restaurant:
            Ui::ShowScreen(EPopup::DesafioCocina, evening);
            break;
        case catwalk:
            Ui::ShowScreen(EPopup::ModaCatwalk, evening);
            break;
        default:
            return;
    }
    HouseRules::EndTutorialOutline(this);
}
