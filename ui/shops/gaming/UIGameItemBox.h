// One game in the shop.
#pragma once
#include "platform/scene/Component.h"
#include "ui/shops/gaming/UIGameEditionBox.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO

class UIGameItemBox : public platform::Component {
public:
    platform::Ref<UIGameEditionBox> boxDigital;
    void Fill(DAO::Gaming_game& game, UIGameEditionBox::OnEditionSelected callback);
    void SetStateForEdition(UIGameEditionBox::itemState state, int edition);
    DAO::Gaming_game* GetGame() const { return game; }

private:
    DAO::Gaming_game* game = nullptr;
};
