// One friend who could come along.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Friend_data;
}
namespace platform {
class ProgressBar;
class Button;
class Label;
class Portrait;
}  // namespace platform
class UIEventScreen;

class UIEventFriendBox : public platform::Component {
public:
    void Awake() override;
    void Fill(const DAO::Friend_data& row);

    std::int64_t id = 0;  // of the Vidstar
    platform::Ref<UIEventScreen> uievent;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageFace;
    platform::Ref<platform::Label> textName, relationText;
    platform::Ref<platform::ProgressBar> friendBar;
    platform::Ref<platform::Button> add;
};
