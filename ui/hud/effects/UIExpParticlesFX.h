// Twenty little icons that carry gains to the part of the HUD that counts them.
#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
enum class FXType : int;
struct TextUpFx;

class UIExpParticlesFX : public platform::Component {
public:
    using Done = std::function<void()>;
    using Thing = platform::Ref<platform::SceneObject>;

    void Add(Thing origin, Thing destination, FXType type, Done callback, bool justup);
    void Add(FXType type, platform::vec3 from, Thing destination, Done callback, bool down, bool justup,
             std::string_view text);
    void AddTextFX(FXType type, platform::vec3 from, Thing destination, Done callback,
                   bool willBallgoToNumbers, std::string_view text);
    void AddTextUpFX(TextUpFx fx);

    void Start() override;
};
