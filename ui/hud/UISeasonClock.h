// A dial that turns with the year and lights the season of fashion. When the season of a fashion channel
// changes, it opens the screen that closes the old one.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Moda_seasons_data;
}
namespace platform {
class Widget;
}
enum class ModaSeason : int;

class UISeasonClock : public platform::Component {
public:
    static constexpr float ACTIVE_ALPHA = 1, DEACTIVE_ALPHA = .3f;

    float GetAngle(int dayOfYear) const { return initialOffset_ + perDay_ * float(dayOfYear); }
    void SetAngle(float degrees);
    void UpdateRotation(int dayOfYear, ModaSeason season);
    void UpdateSeasonUI(ModaSeason season);
    void CheckSeason(const DAO::Moda_seasons_data& row);

    // ---- Set by its template.
    platform::Ref<platform::Widget> panel;                     // hidden until it is right
    platform::Ref<platform::Widget> pivot;                     // what turns
    std::vector<platform::Ref<platform::Widget>> seasonIcons;  // spring, summer, autumn, winter

    void OnEnable() override;

private:
    platform::Routine LoadingClock();
    void OnNewDay();

    float perDay_ = 0, initialOffset_ = 0, angle_ = 0;  // degrees
    std::size_t turning_ = 0;
};
