/*
 * Lets the player plan a catwalk show: which show, day, brand, number of models and whether it is
 * filmed, then books it. It also opens on a show already planned, held in m_predefinedData; most
 * choices are then fixed, and the button confirms instead of booking. Choices feed each other: the
 * show sets the range of models, the day sets the brands on offer, and the number of models sets
 * the difficulty and so the price. Each handler updates what depends on it and then calls
 * CheckNextStep, which sets the price and state of the button.
 */
#include "ui/fashion/shows/UIModaCreateCatwalk.h"

#include "data/tables/Event.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Tag.h"
#include "platform/ui/widgets/Toggle.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/CatwalkPlan.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "ui/fashion/catwalk/DifficultyTag.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

COMPONENT_FROM(UIModaCreateCatwalk, UIWindowScreen, money, showNameText, modelsRangeText, preTimerText,
               priceText, rentLaterText, _showLockedText, dateText, recVideoText, toBeatText, showPlaceImage,
               nextShow, lastShow, nextButton, dateDropdown, modelsNumDropdown, brandsToggleList,
               difficultyResultText, recDesafioToggle, _showLocked, brandsBox, recVideolocked)

void UIModaCreateCatwalk::Awake() {
    Listen(nextShow->clicked, [this] { OnClickR(); });
    Listen(lastShow->clicked, [this] { OnClickL(); });
    Listen(dateDropdown->picked, [this](int) { OnDateDropdown(); });
    Listen(modelsNumDropdown->picked, [this](int) { OnModelsDropdown(); });
    Listen(recDesafioToggle->switched, [this](bool) { CheckNextStep(); });
    Listen(nextButton->clicked, [this] { OnCreateCatwalk(); });
    // Each listener keeps its own copy of slot, as the loop variable is gone by the time a row is
    // clicked.
    for (std::size_t slot = 0; slot < brandsToggleList.size(); ++slot)
        Listen(brandsToggleList[slot]->clicked, [this, slot] { OnBrandToggle(slot); });
}

void UIModaCreateCatwalk::FillData() {
    // The tab keys do nothing here while the cursor is inside the brands box. The listeners copy
    // this lambda because it is local and they outlive FillData.
    const auto change = [this](int by) {
        if (!GamepadGUIController::instance->IsCursorInsideOfChildren(*brandsBox)) ChangeShow(by);
    };
    ListenToKey(InputEventManager::OnTabRight, [change] { change(1); });
    ListenToKey(InputEventManager::OnTabLeft, [change] { change(-1); });
    money->text = LocaleManager::Dollars(Engine::Get()->Money());
    InitializeData();
}

void UIModaCreateCatwalk::InitializeData() {
    const auto* given = FindGiven<PlannedCatwalk>();
    // Set before anything else, since the steps below branch on it. Null means the player is
    // planning a new show.
    m_predefinedData = given ? given->predefinedCatwalk : nullptr;
    m_showKeys = ModaCatwalkDAO::GetAllShowDifferentKeys();
    m_showIndex = 0;
    m_catwalkDay = 0;
    m_difficulty = {};
    if (m_predefinedData) {
        // The event holds the show's kind and day. It is used without a check, so a planned
        // catwalk needs an event whose first parameter is its Id.
        const DAO::Event& event = *EventDAO::GetEventByParam1(m_predefinedData->Id);
        // The events of the shows are numbered in sequence, so an Id_event two above the base
        // gives index 2.
        m_showIndex = std::size_t(event.Id_event - ModaCatwalkDAO::Catwalk_EventData_Id);
        m_catwalkDay = int(event.Day);
    }
    _showLockedText->text =
        LocaleManager::getLiteral("_unlocks_at_house", "house", LocaleManager::getLiteral("_title_casa_5"));
    // CanCreateShow counts from 1 while m_showIndex counts from 0. The arrows appear when the
    // second or third show is open to the player.
    const bool hasChoice =
        !m_predefinedData && (ModaCatwalkDAO::CanCreateShow(2) || ModaCatwalkDAO::CanCreateShow(3));
    Show(nextShow, hasChoice);
    Show(lastShow, hasChoice);
    ShowChoices();
    // Comes after ShowChoices, because Work reads the day, the brand and the controls that it sets
    // up.
    BeginWork();
    // The two buttons have different types, so one is cast to Control to give the expression a
    // common type.
    Focus::Set(m_predefinedData ? static_cast<Control*>(nextButton.Get()) : dateDropdown.Get());
}

