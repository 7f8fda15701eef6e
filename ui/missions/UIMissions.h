// The journal of everything that the player pursues and has reached.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"
#include "ui/missions/BoxMissionData.h"

namespace platform {
class Tabs;
}
class UIMissionDetails;
class UIMissionsBox;

// Opens it on that entry.
struct JournalEntry {
    static constexpr EPopup screen = EPopup::MissionPopup;
    BoxMissionData entry;
};

class UIMissions : public UIWindowScreen {
public:
    void FillData() override;
    void OnButtonClose() override;

    // ---- Set by its template.
    platform::Ref<platform::Tabs> tabs;
    platform::Ref<platform::SceneObject> list, entered, emptyGo;
    platform::Ref<UIMissionDetails> details;
    platform::Ref<platform::Button> collaboratorButton;

    void Awake() override;
    void In(delegate_InFinished callback) override;

private:
    struct Row {
        BoxMissionData data;
        platform::Ref<UIMissionsBox> box;
    };
    void ShowTab(int tab, const BoxMissionData& wanted = {});
    void selectMission(std::size_t index);
    Story* AssignableStory() const;  // the selected one, if the team could take it over
    void OnAddRemoveColab();

    std::vector<Row> rows_;
    std::size_t selected_ = 0;
};
