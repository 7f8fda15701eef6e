// The small task that somebody sets before they sell something at an event: dance with two people, reach a
// score … It counts until it is done.
#pragma once
#include <string>
#include <vector>

#include "characters/machine/ETalkSubject.h"
#include "platform/core/Enum.h"
#include "platform/core/Event.h"

class EventMiniGameController {
public:
    ENUM_IN_CLASS(MinigameType, int, DanceWith, TalkWith, RelationChanges, AquireFriendStateWith, AskDateWith,
                  GetMobileNumWith, PlayeMinigame)

    void SetupMinigame(MinigameType type, int num);
    void GenerateRandom();
    void InteractedWith(int vidstarId);  // counts everybody once
    void AddProgress(int score);
    void AddProgressOne();
    bool IsComplete() const;
    bool IsActive() const { return isActive; }
    std::string GetMiniMisisonName() const;

    int id = 0;
    int numberComplete = 0;  // how many, or which score
    MinigameType type{};
    int currentNum = 0;
    bool isActive = false;
    ETalkSubject subject = ETalkSubject::None;  // the talk in which it was set
    std::vector<int> interactedWith;            // ids of Vidstars

private:
    platform::Subscription heard_, started_;
};