// The order matters: UpdateDifficulty reads the dropdown that InitializeModels fills, and
// CheckNextStep reads the brand, the difficulty and the video toggle. UpdateLeftPanel shows a
// price with the difficulty still empty, which UpdateDifficulty then corrects.
void UIModaCreateCatwalk::ShowChoices() {
    UpdateLeftPanel();
    InitializeDateDropdown();
    UpdateAvailableBrands();
    InitializeModels();
    InitializeRecordVideo();
    UpdateDifficulty();
    CheckNextStep();
}

// ---- Choosing the show.

void UIModaCreateCatwalk::ChangeShow(int by) {
    // The tab keys come here even when the arrows are hidden, so a hidden arrow also has to mean
    // that no change is allowed.
    if (m_predefinedData || !nextShow->GetObject().IsActive()) return;
    // Adding the size first keeps a step back from going below zero. With 3 shows, index 0 and -1
    // give 2, and index 2 and +1 give 0.
    m_showIndex = (m_showIndex + m_showKeys.size() + std::size_t(by)) % m_showKeys.size();
    // The day and difficulty belonged to the previous show. With no day, ShowChoices clears the
    // brand too.
    m_catwalkDay = 0;
    m_difficulty = {};
    ShowChoices();
    Focus::Set(dateDropdown.Get());
}

void UIModaCreateCatwalk::UpdateLeftPanel() {
    // The lock is drawn for the last show alone; a new plan for it needs CanCreateShow with the
    // number counted from 1.
    const bool isLast = m_showIndex + 1 == m_showKeys.size();
    showNameText->text = ModaCatwalkDAO::GetShowNameLiteral(ShowKey());
    showPlaceImage->picture = Picture::Load(Join("GUI2.0/Moda/Minigame/icon_pasarela_0", m_showIndex + 1));
    Show(_showLocked, isLast && !m_predefinedData && !ModaCatwalkDAO::CanCreateShow(int(m_showIndex) + 1));
    const auto [fewest, most] = ModaCatwalkDAO::GetModelsRange(ShowKey());
    modelsRangeText->text =
        Join(LocaleManager::formatNumber(fewest), " - ", LocaleManager::formatNumber(most));
    UpdatePrice();
}

void UIModaCreateCatwalk::UpdatePrice() {
    preTimerText->text = LocaleManager::getLiteral(
        "catwalk_seconds", "value",
        LocaleManager::formatNumber(ModaCatwalkDAO::GetPreviewTime(ShowKey(), m_difficulty)));
    // In the lesson, and if a brand has booked the show, the hall wants its rent after the show.
    const CatwalkPlan plan{.show = m_showIndex, .showKey = ShowKey(), .difficulty = m_difficulty};
    const std::int64_t rent = ModaCatwalkDAO::GetCatwalkPrice(ShowKey(), m_difficulty);
    // The note about later rent appears when less than the whole rent is paid beforehand: with a
    // rent of 500 and 0 paid it shows, with 500 paid it doesn't.
    const std::int64_t paidBefore =
        m_predefinedData ? std::int64_t(m_predefinedData->Price_paid) : plan.Cost();
    priceText->text = LocaleManager::Dollars(rent);
    rentLaterText->text = LocaleManager::getLiteral("agenda_rent", "money", LocaleManager::Dollars(rent));
    Show(rentLaterText, paidBefore < rent);
}

// ---- Choosing the day.

