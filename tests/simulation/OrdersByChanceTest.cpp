// A player who gives the star orders at random, and takes some of them back. Each order that isn't taken back
// must begin, unless the other person has left or a message says why it can't be done.
//     GAMES=100 build/unit-tests -tc='*at random*'   plays more games than usual, each with a seed of its own
#include <doctest/doctest.h>

#include "characters/people/behaviours/AI_Talk.h"
#include "platform/core/Random.h"
#include "platform/space/Collider.h"
#include "tests/simulation/LifeByChance.h"
#include "tests/world/GoingOut.h"
#include "world/objects/TActionObject.h"

using namespace platform;
using enum EPlayerStates;

namespace {

class RandomPlayer {
public:
    RandomPlayer(LivingHouse& house, int seed)
        : house_(house), star_(house.player()), chance_(std::uint64_t(seed)) {}

    void Play(int acts) {
        for (int act = 0; act < acts; ++act) {
            for (float left = chance_.Range(.1f, 3.f); left > 0; left -= LivingHouse::step) Frame();
            Ui::HideAllPopups();
            Ui::HideAllScreens();
            house_.engine().vidstar->SetMaxStats();
            chance_.Value() < .3f ? TakeBackOrder() : GiveOrder();
        }
    }

private:
    using Order = PlayerStateManager::Order;
    static constexpr float longestIdle = 35;  // seconds

    void Frame() {
        house_.Frame();
        const EPlayerStates state = star_.currentStateEnum;
        const bool isFree = state == PS_Idle || state == PS_Walk;
        for (const Order& order : std::exchange(waiting_, star_.actionQueue))
            if (std::ranges::count(star_.actionQueue, order) == 0 && order != begun_ && !MayVanish(*order))
                FAIL_CHECK(NameOf(order->order), " has vanished:", acts_);
        if (!isFree && star_.currentOrderQueue) begun_ = star_.currentOrderQueue;
        const bool idles = state == PS_Idle && star_.HasOrders() && !house_.engine().game_paused;
        secondsIdle_ = idles ? secondsIdle_ + LivingHouse::step : 0;
        if (secondsIdle_ > longestIdle) FAIL(NameOf(star_.currentOrder), " never begins:", acts_);
    }

    // The other one has left, or comes to the star to speak, or a message says why it can't be done.
    static bool MayVanish(const OrderQueue& order) {
        const auto& other = order.targetPlayer;
        return order.order == EOrderActions::OA_WalkTo || Ui::IsTherePopupOrQueue() || !other ||
               !other->IsActive() || other->currentAction == EPlayerActions::PA_ExitHouse ||
               dynamic_cast<AI_Talk*>(other->currentAI.Get());
    }

    void TakeBackOrder() {
        if (star_.actionQueue.empty()) return;
        const Order order = star_.actionQueue[chance_.Index(star_.actionQueue.size())];
        acts_ += Join("\n  takes back ", NameOf(order->order));
        std::erase(waiting_, order);
        const bool isCurrent = star_.currentOrderQueue == order;
        star_.GiveUpAction(order->id);
        if (isCurrent && star_.currentStateEnum != PS_EnterHouse) star_.ChangeState(PS_None);
    }

    void GiveOrder() {
        std::vector<TActionObject*> things;
        for (const Ref<TObject>& one : Game::instance->tObjects) {
            auto* const thing = dynamic_cast<TActionObject*>(one.Get());
            const auto* const shape = thing ? thing->GetObject().GetComponent<Collider>() : nullptr;
            if (thing && thing->IsActive() && thing->canDoClick && (!shape || shape->IsEnabled()))
                things.push_back(thing);
        }
        TActionObject& thing = *things.at(chance_.Index(things.size()));
        std::vector<MenuData> options = thing.OptionsNow();
        std::erase_if(options, [](const MenuData& one) { return !one.interactable; });
        if (options.empty()) return;
        const MenuData& option = options[chance_.Index(options.size())];
        acts_ += Join("\n  ", thing.GetObject().name, ": ", option.title);
        thing.OnActionClicked(option.id);
        waiting_ = star_.actionQueue;
    }

    LivingHouse& house_;
    PlayerStateManager& star_;
    Random chance_;
    std::vector<Order> waiting_;  // the star's orders in the last frame
    Order begun_;                 // the last one that the star has begun
    float secondsIdle_ = 0;       // with orders that could begin
    std::string acts_;            // what the player has done so far, for the report of a failure
};

}  // namespace

TEST_CASE("of orders given at random, all begin that aren't taken back: at a party at home and in town") {
    const int games = LifeByChance::Wanted("GAMES", 4);
    for (int seed = 1; seed <= games; ++seed) {
        CAPTURE(seed);
        const bool isAtHome = seed % 2 == 1;
        LivingHouse life(
            ChannelType::Gaming, std::uint64_t(seed),
            {"house=2", "level=20", "good_friends=5", "quiet=1", "day=.8", isAtHome ? "event=9" : "event=1"});
        if (isAtHome) {
            REQUIRE(life.LiveUntil([] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
            OpenTheDoor(life);
        } else {
            REQUIRE(LiveUntilScene(life, "discoteca"));
        }
        life.engine().vidstar->SetPartyRemainingTime(9);
        RandomPlayer(life, seed).Play(80);
    }
}
