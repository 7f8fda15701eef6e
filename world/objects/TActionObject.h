// A thing that answers a click with a round menu. What is chosen becomes an order for the player's Vidstar,
// or opens a screen.
#pragma once
#include <string>

#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

class TActionObject : public TObject, public IInteractable {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void NotClickedObject() override;
    virtual bool CheckOutline() const;         // whether it may light up under the pointer
    virtual void OnActionClicked(int action);  // chosen in its menu; -1: the menu was closed

    Node trStart;           // where one stands to use it
    Node goCameraWhenUsed;  // shown meanwhile
    std::string literalName;
    bool canDoClick = true;
};
