/*
 * Plays a restaurant night by feeding mouse or gamepad input. Hire remembers the device, and from
 * then on a loaded scene with a DesafioCocina gets a StandInCook. Its Work routine looks at the
 * kitchen afresh each round, lets ChooseNext name one thing, and clicks it or pours a drink.
 * PointAt reports through isThere_ whether the cursor arrived, and Click and PourDrink press
 * nothing if it didn't.
 */
#include "tools/scenes/StandInCook.h"

#include "characters/camera/MousePick.h"
#include "data/OfThisGame.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "minigames/restaurant/data/OrderData.h"
#include "minigames/restaurant/kitchen/CookingToolController.h"
#include "minigames/restaurant/kitchen/DrinkController.h"
#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/ToppingController.h"
#include "minigames/restaurant/kitchen/TrashView.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

// Empty until Hire is called; the scene subscription then adds no cook.
static DAO::OfThisGame<std::optional<StandInCook::Device>> inHand;

// Doesn't check Instance, so ask IsCooking first.
static DesafioCocina& Kitchen() {
    return *DesafioCocina::Instance;
}
static bool IsCooking() {
    return DesafioCocina::Instance && Kitchen().m_gameState == DesafioCocina::GameState::PLAYING;
}
static void Press(bool down) {
    if (*inHand == StandInCook::Device::Mouse)
        Input::FeedMouseButton(Input::MouseButton::Left, down);
    else
        Input::FeedPadButton(PadButton::A, down);
}

// The subscription is made by the first call only. Later calls just change the device, which the
// callback reads when a scene loads, so hire before the restaurant's scene is loaded.
void StandInCook::Hire(Device device) {
    *inHand = device;
    InputEventManager::ChangeGamepadControl(device == Device::Gamepad, false);
    static const Subscription follows = World::Get().sceneLoaded.Subscribe([](const std::string&) {
        if (*inHand && World::Get().FindComponent<DesafioCocina>())
            World::Get().Add(std::make_unique<SceneObject>("StandIn")).AddComponent<StandInCook>();
    });
}

void StandInCook::Start() {
    StartRoutine(Work());
}

Routine StandInCook::Work() {
    constexpr float thinks = .15f;  // seconds
    // The wait is in the loop header so that `continue` passes through it, too; without it, an
    // idle round would never give control back.
    for (;; co_await Seconds(thinks)) {
        if (!IsCooking()) continue;
        InteractableView* next = ChooseNext();
        if (next == Kitchen().m_drinkController->m_view.Get())
            co_await PourDrink();
        else if (next)
            co_await Click(*next);
    }
}

// ---- Choosing what to do next

namespace {

using Guests = std::vector<const ClientController*>;

Guests WhoWaits() {
    Guests waiting;
    for (const auto& client : Kitchen().m_updatableClients)
        if (client->IsWaitingToGetFood()) waiting.push_back(client.get());
    // Least patience first. Serve and CookFor take the first guest that fits, so this order
    // decides who is helped first.
    std::ranges::sort(waiting, {}, [](const auto* client) { return client->m_model->CurrentPatience; });
    return waiting;
}

const OrderData& OrderOf(const ClientController& client) {
    return *client.m_model->OrderData;
}

ToppingController* FindTopping(int id) {
    for (const auto& topping : Kitchen().m_updatableToppings)
        if (topping->GetId() == id) return topping.get();
    return nullptr;
}

// Returns what to click while the star holds a dish or drink: the guest who ordered it, the topping that it
// still lacks, or the bin if it can't be served.
InteractableView* Serve(const CookedOrderData& held, const Guests& waiting) {
    for (const ClientController* guest : waiting) {
        const OrderData& order = OrderOf(*guest);
        if (held.Overcooked || order.Drink != held.Drink || order.Main != held.Main) continue;
        // -1 stands for no topping, and only the first topping counts. If a guest wants topping 3
        // and the dish has none, the first round returns topping 3 and a later one, with 3 on the
        // dish, the guest. A dish with topping 5 is tried on the next guest.
        const int wants = order.Drink ? -1 : order.Toppings.front();
        const int has = held.Toppings.empty() ? -1 : held.Toppings.front();
        if (wants == has) return guest->m_view.Get();
        ToppingController* topping = has == -1 ? FindTopping(wants) : nullptr;
        if (topping && !topping->IsEmpty()) return topping->m_view.Get();
    }
    return Kitchen().m_trashView.Get();
}

InteractableView* CookFor(const Guests& waiting) {
    std::map<int, int> wanted;  // how many of each main dish are ordered and not begun yet
    for (const ClientController* guest : waiting)
        if (!OrderOf(*guest).Drink) ++wanted[OrderOf(*guest).Main];
    // Two orders of a dish with one already on a tool leave 1, so one more is begun; with two on
    // tools, 0 are left and the guest is skipped.
    for (const auto& tool : Kitchen().m_updatableTools)
        if (tool->m_mainDishCooking) --wanted[tool->m_mainDishCooking->GetId()];
    for (const ClientController* guest : waiting) {
        const OrderData& order = OrderOf(*guest);
        if (order.Drink) return Kitchen().m_drinkController->m_view.Get();
        if (wanted[order.Main] < 1) continue;
        // A main dish is chosen only if some tool can take it now, because ChooseNext does nothing
        // else while one is selected.
        for (const auto& tool : Kitchen().m_updatableTools)
            if (tool->CanCook(order.Main))
                return (*std::ranges::find(Kitchen().m_mainDishes, order.Main, &MainDishController::GetId))
                    ->m_view.Get();
    }
    return nullptr;
}

}  // namespace

