// One entry of the agenda as a row: in the list, above its details, and on the home screen.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Image;
class Label;
class Stars;
}  // namespace platform
namespace DAO {
struct Agenda;
}

class UIMobileAgendaBoxList : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    // `showInfo` is called by a click, if the entry has details and is still to come.
    void Init(const DAO::Agenda& entry, std::function<void()> showInfo = {});

    // ---- Set by its template.
    platform::Ref<platform::Label> dayText, monthText, message, hour, second_line_message;
    platform::Ref<platform::Icon> icon;
    platform::Ref<platform::Image> style;
    platform::Ref<platform::Stars> topExam;
    platform::Ref<platform::SceneObject> asistirIcon;

private:
    std::function<void()> showInfo_;
    std::int64_t entry_ = 0;
    float day_ = 0;
};
