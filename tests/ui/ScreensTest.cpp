#include <doctest/doctest.h>

#include <cmath>
#include <set>
#include <string>

#include "data/DAOExcel.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/render/Picture.h"
#include "platform/resources/Resources.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Sounds.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/seasons/SeasonName.h"
#include "services/utilities/CommonClon.h"
#include "tests/RunFrames.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/framework/UILoading.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/tutorial/TutorialStep.h"
#include "ui/tutorial/UITutorial.h"

using namespace platform;

namespace {

// Sets up what all scenes share, without a running game.
struct Stage {
    Stage() {
        World::Get().Clear();
        Pointer::Reset();
        Sounds::SetPlayer([](std::string_view) {});
        World::Get().GetScene().AddChild("Messages").AddComponent<EventMessagingManager>();
        World::Get().Instantiate("Prefabs/Common");
        Wait(.2f);
        screens = UIController::instance;
    }
    ~Stage() {
        Time::SetScale(1);
        World::Get().Clear();
        Sounds::SetPlayer({});
    }
    void Wait(float seconds) { RunScreenFrames(int(std::ceil(seconds * 60))); }
    void Click(const Ref<Button>& button) {
        button->Click();
        Wait(.1f);
    }
    Ref<UIController> screens;
};

}  // namespace

TEST_SUITE("screens") {
    TEST_CASE_FIXTURE(Stage, "everything stands still while the pause is open") {
        screens->ShowPause();
        Wait(.1f);
        CHECK(screens->IsPauseActive());
        CHECK(Time::Scale() == 0);
        CHECK(screens->IsThereScreenVisible());
        screens->HidePause();
        CHECK_FALSE(screens->IsPauseActive());
        CHECK(Time::Scale() == 1);
    }

    TEST_CASE_FIXTURE(Stage, "a message can't be clicked away before one has seen it") {
        int answers = 0;
        screens->Say({.title = "A parcel", .answered = [&](bool yes) { answers += yes; }, .isAtOnce = true});
        Wait(.2f);
        Click(screens->popBi->buttonOk);
        CHECK(screens->IsTherePopupVisible());
        CHECK(answers == 0);
        Wait(.6f);
        Click(screens->popBi->buttonOk);
        CHECK_FALSE(screens->IsTherePopupVisible());
        CHECK(answers == 1);
    }

    TEST_CASE_FIXTURE(Stage, "a message with one button is answered by Escape, too") {
        int answers = 0;
        screens->Say(
            {.title = "The cook-off", .answered = [&](bool yes) { answers += yes; }, .isAtOnce = true});
        Wait(.8f);
        screens->popBi->OnCancel();
        CHECK_FALSE(screens->IsTherePopupVisible());
        CHECK(answers == 1);
    }

    TEST_CASE_FIXTURE(Stage, "Escape says no to a message with two buttons") {
        std::string answer = "none";
        UIGenericPopup::Data question{.hasCancel = true};
        question.callbackResult = [&](bool yes) { answer = yes ? "yes" : "no"; };
        screens->popBi->Show(question);
        Wait(.8f);
        screens->popBi->OnCancel();
        CHECK_FALSE(screens->IsTherePopupVisible());
        CHECK(answer == "no");
    }

    TEST_CASE_FIXTURE(Stage, "a question is answered once, by either button") {
        std::string answers;
        const auto ask = [&] {
            screens->ShowConfirmPopup("Delete it?", "Delete", "Keep it",
                                      [&](bool yes) { answers += yes ? "yes " : "no "; });
            Wait(1.1f);
        };
        ask();
        Click(screens->globalAlertPopup->acceptBut);
        Click(screens->globalAlertPopup->acceptBut);
        ask();
        Click(screens->globalAlertPopup->cancelBut);
        CHECK(answers == "yes no ");
        CHECK_FALSE(screens->globalAlertPopup->isVisible());
    }

    TEST_CASE_FIXTURE(Stage, "a quick second click gives no red answer, but a green one") {
        std::string answers;
        const auto answer = [&](bool yes) { answers += yes ? "yes " : "no "; };
        screens->AskBeforeLoss("Delete it?", "Delete", "Keep it", answer);
        Wait(.6f);
        Click(screens->globalAlertPopup->acceptBut);
        CHECK(answers == "");
        Wait(.6f);
        Click(screens->globalAlertPopup->acceptBut);
        CHECK(answers == "yes ");
        screens->ShowConfirmPopup("Shall it rain?", "Yes", "No", answer);
        Wait(.6f);
        Click(screens->globalAlertPopup->acceptBut);
        CHECK(answers == "yes yes ");
    }

    TEST_CASE_FIXTURE(Stage,
                      "news: those on top stay there, the newest comes next, and some go by themselves") {
        using News = UINotification;
        News& panel = *screens->uiNotificationsManager->notification;
        const auto tell = [&](std::string title, News::EType type, float seconds, bool onTop) {
            News::Data data(type);
            data.title = std::move(title);
            data.waitTime = seconds;
            data.on_top = onTop;
            panel.Show(data);
        };
        const auto shown = [&] {
            std::string all;
            for (const auto& child : panel.content->GetChildren())
                if (const auto* const box = child->GetComponent<UINotificationBox>()) all += box->data.title;
            return all;
        };
        tell("a", News::EType::LEVEL_UP, 0, true);
        tell("b", News::EType::MONEY, 0, false);
        tell("c", News::EType::NEWS, 1, false);
        CHECK(shown() == "acb");
        CHECK(panel.IsNotificationActive(News::EType::MONEY));
        panel.DisableAllActive(News::EType::MONEY);
        Wait(.6f);
        CHECK(shown() == "ac");
        tell("d", News::EType::EVENT, 0, false);
        tell("e", News::EType::EVENT, 0, false);
        CHECK(panel.is_avaible_slot());
        tell("f", News::EType::EVENT, 0, false);
        CHECK_FALSE(panel.is_avaible_slot());
        for (const auto& box : panel.ActiveNotifications) box->StandWhole(60);
        CHECK(panel.is_avaible_slot());  // news that was shown long enough gives its place to others
        for (const char* const title : {"g", "h"}) tell(title, News::EType::EVENT, 0, false);
        CHECK_FALSE(panel.is_avaible_slot());
    }

    TEST_CASE_FIXTURE(Stage, "who speaks to the player gets a yes, once, however the box is closed") {
        int answers = 0;
        const auto speak = [&] {
            screens->popRival->Show({.title = "Otto", .callbackResult = [&](bool yes) { answers += yes; }});
            Wait(.2f);
        };
        speak();
        Click(screens->popRival->buttonClose);
        CHECK(answers == 1);
        speak();
        screens->popRival->OutSilent();
        screens->popRival->Out({});
        CHECK(answers == 2);
        CHECK_FALSE(screens->IsTherePopupVisible());
    }

    TEST_CASE_FIXTURE(Stage,
                      "the guide lists what is to do if that is more than one thing, and ticks it off") {
        UITutorial& guide = *screens->tutorial;
        std::vector<TutorialObjective> goals;
        const auto add = [&](int id, const char* text) {
            goals.push_back({EObjective(id), text, 0, ""});
            guide.InitObjectives(1, goals);
            Wait(.1f);
        };
        add(1, "Eat");
        CHECK_FALSE(guide.boxObjects[1]->IsActiveSelf());
        add(2, "Sleep");
        CHECK(guide.boxObjects[1]->IsActiveSelf());
        guide.CompleteObjective(EObjective(2));
        const auto lines = guide.boxObjectsContainer[1]->FindComponents<Label>();
        REQUIRE(lines.size() == 2);
        CHECK(lines[0]->text.Get() == "Eat");
        const auto isTicked = [](const Label* line) {
            return line->GetObject().GetParent()->Need("Done").IsActiveSelf();
        };
        CHECK_FALSE(isTicked(lines[0]));
        CHECK(isTicked(lines[1]));
    }

    TEST_CASE_FIXTURE(Stage, "a change of scene that follows another at once stays covered") {
        UILoading& loading = UILoading::instance();
        loading.ShowLoading();
        loading.HideLoading();
        Wait(.3f);
        loading.ShowLoading();
        Wait(1);
        CHECK(loading.IsShowing());
        loading.HideLoading();
        Wait(.6f);
        CHECK_FALSE(loading.IsShowing());
    }

    TEST_CASE_FIXTURE(Stage, "a change of scene is covered by the season's picture, in its colours") {
        const UILoading& loading = UILoading::instance();
        const auto lasts = [](std::string_view from, std::string_view to) {
            SeasonCustomizer::LoadSeasonDates(Join(R"([{"season": "Halloween", )", from, ", ", to, "}]"));
        };
        lasts(R"("start_month": 1, "start_day": 1)", R"("end_month": 12, "end_day": 31)");
        CHECK(loading.harbor->picture.Get()->path == "ui/loading/Halloween");
        CHECK(loading.words->tone.Get() == loading.fillBar->fill.Get());
        lasts(R"("start_month": 10, "start_day": 15)", R"("end_month": 11, "end_day": 4)");
        for (const EnumMember& season : AllOf<SeasonName>())
            CHECK_MESSAGE(Resources::Exists(Join("ui/loading/", season.name), {".png"}), season.name);
    }

    TEST_CASE_FIXTURE(Stage, "a scene's own copy of what all share gives way to the first") {
        World::Get().Instantiate("Prefabs/Common");
        Wait(.1f);
        CHECK(UIController::instance == screens);
        CHECK(CommonClon::instance->GetObject().Need("Interface").IsActive());
    }
}
