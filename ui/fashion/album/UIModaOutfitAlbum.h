// Every outfit that the player has designed; one of them is laid out piece by piece.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class VirtualList;
}
namespace DAO {
struct Moda_set;
}
class UIModaOutfitInfo;

class UIModaOutfitAlbum : public UIWindowScreen {
public:
    ENUM_IN_CLASS(EState, int, NONE, LIST, INFO)
    void FillData() override;
    void Out(delegate_OutFinished callback) override;
    void OnButtonClose() override;  // from an outfit back to the list
    void ShowOutfitInformation(const DAO::Moda_set& outfit);

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> _outfitList;
    platform::Ref<UIModaOutfitInfo> _outfitInfo;
    platform::Ref<platform::SceneObject> emptyNote, places;  // the second: frames for outfits to come

private:
    void UpdateState(EState state);
    void ShowOutfitList();

    EState AlbumState = EState::NONE;
    std::vector<DAO::Moda_set*> outfits_;
};
