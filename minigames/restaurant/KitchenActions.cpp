// What the cooks do when a piece of the kitchen is clicked.
#include <glm/geometric.hpp>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_desafio_data.h"
#include "minigames/restaurant/CursorController.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/HandsController.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "minigames/restaurant/data/GameConfig.h"
#include "minigames/restaurant/data/OrderData.h"
#include "minigames/restaurant/kitchen/CookingToolController.h"
#include "minigames/restaurant/kitchen/DrinkController.h"
#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/ToppingController.h"
#include "minigames/restaurant/kitchen/TrashView.h"
#include "platform/core/Time.h"
#include "platform/space/NavMesh.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

static constexpr std::string_view cooksArea = "Cocinero";  // the area of the floor for cooks
static constexpr float reach = 2;                          // metres

static bool IsBeside(vec3 tool, vec3 point) {
    constexpr float ofOneTool = .35f;
    return glm::length((tool - point) * vec3(1, 0, 1)) < ofOneTool;
}

bool DesafioCocina::areHandsFree() const {
    return m_cookedOrder.areHandsFree() && m_mainSelected == -1;
}

void DesafioCocina::UpdateCursor() {
    m_handsController->Refresh(m_cookedOrder, m_mainSelected);
}

void DesafioCocina::ResertHands() {
    m_drinkController->CanUse = true;
    m_cookedOrder.Reset();
    m_mainSelected = -1;
    UpdateCursor();
}

// ---- Clicks on pieces of the kitchen. A refused click changes nothing.

void DesafioCocina::Accept() {
    UpdateCursor();
    MovePlayer();
    m_sound->playSound("drop");
}
void DesafioCocina::Refuse() {
    m_sound->playSound("error");
}

void DesafioCocina::MainDishSelected(MainDishController& main) {
    if (m_gameState != GameState::PLAYING) return;
    if (!m_cookedOrder.areHandsFree()) return Refuse();
    m_mainSelected = main.GetId();
    m_drinkController->CanUse = false;
    Accept();
}

void DesafioCocina::ToolSelected(CookingToolController& tool) {
    if (m_gameState != GameState::PLAYING) return;
    if (tool.RetrieveMainCooking() >= 0 && areHandsFree()) {
        m_cookedOrder.Overcooked = tool.isOvercooked();
        m_cookedOrder.Main = tool.RetrieveMain();
        m_drinkController->CanUse = false;
        return Accept();
    }
    const auto main = std::ranges::find(m_mainDishes, m_mainSelected, &MainDishController::GetId);
    if (main == m_mainDishes.end() || !tool.CanCook(m_mainSelected)) return Refuse();
    tool.PlaceMainForCooking(*main);
    m_mainSelected = -1;
    m_drinkController->CanUse = true;
    Accept();
}

void DesafioCocina::ToppingSelected(ToppingController& topping) {
    if (m_gameState != GameState::PLAYING) return;
    if (areHandsFree() && topping.IsEmpty()) {
        topping.Replenish();
        MovePlayer();
        return m_sound->playSound("pick");
    }
    std::vector<int>& held = m_cookedOrder.Toppings;
    const bool isNew = std::ranges::find(held, topping.GetId()) == held.end();
    if (!isNew || m_cookedOrder.Main < 0 || m_cookedOrder.Drink || topping.IsEmpty() ||
        !m_gameConfig->CanAddToppingToMain(m_cookedOrder.Main, topping.GetId()))
        return Refuse();
    held = {topping.GetId()};  // replaces another one, because a dish has one topping
    topping.ToppingUsed();
    Accept();
}

void DesafioCocina::ClientSelected(ClientController& client) {
    if (m_gameState != GameState::PLAYING) return;
    if (m_cookedOrder.areHandsFree() || !client.IsWaitingToGetFood()) return Refuse();
    client.RecieveOrder(m_cookedOrder);
    ResertHands();
    Accept();
}

void DesafioCocina::TrashClicked() {
    if (m_gameState != GameState::PLAYING) return;
    ResertHands();
    Accept();
}
void DesafioCocina::TrashOnOver() {
    m_trashView->SetOutline(!areHandsFree());
}

void DesafioCocina::DrinkFilled() {
    m_cookedOrder.Drink = true;
    UpdateCursor();
}

