// A desk for one computer: where its parts go.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class TComputer;

class ObjectsLoaderComputer : public platform::Component {
public:
    void Awake() override;
    void UpdateFloorVisibility();

    int group = 0;  // from 0
    int floor = 0;
    Node objectsContainer;
    Node caseAnchor, monitorAnchor, keyboardAnchor, mouseAnchor, webcamAnchor, microAnchor, headsetsAnchor;
    Node ghostAnchor;  // the outline of one that can be bought
    platform::Ref<TComputer> mycomputer;
};
