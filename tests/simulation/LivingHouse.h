// The first house with everything in it, without a picture: a new game that can live, be saved and go on.
//     LivingHouse house(ChannelType::Gaming);
//     house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
//     house.Live(.5f);
#pragma once
#include <functional>
#include <string>

#include "characters/machine/PlayerStateManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "tests/services/DataFolder.h"
#include "world/objects/FindThing.h"
#include "world/objects/TObject.h"

class LivingHouse {
public:
    static constexpr float step = 1 / 29.97f;  // seconds; no frame ends right on a full hour
    static constexpr float settling = .5f;     // seconds until everybody has heard that the house is ready

    explicit LivingHouse(ChannelType type, std::uint64_t seed = 5,
                         std::vector<std::string> settings = {});  // as "house=2", "level=12"
    ~LivingHouse();

    void Live(float days);            // of the game; counts only while its clock runs
    void LiveSeconds(float seconds);  // of the player
    void Frame(float seconds = step);
    bool Order(EOrderActions what, TObject* where);
    bool LiveUntil(const std::function<bool()>& isSo, float seconds);  // false: it never was

    std::string Save();                       // as a slot holds it
    void GoOnFrom(const std::string& saved);  // closes the house and opens it again

    Engine& engine() const { return *Game::instance->engine; }
    PlayerStateManager& player() const { return *Game::instance->player.front(); }

private:
    void Open();
    DataFolder folder_;
    std::string scene_;
};
