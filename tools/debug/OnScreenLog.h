// The last lines that anybody wrote for developers, over the game.
//     OnScreenLog::Add("no game to continue");
#pragma once
#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

class OnScreenLog : public platform::Component {
public:
    static void Add(std::string_view msg);

    static int msgCount, maxLines, fontSize;
    static std::deque<std::string> log;

    void Update() override;

private:
    float timeFps = 0;
    std::vector<int> fpsAvarageList;
    int fpsAvarage = 0;
};
