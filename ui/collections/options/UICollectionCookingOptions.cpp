#include "ui/collections/options/UICollectionCookingOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UICollectionCookingOptions)

void UICollectionCookingOptions::Init(UICookingCollection& parent, UICollectionCookingInfo& info,
                                      const ChannelDAO::VideosDone& numVideosRelation,
                                      std::vector<DAO::Cocina_utensilio_data*> ownedUtensilios,
                                      std::vector<DAO::Vidstar_skill*> skills) {
    UNBUILT;
}
void UICollectionCookingOptions::initialize() {
    UNBUILT;
}
void UICollectionCookingOptions::ButtonSelectReceta() {
    UNBUILT;
}
void UICollectionCookingOptions::CheckUnlockeds() {
    UNBUILT;
}
void UICollectionCookingOptions::ForceMultiplayer() {
    UNBUILT;
}
void UICollectionCookingOptions::checkenableCreateButton() {
    UNBUILT;
}
void UICollectionCookingOptions::OpenBox() {
    UNBUILT;
}
void UICollectionCookingOptions::CloseBox() {
    UNBUILT;
}
void UICollectionCookingOptions::SelectVideoType(int index) {
    UNBUILT;
}
void UICollectionCookingOptions::videoTypeEnabling(int index, bool enabled) {
    UNBUILT;
}
void UICollectionCookingOptions::setBoxColor(int index) {
    UNBUILT;
}
void UICollectionCookingOptions::OpenPreparacionBox() {
    UNBUILT;
}
void UICollectionCookingOptions::ClosePreparacionBox() {
    UNBUILT;
}
void UICollectionCookingOptions::SelectPreparacionUtensilio(int index) {
    UNBUILT;
}
void UICollectionCookingOptions::ChangeTitlePreparacion(platform::Ref<platform::Label> label) {
    UNBUILT;
}
void UICollectionCookingOptions::OpenCoccionBox() {
    UNBUILT;
}
void UICollectionCookingOptions::CloseCoccionBox() {
    UNBUILT;
}
void UICollectionCookingOptions::SelectCoccionUtensilio(int index) {
    UNBUILT;
}
void UICollectionCookingOptions::ChangeTitleCoccion(platform::Ref<platform::Label> label) {
    UNBUILT;
}
