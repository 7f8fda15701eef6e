#include "minigames/restaurant/screens/UIDesafioCocina.h"

#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "minigames/restaurant/FoodPictures.h"
#include "minigames/restaurant/data/CSVBasedGameData.h"
#include "minigames/restaurant/screens/RestaurantLook.h"
#include "minigames/restaurant/screens/UIColabBox.h"
#include "minigames/restaurant/screens/UIDesafioCocinaColab.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/PageDots.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Toggle.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/Collaborators.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/Rows.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT_FROM(UIDesafioCocina, UIWindowScreen, boxStep1, boxStep2, pickerBox, picker, colabContent, pageDots,
               money, nextButton, restaurants, ImageRestaurant, playersRestaurant, comensalesRestaurant,
               priceRestaurant, restaurantHint, topicText, patienceText, recDesafioText, cookHint,
               dateDropdown, topicIcon, patienceIcon, BoxesPlatos, aguaToggle, recDesafioToggle,
               difficultyResultText, colabBoxes)

static constexpr std::array daysAhead{2, 4, 6, 8, 10};
static constexpr int dishes = 12;

void UIDesafioCocina::Awake() {
    Listen(restaurants->picked, [this](int) { onRestaurantSelected(); });
    Listen(dateDropdown->picked, [this](int) { onDateChanged(); });
    Listen(aguaToggle->switched, [this](bool on) {
        plan_.hasWater = on;
        Refresh();
    });
    Listen(recDesafioToggle->switched, [this](bool on) {
        plan_.isRecorded = on;
        Refresh();
    });
    for (int i = 0; i < std::ssize(BoxesPlatos); ++i)
        Listen(BoxesPlatos[std::size_t(i)]->clicked, [this, i] { onOpenBoxPlato(i); });
    for (int i = 0; i < std::ssize(colabBoxes); ++i)
        Listen(colabBoxes[std::size_t(i)]->clicked, [this, i] { onClickOpenColabs(i); });
    Listen(nextButton->clicked, [this] { Next(); });
    FillPicker();
}

void UIDesafioCocina::FillData() {
    const auto* given = FindGiven<PlannedDesafio>();
    predefinedDesafio = given ? given->predefinedDesafio : nullptr;
    plan_ = {};
    const bool hasLearned = Tutorial::IsPostTutorialfinished(PostTutorial::CrearRestaurante);
    collaboratorsList = Engine::Get()->collaborators->collaborators;
    if (!hasLearned || IsContest()) collaboratorsList.resize(1);  // the player alone

    // While the list of dishes is open, the restaurant stays, because a smaller one has fewer dishes.
    const auto turnsRestaurant = [this](int by) {
        if (page_ == 0 && !pickerBox->IsActiveSelf()) StepTab(*restaurants, by);
    };
    ListenToKey(InputEventManager::OnTabLeft, [=] { turnsRestaurant(-1); });
    ListenToKey(InputEventManager::OnTabRight, [=] { turnsRestaurant(1); });
    money->text = LocaleManager::Dollars(Engine::Get()->Money());
    std::vector<DropDown::Entry> days;
    for (const int day : OwnEvening::DaysOnOffer(daysAhead))
        days.push_back(
            {OwnEvening::DateOnOffer("cook_minigame_date_days", EventDAO::EType::Restaurante1, day)});
    dateDropdown->SetOptions(std::move(days));
    dateDropdown->chosen = -1;
    dateDropdown->hint = LocaleManager::getLiteral("_elige_fecha");
    dateDropdown->interactable = true;
    aguaToggle->on = recDesafioToggle->on = false;

    if (predefinedDesafio)
        fillPredefinedInfo();
    else if (RestaurantPlan::IsContest())
        OfferRestaurants(RestaurantPlan::ContestRestaurant(), RestaurantPlan::ContestRestaurant());
    else
        OfferRestaurants(0, hasLearned ? RestaurantPlan::LargestRestaurant() : 0);
    onClosePlatoBox();
    ShowPage(0);
    BeginWork();
}

std::string UIDesafioCocina::Work() const {
    std::string plan = Join(plan_.day, ' ', int(plan_.hasWater), ' ', int(plan_.isRecorded));
    for (const auto& ids : {plan_.dishes, plan_.cooks})
        for (const std::int64_t id : ids) plan += Join(' ', id);
    return plan;
}

