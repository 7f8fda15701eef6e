// The screen manager: opens and closes every full screen, the popups that wait for their turn, and dialogs.
// The running game reaches it through services/interface/Ui.h.
//
// Its bodies stand in several files: UIController.cpp (screens, canvases), PopupQueue.cpp (popups that wait),
// PopupsWait.cpp (when they must), Dialogs.cpp (what is shown at once), ScreenRoutes.cpp (screens that are
// got ready first), Portraits.cpp, GameOver.cpp, CardNews.cpp.
#pragma once
#include <any>
#include <array>
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "services/interface/EPopup.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Canvas;
class Picture;
class SceneObject;
class Texture;
}  // namespace platform
namespace DAO {
struct Mini_historia;
struct Video;
}  // namespace DAO
namespace Ui {
struct Popup;
}
class SelfieCamera;
class UIAssignEncargo;
class UIGame;
class UIGenericPopupBi;
class UIGenericPopupCPM;
class UIGenericPopupInfo;
class UIGenericPopupLevelup;
class UIGenericPopupMarkExam;
class UIGenericPopupMiniHistoria;
class UIGenericPopupRival;
class UIGenericScreen;
class UIMenuConfirmation;
class UINotificationsManager;
class UIStrikeResolvePopup;
class UITutorial;
class VideoMaker;
class VidstarController;

class UIController : public platform::Component {
public:
    using EPopup = ::EPopup;
    using Callback = std::function<void()>;
    using Result = std::function<void(bool accepted)>;
    using Sprite = std::shared_ptr<platform::Picture>;
    static platform::Ref<UIController> instance;
    static constexpr int ScreenDiscardTime = 40;  // real seconds that a hidden screen is kept
    static constexpr float hudSlides = 200;       // design pixels that the upper HUD goes up

    // ---- What lies on the screen, from below.
    platform::Ref<platform::Canvas> canvasHUD, canvasExtra, canvasPopups;
    platform::Ref<UIGame> uiGame;
    platform::Ref<platform::SceneObject> uiGameOver;
    platform::Ref<platform::SceneObject> screenscontainer;
    platform::Ref<platform::SceneObject> screenLoadingAlert;
    platform::Ref<UINotificationsManager> uiNotificationsManager;
    platform::Ref<UITutorial> tutorial;
    platform::Ref<SelfieCamera> selfieCamera;

    // ---- Screens.
    platform::Ref<UIGenericScreen> lastPopup;            // to return to
    platform::Ref<UIGenericScreen> activePopup;          // shown last
    std::vector<platform::Ref<UIGenericScreen>> popups;  // one for each kind; none: not loaded

    // `given`: see Ui::ShowScreen. Asked for while another one is opening, it opens after that one.
    void ShowScreen(EPopup pop, Callback callback = {}, std::any given = {});
    void ShowScreenAbove(EPopup pop, std::any given);  // at once, and what is open stays
    UIGenericScreen* GetScreen(EPopup type);           // loads it, hidden
    void HideScreen(EPopup pop);
    void HideActiveScreen(bool ignoreParent = false);
    bool HideAndActiveLastScreen();
    void HideAllScreens();
    void Leave(const UIGenericScreen& closed);  // the one below is the active one again
    void CancelCurrentInternalShowScreen();
    void DestroyGenericScreen(UIGenericScreen& screen, bool removeFromTimetable);
    void RemoveAllScreensAtStart();
    void CheckScreenDiscardTimes();
    bool IsOnWayBack(const UIGenericScreen& screen) const;

    bool IsScreenActive(EPopup type) const;
    bool IsScreenLoadedAndActive(EPopup type) const;
    bool isMobileActive() const;
    bool IsThereScreenVisible() const;
    bool IsSomeScreenOpen() const;  // or about to
    bool IsThereSomePopupOrScreenVisible() const;
    bool IsCicleMenuVisible() const;
    bool IsMiniGameVisible() const;
    bool canResumeTime() const;
    bool WaitsForPlayer() const;

    void ShowPause();
    bool IsPauseActive() const;
    void HidePause();

    void ShowCanvasHUD();
    void HideCanvasHUD();
    void ShowSupCanvasHUD();
    void HideSupCanvasHUD();

    // ---- Screens that open with something to show.
    void ShowStats(VidstarController* vidstar, EPopup parentScreen, bool fromBoxmenu, Callback callback = {});
    void ShowProfile(VidstarController* npc, bool contratar = false, EPopup parentScreen = EPopup::Empty,
                     bool fromBoxmenu = false);
    void ShowVideoDetail(DAO::Video* v);
    void ShowCardsGameScreen(VideoMaker* vm, Callback callback = {});
    void ShowCreativityScreen(VideoMaker* vm);
    void ShowVideoResult(VideoMaker* vm);

