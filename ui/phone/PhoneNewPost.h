// A post that came ready, with its picture: a selfie, or the promotion of a video. One sends it or throws it
// away.
#pragma once
#include <optional>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelScreens.h"

namespace platform {
class Button;
class Image;
class Label;
class Portrait;
}  // namespace platform

class PhoneNewPost : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    void PrepareNewMessage(const PreparedPost& post);
    bool hasPreparedMessage() const { return post_.has_value(); }
    bool HasSelfie() const { return post_ && post_->is_selfie; }
    void ButtonSendNewMessageWall();
    void ButtonCancelMessageWall();
    void resetScreen() { post_.reset(); }

    // ---- Set by its template.
    platform::Ref<platform::Portrait> newWallAvatar;
    platform::Ref<platform::Label> authorName, newWallText;
    platform::Ref<platform::Image> newWallimage;
    platform::Ref<platform::Button> sendButton, cancelButton;
    platform::Ref<platform::SceneObject> noMoneyText, videoEndedText;

private:
    std::optional<PreparedPost> post_;
};
