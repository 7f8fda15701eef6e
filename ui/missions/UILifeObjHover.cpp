/*
 * Registers the component, which has no template members to bind.
 */
#include "ui/missions/UILifeObjHover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UILifeObjHover)

void UILifeObjHover::FillData(const DAO::Life_objective& objective) {
    UNBUILT;
}