void UIModaCreateCatwalk::InitializeDateDropdown() {
    ShowDate();
    dateDropdown->interactable = !m_predefinedData;
    // A planned show offers its own day as the single entry, so here entry 0 is a real day and not
    // "none".
    if (m_predefinedData) {
        dateDropdown->SetOptions({{LocaleManager::formatDate(float(m_catwalkDay))}});
        dateDropdown->chosen = 0;
        return ShowDate();
    }
    // Entry 0 is "none", so the days on offer start at entry 1. OnDateDropdown relies on this
    // shift.
    std::vector<DropDown::Entry> entries{{LocaleManager::getLiteral("none")}};
    for (const int day : OwnEvening::DaysOnOffer(ModaCatwalkDAO::DatesInDays))
        entries.push_back(
            {OwnEvening::DateOnOffer("_ui_moda_catwalk_date", EventDAO::EType::Pasarela1, day)});
    dateDropdown->SetOptions(std::move(entries));
    dateDropdown->hint = LocaleManager::getLiteral("_elige_fecha");
    // Stands for no choice, as distinct from entry 0.
    dateDropdown->chosen = -1;
}

void UIModaCreateCatwalk::ShowDate() {
    dateText->text = m_catwalkDay > 0
                         ? LocaleManager::getLiteral("_ui_moda_create_catwalk_date", "date",
                                                     LocaleManager::formatDate(float(m_catwalkDay)))
                         : LocaleManager::getLiteral("_ui_moda_create_date_req");
}

void UIModaCreateCatwalk::OnDateDropdown() {
    if (m_predefinedData) return;
    // Picking "none" is turned back into no choice at all.
    if (dateDropdown->chosen == 0) dateDropdown->chosen = -1;
    const bool hasDay = dateDropdown->chosen > 0;
    // Entry 3 is the day at position 2, because "none" takes entry 0. The days are asked for
    // again, so the list must be the same as when the dropdown was filled; at() throws if it has
    // become too short.
    m_catwalkDay =
        hasDay
            ? OwnEvening::DaysOnOffer(ModaCatwalkDAO::DatesInDays).at(std::size_t(dateDropdown->chosen - 1))
            : 0;
    ShowDate();
    // Brands depend on the day, so a new day also drops the brand chosen before; CheckNextStep
    // must come after that.
    UpdateAvailableBrands();
    CheckNextStep();
}

// ---- Choosing the brand.

void UIModaCreateCatwalk::UpdateAvailableBrands() {
    m_availableBrands.clear();
    // 0 means no brand. Without a day or a planned show the list also stays empty, which hides the
    // rows.
    m_brandSelected = 0;
    if (m_predefinedData) {
        m_brandSelected = m_predefinedData->Brand_id;
        m_availableBrands = {m_brandSelected};
    } else if (m_catwalkDay > 0) {
        m_availableBrands = ModaCatwalkDAO::GetAvailableBrands(m_catwalkDay);
    }
    const auto isKnown = ModaCatwalkDAO::IsKnownBrand;
    // Also true for an empty list, hence the extra check before the log line.
    const bool knowsNone = std::ranges::none_of(m_availableBrands, isKnown);
    if (knowsNone && !m_availableBrands.empty())
        LogInfo("No brand is known, so the first brand will be unlocked");
    for (std::size_t slot = 0; slot < brandsToggleList.size(); ++slot) {
        ListRow& row = *brandsToggleList[slot];
        // Rows come from the template in a fixed number, so the spare ones are hidden and skipped.
        Show(brandsToggleList[slot], slot < m_availableBrands.size());
        if (slot >= m_availableBrands.size()) continue;
        const std::int64_t brand = m_availableBrands[slot];
        row.title = CompanyDAO::GetCompanyName(brand);
        row.portrait = CompanyDAO::GetCompanyImage(brand);
        // If the player knows none of the brands on offer, the first one can be chosen anyway, so
        // that a day with brands always leaves one to pick. For a planned show the rows are for
        // display.
        row.interactable = !m_predefinedData && (isKnown(brand) || (knowsNone && slot == 0));
        row.text =
            row.interactable || m_predefinedData ? "" : LocaleManager::getLiteral("catwalk_brand_unknown");
        row.isChosen = brand == m_brandSelected;
    }
}

