#include "ui/collections/options/UICollectionModaSetOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UICollectionModaSetOptions)

void UICollectionModaSetOptions::Init(UICollectionModaSet& parent, UICollectionModaSetInfo& info,
                                      const ChannelDAO::VideosDone& numVideosRelation,
                                      std::vector<DAO::Moda_shop_data*> allAtrezzos) {
    UNBUILT;
}
void UICollectionModaSetOptions::initialize() {
    UNBUILT;
}
void UICollectionModaSetOptions::ButtonSelectModaSet() {
    UNBUILT;
}
void UICollectionModaSetOptions::CheckUnlockeds() {
    UNBUILT;
}
void UICollectionModaSetOptions::ForceMultiplayer() {
    UNBUILT;
}
void UICollectionModaSetOptions::checkenableCreateButton() {
    UNBUILT;
}
void UICollectionModaSetOptions::OpenVideoBox() {
    UNBUILT;
}
void UICollectionModaSetOptions::CloseVideoBox() {
    UNBUILT;
}
void UICollectionModaSetOptions::SelectVideoType(int index) {
    UNBUILT;
}
void UICollectionModaSetOptions::videoTypeEnabling(int index, bool enabled, VideoType type) {
    UNBUILT;
}
void UICollectionModaSetOptions::setBoxColor(int index, VideoType type) {
    UNBUILT;
}
void UICollectionModaSetOptions::InitializeAtrezzos() {
    UNBUILT;
}
void UICollectionModaSetOptions::ClearAllAtrezzos() {
    UNBUILT;
}
void UICollectionModaSetOptions::OpenAtrezzoBox() {
    UNBUILT;
}
void UICollectionModaSetOptions::CloseAtrezzoBox() {
    UNBUILT;
}
void UICollectionModaSetOptions::SelectAtrezzo(int index) {
    UNBUILT;
}
void UICollectionModaSetOptions::SetAttrezzoName(int index) {
    UNBUILT;
}
void UICollectionModaSetOptions::ChangeTitleAtrezzo(platform::Ref<platform::Label> label) {
    UNBUILT;
}
const DAO::Moda_shop_data* UICollectionModaSetOptions::GetAtrezzoKey(int index) const {
    return UNBUILT;
}
UIBoxAtrezzoSelect* UICollectionModaSetOptions::GetAtrezzoValue(int index) const {
    return UNBUILT;
}
