/*
 * Opens a sample popup for whichever button is clicked, with the name of the button's object as
 * the key. The popups are filled with fixed data and shown through the UIController instance.
 * Those that need a person share one character, whose portrait is asked for first and reaches the
 * popup through a callback. So a popup with a portrait can appear later than the click, while the
 * others are shown directly.
 */
#include "tools/sheets/PopupsSheet.h"

#include "characters/avatar/AvatarData.h"
#include "data/tables/Mini_historia.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/CommonClon.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/tutorial/UITutorial.h"

using namespace platform;
using Popup_ = UIGenericPopup;

COMPONENT(PopupsSheet)

namespace {

using Gift = DataLevelUpItem::IconTypes;

// Packs one line of the level-up popup. The title is optional and stays empty for gifts that don't
// name one.
DataLevelUpItem Brings(Gift kind, int count, std::string what, std::string title = {}) {
    DataLevelUpItem item;
    item.iconType = kind;
    item.numItems = count;
    item.extraText = std::move(what);
    item.extraTitle = std::move(title);
    return item;
}

// Leaves the picture unset: the caller adds it once the portrait has arrived.
Popup_::Data Message() {
    Popup_::Data data;
    data.title = "A parcel from Pixel Barn";
    data.des = "It is for you, it rattles, and the box has a small window. Open it now?";
    data.textOK = "Open it";
    data.textNO = "Later";
    data.hasCancel = true;
    return data;
}

// One character lives for the rest of the program, so pointers to him stay valid after a popup or
// photo request has been started. His random avatar is made on the first call and then kept, which
// gives him the same face in each popup.
VidstarController& Otto() {
    static VidstarController otto;
    if (!otto.avatar)
        otto.avatar = std::make_shared<AvatarData>(AvatarData::CreateRandom(AvatarData::ESex::Male, false));
    return otto;
}

// Calls `show` with Otto's portrait as soon as the portrait is ready.
void WithFace(GenerateVidstars::OnComplete show) {
    // The scene must hold a GenerateVidstars component, since the search result is used without a
    // test.
    World::Get().FindComponent<GenerateVidstars>()->GetPhoto(&Otto(), std::move(show));
}

void ShowNews() {
    using News = UINotification;
    // Builds and shows one notification without a picture. News with a portrait can't go through
    // here, because its data is complete only inside the callback.
    const auto tell = [](News::EType type, News::eventcolor colour, std::string title, std::string text) {
        News::Data news(type);
        news.color = colour;
        news.title = std::move(title);
        news.des = std::move(text);
        news.waitTime = 0;
        UIController::instance->uiNotificationsManager->notification->Show(news);
    };
    tell(News::EType::MONEY, News::eventcolor::blue, "Rent paid: $320", "His parrot says thanks.");
    tell(News::EType::LOW_NEEDS, News::eventcolor::red, "Mia is worn out", "Let her sleep soon");
    // This one waits for the portrait, so it may come after the level-up news that is sent further
    // down. Don't count on the four appearing in the order of the code.
    WithFace([](std::shared_ptr<Picture> face) {
        News::Data news(News::EType::RELATION_CHANGE);
        news.sprite = std::move(face);
        news.color = News::eventcolor::yellow;
        news.title = "Otto Spoon";
        news.des = "Now a friend";
        // The relation is passed as a plain number, hence the cast from the enum.
        news.toRelation = int(EFriendRelation::Friend);
        news.waitTime = 0;
        UIController::instance->uiNotificationsManager->notification->Show(news);
    });
    tell(News::EType::LEVEL_UP, News::eventcolor::yellow, "You reached a new level", "Click to celebrate");
}

}  // namespace

void PopupsSheet::Start() {
    // The name is read at the moment of the click, not when the listener is made. A new button in
    // the scene needs no code here, but it does need a matching branch in Show.
    for (Button* const button : GetObject().FindComponents<Button>())
        Listen(button->clicked, [button] { Show(button->GetObject().name); });
}

// Compares the name with each known popup and returns at the first match. A name that matches none
// falls through to the end and does nothing.
void PopupsSheet::Show(std::string_view popup) {
    UIController& screens = *UIController::instance;
    // The callback may run after this method has returned. That works because `screens` refers to
    // the controller object itself, not to a local copy, and because the message data is built
    // inside the callback.
    if (popup == "ShowMessage")
        return WithFace([&screens](std::shared_ptr<Picture> face) {
            Popup_::Data data = Message();
            data.sprite = std::move(face);
            screens.popBi->Show(data);
        });
    if (popup == "ShowQuestion")
        return screens.ShowConfirmPopup("Delete this saved game?", "Delete", "Keep it", {});
    if (popup == "ShowSpeech") {
        Popup_::Data data;
        data.title = "Otto Spoon";
        data.des = "I have 9,000 subs. One is my boat. He likes you too.";
        data.vidstar = &Otto();
        return screens.popRival->Show(data);
    }
    if (popup == "ShowMark") {
        Popup_::Data data;
        data.mark = 8;
        return screens.popupMark->Show(data);
    }
    if (popup == "ShowLevel") {
        Popup_::Data data;
        data.level = 7;
        // Six kinds of gift fill the list, with counts from 1 to 63, so that short and long
        // numbers can be seen side by side. Only the first has a title of its own.
        data.datalevelupItems = {Brings(Gift::Skill, 1, "Three in each now", "Clip per video"),
                                 Brings(Gift::Cartas, 3, "In your album"),
                                 Brings(Gift::Bombillas, 3, "Plays more cards"),
                                 Brings(Gift::Ropa, 63, "At Sock Drawer"),
                                 Brings(Gift::Ordenadores, 2, "At Gizmo Goose"),
                                 Brings(Gift::Ingredients, 12, "At The Honest Onion")};
        return screens.popLevelup->Show(data);
    }
    if (popup == "ShowStory") {
        Popup_::Data data;
        data.title = "A goose at the door";
        data.des = "She holds a parking ticket and looks at you. You have no car.";
        data.textOK = "Pay it";
        data.textNO = "Close the door";
        return screens.popMiniHistorias->Show(&data);
    }
    if (popup == "ShowAnswer") {
        DAO::Mini_historia story;
        // A loss and a gain together show how the result looks with both signs.
        story.Money_positivo = -40;
        story.Fama_positivo = 5;
        return screens.ShowMiniHistoriaResult(&story, "She gives you a receipt. It is a very good receipt.",
                                              true);
    }
    // A long path goes into the text, which shows how the popup copes with a word that has few
    // places to break.
    if (popup == "ShowAlert")
        return screens.ShowAlertPopup(LocaleManager::getLiteral("_disk_is_full_error_message", "folder",
                                                                "/home/tilly/.local/share/home-on-air"));
    if (popup == "ShowNews") return ShowNews();
    if (popup == "ShowPause") return screens.ShowPause();
}
