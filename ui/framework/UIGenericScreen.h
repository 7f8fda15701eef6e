// The base of every full screen. Overrides call the base; a class that overrides `In` calls the callback
// itself.
//     void ShopScreen::In(delegate_InFinished callback) {
//         UIGenericScreen::In({});
//         FillData();
//         if (callback) callback();
//     }
// Buttons are heard from Awake on (Listen), the game and keys from In on (ListenWhileEnabled, ListenToKey).
// Its template is a Canvas with this component; see README.md.
#pragma once
#include <any>
#include <functional>

#include "platform/scene/Component.h"
#include "services/interface/EPopup.h"

class UIGenericScreen : public platform::Component {
public:
    using delegate_InFinished = std::function<void()>;
    using delegate_OutFinished = std::function<void()>;

    EPopup parentScreen = EPopup::Empty;  // reopened when this one is closed
    bool StopsTime = false;               // the game's clock stands still meanwhile
    bool DirectDestroyOnIpad = true;      // gone as soon as it is closed

    virtual void In(delegate_InFinished callback);
    virtual void Out(delegate_OutFinished callback);
    virtual void FillData() {}
    bool IsShown() const;
    // Whether nothing goes on here until the player does something. The calendar then stands still, too.
    virtual bool WaitsForPlayer() const { return false; }

    virtual void OnCancel() { Out({}); }  // Escape or B, while nothing lies above it

    // ---- Set by UIController.
    EPopup kind = EPopup::Empty;
    std::any given;

    // The screen to which "back" leads from here. Set when this screen opens another one only for a look,
    // because the player then comes back, and UIController has forgotten which screen was open before.
    platform::Ref<UIGenericScreen> before;

protected:
    // What it was opened with: Ui::ShowScreen(Data{...}).
    template <class Data>
    const Data* FindGiven() const {
        return std::any_cast<Data>(&given);
    }
    template <class Data>
    const Data& Given() const {
        if (!FindGiven<Data>()) throw std::logic_error("the screen was opened without what it shows");
        return *FindGiven<Data>();
    }
    // An event of InputEventManager, while it is shown and nothing lies above it.
    void ListenToKey(platform::Event<>& key, std::function<void()> listener);
};
