// A new season begins: when it ends, and which clothes sell now.
#pragma once
#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "ui/fashion/shows/UnhurriedScreen.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Moda_seasons_data;
}  // namespace DAO
enum class ModaSeason : int;

class UIModaEndOfSeason : public UnhurriedScreen {
public:
    ENUM_IN_CLASS(ECalendarSeason, int, NONE, WINTER, SPRING, SUMMER, AUTUMN)
    struct SeasonCalendar {
        struct DateInfo {
            int Day = 1, Month = 1;
            std::string ToString() const;  // as one writes it in the current language
        };
        DateInfo Start, Final;
    };

    void FillData() override;
    static ECalendarSeason GetCalendarSeason(const DAO::Moda_seasons_data& season);
    static ECalendarSeason GetCalendarSeason(ModaSeason previous, ModaSeason current);
    static SeasonCalendar GetCalendarInfo(ECalendarSeason calendar);

    // ---- Set by its template. The descriptions: winter, mid-season, summer.
    platform::Ref<platform::Image> img;
    platform::Ref<platform::Label> title, date;
    std::vector<platform::Ref<platform::Label>> descriptions;
};
