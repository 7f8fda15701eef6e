#include "ui/fashion/album/UIModaOutfitAlbum.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/VirtualList.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "ui/fashion/album/UIModaOutfitInfo.h"
#include "ui/fashion/album/UIModaOutfitListItem.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT_FROM(UIModaOutfitAlbum, UIWindowScreen, _outfitList, _outfitInfo, emptyNote, places)

void UIModaOutfitAlbum::FillData() {
    outfits_ = ModaLibraryDAO::GetAllSetsCreatedByPlayer();
    Show(emptyNote, outfits_.empty());
    ShowOutfitList();
}

void UIModaOutfitAlbum::UpdateState(EState state) {
    AlbumState = state;
    constexpr std::size_t placesSeen = 10;
    Show(_outfitList, state == EState::LIST);
    Show(places, state == EState::LIST && !outfits_.empty() && outfits_.size() < placesSeen);
    Show(_outfitInfo, state == EState::INFO);
    if (GamepadGUIController::instance) GamepadGUIController::instance->ResetPanel();
}

void UIModaOutfitAlbum::ShowOutfitList() {
    UpdateState(EState::LIST);
    _outfitList->Show(int(outfits_.size()), [this](int index, SceneObject& card) {
        DAO::Moda_set& outfit = *outfits_[std::size_t(index)];
        card.NeedComponent<UIModaOutfitListItem>().Init(outfit,
                                                        [this, &outfit] { ShowOutfitInformation(outfit); });
    });
}

void UIModaOutfitAlbum::ShowOutfitInformation(const DAO::Moda_set& outfit) {
    UpdateState(EState::INFO);
    _outfitInfo->Init(outfit);
}

void UIModaOutfitAlbum::OnButtonClose() {
    AlbumState == EState::INFO ? ShowOutfitList() : Out({});
}
void UIModaOutfitAlbum::Out(delegate_OutFinished callback) {
    UpdateState(EState::NONE);
    UIWindowScreen::Out(std::move(callback));
}
