// A part of a house that is seen, and clicked, only while its floor is on show.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class TObject;
namespace platform {
class Renderer;
}

class ObjectFloor : public platform::Component {
public:
    void Awake() override;
    void Start() override;
    void CollectChildcomponents();  // again, whenever things were added or taken away
    void _UpdateFloorVisibility(bool force);
    void UpdateFloorVisibility() { _UpdateFloorVisibility(false); }
    void SetVisible(bool value, bool force);

    int floor = 0;
    bool disableTObject = false;
    bool visible = true;

private:
    std::vector<platform::Ref<platform::Renderer>> renderers_;
    std::vector<platform::Ref<platform::Collider>> colliders_;
    std::vector<platform::Ref<TObject>> objects_;
    platform::Ref<TObject> own_;
    bool collected_ = false;
};
