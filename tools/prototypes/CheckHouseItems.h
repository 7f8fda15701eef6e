// Which furniture and consoles of the catalogue does this house have no place for?
#pragma once
#include "platform/scene/Component.h"

class CheckHouseItems : public platform::Component {
public:
    void Start() override;
    void Update() override;

private:
    void CheckItems();
    void CheckConsoles();
};
