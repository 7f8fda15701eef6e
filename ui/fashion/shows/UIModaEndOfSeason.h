// A new season: which clothes sell now.
#pragma once
#include <array>
#include <string>
#include <string_view>

#include "platform/core/Enum.h"
#include "ui/framework/UIWindowScreen.h"

namespace DAO {
struct Moda_seasons_data;
}  // namespace DAO
enum class ModaSeason : int;

class UIModaEndOfSeason : public UIWindowScreen {
public:
    ENUM_IN_CLASS(ECalendarSeason, int, NONE, WINTER, SPRING, SUMMER, AUTUMN)
    struct SeasonCalendar {
        struct DateInfo {
            int Day = 1, Month = 1;
            int GetHash() const;  // day of the year
            static constexpr std::array<std::string_view, 12> KEYS{
                "ENERO", "FEBRERO", "MARZO",      "ABRIL",   "MAYO",      "JUNIO",
                "JULIO", "AGOSTO",  "SEPTIEMBRE", "OCTUBRE", "NOVIEMBRE", "DICIEMBRE"};
        };
        DateInfo Start, Final;
    };
    static constexpr std::string_view KEY_TITLE = "_ui_season_popup_title", KEY_SEASON = "_moda_season_",
                                      KEY_DATE = "_ui_season_popup_date",
                                      KEY_DESCRIPTION_WINTER = "_ui_season_popup_desc_winter",
                                      KEY_DESCRIPTION_MIDSEASON = "_ui_season_popup_desc_mid",
                                      KEY_DESCRIPTION_SUMMER = "_ui_season_popup_desc_summer",
                                      KEY_PARAM_1 = "Param1", KEY_PARAM_2 = "Param2";
    static constexpr std::array<int, 12> DAYS_PER_MONTH{31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InitializeCalendar();
    void SetValues(const DAO::Moda_seasons_data& season);
    void OnContinue();
    ECalendarSeason GetCalendarSeason(const DAO::Moda_seasons_data& season) const;
    static ECalendarSeason GetCalendarSeason(ModaSeason previous, ModaSeason current);
    static ModaSeason GetModaSeason(ECalendarSeason season);
    const SeasonCalendar* GetCalendarInfo(ECalendarSeason calendar) const;
    void GetTrendings(const DAO::Moda_seasons_data& season, std::string& winter, std::string& midSeason,
                      std::string& summer) const;
    void GetPrices(const DAO::Moda_seasons_data& season, std::string& winter, std::string& midSeason,
                   std::string& summer) const;
};
