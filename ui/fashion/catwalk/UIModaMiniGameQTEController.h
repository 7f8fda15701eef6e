// The base of things to press within a time.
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
    void StartQTE(QTESize size, std::string button, GetQTEResultCallback callback);
    virtual void Setup(QTESize size, const std::string& button) = 0;
    virtual EQTEResult UpdateTime(float percentTime) = 0;
};
