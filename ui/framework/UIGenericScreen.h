// The base of every full screen. Overrides call the base; a class that overrides `In` calls the callback
// itself.
//     void ShopScreen::In(delegate_InFinished callback) {
//         UIGenericScreen::In({});
//         FillData();
//         if (callback) callback();
//     }
// Its template is a Canvas with this component; see README.md.
#pragma once
#include <functional>

#include "platform/scene/Component.h"
#include "ui/framework/EPopup.h"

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

    void Update() override;  // Escape closes it
    void OnDisable() override;
};
