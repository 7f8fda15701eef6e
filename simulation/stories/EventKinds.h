// Each kind of event: where it takes place, and how the calendar shows it.
#pragma once
#include <string_view>

#include "simulation/stories/EventDAO.h"

enum class LogroID : int;

struct EventKind {
    enum Trait {
        None,
        CompanyComes = 1,  // somebody of a company that the star knows
        BeginsIdle = 2     // the star does nothing yet when it arrives
    };

    EventDAO::EType type;
    std::string_view scene;  // in assets/scenes; empty: at home
    std::string_view picture,
        icon;  // icon_64_event_… in assets/GUI2.0/IconsEvents; a word of assets/ui/emoji.txt
    std::string_view mission = {};  // the goal that counts it
    LogroID achievement{};          // for whoever goes there
    int traits = None;

    bool Has(Trait trait) const { return traits & trait; }
    static const EventKind& Of(EventDAO::EType type);
};
