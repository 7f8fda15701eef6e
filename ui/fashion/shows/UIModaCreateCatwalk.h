// Books a fashion show: which one, the day, a brand, the models, and whether it is filmed. With a
// PlannedCatwalk a brand has decided all of it, and the player only agrees.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "data/Link.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace platform {
class Counter;
class DropDown;
class Image;
class Label;
class ListRow;
class Tag;
class Toggle;
}  // namespace platform

class UIModaCreateCatwalk : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

    // ---- Set by its template.
    platform::Ref<platform::Counter> money;
    platform::Ref<platform::Label> showNameText, modelsRangeText, preTimerText, priceText, rentLaterText,
        _showLockedText, dateText, recVideoText, toBeatText;
    platform::Ref<platform::Image> showPlaceImage;
    platform::Ref<platform::Button> nextShow, lastShow, nextButton;
    platform::Ref<platform::DropDown> dateDropdown, modelsNumDropdown;
    std::vector<platform::Ref<platform::ListRow>> brandsToggleList;
    platform::Ref<platform::Tag> difficultyResultText;
    platform::Ref<platform::Toggle> recDesafioToggle;
    Node _showLocked, brandsBox, recVideolocked;

protected:
    std::string Work() const override;

private:
    void InitializeData();
    void ShowChoices();  // of the show that is picked
    void OnClickR() { ChangeShow(1); }
    void OnClickL() { ChangeShow(-1); }
    void ChangeShow(int by);
    void UpdateLeftPanel();
    void InitializeDateDropdown();
    void ShowDate();
    void OnDateDropdown();
    void UpdateAvailableBrands();
    void OnBrandToggle(std::size_t slot);
    void InitializeModels();
    void OnModelsDropdown();
    void UpdateDifficulty();
    void UpdatePrice();
    void InitializeRecordVideo();
    void CheckNextStep();
    void TellScoreToBeat(std::int64_t score);
    void OnCreateCatwalk();
    const std::string& ShowKey() const { return m_showKeys[m_showIndex]; }
    int Models() const;

    DAO::Link<DAO::Moda_catwalk_data> m_predefinedData;  // none: a new one
    std::vector<std::string> m_showKeys;
    std::size_t m_showIndex = 0;
    int m_catwalkDay = 0;  // none yet
    ModaCatwalkDAO::EDifficulty m_difficulty{};
    std::vector<std::int64_t> m_availableBrands;
    std::int64_t m_brandSelected = 0;
};
