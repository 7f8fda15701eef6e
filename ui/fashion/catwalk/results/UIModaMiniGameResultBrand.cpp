#include "ui/fashion/catwalk/results/UIModaMiniGameResultBrand.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameResultBrand)

void UIModaMiniGameResultBrand::Init(EBehaviour behaviour, const DAO::Company_data& companydata) {
    UNBUILT;
}
void UIModaMiniGameResultBrand::ApplyEffect(std::int64_t offset, std::function<void()> callback) {
    UNBUILT;
}
void UIModaMiniGameResultBrand::GetAffinityLevelValues(float affinity, int& level, float& percentage) const {
    UNBUILT;
}
void UIModaMiniGameResultBrand::Close() {
    UNBUILT;
}
