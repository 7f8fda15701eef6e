// All stars of the town, and how close the player is to each.
#pragma once
#include <cstdint>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class DropDown;
class VirtualList;
}  // namespace platform

class UIFriendsScreen : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

    platform::Ref<platform::VirtualList> content;
    platform::Ref<platform::DropDown> popuplist_friend_channel, popuplist_friend_relation;

private:
    bool IsWanted(std::int64_t vidstar) const;

    std::vector<std::int64_t> ranking_;
};
