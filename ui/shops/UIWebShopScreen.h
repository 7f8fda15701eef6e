// The browser on the Vidstar's computer, and the shops in it. To send the star to one:
//     HouseRules::OpenWebShop(StoreType::Food);
#pragma once
#include <map>
#include <string>

#include "platform/core/Enum.h"
#include "services/interface/Errands.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Button;
class Counter;
class Field;
class Image;
class Label;
class SceneObject;
}  // namespace platform
class UIGenericShop;

class UIWebShopScreen : public UIGenericScreen {
public:
    using StoreType = ::StoreType;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void CustomFillData();  // the first page, or the shop that was asked for
    void ShowShop(StoreType shop);
    static bool ShopEnabled(StoreType shop);  // unlocked
    static bool ShopActive(StoreType shop);   // for this kind of channel
    UIGenericShop* getCurrentGenericShop() const;
    int GetStoreDepth() const { return _storeDepth; }  // pages below the shop's first one
    void SetStoreDepth(int depth) { _storeDepth = depth < 0 ? 0 : depth; }

    void OnButtonClose();
    void OnButtonBack();
    void OnButtonHome();
    void OnButtonForward();
    void OnCancel() override;  // goes back a page before it closes
    void SearchBarEndEdit(const std::string& text);

    StoreType current_screen = StoreType::Main, lastOpenStore = StoreType::Main;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> pages, uiMain, tiles, uiPanelTextResults;
    platform::Ref<platform::Label> textResults;
    platform::Ref<platform::Image> imageResults;
    platform::Ref<platform::Field> searchBar;
    platform::Ref<platform::Counter> money;
    platform::Ref<platform::Button> back, forward, home, close;

    void Awake() override;
    void OnDisable() override;

private:
    void MakeTiles();
    bool OpenStore(StoreType shop);
    UIGenericShop* InstantiateNewShop(StoreType shop);
    void ShowMainPage();
    void ShowResults(const std::string& words);
    void HideAll();
    void WarnOfBusyComputer();
    void EndVisit();

    int _storeDepth = 0;
    std::map<StoreType, platform::Ref<UIGenericShop>> uiShopsScript;  // opened during this visit
};
