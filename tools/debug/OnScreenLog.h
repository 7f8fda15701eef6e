// The last lines that anybody wrote for developers, over the game.
//     OnScreenLog::Add("no game to continue");
#pragma once
#include <deque>
#include <string>
#include <string_view>

#include "platform/scene/Component.h"
#include "tools/debug/FrameRate.h"

class OnScreenLog : public platform::Component {
public:
    static void Add(std::string_view msg);

    static constexpr int maxLines = 16, fontSize = 24;
    static int msgCount;  // since the program began
    static std::deque<std::string> log;

    void Update() override;

private:
    FrameRate frames_;
};
