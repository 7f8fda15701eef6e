// Asks whether to sell something. Say before it opens what:
//     Ui::ShowScreen(ThingToSell{SellType::Song, song.Id});
#pragma once
#include <cstdint>
#include <memory>

#include "platform/core/Enum.h"
#include "simulation/shops/ThingToSell.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Gaming_game;
}  // namespace DAO
enum class Instrument : int;

class UISellItem : public UIGenericScreen {
public:
    using SellType = ::SellType;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void GetObjects();
    void ButtonConfirmSell();
    void ButtonCancel();
};
