// One event in the list.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace DAO {
struct Event;
}  // namespace DAO
namespace platform {
class Button;
class Image;
class Label;
class Panel;
class Portrait;
class Tag;
}  // namespace platform
class UIEventScreen;

class UIEventBox : public platform::Component {
public:
    void Awake() override;
    void FillData(DAO::Event& event);
    void buttonPay();
    void ShowWhetherPayable();

    DAO::Event* eventReference = nullptr;
    platform::Ref<UIEventScreen> screen;

    // ---- Set by its template.
    platform::Ref<platform::Label> titleText, relationText;
    platform::Ref<platform::Image> titleImage;
    platform::Ref<platform::Tag> dayText, durationText, styleText, colorText, booked;
    platform::Ref<platform::Panel> colorSample;
    platform::Ref<platform::Button> payButton;
    std::vector<platform::Ref<platform::Button>> friendButtons;
    std::vector<platform::Ref<platform::Portrait>> avatarFriend;

private:
    void ShowCompanions();
    void ShowDressCode();
    float Price() const;
    bool IsTicket() const;
};
