// Where rings to press appear while the model walks.
#pragma once
#include "platform/scene/Component.h"

class UIModaMiniGameQTEPress;

class UIModaMiniGameQTE : public platform::Component {
public:
    UIModaMiniGameQTEPress* NewQTE();
};
