// The browser on the Vidstar's computer, and the shops in it. To open one at once:
//     UIWebShopScreen::directOpenStore = UIWebShopScreen::StoreType::Food;
#pragma once
#include <string>

#include "platform/core/Enum.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UIGenericShop;

class UIWebShopScreen : public UIGenericScreen {
public:
    ENUM_IN_CLASS(StoreType, int, None = -1, Games, Decoration, Technology, Food, Clothing, Consoles, Main,
                  Music, Instruments, Ingredients, Utensilios, ModaProducts, ModaConsumables, TextResults)
    static StoreType directOpenStore;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void CustomFillData();  // call it before the browser is shown
    void ShowShop(int shop) { ShowShop(StoreType(shop)); }
    void ShowShop(StoreType shop);
    bool ShopEnabled(StoreType shop) const;  // unlocked
    bool ShopActive(StoreType shop) const;   // for this kind of channel
    platform::SceneObject* InstantiateNewShop(StoreType shop);
    void HideAll();
    void HideStoreIcon(platform::Ref<platform::SceneObject> icon);
    void BlockStore(StoreType shop);
    UIGenericShop* getCurrentGenericShop() const;
    int GetStoreDepth() const { return _storeDepth; }  // pages below the shop's first one
    void SetStoreDepth(int depth) { _storeDepth = depth < 0 ? 0 : depth; }
    void OnButtonClose();
    void OnButtonBack();
    void OnButtonHome();
    void OnButtonForward();
    void OnCancel();
    void SearchBarEndEdit(const std::string& text);
    void OnResultsImageClick() {}
    void ClearAllCarts();

private:
    int _storeDepth = 0;
};
