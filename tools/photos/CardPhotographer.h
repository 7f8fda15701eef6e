// Takes the picture of every action card, somebody acting it out, and writes it into assets/Cards/.
// Run it whenever a card, a reaction or one of their things has changed:      art/photos.sh card
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Camera;
class SceneObject;
}  // namespace platform
class PlayerCustomizer;
struct CardAct;

class CardPhotographer : public platform::Component {
public:
    platform::Ref<platform::Camera> camera;
    std::vector<platform::Ref<platform::SceneObject>> cast;  // they take turns
    platform::Ref<platform::SceneObject> propSpot, done;     // the second is shown after the last picture

    void Start() override;

private:
    platform::Routine PhotographAll();
    platform::Routine Photograph(std::int64_t card, platform::Tone backing, std::string picture);
};