// ---- Choosing the restaurant.

void UIDesafioCocina::OfferRestaurants(int smallest, int largest) {
    const std::vector<Tab*> tabs = restaurants->GetObject().FindComponents<Tab>();
    for (int i = 0; i < std::ssize(tabs); ++i) {
        tabs[std::size_t(i)]->text = RestaurantLook::NameOf(i);
        tabs[std::size_t(i)]->isLocked = i < smallest || i > largest;
    }
    restaurantHint->text =
        LocaleManager::getLiteral(predefinedDesafio                ? "restaurant_given"
                                  : smallest > 0                   ? "restaurant_contest"
                                  : largest + 1 < std::ssize(tabs) ? "restaurant_more_later"
                                                                   : "restaurant_all_open");
    restaurants->chosen = smallest;
    onRestaurantSelected();
}

// A smaller restaurant takes fewer dishes, so remove those that no longer fit.
void UIDesafioCocina::onRestaurantSelected() {
    const int which = plan_.restaurant = restaurants->chosen;
    std::fill(plan_.dishes.begin() + which + 1, plan_.dishes.end(), RestaurantPlan::nothing);
    ImageRestaurant->picture = RestaurantLook::PictureOf(which);
    playersRestaurant->text = Join(which + 1);
    comensalesRestaurant->text = Join(DesafioDAO::GetGuests(which));
    priceRestaurant->text = predefinedDesafio ? "–" : LocaleManager::Dollars(plan_.Rent());

    const int film = DesafioDAO::restaurantRecPrices.at(std::size_t(which));
    const bool hasTalent = VideoRules::HasTalent(VideoRules::Talent::LiveRestaurant);
    const bool canPay = CanPay(float(film + plan_.Rent()));
    recDesafioText->text =
        LocaleManager::getLiteral(predefinedDesafio && !plan_.isRecorded ? "concert_not_filmed"
                                  : hasTalent                            ? "cook_minigame_record"
                                                                         : "concert_film_locked",
                                  "price", LocaleManager::Dollars(film));
    recDesafioText->tone = hasTalent && !canPay && !predefinedDesafio ? Style::bad : Style::ink;
    recDesafioToggle->interactable = hasTalent && canPay && !predefinedDesafio;
    if (!recDesafioToggle->interactable && !predefinedDesafio)
        recDesafioToggle->on = plan_.isRecorded = false;
    ShowMenu();
}

// ---- Choosing the day.

void UIDesafioCocina::onDateChanged() {
    const int chosen = dateDropdown->chosen;
    plan_.day = chosen < 0 ? 0 : OwnEvening::DaysOnOffer(daysAhead).at(std::size_t(chosen));
    Refresh();
}

// ---- Choosing the dishes.

void UIDesafioCocina::FillPicker() {
    for (int dish = 0; dish < dishes; ++dish) {
        auto& box = AddRow<Button>("New_GUI/Cocina/CookingDesafioCocina/Dish", *picker);
        box.GetObject().name = Join("Dish", dish);
        box.GetObject().FindComponent<Image>()->picture = FoodPictures::Cooked(dish);
        box.GetObject().FindComponent<Label>()->text =
            LocaleManager::getLiteral(Join("cook_minigame_food_", dish));
        Listen(box.clicked, [this, dish] { onPlatoSelected(dish); });
    }
}

void UIDesafioCocina::onOpenBoxPlato(int slot) {
    if (slot > plan_.restaurant) return;
    currentBox = slot;
    Show(pickerBox, true);
    const auto& boxes = picker->GetChildren();
    for (int dish = 0; dish < std::ssize(boxes); ++dish) {
        const bool isChosen = plan_.dishes[std::size_t(slot)] == dish;
        boxes[std::size_t(dish)]->Need("Chosen").SetActive(isChosen);
        if (isChosen || dish == 0) Focus::Set(boxes[std::size_t(dish)]->GetComponent<Button>());
    }
}

void UIDesafioCocina::onClosePlatoBox() {
    Show(pickerBox, false);
}

// A click on the slot's own dish removes it. A dish from another slot moves to this one.
void UIDesafioCocina::onPlatoSelected(int dish) {
    const std::int64_t before = plan_.dishes.at(std::size_t(currentBox));
    std::ranges::replace(plan_.dishes, std::int64_t(dish), RestaurantPlan::nothing);
    if (before != dish) plan_.dishes.at(std::size_t(currentBox)) = dish;
    onClosePlatoBox();
    ShowMenu();
    Focus::Set(BoxesPlatos.at(std::size_t(currentBox)).Get());
}

