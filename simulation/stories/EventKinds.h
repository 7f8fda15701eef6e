// Each kind of event: where it takes place, and how the calendar shows it.
#pragma once
#include <string_view>

#include "simulation/stories/EventDAO.h"

enum class LogroID : int;

struct EventKind {
    EventDAO::EType type;
    std::string_view scene;  // in assets/scenes; empty: at home
    std::string_view picture,
        icon;  // icon_64_event_… in assets/GUI2.0/IconsEvents; a word of assets/ui/emoji.txt
    std::string_view mission = {};  // the goal that counts it
    LogroID achievement{};          // for whoever goes there
    bool beginsIdle = false;        // the star does nothing yet when it arrives

    static const EventKind& Of(EventDAO::EType type);
};
