// One of the team who could take over a commission, or a free place.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UIAssignEncargo;
class VidstarController;

class UIAssignEncargoCollaboratorButton : public platform::Component {
public:
    void Init(VidstarController* vidstar, UIAssignEncargo& parent);
    void OnSelectButton();
};
