// The floor one walks on. A click on it closes menus; the camera sends the player's Vidstar there.
#pragma once
#include "world/objects/TActionObject.h"

class TFloor : public TActionObject {
public:
    void Start() override;

    platform::Ref<platform::Collider> myCollider;

protected:
    bool HasOutline() const override { return false; }
};
