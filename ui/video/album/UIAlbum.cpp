/*
 * Runs the album screen. FillData hides the tabs of other channels, binds the keys, works out
 * which card levels are new and opens the card tab; from then on a picked tab goes to
 * OnButtonSectionShow and a picked filter to updateVisibility. Cards are grouped here into rows_,
 * from which FillRow fills the reused rows of the list, while other kinds are handed to the
 * UIAlbumPanel. The new levels must be known before the cards are filled, because FillRow asks
 * IsNewToBuy.
 */
#include "ui/video/album/UIAlbum.h"

#include "data/tables/Action_card.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/News.h"
#include "services/interface/Tutorial.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/album/UIAlbumPanel.h"
#include "ui/video/cards/CardSections.h"
#include "ui/video/cards/UICardBox.h"

using namespace platform;

COMPONENT_FROM(UIAlbum, UIWindowScreen, sections, filters, cardContainer, things, deckFigures,
               availableFilter, cards_count, bombillas_average, personality_points)

namespace {

// The template's row needs at least as many card boxes, since FillRow leaves out things beyond
// them.
constexpr std::size_t inARow = 5;
constexpr std::string_view levelOfLastLook = "album_level", levelBeforeNew = "album_new_above";

int Level() {
    return std::max(Engine::Get()->vidstar->mainLevel, 1);
}

bool IsCollected(AlbumItemType type) {
    const ChannelType channel = Engine::GetChannelType();
    return type == AlbumItemType::Console       ? channel == ChannelType::Gaming
           : type == AlbumItemType::Instruments ? channel == ChannelType::Music
           : type == AlbumItemType::Utensils    ? channel == ChannelType::Cocina
                                                : true;
}

}  // namespace

void UIAlbum::Awake() {
    // The tab's index is taken as the AlbumItemType, so the tabs must stand in the order of the
    // enum.
    Listen(sections->picked, [this](int tab) { OnButtonSectionShow(AlbumItemType(tab)); });
    Listen(filters->picked, [this](int) {
        updateVisibility();
        cardContainer->ScrollTo(0);
    });
}

void UIAlbum::FillData() {
    for (const auto& tab : sections->GetObject().GetChildren())
        tab->SetActive(IsCollected(AlbumItemType(tab->GetIndex())));
    const auto stepFilter = [this](int by) {
        // Cards have no Available filter, so stepping ends at Owned there. The clamp keeps it from
        // wrapping: a step right from the last filter stays on it.
        const int last =
            current_section == AlbumItemType::Card ? UIAlbumPanel::Owned : UIAlbumPanel::Available;
        filters->Pick(std::clamp(filters->chosen + by, 0, last));
        GamepadGUIController::instance->ResetPanel();
    };
    ListenToKey(InputEventManager::OnTabLeft, [stepFilter] { stepFilter(-1); });
    ListenToKey(InputEventManager::OnTabRight, [stepFilter] { stepFilter(1); });
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this](HUDOptions option) {
        if (option == HUDOptions::Cards) OnButtonClose();
    });
    EventMessagingManager::TriggerEvent(EventDisableNotification(int(News::EType::NEW_CARDS)));
    const std::int64_t lastLook = DAO::SavedNumber(levelOfLastLook, Level() - 1);
    // Compared before the new level is saved, or the difference would be lost. A first look at
    // level 3 stores 2, so cards of level 3 are new. Looking again at 3 changes nothing and they
    // stay new. A look at 5 then stores 3, and levels 4 and 5 are new.
    if (lastLook < Level()) DAO::SaveNumber(levelBeforeNew, lastLook);
    DAO::SaveNumber(levelOfLastLook, Level());
    levelBeforeNew_ = int(DAO::SavedNumber(levelBeforeNew, Level() - 1));
    sections->chosen = 0;
    OnButtonSectionShow(AlbumItemType::Card);
    // Searches rows_, which the line before has filled.
    LeadToCardsToBuy();
    if (const Ref<UIGame> hud = UIController::instance->uiGame; !hud || !hud->IsBoxOptionsOpen())
        Tutorial::StartPostTutorial(PostTutorial::PantallaCartas);
}

void UIAlbum::OnButtonSectionShow(AlbumItemType section) {
    const bool isCards = section == AlbumItemType::Card;
    current_section = section;
    // Each tab starts with All; a kept Available would be out of range for the cards.
    filters->chosen = 0;
    availableFilter->SetActive(!isCards);
    deckFigures->SetActive(isCards);
    Show(cardContainer, isCards);
    Show(things, !isCards);
    if (isCards)
        FillAlbum();
    else
        things->Fill(section);
}

// ---- The cards

