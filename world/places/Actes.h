// The launch party: a new game, console or phone is presented to a seated hall. The red carpet follows.
#pragma once
#include <string>
#include <utility>
#include <vector>

#include "world/places/PlaceEvent.h"

namespace DAO {
struct Gaming_game;
struct Gaming_platform;
struct Technology_item;
}  // namespace DAO
namespace platform {
class Animator;
}
class Extras;
class TActionObject;

class Actes : public PlaceEvent {
public:
    using Spot = platform::Ref<TActionObject>;

    // What is presented next: its id, or -1.
    static inline int indexGameToPresentInGames = -1, consoleToPresent = -1, idTechToPresent = -1;

    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;
    void GoToEmptySeat(Character character);
    void BeginShow();
    platform::Routine cStartSequenceConsole();
    platform::Routine cStartSequenceGame();
    platform::Routine cStartSequenceMobile();

    Node trItem, trItemDos, trItemDosGame;  // stands for it
    std::vector<Spot> trActesExtras, trSeats;
    Spot trSpeech;
    platform::Ref<platform::Animator> stage;  // lifts the cloth at the trigger "reveal"
    platform::Ref<Extras> audience;

    Character fmPresentador;
    const DAO::Gaming_game* gameToPresent = nullptr;
    const DAO::Gaming_platform* platformToPresent = nullptr;
    const DAO::Technology_item* techToPresent = nullptr;

protected:
    std::string_view NextScene() const override { return "Photocall Eventos"; }

private:
    using Tags = std::vector<std::pair<std::string, std::string>>;
    void ShowProduct();
    platform::Routine cSeatAudience();
    platform::Routine cSeatLatecomers();
    platform::Routine cSay(std::string key, Tags tags, float seconds = 3);
    platform::Routine cApplause(float seconds);
    platform::Routine cPresent();
    platform::Routine cApologize();
    std::string InOtherWords(std::string_view key) const;
    std::string_view Voice() const;

    std::size_t seatsGiven_ = 0;
};
