// Finished work is never lost by a single click: the question names what would be gone.
#pragma once
#include <functional>
#include <string>
#include <string_view>

class UIGenericScreen;

void AskToThrowAway(UIGenericScreen& screen, std::string_view question, const std::string& name,
                    std::function<void()> throwAway);
