// The team, as a list of faces.
#pragma once
#include "platform/scene/Component.h"
#include "ui/info/profile/UIMyInfoMenuVidstarItem.h"

class UIMyInfoScreen;
class VidstarController;

class UIMyInfoMenuVidstar : public platform::Component {
public:
    void Add(VidstarController& vidstar, UIMyInfoMenuVidstarItem::Delegate_OnPointerEnter callback, bool odd,
             UIMyInfoScreen& screen, bool hire);
    UIMyInfoMenuVidstarItem* GetItem();
    void Open();
    void Close();
    void ToggleOpenClose();
    void Empty();
    void SetActiveLastAdded(int id);
};
