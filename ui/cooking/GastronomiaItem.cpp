#include "ui/cooking/GastronomiaItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"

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
    cantGastronomyText->text = LocaleManager::getLiteral("cook_recipe_needs_course", "course",
                                                         Courses::GetLocalizedName(int(missing)));
}

void GastronomiaItem::Paint(Painter& painter, const Rect& box) {
    const Tone colour = CocinaLibraryDAO::GetColorGastronomia(gastronomia);
    Panel::Coat coat = Panel::CoatOf(Surface::Panel);
    coat.fill = IsDisabled() ? Style::flat : Mix(Style::white, colour, .10f + .10f * HoverAmount());
    coat.below = IsDisabled() ? Style::flat : Mix(Style::white, colour, .34f + .10f * HoverAmount());
    Panel::Paint(painter, box, coat);
}