void UIDesafioCocina::ShowMenu() {
    for (int slot = 0; slot < std::ssize(BoxesPlatos); ++slot) {
        ListRow& row = *BoxesPlatos[std::size_t(slot)];
        const auto dish = int(plan_.dishes[std::size_t(slot)]);
        const bool isOpen = slot <= plan_.restaurant;
        row.interactable = isOpen;
        row.portrait = dish < 0 ? nullptr : FoodPictures::Cooked(dish);
        row.icon = dish >= 0 ? "" : isOpen ? "food" : "lock";
        row.title = LocaleManager::getLiteral(dish >= 0 ? Join("cook_minigame_food_", dish)
                                              : isOpen  ? "restaurant_choose_dish"
                                                        : "restaurant_no_dish");
    }
    Refresh();
}

// ---- Forecast, difficulty and price.

void UIDesafioCocina::Refresh() {
    constexpr int clearly = 5;
    const bool hasDay = plan_.day > 0;
    const bool hasDish =
        std::ranges::any_of(plan_.dishes, [](std::int64_t dish) { return dish != RestaurantPlan::nothing; });
    const int patience = hasDay ? plan_.Patience() : 0;
    topicText->text = hasDay ? RestaurantLook::NameOfTopic(int(plan_.Topic()))
                             : LocaleManager::getLiteral("restaurant_no_topic");
    topicIcon->icon = hasDay ? Join("topic_", NameOf(plan_.Topic())) : "agenda";
    patienceIcon->icon = patience >= clearly ? "happy" : patience <= -clearly ? "angry" : "person";
    patienceText->text = LocaleManager::getLiteral(!hasDay || !hasDish    ? "restaurant_fits_unknown"
                                                   : patience >= clearly  ? "restaurant_fits_well"
                                                   : patience <= -clearly ? "restaurant_fits_badly"
                                                                          : "restaurant_fits_somehow");
    RestaurantLook::ShowDifficulty(*difficultyResultText, plan_.Difficulty());
    const bool cooksMyself =
        std::ranges::find(plan_.cooks, Engine::Get()->vidstar->GetID()) != plan_.cooks.end();
    const std::string whyNotNext = !hasDay    ? LocaleManager::getLiteral("_elige_fecha")
                                   : !hasDish ? LocaleManager::getLiteral("restaurant_choose_dish")
                                   : page_ == 1 && !cooksMyself ? cookHint->text.Get()
                                                                : "";
    nextButton->interactable = whyNotNext.empty();
    nextButton->tooltip = whyNotNext;

    const int cost = page_ == 1 && !predefinedDesafio ? plan_.Cost() : 0;
    nextButton->kind = cost > 0 ? ButtonKind::Buy : ButtonKind::Go;
    nextButton->isTooDear = !CanPay(float(cost));
    nextButton->text = LocaleManager::getLiteral(page_ == 0 ? "concert_next"
                                                 : cost > 0 ? "concert_book"
                                                            : "concert_confirm",
                                                 "price", LocaleManager::Dollars(cost));
}

// ---- A night that somebody else has booked.

bool UIDesafioCocina::IsContest() const {
    const bool isForScore = !predefinedDesafio || predefinedDesafio->Puntuacion_a_superar > 0;
    return isForScore && RestaurantPlan::IsContest();
}

void UIDesafioCocina::fillPredefinedInfo() {
    const DAO::Event& event = *DesafioDAO::GetEvent(*predefinedDesafio);
    plan_.day = int(event.Day);
    plan_.isRecorded = recDesafioToggle->on = predefinedDesafio->Grabar_video == 1;
    dateDropdown->SetOptions({{LocaleManager::formatDate(event.Day)}});
    dateDropdown->chosen = 0;
    dateDropdown->interactable = false;
    const int restaurant = DesafioDAO::GetRestaurant(*predefinedDesafio);
    OfferRestaurants(restaurant, restaurant);

    const DesafioDAO::Ids saved = DesafioDAO::GetDesafioPlatos(*predefinedDesafio);
    if (saved.empty()) return;
    for (std::size_t i = 0; i < saved.size() && int(i) <= restaurant; ++i) plan_.dishes[i] = saved[i];
    plan_.hasWater = aguaToggle->on = predefinedDesafio->Refresco == 1;
    ShowMenu();
}

