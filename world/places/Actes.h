// The hall where new games, consoles and phones are presented.
#pragma once
#include <vector>

#include "world/places/PlaceEvent.h"

namespace DAO {
struct Gaming_game;
struct Gaming_platform;
struct Technology_item;
}  // namespace DAO

class Actes : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    // What is presented next: its id, or -1.
    static inline int indexGameToPresentInGames = -1, consoleToPresent = -1, idTechToPresent = -1;

    platform::Routine cSetup() override;
    void Update() override;
    void GoToEmptySeat(Character character);
    void BeginShow();
    platform::Routine cStartSequenceConsole();
    platform::Routine cStartSequenceGame();
    platform::Routine cStartSequenceMobile();

    Node trItem, trItemDos, trItemDosGame;  // stands for it
    std::vector<Node> trActesExtras, trSeats;
    Node trSpeech;
    std::vector<bool> sitPosOccupied;
    Character fmPresentador;
    DAO::Gaming_game* gameToPresent = nullptr;
    const DAO::Gaming_platform* platformToPresent = nullptr;
    const DAO::Technology_item* techToPresent = nullptr;
    bool isBlackberry = false, isIphone = false, isGalaxy = false;

private:
    bool initPostLoad_ = false;
    float lastPlayerInTime_ = 0;
};
