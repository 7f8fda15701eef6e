// One comment, typed out letter by letter or shown at once.
#pragma once
#include <string>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "simulation/channel/CommentHintType.h"

namespace DAO {
struct Video;
struct Video_comment;
}  // namespace DAO
class VidstarController;

class UICommentBox : public platform::Component {
public:
    using CommentHintType = ::CommentHintType;

    void Init(const DAO::Video_comment& videoComment, const DAO::Video& video);
    void showInfoInstant();
    void StartTextAnimation();
    void EndTextAnimation();

    DAO::Link<const DAO::Video_comment> videoComment;
    platform::Ref<VidstarController> vidstar;
    std::string commentText, nameString;
    bool isGood = false, isInterest = false;
    float CommentGrowTime = 1;  // seconds that the typing takes
};
