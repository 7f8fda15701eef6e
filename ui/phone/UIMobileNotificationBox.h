// One notification on the phone.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Icon;
class Label;
}  // namespace platform
namespace DAO {
struct Notificaciones;
}

class UIMobileNotificationBox : public platform::Component {
public:
    void Fill(const DAO::Notificaciones& news);
    void Awake() override;

    // ---- Set by its template.
    platform::Ref<platform::Icon> image;
    platform::Ref<platform::Label> title, descripcion;
    std::vector<platform::Tone> colors;  // by News::eventcolor

private:
    void Follow() const;
    std::int64_t news_ = 0;  // if a click leads on
};
