// All that the running game asks of the screen. It says what happened; ui/framework/Ui.cpp decides how that
// looks. Where there is no screen, nothing is shown and no callback is called, so nobody has to ask first.
//     Ui::Tell(news);
//     Ui::Say({.title = title, .text = text});
//     Ui::ShowConfirmPopup(question, yes, no, [](bool accepted) { ... });
//     Ui::ShowScreen(EPopup::Work);
//     Ui::ShowScreen(ThingToSell{SellType::Platform, id});
#pragma once
#include <any>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"
#include "services/interface/MenuData.h"
#include "services/interface/News.h"

namespace DAO {
struct Mini_historia;
struct Video;
}  // namespace DAO
namespace platform {
class SceneObject;
}
class PlayerStateManager;
class Story;
class TObject;
class VideoMaker;
class VidstarController;
enum class FXType : int;
enum class PhonePage : int;

namespace Ui {

using Callback = std::function<void()>;
using Result = std::function<void(bool accepted)>;
using Sprite = std::shared_ptr<platform::Picture>;

// ---- News at the side.
void Tell(News news);
void TellInstead(News news);  // of the shown news of its type
bool IsTold(News::EType type);
bool IsTold(News::EType type, std::int64_t vidstar);
void Withdraw(News::EType type, std::int64_t vidstar = 0);  // about this one; 0: about anybody
void TellUnreadAgain();                                     // what was at the side when the game was left

// ---- Popups that wait for their turn. They stay until they are answered, and the clock stands still.
struct Popup {
    std::string title, text;
    VidstarController* face = nullptr;     // whose photo stands beside it
    VidstarController* speaker = nullptr;  // who speaks, alive and in a bigger box with one button
    Sprite picture;                        // instead of a face
    std::string yes, no;                   // on its buttons. Without `no` it has only one
    Result answered;                       // hears true for `yes`; closed otherwise it is a no
    bool isForContest = false;             // comes up although one has begun
    bool isAtOnce = false;                 // doesn't wait
    bool isForGood = false;                // both answers last, so Escape and B choose neither
    bool goesOn = false;                   // with what the last popup said: follows as soon as that is closed
};
//     Ui::Say({.title = name, .text = "Coming?", .face = star, .yes = "Sure", .no = "No", .answered = Go});
void Say(Popup popup);
// For an answer to what the player has just done. It may soon be untrue, so it doesn't wait for its turn, and
// saves don't keep it.
void Answer(Popup popup);
void ShowPopupMark(int mark, Result callback = {});
void ShowPopupCPM();
void ShowMiniHistoria(std::string title, std::string question, std::string textOK, std::string textNO,
                      Sprite sprite, Result callback);

// ---- Popups and questions that are shown at once.
void ClosePopupForced();
void ShowMiniHistoriaResult(const DAO::Mini_historia* historia, std::string text, bool positive);
void ShowConfirmPopup(std::string message, std::string ok, std::string cancel, Result callback);
// For what can't be undone. The red button names the act ("Throw away"), and Enter says no.
void AskBeforeLoss(std::string question, std::string act, std::string keep, Result callback);
void ShowAlertPopup(std::string message, Result callback = {});
void ShowAlertUnlessPopup(std::string message);
void ShowDiskFullAdvise();
void ShowGameOver_Money();
void ShowGameOver_Exam();
void ShowLevelNotification();
void HideAllPopups(Callback callback = {});

// ---- Screens. `opened` is called when it is there.
void ShowScreen(EPopup screen, Callback opened = {}, std::any given = {});
// With something to show: a struct that names its `screen`, which reads it with Given<Struct>().
template <class Data>
    requires requires { Data::screen; }
void ShowScreen(Data data, Callback opened = {}) {
    ShowScreen(Data::screen, std::move(opened), std::move(data));
}
bool OpenFromNews(EPopup screen);  // one of the HUD's options; false if they can't be opened now
void OpenPhone(PhonePage page);
void HideScreen(EPopup screen);
void HideActiveScreen(bool ignoreParent = false);
void HideAllScreens();
void ShowCreativityScreen(VideoMaker* video);
void ShowCardsGameScreen(VideoMaker* video, Callback opened = {});
void ShowVideoResult(VideoMaker* video);
void ShowProfile(VidstarController* vidstar, bool contratar = false);
void ShowStats(VidstarController* vidstar);
void ShowMissionBrief(Story* story);

// ---- What is open.
bool Exists();
bool IsScreenActive(EPopup screen);
// Whether the player reads the phone, or has left a page that waits for them. The calendar then stands still,
// and people go on moving.
bool WaitsForPlayer();
bool IsScreenLoadedAndActive(EPopup screen);
EPopup ActiveScreen();  // the one shown last; Empty: none
bool IsThereScreenVisible();
bool IsTherePopupVisible();
bool IsTherePopupOrQueue();
bool IsThereSomePopupOrScreenVisible();
bool IsPauseActive();
bool canResumeTime();

// ---- Round menus over things. Their callback gets the id of what was chosen. While one is open, `now` says
// what it offers by then.
void CreateMenu(platform::vec3 position, const std::vector<MenuData>& options,
                std::function<void(int)> chosen, platform::Ref<TObject> owner,
                std::function<std::vector<MenuData>()> now = {});
void CloseMenus();
void CloseMenuOf(const TObject& owner);
bool IsMenuOpen();

// ---- Boxes over people.
void ShowRelationBox();
void HideRelationBox();
void ShowCommentsBox(DAO::Video& video, std::int64_t vidstarId);
void showTweetBox(std::string_view text, PlayerStateManager& character, float seconds);
void EndCommentsBoxes(std::int64_t vidstarId);  // 0: everybody's

// ---- Rewards.
// The banner over the player, who celebrates first; then it `begins`. Texts are keys.
void ShowMissionComplete(std::string_view text, bool success, Callback begins, std::string_view title);
void StartExpFX(platform::vec3 from, Callback arrived, FXType type);  // without a screen it arrives at once
void LandGains();  // all that are on their way, before a save or another scene would lose them

// ---- The HUD.
void BeginGame();  // forgets the screens of the last scene
void InitHud();    // the scene is set up
void ShowHud(bool shown);
void RefreshExperience();
void RefreshAlerts();    // the marks on its options
void RefreshMissions();  // they hide behind a screen, and during a fashion video
void RefreshCollaborators();
void ShowIdeasGained(std::int64_t points);
void AimArrowAt(platform::Ref<platform::SceneObject> thing);  // the arrow over what one should click
void ShowArrow();
void HideArrow();

// ---- The loading screen.
void SetLoadingPercent(float zeroToOne);
void HideLoading();

}  // namespace Ui
