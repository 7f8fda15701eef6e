// One job: what it pays, and what it takes.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class Picture;
class Tag;
}  // namespace platform
namespace DAO {
struct Jobs_data;
}

class UIWorkBox : public platform::Component {
public:
    static std::shared_ptr<platform::Picture> PictureOf(const DAO::Jobs_data& job);

    void Init(const DAO::Jobs_data& job);
    void ButtonAcceptJob();

    const DAO::Jobs_data* work = nullptr;

    // ---- Set by its template.
    platform::Ref<platform::Label> nombre, reward;
    platform::Ref<platform::Tag> time, energyCost, hungerCost, notEnoughRestBox, notEnoughEnergyBox;
    platform::Ref<platform::Image> img;
    platform::Ref<platform::Button> buttonAccept;

private:
    platform::Subscription accepted_;
};
