// The base of every shop in the browser, which calls InitShop, ResetFilter and FillShop in that order.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform
class UIWebShopScreen;

class UIGenericShop : public platform::Component {
public:
    platform::Ref<platform::SceneObject> loading;     // shown while the list is rebuilt; back waits for it
    platform::Ref<platform::Label> actionButtonText;  // what the button under the pointer does
    int currentTab = 0;
    virtual void InitShop(UIWebShopScreen& webShop) {}
    virtual void ResetFilter() {}
    virtual void FillShop() {}
    virtual void backClicked() {}  // while the shop shows a page of its own
    virtual void ClearCart() {}
    virtual bool itemsOnCart() const { return false; }
    void OnTabRight();
    void OnTabLeft();
};