    // ---- Popups that wait for their turn.
    platform::Ref<UIGenericPopupBi> popBi;
    platform::Ref<UIGenericPopupMarkExam> popupMark;
    platform::Ref<UIGenericPopupLevelup> popLevelup;
    platform::Ref<UIGenericPopupRival> popRival;
    platform::Ref<UIGenericPopupInfo> popInfo;
    platform::Ref<UIGenericPopupMiniHistoria> popMiniHistorias;
    platform::Ref<UIGenericPopupCPM> pupupCPM;
    platform::Ref<UIStrikeResolvePopup> popup_resolve;
    platform::Ref<UIAssignEncargo> assignEncargo;
    platform::Ref<UIMenuConfirmation> globalAlertPopup;
    platform::Ref<platform::SceneObject> notificationLevelUp;
    // `enMinijuego`: the first popup of a contest waits to be read.
    bool hasleveledup = false, enMinijuego = false;

    void Say(Ui::Popup popup);
    void ShowPopupMark(int mark, Result callback = {});
    void ShowPopupCPM();
    void ShowVideoComments(DAO::Video* v);
    void ShowMiniHistoria(std::string title, std::string question, std::string textOK, std::string textNO,
                          Sprite sprite, Result callback);

    // ---- Popups and dialogs that are shown at once.
    void ClosePopupForced();
    void ShowPopupLevelup(int lvl, std::string_view obj, std::vector<DataLevelUpItem> unlocks);
    void ShowMiniHistoriaResult(const DAO::Mini_historia* historia, std::string text, bool positive);
    void ShowConfirmPopup(std::string message, std::string ok, std::string cancel, Result callback);
    void AskBeforeLoss(std::string question, std::string act, std::string keep, Result callback);
    void ShowAlertPopup(std::string message, Result callback = {});
    void ShowDiskFullAdvise();
    void ShowGameOver_Money();
    void ShowGameOver_Exam();
    void HideAllPopups(Callback callback = {});

    bool IsTherePopupVisible() const;
    bool IsTherePopupOrQueue() const;
    bool pedoMostrarPopUps() const;  // whether popups may be shown: not during a contest, concert or show
    void resetEnMinijuego();
    void ShowLevelNotification();
    void RemindOfLevel();  // its button comes back in the next scene, if nobody has looked yet
    void HideLevelNotification();
    void ShowReachedLevel();

    // ---- Portraits.
    void GetPhoto(VidstarController* vidstar, std::function<void(Sprite)> callback);
    void GetPersonRender(VidstarController* controller,
                         std::function<void(std::shared_ptr<platform::Texture>, int id)> callback);
    void ReleasePersonRender(int id);

    void Initialize();  // a game is set up
    void Reset();       // a scene was loaded

    void Awake() override;
    void OnDestroy() override;
    void Update() override;

private:
    platform::Routine InternalShowScreen(EPopup pop, Callback callback);
    void ShowRequestedScreen();
    void CheckQueuePopups();
    bool MayShowPopups() const;
    bool IsTutorialLeftAlone();
    bool DoesMenuGiveWay();
    bool DoesHandRest();
    bool IsNextExpected() const;
    std::array<platform::Ref<UIGenericPopup>, 7> GetPopups() const;
    void Show(const UIGenericPopup::Data& popup);
    void Enqueue(UIGenericPopup::Data popup);
    void ShowNext(EPopup pop, Callback callback);
    void ShowGameOver(std::string_view title, std::string_view text);
    void TellOfLevel();
    void TellOfNewCards();

    std::map<EPopup, double> screenTimeTable;  // when each kind was asked for last
    std::map<EPopup, std::any> given_;         // what each was opened with last, to go back to it
    struct Request {
        EPopup screen;
        Callback callback;
        std::any given;
    };
    std::deque<Request> requests_;  // came while one was opening
    EPopup opening_ = EPopup::Empty;
    platform::Routines::Id showRoutine_ = 0;
    bool _internalshowProcessActive = false;
    platform::Ref<UIGenericScreen> _pauseScreen;
    std::deque<UIGenericPopup::Data> queuePopups;
    double breathes_ = 0;  // until then no further one comes
    float heldUpByMenu_ = 0, heldUpByHand_ = 0, handRests_ = 0;
    float tutorialWaits_ = 0;  // real seconds for which tutorials have waited for the player
};
