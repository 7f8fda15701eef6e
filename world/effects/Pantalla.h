// A screen that can be switched on.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class EmissionCustomizer;

class Pantalla : public platform::Component {
public:
    ENUM_IN_CLASS(EType, int, OLD_TV)

    void Start() override;
    void OpenTV();
    void CloseTV();
    bool isOn() const;

    EType pantallaType = EType::OLD_TV;
    platform::Ref<EmissionCustomizer> ec;
};
