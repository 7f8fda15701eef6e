// Shows each popup with something in it, for the scene developers/popups_sheet: its buttons name them.
#pragma once
#include <string_view>

#include "platform/scene/Component.h"

class PopupsSheet : public platform::Component {
public:
    void Start() override;

private:
    static void Show(std::string_view popup);
};
