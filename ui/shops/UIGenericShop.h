// The base of every shop in the browser, which calls InitShop, ResetFilter and FillShop in that order.
// A shop says what it offers, and the base makes a box for each offer:
//     void FillShop() override { Fill(Lamps::All(), [this](const Lamp& lamp, UIGenericShopItemBox& box) { ...
//     }); }
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class ScrollView;
class Tabs;
}  // namespace platform
class UIGenericShopItemBox;
class UIWebShopScreen;

class UIGenericShop : public platform::Component {
public:
    virtual void InitShop(UIWebShopScreen& webShop) {}
    virtual void ResetFilter() {}
    virtual void FillShop() {}
    virtual void backClicked() {}  // while the shop shows a page of its own

    bool IsLoading() const { return IsRunning(filling_); }

    std::vector<platform::Ref<UIGenericShopItemBox>> genericItemBoxList;
    bool delivers = true;  // not what this kind of channel has no place for

    // ---- Set by its template.
    std::string originalItemBox;  // the template of a box
    platform::Ref<platform::ScrollView> content;
    platform::Ref<platform::Tabs> tabs;  // a shop may have none
    platform::Ref<platform::SceneObject> loading,
        emptyNote;  // shown while the list is built; if it stays empty

    void OnEnable() override;
    void OnDisable() override;

protected:
    template <class Row, class Show>
    void Fill(const std::vector<const Row*>& rows, Show show) {
        FillBoxes(rows.size(),
                  [rows, show](std::size_t i, UIGenericShopItemBox& box) { show(*rows[i], box); });
    }
    void ClearBoxes();
    static void Refuse(std::string_view textKey);
    static void Explain(const std::string& text);
    bool CanPay(float price) const;  // says so to the player if not

private:
    using BoxFiller = std::function<void(std::size_t, UIGenericShopItemBox&)>;
    void FillBoxes(std::size_t count, BoxFiller fill);
    platform::Routine MakeBoxes(std::size_t count, BoxFiller fill);
    UIGenericShopItemBox& GetItemBox();
    void OnTabKey(int by);

    platform::Routines::Id filling_ = 0;
};
