// Home from an event: what it brought, what others said, and with whom one spent time.
#pragma once
#include <vector>

#include "simulation/stories/EventController.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
class Label;
class Tag;
}  // namespace platform
class UICompleteEventComment;
class UICompleteEventFriendBox;

class UICompleteEventScreen : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void UpdateFriendBox();
    void TurnComment(int step);  // 1: the next one, -1: the one before
    void TurnFriends(int step);

    int current_comment = 0, current_friend_index = 0;

    // ---- Set by its template.
    platform::Ref<platform::Label> labelNameEvent, numberComment, nobodyMet;
    platform::Ref<platform::Image> imageIcon;
    platform::Ref<platform::Tag> experience, dressCode;
    platform::Ref<platform::SceneObject> BoxComments;
    platform::Ref<UICompleteEventComment> commentBox;
    std::vector<platform::Ref<UICompleteEventFriendBox>> friendBoxes;
    platform::Ref<platform::Button> friendArrowLeft, friendArrowRight, commentsArrowLeft, commentsArrowRight;

private:
    void ShowComment();

    std::vector<EventController::Company> company_;
};
