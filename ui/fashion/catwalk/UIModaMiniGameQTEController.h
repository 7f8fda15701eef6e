// The base of other things to press within a time. No show has one yet.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

enum class EQTEResult : int;

class UIModaMiniGameQTEController : public platform::Component {
public:
    ENUM_IN_CLASS(QTESize, int, small, medium, large)
    using GetQTEResultCallback = std::function<void(EQTEResult)>;
    void StartQTE(QTESize size, const std::string& button, GetQTEResultCallback callback);
    void Update() override;

    float startDelayTime = 0;  // seconds

protected:
    virtual void Setup(QTESize size, const std::string& button) = 0;
    virtual EQTEResult UpdateTime(float percentTime) = 0;

private:
    GetQTEResultCallback qte_callback;
    bool started = false;
    double startTime = 0;
    float totalTime = 3;
};
