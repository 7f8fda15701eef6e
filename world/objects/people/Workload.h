// What somebody is busy with just now: it decides what their menu offers.
#pragma once
#include <memory>

class PlayerStateManager;
class VideoMaker;

struct Workload {
    explicit Workload(const PlayerStateManager& character);

    std::shared_ptr<VideoMaker> video;  // that they work on
    bool cannotCreate = false;          // another one
    bool isPendingToPublish = false, isDiscardable = false;
    bool isFree = false;         // for the player's wishes
    bool isVideoBusy = false;    // their video, or the player's, is in the way of more work
    bool isBeingTaught = false;  // the tutorial wants one certain option
    bool isLeaving = false;
};
