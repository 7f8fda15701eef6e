// Every screen that has a template, and how the game opens it. The tests and measurements of screens walk
// through this list, so a new screen gets them without a line, unless it needs something to show.
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "services/interface/EPopup.h"
#include "simulation/channel/ChannelType.h"

struct ScreenExample {
    EPopup kind;
    std::function<void()> open;  // in the running game
    ChannelType channel = ChannelType::Gaming;
    std::vector<std::string> settings;  // of the prepared game
    bool closesOnCancel = true;
    std::vector<std::string> pages = {};  // what a tour clicks, one after the other, to see all of it
    bool isAtHome = true;                 // it opens in the house
};

std::vector<ScreenExample> EveryScreen();

// For a screen that can't be opened with nothing; in any file of tests/ that has a header, or in
// EveryScreen.cpp:
//     static const ScreenOpens result({EPopup::CourseResults, [] { ... }});
struct ScreenOpens {
    explicit ScreenOpens(ScreenExample example);
};