// ---- Choosing the cooks.

void UIDesafioCocina::ShowPage(int page) {
    Pointer::EndClicks();  // else a double click on "Next" would also book the night
    page_ = page;
    pageDots->current = page;
    Show(boxStep1, page == 0);
    Show(boxStep2, page == 1);
    if (page == 0)
        Focus::Set(predefinedDesafio ? static_cast<Control*>(BoxesPlatos.front().Get()) : dateDropdown.Get());
    else
        initStep2();
    Refresh();
}

void UIDesafioCocina::initStep2() {
    CSVBasedGameData kitchen;
    kitchen.LoadData();
    plan_.cooks.fill(RestaurantPlan::nobody);
    for (std::size_t slot = 0; slot < colabBoxes.size(); ++slot) {
        const auto dish = int(plan_.dishes[slot]);
        Show(colabBoxes[slot], dish >= 0);
        if (dish < 0) continue;
        colabBoxes[slot]->init(dish, kitchen, IsContest());
        const auto free = std::ranges::find_if(collaboratorsList, [this](const Cook& cook) {
            return std::ranges::find(plan_.cooks, cook->GetID()) == plan_.cooks.end();
        });
        if (free != collaboratorsList.end()) collabSelected(*free, int(slot));
    }
    const auto first = std::ranges::find_if(plan_.dishes, [](std::int64_t dish) { return dish >= 0; });
    onClickOpenColabs(int(first - plan_.dishes.begin()));
    cookHint->text = LocaleManager::getLiteral(IsContest()                    ? "restaurant_cook_contest"
                                               : collaboratorsList.size() > 1 ? "restaurant_cook_hint"
                                                                              : "restaurant_cook_alone");
}

void UIDesafioCocina::onClickOpenColabs(int slot) {
    for (int i = 0; i < std::ssize(colabBoxes); ++i) colabBoxes[std::size_t(i)]->isChosen = i == slot;
    ClearRows(*colabContent);
    for (const Cook& cook : collaboratorsList) {
        auto& box = AddRow<UIColabBox>("New_GUI/Cocina/CookingDesafioCocina/Cook", *colabContent);
        box.init(*cook, colabBoxes[std::size_t(slot)]->toolInfo);
        box.isChosen = plan_.cooks[std::size_t(slot)] == cook->GetID();
        box.Listen(box.clicked, [this, cook, slot] {
            const bool isOwn = plan_.cooks[std::size_t(slot)] == cook->GetID();
            collabSelected(isOwn ? Cook() : cook, slot);
            onClickOpenColabs(slot);
        });
        if (box.isChosen) Focus::Set(&box);
    }
}

// Gives the slot's dish to `cook`, who leaves any other dish. An empty `cook` leaves the slot free.
void UIDesafioCocina::collabSelected(const Cook& cook, int slot) {
    for (std::size_t i = 0; i < colabBoxes.size(); ++i)
        if (cook && plan_.cooks[i] == cook->GetID()) {
            plan_.cooks[i] = RestaurantPlan::nobody;
            colabBoxes[i]->onSelectColab(nullptr);
        }
    plan_.cooks[std::size_t(slot)] = cook ? cook->GetID() : RestaurantPlan::nobody;
    colabBoxes[std::size_t(slot)]->onSelectColab(cook.Get());
    Refresh();
}

void UIDesafioCocina::Next() {
    if (page_ == 0) {
        ShowPage(1);
        return Tutorial::CompleteObjective(EObjective::CrearConciertoSiguiente);
    }
    if (Ui::IsTherePopupVisible()) return;
    if (predefinedDesafio)
        plan_.Complete(*predefinedDesafio);
    else if (!plan_.Book())  // keep the plan: a smaller restaurant or no film costs less
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("cook_minigame_no_money_restaurant_desc"));
    else
        Tutorial::CompleteObjective(EObjective::CrearConciertoFin);
    nextButton->interactable = false;  // no second click while the screen fades out
    Out({});
}

void UIDesafioCocina::OnButtonClose() {
    if (pickerBox->IsActiveSelf()) return onClosePlatoBox();
    if (page_ == 1) return ShowPage(0);
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIWindowScreen::OnButtonClose();
}
