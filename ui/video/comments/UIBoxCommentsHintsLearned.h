// What a comment has just taught, built up like a sum: this and that are so good together.
#pragma once
#include <deque>

#include "platform/scene/Component.h"
#include "ui/video/comments/CommentLessons.h"

namespace platform {
class Icon;
class Widget;
}  // namespace platform

class UIBoxCommentsHintsLearned : public platform::Component {
public:
    void ShowHint(LearnedHint hint);  // after the earlier ones; ignored if it is one of them
    void HideHint();
    void OnDisable() override;

    // ---- Set by its template.
    platform::Ref<platform::Widget> hintSubject, hintSubject2;  // with an Icon, an Image and a Label
    platform::Ref<platform::Icon> hintResult;
    platform::Ref<platform::Widget> plusGo, equalGo, hintResultBox, hintCalidad;

private:
    void Draw(const LearnedHint& hint);
    platform::Routine BuildUp();

    std::deque<LearnedHint> hints_;  // the first one is on the screen
};
