// A ring that shrinks: press while it is in the zone.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

enum class EQTEResult : int;

class UIModaMiniGameQTEPress : public platform::Component {
public:
    using GetQTEResultCallback = std::function<void(EQTEResult)>;
    void StartQTE(float circleSize, float safeInnerSize, float safeOuterSize, int button, float totalTime,
                  GetQTEResultCallback callback);
    void Setup(float circleSize, float safeInnerSize, float safeOuterSize, float time, int button);
    EQTEResult UpdateTime(float percentTime);
    void GoodEffect();
    void BadEffect();
    void OkPressed();
    void cancelPressed();
};
