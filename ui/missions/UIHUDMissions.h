// What the player pursues now, as a column of boxes on the HUD. There are some boxes of each kind; what is
// more than those doesn't show.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "ui/missions/BoxType.h"

namespace platform {
class Widget;
}
class UIHUDMissionsBox;
struct EventMissionComplete;
struct EventMissionRefresh;
struct EventNarrativaObjectivesRefresh;
struct EventStoryEnded;

class UIHUDMissions : public platform::Component {
public:
    using BoxType = ::BoxType;
    struct AnimationTimes {  // seconds
        float entryNew = 2, exitCompleteOK = 5, extiFail = 2, exitNormal = 2;
    };

    void Init();
    void Show();
    void Hide();
    void EvaluateVisibility();
    platform::Routine HideNetworkBox(platform::Ref<UIHUDMissionsBox> box);

    void RefreshNetwork();
    void OnRefreshStory();
    void OnStoryEnded(const EventStoryEnded& message);
    void OnRefreshMissions(const EventMissionRefresh& message);
    void OnCompleteMissions(const EventMissionComplete& message);
    void OnRefreshNarrativa(const EventNarrativaObjectivesRefresh& message);

    std::vector<platform::Ref<UIHUDMissionsBox>> missionBoxes;
    AnimationTimes animationtimes;

    // ---- Set by its template.
    platform::Ref<platform::Widget> column;
    std::vector<BoxType> kinds;  // of the boxes, from above

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    std::vector<UIHUDMissionsBox*> BoxesOf(BoxType type) const;

    bool initialized_ = false;
    std::vector<platform::Subscription> heard_;
};