InteractableView* StandInCook::ChooseNext() const {
    const Guests waiting = WhoWaits();
    // The order of these checks matters: full hands come first, then a selected main dish, empty
    // toppings, dishes on the tools, and new orders last.
    if (!DesafioCocina::m_cookedOrder.areHandsFree()) return Serve(DesafioCocina::m_cookedOrder, waiting);
    if (DesafioCocina::m_mainSelected >= 0) {
        for (const auto& tool : Kitchen().m_updatableTools)
            if (tool->CanCook(DesafioCocina::m_mainSelected)) return tool->m_view.Get();
        // Not an error: Work waits and asks again until a tool can take the dish.
        return nullptr;
    }
    for (const auto& topping : Kitchen().m_updatableToppings)
        if (topping->IsEmpty() && topping->m_controllerState == ToppingController::ToppingState::IDDLE)
            return topping->m_view.Get();
    for (const auto& tool : Kitchen().m_updatableTools) {
        const bool isWanted = std::ranges::any_of(waiting, [&](const ClientController* guest) {
            return OrderOf(*guest).Main == tool->RetrieveMainCooking();
        });
        // A dish that no waiting guest ordered stays on its tool until it is overcooked, and is
        // then fetched to free the tool.
        if (tool->RetrieveMainCooking() >= 0 && (isWanted || tool->isOvercooked())) return tool->m_view.Get();
    }
    return CookFor(waiting);
}

// ---- Moving the pointer and clicking

static PadButton Towards(vec2 way) {
    // Screen y grows downwards: (30, -80) is mostly vertical and negative, so it gives Up.
    if (std::abs(way.x) > std::abs(way.y)) return way.x > 0 ? PadButton::Right : PadButton::Left;
    return way.y > 0 ? PadButton::Down : PadButton::Up;
}

// With a gamepad, first jumps from thing to thing, then moves the cursor with the stick.
Routine StandInCook::PointAt(Ref<const InteractableView> piece) {
    constexpr float near = 12, slowsWithin = 160, gentlest = .3f;  // pixels; part of a whole push
    constexpr double patience = 3;                                 // seconds
    const double end = Time::Now() + patience;
    int jumps = 6;
    // Also gives up when the piece or camera is gone or three seconds are over; isThere_ is then
    // still false.
    for (isThere_ = false; !isThere_ && piece && Time::Now() < end && Camera::Main(); co_await NextFrame()) {
        const vec2 spot = piece->GetPointOnScreen(*Camera::Main()), way = spot - MousePick::CursorPosition();
        const float distance = glm::length(way);
        // Measured before the pointer moves, so a mouse move is confirmed in a later frame.
        isThere_ = distance < near;
        if (*inHand == Device::Mouse) {
            Input::FeedPointer(spot);
        } else if (!isThere_ && jumps-- > 0) {
            Input::FeedPadButton(Towards(way), true);
            co_await Seconds(.05f);
            Input::FeedPadButton(Towards(way), false);
        } else {
            // 80 pixels away gives half a push; below 48 it stays at .3, so the cursor doesn't
            // creep.
            const float push = isThere_ ? 0 : glm::clamp(distance / slowsWithin, gentlest, 1.f);
            Input::FeedPadAxis(PadAxis::LeftX, way.x / std::max(distance, 1.f) * push);
            Input::FeedPadAxis(PadAxis::LeftY, -way.y / std::max(distance, 1.f) * push);
        }
    }
    // The loop can end in mid-push, so the stick is centred here.
    Input::FeedPadAxis(PadAxis::LeftX, 0);
    Input::FeedPadAxis(PadAxis::LeftY, 0);
}

Routine StandInCook::Click(Ref<InteractableView> piece) {
    co_await PointAt(piece);
    if (!isThere_) co_return;
    Press(true);
    co_await Seconds(.06f);
    Press(false);
    // Lets a frame pass after the release before the next choice.
    co_await NextFrame();
}

Routine StandInCook::PourDrink() {
    co_await PointAt(*Kitchen().m_drinkController->m_view);
    if (!isThere_) co_return;
    Press(true);
    // The button stays down until the drink is in hand. The end of the night ends the wait, too,
    // or the button would never be released.
    co_await Until([] { return !IsCooking() || DesafioCocina::m_cookedOrder.Drink; });
    Press(false);
    co_await NextFrame();
}
