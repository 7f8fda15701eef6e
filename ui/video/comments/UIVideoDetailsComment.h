// A comment whose writer's profile can be opened.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UIGenericScreen;
class VidstarController;

class UIVideoDetailsComment : public platform::Component {
public:
    void verPerfil();

    platform::Ref<VidstarController> vidstar;
    platform::Ref<UIGenericScreen> parentScreen;
};
