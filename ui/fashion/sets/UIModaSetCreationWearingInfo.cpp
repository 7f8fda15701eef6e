#include "ui/fashion/sets/UIModaSetCreationWearingInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCreationWearingInfo)

void UIModaSetCreationWearingInfo::SynergyGroup::SetStars(int current, int compared) {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::SynergyGroup::HideAll() {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::Init() {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::SetNewModaSet(DAO::Moda_set* set) {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::PreviewModaSet(DAO::Moda_set* preview) {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::ClearPreview() {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::EmptySet() {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::PopuateModaSetInfo(DAO::Moda_set* set) {
    UNBUILT;
}
void UIModaSetCreationWearingInfo::CalculateAndSetStarsScore(ScoreType type, DAO::Moda_set* current,
                                                             DAO::Moda_set* preview) {
    UNBUILT;
}