void UIModaCreateCatwalk::OnBrandToggle(std::size_t slot) {
    if (m_predefinedData) return;
    const std::int64_t brand = m_availableBrands.at(slot);
    // Clicking the chosen brand again clears the choice, and CheckNextStep then refuses the
    // booking.
    m_brandSelected = m_brandSelected == brand ? 0 : brand;
    for (std::size_t i = 0; i < m_availableBrands.size(); ++i)
        brandsToggleList[i]->isChosen = m_availableBrands[i] == m_brandSelected;
    CheckNextStep();
}

// ---- Choosing the number of models, which sets the difficulty and the price.

void UIModaCreateCatwalk::InitializeModels() {
    const auto [fewest, most] = ModaCatwalkDAO::GetModelsRange(ShowKey());
    std::vector<DropDown::Entry> entries;
    // Both ends of the range are included, so a range of 4 to 6 gives three entries.
    for (int models = fewest; models <= most; ++models)
        entries.push_back({LocaleManager::formatNumber(models)});
    modelsNumDropdown->SetOptions(std::move(entries));
    modelsNumDropdown->hint = LocaleManager::getLiteral("_elige_num_modelos");
    modelsNumDropdown->interactable = !m_predefinedData;
    // The entry is the distance from the fewest: with a range starting at 4, a planned show with 6
    // models picks entry 2. A new show starts at the fewest.
    modelsNumDropdown->chosen = m_predefinedData ? int(m_predefinedData->Models_amount) - fewest : 0;
}

// Turns the entry back into a number: with a range starting at 4, entry 2 means 6 models. The
// dropdown must have been filled for the current show.
int UIModaCreateCatwalk::Models() const {
    return ModaCatwalkDAO::GetModelsRange(ShowKey()).first + modelsNumDropdown->chosen;
}

void UIModaCreateCatwalk::OnModelsDropdown() {
    // Goes first, because CheckNextStep works out the cost and the score to beat from the new
    // difficulty.
    UpdateDifficulty();
    CheckNextStep();
}

void UIModaCreateCatwalk::UpdateDifficulty() {
    m_difficulty = ModaCatwalkDAO::GetDifficulty(ShowKey(), Models());
    ShowDifficulty(*difficultyResultText, m_difficulty);
    // Preview time and rent both depend on the difficulty, so they are written again here.
    UpdatePrice();
}

// ---- The video.

void UIModaCreateCatwalk::InitializeRecordVideo() {
    const bool canRecord = ModaCatwalkDAO::CanRecordVideo();
    // If a brand has invited the player to this show, they can still choose whether it is filmed. If the
    // player has booked the show, they can't change that any more.
    const bool isSettled =
        m_predefinedData && EventDAO::GetEventByParam1(m_predefinedData->Id)->Id_company <= 0;
    // The column holds text, and just the exact word "True" counts as filmed. A new show starts
    // with filming off.
    recDesafioToggle->on = m_predefinedData && m_predefinedData->Record_video == "True";
    recDesafioToggle->interactable = !isSettled;
    // The text that the show isn't filmed is for a settled show with the toggle off; other cases
    // get the usual text with the price of a video.
    recVideoText->text = LocaleManager::getLiteral(
        isSettled && !recDesafioToggle->on ? "concert_not_filmed" : "_ui_moda_minigame_record_unlocked",
        "price", LocaleManager::Dollars(ModaCatwalkDAO::RecordVideoPrice(int(m_showIndex))));
    recVideoText->tone = canRecord ? Style::ink : Style::dim;
    Show(recDesafioToggle, canRecord);
    Show(recVideolocked, !canRecord);
}

