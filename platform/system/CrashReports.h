// What is left of a game that crashed: a text with the reason, the version and the functions it was in.
// The latest ones stay in the data folder, so that the next start can show or send them.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Files.h"

namespace platform::CrashReports {

void Watch();  // from now on a crash is written down; called by the main loop

std::vector<Path> All();  // the oldest first
std::string Last();       // its text; empty if there is none

}  // namespace platform::CrashReports
