#include "characters/people/visitors/AI_HouseGuest.h"

#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/states/movement/PlayerIdleState.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/LeftAlone.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/consoles/TConsole.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/work/TChefDesk.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;

namespace {

constexpr float shortStroll = 2, reach = .1f;  // metres
constexpr std::size_t straight = 2;            // corners of a way without a bend
constexpr int preparesFood = 1;                // a value of Tipo_uso

}  // namespace

void AI_HouseGuest::Arrive(float stay, bool leavesInTime) {
    timeExit = stay;
    autoExit = leavesInTime;
    timeInHouse = timeAction = 0;
    onceSalutation = false;
}

bool AI_HouseGuest::IsLeaving() {
    timeInHouse += Engine::Get()->delta_time;
    const bool isTime = exitNow || (autoExit && timeInHouse >= timeExit);
    const bool isWithThePlayer =
        IsDuo(manager->currentAction) ||
        (!exitNow && (IsInteraction(manager->currentAction) || HouseParty::IsWithTheStar(*manager)));
    if (isTime && !isWithThePlayer) Leave();
    return exitNow || manager->currentAction == PA_ExitHouse || manager->currentStateEnum == PS_ExitHouse;
}

bool AI_HouseGuest::IsAtLeisure() const {
    const EPlayerActions action = manager->currentAction;
    return manager->currentStateEnum == PS_Idle && (action == PA_None || action == PA_Goto);
}

bool AI_HouseGuest::IsBusy() const {
    const EPlayerActions action = manager->currentAction;
    const EPlayerStates state = manager->currentStateEnum;
    return !IsDuo(action) && !IsInteraction(action) && action != PA_ExitHouse && state != PS_Walk &&
           state != PS_Idle && state != PS_ExitHouse && state != PS_EnterHouse;
}

// ---------------------------------------------------------------- what there is to do

bool AI_HouseGuest::WouldUse(TConsole& console) const {
    return console.GetObject().IsActive() && console.trStart && IsLeftAlone(console, manager.Get());
}
bool AI_HouseGuest::WouldUse(TComputer& computer) const {
    return IsLeftAlone(computer, manager.Get()) && Game::instance->IsPCGroupComplete(computer.group) &&
           (!sparesWornComputers || computer.GetRemainingLifetime() >= computer.GetLifeTimeRepair());
}
bool AI_HouseGuest::IsThereAFreeComputer() const {
    return FindThing<TComputer>([this](TComputer& one) { return WouldUse(one); });
}
bool AI_HouseGuest::IsThereAFreeConsole() const {
    return FindThing<TConsole>([this](TConsole& one) { return WouldUse(one); });
}
bool AI_HouseGuest::IsThereAFreeMusicSeat() const {
    const auto& loader = Engine::Get()->objectsLoader;
    return loader && loader->CheckFreeMusicSeat();
}
bool AI_HouseGuest::IsThereAfreeCocinaSeat() const {
    const auto& loader = Engine::Get()->objectsLoader;
    const auto seat = loader ? loader->GetCocinaSeat() : nullptr;
    return seat && !seat->isBeingUsed;
}

void AI_HouseGuest::PlayConsole() {
    const auto suits = [this](TObject& one) { return WouldUse(static_cast<TConsole&>(one)); };
    if (const auto console = Game::instance->GetCloser(*manager, "TConsole", suits))
        Order(PS_ConsoleUse, PA_UseConsole, console.Get());
}

void AI_HouseGuest::UseComputer() {
    const auto suits = [this](TObject& one) { return WouldUse(static_cast<TComputer&>(one)); };
    if (const auto computer = Game::instance->GetCloser(*manager, "TComputer", suits))
        Order(PS_ComputerUse, PA_UseComputer, computer.Get());
}

void AI_HouseGuest::MakeMusic() {
    const auto free = FindThings<TGenericInstrument>([this](TGenericInstrument& one) {
        return !one.isBeingUsed && one.GetObject().IsActive() &&
               !Game::instance->PlayerIsWillBeUsing(&one, manager.Get());
    });
    if (free.empty()) return;
    TGenericInstrument& instrument = *free[Random::Shared().Index(free.size())];
    const auto seat = Engine::Get()->objectsLoader->GetFreeMusicSeat(manager, instrument);
    if (!seat) return;
    instrument.PlaceAt(seat);
    Order(PS_PlayMusic, PA_PlayMusic, &instrument);
}

void AI_HouseGuest::CookAtTheStove() {
    CocinaStateData plan;
    plan.myCocinaStartAction = Engine::Get()->objectsLoader->GetCocinaSeat();
    if (plan.myCocinaStartAction) Cook(plan);
}

void AI_HouseGuest::Cook(CocinaStateData plan) {
    auto tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    std::erase_if(tools, [](const auto& tool) { return tool->Tipo_uso != preparesFood; });
    const auto food = IngredienteDAO::getOwnedIngredients();
    TChefDesk* desk = FindThing<TChefDesk>();
    if (!desk || tools.empty() || food.empty()) return;
    plan.util1 = tools[Random::Shared().Index(tools.size())];
    plan.ingrediente = IngredienteDAO::getById(food[Random::Shared().Index(food.size())]->Id_ingrediente);
    Order(PS_HouseCocinaAuto, PA_HouseCocinaAuto, desk).cocinaStatedata = plan;
}

bool AI_HouseGuest::Eat() {
    TFreezer* const fridge = FindThing<TFreezer>([this](TFreezer& one) {
        return !one.isBeingUsed && !Game::instance->PlayerIsWillBeUsing(&one, manager.Get()) &&
               (!one.trStart || HasElbowRoom(*manager, one.trStart->GetPosition()));
    });
    if (fridge) Order(PS_UseFreezer, PA_UseFreezer, fridge);
    return fridge;
}

void AI_HouseGuest::Stroll() {
    const vec3 own = manager->GetObject().GetPosition();
    const auto spot = NavMesh::Nearest(Beside(own, shortStroll), reach);
    if (!spot) return;
    const NavPath way = NavMesh::FindPath(own, *spot);
    if (way.status == NavPath::Status::Complete && way.corners.size() <= straight) WalkTo(*spot);
}

// Guests greet the star only while the star is standing or walking.
bool AI_HouseGuest::CanGreet() const {
    const Ref<PlayerStateManager> star = PlayersBody();
    return Ui::Exists() && star && (star->currentStateEnum == PS_Idle || star->currentStateEnum == PS_Walk);
}
bool AI_HouseGuest::MeetsTheStarsEye() {
    const Ref<PlayerStateManager> star = GetPlayer();
    untilGreeting_ -= Time::Delta();
    if (untilGreeting_ <= 0 || !CanGreet()) return true;
    const auto looksAt = [](PlayerStateManager& one, const PlayerStateManager& other) {
        auto* const stands = dynamic_cast<PlayerIdleState*>(one.currentState);
        // A person who is walking or has something to do doesn't turn to the other one first.
        if (!stands || one.currentAction != PA_None) return true;
        stands->LookAt(other);
        return stands->ReadyToStartAnimation(&other);
    };
    const bool looksUp = looksAt(*star, *manager);
    return looksAt(*manager, *star) && looksUp;
}
void AI_HouseGuest::Greet(std::string_view title, std::string text) const {
    if (CanGreet())
        Ui::Say({.title = LocaleManager::getLiteral(title, "name", Engine::Get()->vidstar->name()),
                 .text = std::move(text),
                 .face = manager->vidstar.Get()});
}
