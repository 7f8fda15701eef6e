// A drop-down list of which several entries can be ticked.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class DropDown;
}  // namespace platform

struct UIPopupItemData {
    std::string displayText;
    int indexer = 0;
};
struct UIPopupItem {
    std::string label;
    int index = 0;
    bool isOn = false;
};
class UIPopupList : public platform::Component {
public:
    platform::Ref<platform::DropDown> list;
    std::string default_text;               // the key of the text while nothing is ticked
    platform::Event<int> eventClickedItem;  // with the index of the entry

    void SetData(std::vector<UIPopupItemData> newData);
    const std::vector<UIPopupItem>& GetItems() const { return items; }
    void OpenPopup();
    void Awake() override;

private:
    void ItemClicked(int place);
    std::vector<UIPopupItem> items;
};
