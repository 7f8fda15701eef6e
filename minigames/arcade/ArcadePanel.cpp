/*
 * Shows what an arcade game tells the player and raises an event when the back button is clicked.
 * It keeps no time or points of its own: the game passes them in, and the panel turns them into
 * text. Passing messages hide themselves through delayed calls that are cancelled by name.
 */
#include "minigames/arcade/ArcadePanel.h"

#include <algorithm>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(ArcadePanel, goStart, goCountdown, goBanner, goTime, textTitle, textHelp, textCountdown, textBanner,
          textTime, textScore, textPlusTime, goLifes, buttonBack)

void ArcadePanel::Awake() {
    // Nothing shows until the game asks for it, whatever the template has switched on.
    for (const Node& part : {goStart, goCountdown, goBanner}) Show(part, false);
    Show(textPlusTime, false);
    ShowLifes(0);
    Listen(buttonBack->clicked, [this] { left.Raise(); });
}

void ArcadePanel::ShowHelp(std::string_view titleKey, std::string_view helpKey) {
    textTitle->text = LocaleManager::getLiteral(titleKey);
    textHelp->text = LocaleManager::getLiteral(helpKey);
    Show(goStart, true);
    goStart->NeedComponent<Widget>().Appear();
}
void ArcadePanel::HideHelp() {
    Show(goStart, false);
}

void ArcadePanel::CountDown(float seconds) {
    Show(goCountdown, seconds > 0);
    // 2.4 shows 2, and the last second shows the word for "go" instead of 0. At 0 or below the
    // text stays as it is, since its node is hidden.
    if (seconds > 0)
        textCountdown->text = seconds >= 1 ? Join(int(seconds)) : LocaleManager::getLiteral("_go_minigame");
}

std::string ArcadePanel::InPlaces(std::size_t places, double number, int decimals) {
    const std::string text = Fixed(number, decimals);
    // 7.5 with one decimal in four places becomes "07.5"; the point takes a place as well. The
    // minimum keeps the unsigned difference from wrapping round when the text is longer, which is
    // then shown in full.
    return std::string(places - std::min(places, text.size()), '0') + text;
}

void ArcadePanel::ShowTime(float seconds, int decimals) {
    // Time runs slightly below 0 in the last frame, and no minus sign may show.
    textTime->text = InPlaces(decimals > 0 ? 4 : 2, std::max(seconds, 0.f), decimals);
}
void ArcadePanel::ShowScore(float points, std::size_t places) {
    textScore->text = InPlaces(places, points);
}
void ArcadePanel::ShowLifes(int lifes) {
    // More lives than there are nodes just show all of them.
    for (int i = 0; i < int(goLifes.size()); ++i) Show(goLifes[std::size_t(i)], i < lifes);
}

void ArcadePanel::ShowPlusTime(int seconds) {
    textPlusTime->text = Join("+", seconds);
    Show(textPlusTime, true);
    // An earlier call may still be waiting. Without this it would hide the new text before its two
    // seconds are over.
    CancelCalls("plus");
    CallLater(2, [this] { Show(textPlusTime, false); }, "plus");
}

void ArcadePanel::Announce(std::string_view textKey, const std::string& value) {
    textBanner->text = LocaleManager::getLiteral(textKey, "value", value);
    Show(goBanner, true);
    Widget& banner = goBanner->NeedComponent<Widget>();
    // The scale is set back first, so that the banner grows again even if the last one is still
    // showing.
    banner.scale = Style::popupFrom;
    banner.ScaleTo(1);
    CancelCalls("banner");
    CallLater(2, [this] { Show(goBanner, false); }, "banner");
}
