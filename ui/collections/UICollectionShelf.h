// What the player owns to make videos about, page by page. Choosing a thing opens its options in place of the
// list.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "services/interface/Errands.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
class Tabs;
}  // namespace platform
class PlayerStateManager;
class UICollectionItemBox;
class UICollectionOptions;

class UICollectionShelf : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonClose() override;  // an open question, the options, the shelf: one after the other
    void Leave();                   // without a video

    void OnTab(int page);
    void RBClick();
    void LBClick();
    void OnButtonStore();
    void OnButtonCreate(UICollectionItemBox& box);
    static PlayerStateManager& GetMaker();  // of the next video: the player, or a teammate
    void OnButtonSell();
    bool IsListShown() const;
    UICollectionItemBox* GetChosenBox() const;  // under the pointer, or where keys and gamepad are

    int tab_count = 0, current_tab = 0;

    // ---- Set by its template.
    int BoxesPerTab = 5;
    std::string videoEntryPrefab;  // the template of a box
    platform::Ref<platform::SceneObject> scrollParent, libraryPanel, emptyNote, pager;
    platform::Ref<UICollectionOptions> optionsPanel;
    platform::Ref<platform::Tabs> tabs;  // the pages around the one that is open
    platform::Ref<platform::Button> storeButton, previousButton, nextButton;
    platform::Ref<platform::Label> heading;

    void Awake() override;
    void OnScroll(platform::PointerEvent& event) override;

protected:
    virtual int CountItems() const { return 0; }
    virtual std::vector<std::int64_t> GetItems(int start, int limit) const {
        return {};
    }  // ids, the newest first
    virtual StoreType GetStore() const { return StoreType::Main; }

    template <class Rows>
    static std::vector<std::int64_t> IdsOf(const Rows& rows) {
        std::vector<std::int64_t> ids;
        for (const auto& row : rows) ids.push_back(row->Id);
        return ids;
    }

private:
    platform::Routine IterateShelfContent(std::vector<std::int64_t> items);
    UICollectionItemBox& GetBoxItem(std::size_t position);
    void TurnPage(int by);
    void ShowTabs();
    void ShowList(bool shown);

    std::vector<platform::Ref<UICollectionItemBox>> boxes_;  // one for each place of a page
    platform::Routines::Id filling_ = 0;
    int first_ = 0;     // the place where keys and gamepad begin
    int firstTab_ = 0;  // the page of the leftmost tab
    std::string listHeading_;
};
