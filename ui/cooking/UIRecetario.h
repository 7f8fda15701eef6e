// The cookbook: all recipes that the player has invented, by cuisine.
#pragma once
#include <string>

#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace platform {
class ScrollView;
class Tabs;
}  // namespace platform

class UIRecetario : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;

    // ---- Set by its template.
    std::string recetaItem;  // the template of a card
    platform::Ref<platform::ScrollView> recetaSelectedSetParent;
    platform::Ref<platform::Tabs> filters;  // all, then the cuisines
    platform::Ref<platform::SceneObject> sinRecetasText, NecesarioCurso;
    platform::Ref<platform::SceneObject> places;  // frames for recipes to come

private:
    void InstantiateAll();
    void FilterCategory(int tab);
};
