// All outfits, and what each is made of.
#pragma once
#include "platform/core/Enum.h"
#include "ui/framework/UIWindowScreen.h"

class UIModaOutfitListItem;

class UIModaOutfitAlbum : public UIWindowScreen {
public:
    ENUM_IN_CLASS(EState, int, NONE, LIST, INFO)
    EState AlbumState = EState::NONE;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void OnClose();
    void OnButtonClose() override { OnClose(); }
    void ShowOutfitList();
    void ShowOutfitInformation(UIModaOutfitListItem& outfit);
    void UpdateState(EState state);
};
