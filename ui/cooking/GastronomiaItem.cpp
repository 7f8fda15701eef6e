#include "ui/cooking/GastronomiaItem.h"

#include "data/tables/Course.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT_FROM(GastronomiaItem, Control, picture, title, cantGastronomyText, Block)

void GastronomiaItem::Init(int cuisine) {
    gastronomia = cuisine;
    GetObject().name = NameOf(CocinaLibraryDAO::Gastronomia(cuisine));
    picture->picture = CocinaLibraryDAO::GetGastronomiaPicture(cuisine);
    title->text = CocinaLibraryDAO::getGastronomyName(cuisine);
}

void GastronomiaItem::Active() {
    Block->SetActive(false);
    interactable = true;
    picture->alpha = 1;
}

void GastronomiaItem::DesActive(CourseType missing) {
    Block->SetActive(true);
    interactable = false;
    picture->alpha = .45f;
    const Engine& engine = *Engine::Get();
    const std::int64_t level = engine.courses->GetCourse(int(missing))->RequiredLevel;
    cantGastronomyText->text = LocaleManager::getLiteral(
        level > engine.vidstar->mainLevel ? "cook_recipe_needs_course_later" : "cook_recipe_needs_course",
        {{"level", Join(level)}, {"course", Courses::GetLocalizedName(int(missing))}});
}

void GastronomiaItem::Paint(Painter& painter, const Rect& box) {
    const Tone colour = CocinaLibraryDAO::GetColorGastronomia(gastronomia);
    Panel::Coat coat = Panel::CoatOf(Surface::Panel);
    coat.fill = IsDisabled() ? Style::flat : Mix(Style::white, colour, .10f + .10f * HoverAmount());
    coat.below = IsDisabled() ? Style::flat : Mix(Style::white, colour, .34f + .10f * HoverAmount());
    Panel::Paint(painter, box, coat);
}
