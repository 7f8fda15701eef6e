// Plans a restaurant night on two pages: where, when and what; then who cooks it. With a PlannedDesafio,
// place and day are given.
#pragma once
#include <vector>

#include "simulation/shops/cooking/RestaurantPlan.h"
#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

class UIDesafioCocinaColab;
class VidstarController;
namespace platform {
class Counter;
class DropDown;
class Icon;
class Image;
class Label;
class ListRow;
class PageDots;
class Tabs;
class Tag;
class Toggle;
}  // namespace platform

class UIDesafioCocina : public UIWindowScreen {
public:
    using Cook = platform::Ref<VidstarController>;
    using Text = platform::Ref<platform::Label>;

    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;  // a step back; from the first page, away

    // ---- Set by its template.
    Node boxStep1, boxStep2, pickerBox, picker, colabContent;
    platform::Ref<platform::PageDots> pageDots;
    platform::Ref<platform::Counter> money;
    platform::Ref<platform::Button> nextButton;
    platform::Ref<platform::Tabs> restaurants;
    platform::Ref<platform::Image> ImageRestaurant;
    Text playersRestaurant, comensalesRestaurant, priceRestaurant, restaurantHint, topicText, patienceText,
        recDesafioText, cookHint;
    platform::Ref<platform::DropDown> dateDropdown;
    platform::Ref<platform::Icon> topicIcon, patienceIcon;
    std::vector<platform::Ref<platform::ListRow>> BoxesPlatos;
    platform::Ref<platform::Toggle> aguaToggle, recDesafioToggle;
    platform::Ref<platform::Tag> difficultyResultText;
    std::vector<platform::Ref<UIDesafioCocinaColab>> colabBoxes;

protected:
    std::string Work() const override;

private:
    void OfferRestaurants(int smallest, int largest);
    void fillPredefinedInfo();
    bool IsContest() const;  // false for a guest chef's night that is planned while a cook-off is open
    void FillPicker();

    void onRestaurantSelected();
    void onDateChanged();
    void onOpenBoxPlato(int slot);
    void onPlatoSelected(int dish);
    void onClosePlatoBox();
    void ShowMenu();
    void Refresh();

    void ShowPage(int page);
    void initStep2();
    void onClickOpenColabs(int slot);
    void collabSelected(const Cook& cook, int slot);
    void Next();

    RestaurantPlan plan_;
    DAO::Link<DAO::Cocina_desafio_data> predefinedDesafio;
    std::vector<Cook> collaboratorsList;
    int page_ = 0, currentBox = 0;
};
