#include "ui/collections/options/UIVideoTypeBox.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/TalentTreeController.h"

using namespace platform;

COMPONENT_FROM(UIVideoTypeBox, Control, imageType, title, numberVideos, lock, veryGood, bad, encargoSign)

void UIVideoTypeBox::Show(const Facts& facts) {
    GetObject().name = NameOf(facts.type);
    interactable = facts.isOpen;
    imageType->picture = VideoMaker::GetVideoTypeIcon(facts.type);
    imageType->grey = !facts.isOpen;
    imageType->alpha = facts.isOpen ? 1 : .45f;
    title->text = VideoMaker::GetVideoTypeName(facts.type);
    title->tone = facts.isOpen ? Style::ink : Style::dim;
    numberVideos->text =
        LocaleManager::getLiteral(!facts.suits         ? "_shelf_does_not_suit"
                                  : facts.isLocked     ? "_shelf_needs_talent"
                                  : facts.needsPartner ? "_shelf_needs_partner"
                                  : facts.made == 0    ? "_shelf_none_made"
                                                       : "_shelf_made",
                                  "count", Join(facts.made), "talent",
                                  TalentTreeController::GetTalentName(int(KindOf(facts.type).talent)));
    lock->SetActive(facts.isLocked);
    veryGood->SetActive(facts.adequation == 2);
    bad->SetActive(facts.adequation == -1);
}
