// A crowd that is only there to be seen: light figures without a mind, a name or a face that moves.
//     <Object><Extras does="dance, groove" count="12" area="4 3"/></Object>      spread over the floor
//     <Object><Extras does="watch"/><Object position="0 0 0"/> ... </Object>     one on each child
// What they can do stands in assets/Animator/extra.controller. Those far from the camera are lighter still.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class Camera;
class Model;
class Random;
class SkinnedModel;
}  // namespace platform
class EveningCrowd;

class Extras : public platform::Component {
public:
    std::vector<std::string> does{"idle"};  // they take these in turn
    int count = 0;                          // besides those on its children
    platform::vec2 area{0};                 // metres along x and z
    float turning = 20;                     // degrees that one in the area may look aside
    std::string holds;                      // a model in everybody's right hand
    std::vector<platform::Colour> wears;    // colours of their tops; any, if there are none

    void Do(std::string_view state);  // all of them, one a little after the other
    void GoOn();                      // with what they did at first
    void ShowOnly(float share);       // 0 to 1: a hall that isn't full

    void Start() override;
    void LateUpdate() override;

private:
    struct Figure {
        platform::Ref<platform::Animator> animator;
        platform::Ref<platform::SkinnedModel> body;
        std::shared_ptr<platform::Model> near, far;
        std::size_t look = 0, top = 0;
    };
    void Fill();
    void Spread(platform::Random& chance);
    void FollowEvening(const EveningCrowd& evening);
    Figure Dress(const std::vector<Extras*>& crowds, platform::Random& chance) const;
    Figure Make(platform::SceneObject& place, Figure dressed, bool isSeated, platform::Random& chance) const;

    std::vector<Figure> figures_;
    platform::Ref<platform::Camera> camera_;
};
