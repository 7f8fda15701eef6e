// Who shall come to the party at home? Closing the list opens the door, too.
#pragma once
#include <cstdint>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
class Tag;
class VirtualList;
}  // namespace platform
struct PartyGuests;

class UIPartyScreen : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void Out(delegate_OutFinished callback) override;
    void OnButtonGoClicked();
    void Choose(std::int64_t vidstar);  // or no longer

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> trContent;
    platform::Ref<platform::Button> goButtonGo;
    platform::Ref<platform::Tag> textLimit;
    platform::Ref<platform::Label> goYoucant;  // says that the house has only so many places

private:
    void ShowCount();
    bool IsFull() const;

    std::vector<std::int64_t> chosen_;
    std::size_t maxFriends = 0;
};
