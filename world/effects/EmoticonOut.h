// Passes an animation's "in" and "out" on to the emoticon below it.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class EmoticonOut : public platform::Component {
public:
    void emoticonDentro();
    void emoticonFuera();

    platform::Ref<platform::Animator> anim;

private:
    void Raise(std::string_view flag);
};
