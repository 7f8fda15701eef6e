// An event outside is over: what others said, and whom one met.
#pragma once
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Event;
}
class UICompleteEventComment;
class UICompleteEventFriendBox;

class UICompleteEventScreen : public UIGenericScreen {
public:
    void Reset();
    UICompleteEventComment* GetBoxItem();
    void UpdateFriendBox();
    void OnButtonNextComment();
    void OnButtonPrevComment();
    void ButtonFriendNext();
    void ButtonFriendPrev();

    DAO::Link<DAO::Event> theEvent;
    int current_comment = 0, current_friend_index = 0;

    // ---- Set by its template.
    std::vector<platform::Ref<UICompleteEventFriendBox>> friendBoxes;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Start() override;
};
