// One row of the journal or of the network's board. A click, or the focus, selects it.
#pragma once
#include <cstdint>
#include <functional>
#include <string>

#include "platform/scene/Component.h"
#include "ui/missions/BoxType.h"

namespace platform {
class ListRow;
class Portrait;
}  // namespace platform

class UIMissionsBox : public platform::Component {
public:
    void Init(BoxType type, std::string title, std::string text, std::function<void()> selected);
    void ShowCollaborator(std::int64_t vidstarId);  // who has taken it over; 0: nobody

    // ---- Set by its template.
    platform::Ref<platform::ListRow> row;
    platform::Ref<platform::Portrait> collabImage;

    void Update() override;

private:
    std::function<void()> selected_;
};
