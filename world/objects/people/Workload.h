// What somebody is busy with just now: it decides what their menu offers.
#pragma once
#include <memory>

#include "services/interface/Refusal.h"

class PlayerStateManager;
class VideoMaker;

struct Workload {
    explicit Workload(const PlayerStateManager& character);

    std::shared_ptr<VideoMaker> video;  // that they work on
    bool cannotCreate = false;          // another one
    bool isPendingToPublish = false, isDiscardable = false;
    bool isFree = false;  // for the player's wishes
    Refusal whyNotFree;
    Refusal whyNotMeet;          // to talk, or for a hug
    Refusal whyNotWork;          // nor is another video of theirs, or the player's, in the way
    bool isBeingTaught = false;  // the tutorial wants one certain option
    bool isLeaving = false;
};