// ---- Booking.

void UIModaCreateCatwalk::CheckNextStep() {
    // Day, brand and number of models are left out, since this plan is used just for its score to
    // beat and its cost.
    const CatwalkPlan plan{.show = m_showIndex,
                           .showKey = ShowKey(),
                           .difficulty = m_difficulty,
                           .isRecorded = recDesafioToggle->on};
    TellScoreToBeat(m_predefinedData ? std::int64_t(m_predefinedData->Score_to_beat) : plan.ScoreToBeat());
    // Confirming a planned show costs nothing here, so its button is of the Go kind and takes the
    // confirm text.
    const std::int64_t cost = m_predefinedData ? 0 : plan.Cost();
    nextButton->kind = cost > 0 ? ButtonKind::Buy : ButtonKind::Go;
    nextButton->isTooDear = !CanPay(float(cost));
    nextButton->text = LocaleManager::getLiteral(m_predefinedData ? "catwalk_confirm"
                                                 : cost > 0       ? "catwalk_book"
                                                                  : "catwalk_book_free",
                                                 "price", LocaleManager::Dollars(cost));
    // A planned show skips the unlock check, so it can be confirmed even if the player couldn't
    // create that show.
    const bool isOpen = m_predefinedData || ModaCatwalkDAO::CanCreateShow(int(m_showIndex) + 1);
    // A show that isn't open is refused for that reason first. An open one needs a day and a
    // brand, both of which use 0 for none.
    AllowUnless(*nextButton, isOpen
                                 ? RefuseIf(m_catwalkDay < 1 || m_brandSelected < 1, "refused_not_all_chosen")
                                 : Refusal{"refused_show_later"});
}

// If there is a score to beat, shows that score, and about how many points the show can bring.
void UIModaCreateCatwalk::TellScoreToBeat(std::int64_t score) {
    // There may be no show for this key and difficulty; the label is then hidden and its old text
    // left alone.
    const auto show = ModaCatwalkDAO::FindShow(ShowKey(), m_difficulty);
    Show(toBeatText, score > 0 && show);
    if (show)
        toBeatText->text = LocaleManager::getLiteral(
            "catwalk_plan_to_beat", {{"points", LocaleManager::formatNumber(score)},
                                     {"models", LocaleManager::formatNumber(show->Models)},
                                     {"most", LocaleManager::formatNumber(show->Max_score)}});
}

void UIModaCreateCatwalk::OnCreateCatwalk() {
    // The values are matched by position, so their order has to follow the members of CatwalkPlan.
    const CatwalkPlan plan{m_showIndex, ShowKey(),    m_catwalkDay,        m_brandSelected,
                           Models(),    m_difficulty, recDesafioToggle->on};
    // A planned show is confirmed without a payment step here. If booking fails, the alert is
    // shown and the method returns, so the screen stays open with its choices and the button can
    // be pressed again. The lesson's objective is completed just by a new booking.
    if (m_predefinedData) {
        plan.Confirm(*m_predefinedData);
    } else if (!plan.Book()) {
        return Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("_ui_moda_minigame_no_money", "money",
                                                                  LocaleManager::Dollars(plan.Cost())));
    } else {
        Tutorial::CompleteObjective(EObjective::CrearPasarela);
    }
    nextButton->interactable = false;  // no second click while the screen fades out
    Out({});
}

void UIModaCreateCatwalk::OnButtonClose() {
    // The lesson needs the player on this screen, so closing gives a reminder instead.
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIWindowScreen::OnButtonClose();
}

// Puts the day, brand, entry for the models and video toggle into one string, with spaces so that
// the numbers can't run together: day 1 with brand 12 differs from day 11 with brand 2. The show
// itself isn't part of it.
std::string UIModaCreateCatwalk::Work() const {
    return Join(m_catwalkDay, ' ', m_brandSelected, ' ', modelsNumDropdown->chosen.Get(), ' ',
                int(recDesafioToggle->on));
}
