/*
 * Keeps its own items beside the drop-down's entries, in the same order, so one place serves both.
 * SetData builds the two lists together, and a pick copies the tick across before listeners hear
 * of it.
 */
#include "ui/widgets/UIPopupList.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/DropDown.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIPopupList, list, default_text)

void UIPopupList::Awake() {
    list->isMultiple = true;
    Listen(list->picked, [this](int place) { ItemClicked(place); });
}

void UIPopupList::SetData(std::vector<UIPopupItemData> newData) {
    std::vector<DropDown::Entry> entries;
    items.clear();
    for (UIPopupItemData& one : newData) {
        // The text is copied here first, because the next line moves it away.
        entries.push_back({.text = one.displayText});
        // New data starts with nothing ticked.
        items.push_back({std::move(one.displayText), one.indexer, false});
    }
    list->SetOptions(std::move(entries));
    list->hint = LocaleManager::getLiteral(default_text);
}

void UIPopupList::OpenPopup() {
    list->IsOpen() ? list->Close() : list->Open();
}

void UIPopupList::ItemClicked(int place) {
    if (place < 0 || std::size_t(place) >= items.size()) return;
    UIPopupItem& item = items[std::size_t(place)];
    item.isOn = list->GetOptions()[std::size_t(place)].isTicked;
    // Listeners get the item's own index, not its place: an entry with indexer 7 at place 0 raises
    // 7.
    eventClickedItem.Raise(item.index);
}
