// One post on the social wall. A click leads to whoever wrote it.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Counter;
class Icon;
class Image;
class Label;
class Portrait;
}  // namespace platform
namespace DAO {
struct Social_network;
}

class UIMobileWallBox : public platform::Component {
public:
    void Awake() override;
    void Init(const DAO::Social_network& post, bool countsLikesUp);
    void ButtonOpenProfile();

    // ---- Set by its template.
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::Image> logo, messagePhoto;
    platform::Ref<platform::Label> userName, timeAgo, message;
    platform::Ref<platform::Icon> kindIcon;
    platform::Ref<platform::SceneObject> boxLikesDislikes;
    platform::Ref<platform::Counter> numLikes, numDislikes;

private:
    void ShowAuthor(const DAO::Social_network& post);
    void UpgradeNumber(std::int64_t likes, std::int64_t dislikes, float spinTime);

    std::int64_t postId_ = 0;
    platform::Tweens::Id counting_ = 0;
};
