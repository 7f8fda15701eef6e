// The board of the channel's video network: its invitations to events, and its requests for videos.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Story;
}
namespace platform {
class Label;
class Tabs;
}  // namespace platform
class UIMissionDetails;
class UIMissionsBox;

class UIEncargos : public UIWindowScreen {
public:
    struct OnCommissions {  // opens it on that tab
        static constexpr EPopup screen = EPopup::EncargosNetwork;
    };

    void FillData() override;
    void OnOk();
    void AssignStory();

    // ---- Set by its template.
    platform::Ref<platform::Tabs> tabs;
    platform::Ref<platform::SceneObject> list, pinned, emptyPanel, messageEncargoNOAssign;
    platform::Ref<platform::Label> emptyText;
    platform::Ref<UIMissionDetails> details;
    platform::Ref<platform::Button> Okbutton, assignButton;

    void Awake() override;
    void In(delegate_InFinished callback) override;

private:
    struct Row {
        DAO::Story* offer;
        platform::Ref<UIMissionsBox> box;
    };
    void ShowTab(int tab);
    void SelectEncargo(DAO::Story* offer);

    std::vector<Row> rows_;
    DAO::Story* selectedStory = nullptr;
};
