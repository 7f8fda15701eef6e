// A present: the player chooses one of up to three new cards, again and again until none is left.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
}
namespace DAO {
struct Action_card;
}
class UICardBox;

class UINewCard : public UIWindowScreen {
public:
    // ---- Set by its template.
    platform::Ref<platform::Label> textTitle;
    std::vector<platform::Ref<UICardBox>> cardBoxes;

    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

private:
    void Offer(const std::vector<const DAO::Action_card*>& cards);
    void Choose(UICardBox& chosen);
    void OnButtonOk();  // the next ones, if there are any
};