void UIAlbum::FillAlbum() {
    CardsDAO::checkFullCardsAchievement();
    // Both come before updateStats and updateVisibility, which read the cards of CardsDAO. After a
    // purchase this whole path runs again.
    CardsDAO::InitializeCards();
    CardsDAO::InitializeOwneds();
    DAO::SaveNumber(CardsDAO::cards_unread, 0);
    updateStats();
    updateVisibility();
}

void UIAlbum::updateStats() {
    bombillas_average->text = LocaleManager::formatNumber(CardsDAO::GetSparkOfFullVideo(), 1);
    cards_count->text =
        Join(CardsDAO::GetNumCardsActive(), "<size=18>/", CardsDAO::actionCards.size(), "</size>");
    personality_points->text = LocaleManager::formatNumber(Engine::Get()->personality_points);
}

void UIAlbum::updateVisibility() {
    if (current_section != AlbumItemType::Card)
        return things->updateVisibility(UIAlbumPanel::Filter(filters->chosen.Get()));
    rows_.clear();
    for (std::size_t section = 1; section <= CardsDAO::MAX_CARDS_DECK.size(); ++section) {
        std::vector<NumberedCard> shown;
        int number = 0, mine = 0;
        for (const DAO::Action_card* card : CardsDAO::actionCards) {
            if (card->Section != std::int64_t(section)) continue;
            const auto owned = CardsDAO::GetIfCardOwned(*card);
            // Counted before the filter is applied, so a card keeps its number: with cards 1 and 3
            // of three owned, Owned shows the numbers 1 and 3 under the title 2/3.
            ++number;
            if (owned) ++mine;
            if (owned || filters->chosen == UIAlbumPanel::All) shown.push_back({card, number});
        }
        const std::string name = LocaleManager::getLiteral("num_cards_section", "section_name",
                                                           SectionName(std::int64_t(section)));
        AddAlbumGroup(rows_, Join(name, " ", mine, "<size=17>/", number, "</size>"), {}, shown, inARow);
    }
    // The list calls back later for rows that come into view, so rows_ must stay as it is until
    // the next Show.
    cardContainer->Show(int(rows_.size()), [this](int index, SceneObject& row) { FillRow(index, row); });
}

bool UIAlbum::IsNewToBuy(const DAO::Action_card& card) const {
    return card.Min_level > levelBeforeNew_ && card.Min_level <= Level() && !CardsDAO::GetIfCardOwned(card);
}

// Scrolls to a card that the player can buy now, if possible a new one; otherwise to any new card.
void UIAlbum::LeadToCardsToBuy() {
    const auto isPayable = [](const DAO::Action_card& card) {
        return card.Min_level <= Level() && CardsDAO::PriceOf(card) <= Engine::Get()->personality_points &&
               !CardsDAO::GetIfCardOwned(card);
    };
    const auto leadTo = [this](auto isMeant) {
        const auto row = std::ranges::find_if(rows_, [&](const auto& one) {
            return std::ranges::any_of(one.things, [&](const auto& thing) { return isMeant(*thing.card); });
        });
        if (row == rows_.end()) return false;
        cardContainer->ScrollToRow(int(row - rows_.begin()));
        return true;
    };
    const auto isNew = [this](const DAO::Action_card& card) { return IsNewToBuy(card); };
    // Each try scrolls as soon as it succeeds, and && then stops the later ones: new and payable,
    // then payable, then merely new. If none fits, nothing is scrolled.
    if (!leadTo([&](const auto& card) { return isNew(card) && isPayable(card); }) && !leadTo(isPayable))
        leadTo(isNew);
}

void UIAlbum::FillRow(int index, SceneObject& object) {
    const auto& row = rows_[std::size_t(index)];
    object.Need("Group").NeedComponent<Label>().text = row.title;
    const std::vector<UICardBox*> boxes = object.FindComponents<UICardBox>();
    for (std::size_t i = 0; i < boxes.size(); ++i) {
        UICardBox& box = *boxes[i];
        // With 7 cards the second row has 2, so its other boxes are hidden.
        box.GetObject().SetActive(i < row.things.size());
        if (i >= row.things.size()) continue;
        // The listener holds the box and not the card, so a click buys whatever the box shows at
        // that time.
        if (!box.card) Listen(box.clicked, [this, &box] { Buy(box); });  // only once, because rows are reused
        box.FillForAlbum(*row.things[i].card, row.things[i].number);
        if (IsNewToBuy(*row.things[i].card)) box.MarkAsNew();
    }
}

void UIAlbum::Buy(UICardBox& box) {
    // The answer may come after the album is gone, hence the Ref that is tested first.
    box.OnBuyButton([self = Ref<UIAlbum>(this)] {
        if (self) self->FillAlbum();
    });
}

void UIAlbum::OnButtonClose() {
    // While a tutorial runs, the album stays open and the player is reminded instead.
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    const Ref<UIGame> hud = UIController::instance->uiGame;
    Out({});
    if (hud) hud->ReturnToMenu();
}
