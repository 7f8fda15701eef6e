// One game on the shelf.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO
class UIGamesCollection;

class UICollectionGameInfo : public platform::Component {
public:
    DAO::Gaming_game* game = nullptr;
    platform::Ref<UIGamesCollection> parent;
    void Init(UIGamesCollection& parent, DAO::Gaming_game& game);
    void InitializePhoto();
    void OnOK();
    void CloseScreen();
    void OpenSellMenu();
    void ButtonBuyConsole();
};
