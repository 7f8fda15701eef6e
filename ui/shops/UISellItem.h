// Asks whether to sell something. Say before it opens what:
//     UISellItem::wantToSellType = UISellItem::SellType::Song;   UISellItem::sellId = song.Id;
#pragma once
#include <cstdint>
#include <memory>

#include "platform/core/Enum.h"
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
    ENUM_IN_CLASS(SellType, int, None, Platform, VideoGame, Instrument, Song, Receta, ModaSet)
    static SellType wantToSellType;
    static std::int64_t sellId;
    static DAO::Gaming_game* game;  // for VideoGame
    static std::shared_ptr<platform::Picture> gameImage;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void GetObjects();
    void ButtonConfirmSell();
    void ButtonCancel();
};
