// The base of boxes that open on a shelf.
#pragma once
#include "platform/scene/Component.h"

class UICollectionGenericBox : public platform::Component {
public:
    virtual void HideDownBox() = 0;
    virtual void ShowDownBox() = 0;
    virtual void CloseBox() = 0;
};
