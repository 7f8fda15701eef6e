// The player may choose one of up to three new cards.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Action_card;
}
class UICardBox;
enum class HUDOptions : int;

class UINewCard : public UIGenericScreen {
public:
    void OnButtonOk();  // the next ones, if there are any
    void OnButtonCancel();
    void OnHUDOption(HUDOptions option);

    std::vector<DAO::Action_card*> cards;

    // ---- Set by its template.
    std::vector<platform::Ref<UICardBox>> cardBoxes;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;
};
