// The frame for a list of party guests. Parties are planned in the phone's agenda, so nothing opens it.
#pragma once
#include <string>

#include "ui/framework/UIWindowScreen.h"

class UIGenericItemBox;

class UIPartyScreen : public UIWindowScreen {
public:
    UIGenericItemBox& GetBoxItem();  // one more in the list

    std::string origianlBoxItem;  // a template
    platform::Ref<platform::SceneObject> trContent;
};
