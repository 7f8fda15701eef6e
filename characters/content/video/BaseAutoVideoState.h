// A step of a video that gets made without the player: somebody sits at a device until the time is over.
#pragma once
#include <memory>

#include "characters/content/video/DeskSeat.h"
#include "characters/states/house/BaseHouseState.h"

class TGenericConsole;
class VideoMaker;

class BaseAutoVideoState : public BaseHouseState {
public:
    struct Work {
        EPlayerActions action;
        std::string_view trigger, working;  // how the body begins, and the tag of working
        bool edits = false;                 // afterwards the video can be published
    };
    BaseAutoVideoState(PlayerStateManager& manager, const Work& work)
        : BaseHouseState(manager), work_(work) {}

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool IsTaken() const;  // by somebody else, or by a video that renders
    void Begin();
    void FinishStep();

    const Work work_;
    platform::Ref<TGenericConsole> device_;
    std::shared_ptr<VideoMaker> video_;
    DeskSeat seat_{manager};
    bool hasBegun_ = false, usesDevice_ = false;
    float timeToPlay_ = 0;  // game days, without a video
};
