// The pinboard with missions and events.
#pragma once
#include "world/objects/TActionObject.h"

class TChangeDecoration : public TActionObject {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;

    Node trDestiny;
};
