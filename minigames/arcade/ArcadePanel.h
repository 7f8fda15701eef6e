// What lies over the playing field of every arcade game: how to play, the countdown, time, points and lives.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Button;
class Label;
class Tag;
}  // namespace platform

class ArcadePanel : public platform::Component {
public:
    using Text = platform::Ref<platform::Label>;

    platform::Event<> left;  // the player goes away

    // With zeros before it, as on a machine's own display.
    static std::string InPlaces(std::size_t places, double number, int decimals = 0);

    void ShowHelp(std::string_view titleKey, std::string_view helpKey);
    void HideHelp();
    void CountDown(float seconds);               // 0: it is over
    void ShowTime(float seconds, int decimals);  // 0 or 1
    void ShowScore(float points, std::size_t places = 1);
    void ShowLifes(int lifes);
    void ShowPlusTime(int seconds);                                     // for a moment
    void Announce(std::string_view textKey, const std::string& value);  // "[value]" in it; for two seconds

    // ---- Set by its template.
    Node goStart, goCountdown, goBanner, goTime;
    Text textTitle, textHelp, textCountdown, textBanner, textTime, textScore;
    platform::Ref<platform::Tag> textPlusTime;
    std::vector<Node> goLifes;
    platform::Ref<platform::Button> buttonBack;

    void Awake() override;
};
