// A post that came ready, with its picture: a selfie, or the promotion of a video. One sends it or throws it
// away. A selfie waits for that as long as the game is played, whatever takes the phone's place.
#pragma once
#include <optional>

#include "data/OfThisGame.h"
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
    void Fill();
    bool hasPreparedMessage() const { return waiting_->has_value(); }
    bool HasSelfie() const { return hasPreparedMessage() && (*waiting_)->is_selfie; }
    void ButtonSendNewMessageWall();
    void ButtonCancelMessageWall();
    void resetScreen() { waiting_->reset(); }

    // ---- Set by its template.
    platform::Ref<platform::Portrait> newWallAvatar;
    platform::Ref<platform::Label> authorName, newWallText;
    platform::Ref<platform::Image> newWallimage;
    platform::Ref<platform::Button> sendButton, cancelButton;
    platform::Ref<platform::SceneObject> noMoneyText, videoEndedText;

private:
    static inline DAO::OfThisGame<std::optional<PreparedPost>> waiting_;
};
