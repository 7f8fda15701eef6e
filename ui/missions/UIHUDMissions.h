// What the player pursues now, as a column of boxes on the HUD. There are some boxes of each kind; what is
// more than those waits for a free one. The first two are shown whole, and what ends with the week; the
// others as chips below them.
#pragma once
#include <cstdint>
#include <functional>
#include <vector>

#include "platform/scene/Component.h"
#include "ui/missions/BoxType.h"

namespace platform {
class Widget;
}
class UIHUDMissionsBox;
struct BoxMissionData;
struct EventMissionComplete;

class UIHUDMissions : public platform::Component {
public:
    using BoxType = ::BoxType;
    struct AnimationTimes {  // seconds
        float exitCompleteOK = 5, extiFail = 2, exitNormal = .3f;
    };

    void Init();
    void Show();
    void Hide();
    void EvaluateVisibility();

    std::vector<platform::Ref<UIHUDMissionsBox>> missionBoxes;
    AnimationTimes animationtimes;

    // ---- Set by its template.
    platform::Ref<platform::Widget> column, back;  // the panel behind them
    std::vector<BoxType> kinds;                    // of the boxes, from above

    void Awake() override;
    void OnEnable() override;
    void Update() override;

private:
    using Box = platform::Ref<UIHUDMissionsBox>;
    enum class Exit { Success, Fail, Normal };

    bool IsLive() const;
    void Refresh(BoxType type);
    void Sync(BoxType type, const std::function<Exit(const UIHUDMissionsBox&)>& exitOf = {});
    void KeepOrder(BoxType type, const std::vector<BoxMissionData>& all);
    void Retire(UIHUDMissionsBox& box, Exit exit);
    void FreeLater(UIHUDMissionsBox& box, float seconds);
    void Free(UIHUDMissionsBox& box);
    void OnStoryEnded(std::int64_t storyID);
    void OnRefreshStory();
    void OnRefreshMissions();
    void OnCompleteMissions(const EventMissionComplete& message);
    void OnRefreshNarrativa(bool assist);
    void DoChangeLifeObjective(UIHUDMissionsBox& box);
    std::uint32_t FindChips(bool isWeekWhole) const;
    void Arrange();

    bool initialized_ = false;
    double refreshed_ = 0;
};