// ---- The cooks' ways: they take turns in going to the piece that was clicked.

vec3 DesafioCocina::GetNearestPosition(vec3 position) const {
    return m_floor ? NavMesh::Nearest(position, reach, cooksArea).value_or(vec3(0)) : vec3(0);
}

void DesafioCocina::SendCook(const Character& cook, vec3 near) {
    if (const auto floor = m_floor ? NavMesh::Nearest(near, reach, cooksArea) : std::nullopt)
        cook->EnqueueAction({EOrderActions::OA_WalkTo, cook, Ref<TObject>(m_floor.Get()), *floor});
}

void DesafioCocina::MovePlayer() {
    if (m_walkers.empty()) return;
    m_attended[m_current] = cursor->GetPoint();
    SendCook(m_walkers[m_current], m_attended[m_current]);
    m_current = (m_current + 1) % m_walkers.size();
}

// A cook who stands still faces the piece they were sent to, and stirs while a tool is cooking there.
void DesafioCocina::TendPieces() {
    for (std::size_t i = 0; i < m_walkers.size(); ++i) {
        PlayerStateManager& cook = *m_walkers[i];
        const vec3 piece = m_attended[i];
        const bool stands = cook.currentStateEnum == EPlayerStates::PS_Idle;
        const bool cooks = std::ranges::any_of(m_updatableTools, [&](const auto& tool) {
            return tool->IsWorking() && IsBeside(tool->GetWorldPosition(), piece);
        });
        cook.AnimatorSetBool("tends", stands && cooks);
        if (stands)
            cook.currentState->TurnTo(TurnTowards((piece - cook.GetObject().GetPosition()) * vec3(1, 0, 1)),
                                      6);
    }
}

// Sends the cooks to stand in a row, where they thank the guests, or apologise after a bad night.
void DesafioCocina::GatherCooks() {
    constexpr float apart = .9f, farthestRight = .5f;  // metres
    constexpr int poor = 2;
    const bool isGood = DesafioDAO::calculateDesafioMark(desafioData->Puntuacion) > poor;
    for (std::size_t i = 0; i < m_walkers.size(); ++i) {
        m_walkers[i]->AnimatorSetBool("tends", false);
        SendCook(m_walkers[i], {farthestRight - apart * float(i), 0, 0});
        StartRoutine(FaceGuests(m_walkers[i], isGood));
    }
}

Routine DesafioCocina::FaceGuests(Character cook, bool isProud) {
    constexpr float seconds = .4f;
    co_await Seconds(seconds);  // until the cook has begun to walk
    co_await Until([cook] { return !cook || cook->currentStateEnum != EPlayerStates::PS_Walk; });
    if (!cook) co_return;
    const quat from = cook->GetObject().GetTurn(), ahead = TurnTowards({0, 0, 1});
    for (float time = 0; cook && time < seconds; time += Time::Delta()) {
        cook->GetObject().SetTurn(glm::slerp(from, ahead, time / seconds));
        co_await NextFrame();
    }
    if (cook) cook->AnimatorSetTrigger(isProud ? "thank_guests" : "ask_pardon");
}

// ---- Guests: the next one gets a free place at the bar, and an order.

void DesafioCocina::UpdateClientStates() {
    std::erase_if(m_updatableClients, [](const auto& client) { return client->IsServed(); });
    const auto next = std::ranges::find_if(m_updatableClients, &ClientController::IsWaitingToGetPlace);
    if (next == m_updatableClients.end()) return;
    ClientController& client = **next;
    const std::shared_ptr<OrderData> order = m_gameConfig->GetOrder(client.GetId(), m_barSpots);
    if (!order) return;

    constexpr float leastPatience = 7;  // seconds
    // A skilled cook is faster, but the guests don't expect it.
    const float preparation =
        order->Drink ? m_gameConfig->GetDrinksUtilTime() : m_gameConfig->GetCookTime(order->Tool);
    const int place = Extensions::PickRandomIndexWhereNull(m_barSpots);
    client.Enqueue(m_waitingSpots[std::size_t(place)], place);
    client.SetOrderData(order);
    client.SetPatience(preparation * DalmHackPlusSDePaciencia + leastPatience);
    m_barSpots[std::size_t(place)] = *next;
}
