// A word that jumps up, stays for so many seconds, and fades.
#pragma once
#include <string>

namespace platform {
class Label;
}

void PopUpWord(platform::Label& label, std::string text, float seconds);
