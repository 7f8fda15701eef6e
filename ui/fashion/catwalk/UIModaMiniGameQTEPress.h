// A ring to press while it is in the zone. Only the first press counts.
#pragma once
#include <functional>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

enum class EQTEResult : int;
class ShrinkingRing;
namespace platform {
class KeyHint;
}

class UIModaMiniGameQTEPress : public platform::Component {
public:
    using GetQTEResultCallback = std::function<void(EQTEResult)>;

    // Widths in design pixels; `button`: 0 confirms, 1 cancels; `totalTime`: seconds until the ring is gone.
    void StartQTE(float circleSize, float safeInnerSize, float safeOuterSize, int button, float totalTime,
                  GetQTEResultCallback callback);
    void OnEnable() override;

    platform::Ref<ShrinkingRing> circle;
    platform::Ref<platform::KeyHint> button;
    Node goodGo, badGo, mouse;

private:
    platform::Routine Run();
    EQTEResult UpdateTime(float percentTime);
    void ShowButton();
    void Finish(EQTEResult result);

    float b = 270, radio_pequeno = 100, radio_grande = 0, totalTime = 3;
    float last_tam = 1000;  // width of the ring that the player saw last
    int numButton = 0;
    bool okPress = false, cancelPress = false;
    GetQTEResultCallback qte_callback;
};
