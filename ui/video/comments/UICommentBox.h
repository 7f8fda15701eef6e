// One comment, typed out letter by letter or shown at once.
#pragma once
#include <functional>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Icon;
class Label;
class Panel;
class Portrait;
}  // namespace platform
namespace DAO {
struct Video;
struct Video_comment;
}  // namespace DAO
class VidstarController;

class UICommentBox : public platform::Component {
public:
    void Init(const DAO::Video_comment& videoComment, const DAO::Video& video);
    void showInfoInstant();
    void StartTextAnimation();
    void LeadToWriter(std::function<void(VidstarController& writer)> show);  // by a click on the face

    std::string commentText, nameString;
    bool isGood = false, isInterest = false;
    float CommentGrowTime = 1;  // seconds that the typing takes

    // ---- Set by its template.
    platform::Ref<platform::Panel> background;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::Button> writer;
    platform::Ref<platform::Icon> thumb;
    platform::Ref<platform::Label> comment, nameText;

private:
    platform::Ref<VidstarController> vidstar_;
    platform::Routine Type();
};
