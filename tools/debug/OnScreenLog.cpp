/*
 * Keeps the latest messages in a static queue, so Add works without any component in the scene,
 * and echoes them to standard output. Update draws the queue and the frame rate anew in each
 * frame.
 */
#include "tools/debug/OnScreenLog.h"

#include <algorithm>
#include <iostream>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Immediate.h"
#include "platform/ui/Interface.h"

using namespace platform;

COMPONENT(OnScreenLog)

int OnScreenLog::msgCount = 0;
std::deque<std::string> OnScreenLog::log;

void OnScreenLog::Add(std::string_view msg) {
    std::string line(msg);
    // An entry gets the height of one line when drawn, so breaks become spaces.
    std::ranges::replace_if(line, [](char c) { return c == '\r' || c == '\n'; }, ' ');
    std::cout << "[APP] " << line << std::endl;
    log.push_back(std::move(line));
    // The 17th message makes the count 17, above 16, so the oldest goes and 16 stay.
    if (++msgCount > maxLines) log.pop_front();
}

void OnScreenLog::Update() {
    frames_.Count(Time::Delta());
    constexpr float lineHeight = fontSize * 1.3f;
    static const Immediate::Skin skin{.fontSize = fontSize, .text = Style::red, .wraps = false};
    const vec2 size = Interface::GetSize();
    float y = size.y * .1f;
    for (const std::string& line : log) {
        Immediate::Label({size.x * .1f, y, size.x, lineHeight}, line, skin);
        y += lineHeight;
    }
    Immediate::Label({size.x - 300, size.y - 100, 300, lineHeight}, Join("FPS Avarage: ", frames_.average),
                     skin);
}
