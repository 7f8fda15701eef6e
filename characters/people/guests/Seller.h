// Somebody behind a counter at an event. The first talk sets a small task (EventMiniGameController); when it
// is done, the player may buy.
#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "characters/machine/ETalkSubject.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
struct Decoration_item;
struct Gaming_game;
struct Gaming_platform;
}  // namespace DAO
namespace platform {
class Picture;
}
class EventMiniGameController;
class PlayerStateManager;

class Seller : public platform::Component {
public:
    Seller();
    ~Seller() override;

    static constexpr int scoreToBeat = 1000;  // at the arcade, before games and consoles are sold

    // `subject`: BlackMarket for clothes and decoration, BlackMarketConsole, or BlackMarketGame.
    void Talk(ETalkSubject subject);
    bool HasCompletedMarketMiniMissions() const;
    // The key of the words that say that there is no room for what is sold. Empty if there is room.
    static std::string_view WhyNoRoom(ETalkSubject subject);
    bool IsTaskDone() const;  // points count from the first talk on
    PlayerStateManager& Body() const;

    int sellType = 0;  // 0 clothes or decoration, 1 a console, 2 games, 3 both
    int questNumber = 0, completedQuest = 0;
    std::shared_ptr<platform::Picture> caratulaGameForSell, photoOfCloth;
    const DAO::Decoration_item* rewardDeco = nullptr;
    const DAO::Cloth_item* rewardCloth = nullptr;
    const DAO::Gaming_platform* consoleForSell = nullptr;
    DAO::Gaming_game* gameForSell = nullptr;
    std::vector<std::unique_ptr<EventMiniGameController>> eventMinigameController;
};
