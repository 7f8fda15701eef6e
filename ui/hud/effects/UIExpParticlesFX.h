// Little icons that carry gains to the part of the HUD that counts them. What a gain brings comes with its
// callback, when it has arrived; if all icons are on their way, at once.
#pragma once
#include <deque>
#include <functional>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Tween.h"
#include "platform/scene/Component.h"
#include "ui/hud/effects/TextUpFx.h"

namespace platform {
class SceneObject;
}  // namespace platform
class ParticleFX;

class UIExpParticlesFX : public platform::Component {
public:
    using Done = std::function<void()>;
    using Thing = platform::Ref<platform::SceneObject>;

    // From something of the HUD. `justup`: it only rises.
    void Add(Thing origin, Thing destination, FXType type, Done callback, bool justup);
    // From a place in the world.
    void Add(FXType type, platform::vec3 from, Thing destination, Done callback, bool down, bool justup,
             std::string_view text);
    void AddTextFX(FXType type, platform::vec3 from, Thing destination, Done callback,
                   bool willBallgoToNumbers, std::string_view text);
    void AddTextUpFX(TextUpFx fx);  // one after the other, over the player's head
    void LandAll();                 // at once

    // ---- Set by its template. Seconds.
    platform::Ref<platform::SceneObject> desti;  // where those go that have no destination
    float TimeTotalUp = 2, TimeFirstUp = .4f, TimeSecondDown = .5f, TimeThirdDestination = .5f;
    float timeBetweenFXs = 1;

    void Start() override;
    void Update() override;

private:
    enum class Way { Fly, Rise, RiseAndFly };
    struct Flight {
        FXType type;
        platform::vec2 from;
        Thing destination;
        Done done;
        std::string text;
        Way way;
        bool isFromHouse = true;
    };
    void Launch(Flight flight);
    void Move(platform::Ref<ParticleFX> particle, platform::vec2 to, float seconds, platform::Ease ease,
              Done next);
    void FlyTo(platform::Ref<ParticleFX> particle, const Thing& destination);
    void ShowNextText();

    std::vector<platform::Ref<ParticleFX>> instances_;
    std::deque<TextUpFx> texts_;
};
