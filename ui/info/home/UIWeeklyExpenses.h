// What the player pays again and again: the rent and the salaries.
#pragma once
#include <string>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
class Image;
class Label;
}  // namespace platform
class InfoColab;
enum class HUDOptions : int;

class UIWeeklyExpenses : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void FillData() override;
    void OnHUDOption(HUDOptions op);
    void OnButtonClose() override;

    // ---- Set by its template.
    std::vector<std::string> spriteHomes;  // pictures, by house
    platform::Ref<platform::Label> houseName, housePrice, salaryTotals, totalExpenses, due;
    platform::Ref<platform::Image> houseImage;
    platform::Ref<platform::Counter> money;
    std::vector<platform::Ref<InfoColab>> infoColabs;

private:
    float FillTeam();  // gives the sum of the salaries
};
