// Offers the player one message after the other, and sends the star to post the chosen one.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Icon;
class Label;
class Portrait;
}  // namespace platform
namespace DAO {
struct Socialmedia_publish_data;
}

class PhoneComposer : public platform::Component {
public:
    using Messages = std::vector<const DAO::Socialmedia_publish_data*>;
    static Messages FillPublishList();  // for this channel, level and place; those about the place first

    void Awake() override;
    void Update() override;
    void Open();
    void FillNextPublishMessage();
    void Publicar();

    // ---- Set by its template.
    platform::Ref<platform::Portrait> Photo;
    platform::Ref<platform::Label> authorName, publishText, happyText;
    platform::Ref<platform::Icon> HappyImg;
    std::vector<std::string> happyfaces;  // four, the weakest first
    platform::Ref<platform::Button> PublicshButton, OtherOptions;
    platform::Ref<platform::SceneObject> posting, waiting;  // the star writes, or is still busy

private:
    Messages publishlist, passedOver_;  // passed over: posted today, while there is something else
    std::size_t publishindex = 0;       // the next one
    const DAO::Socialmedia_publish_data* shown_ = nullptr;
};
