#include "ui/fashion/album/UIModaMakeupCollectionBox.h"

#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_makeup_data.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "ui/fashion/sets/UICosmetic.h"
#include "ui/fashion/workshops/Requirement.h"

using namespace platform;

COMPONENT(UIModaMakeupCollectionBox, makeupImage, title, makeupBloquedText, makeupBloquedGO, facts,
          cosmeticRequiredBox, stylesImage)

void UIModaMakeupCollectionBox::Init(const DAO::Moda_makeup_data& makeup) {
    const bool isAvailable = bool(ModaLibraryDAO::GetMakeupIfOwned(makeup.Id));
    makeupImage->picture = ModaLibraryDAO::GetMakeupImage(makeup);
    makeupImage->grey = !isAvailable;
    title->text = LocaleManager::getLiteral(makeup.Makeup);
    Show(makeupBloquedGO, !isAvailable);
    Show(facts, isAvailable);
    if (!isAvailable) {
        makeupBloquedText->text = RequiresWorkbench(makeup.Workshop_req);
        return;
    }
    UICosmetic::List(*cosmeticRequiredBox, makeup, "New_GUI/Moda/CosmeticMark");
    ShowStyles(makeup);
}

void UIModaMakeupCollectionBox::ShowStyles(const DAO::Moda_makeup_data& makeup) {
    const auto suits = ModaLibraryDAO::GetMakeupAdequation(makeup.Id);
    const std::string styles[] = {suits->Style_1, suits->Style_2, suits->Style_3};
    for (std::size_t i = 0; i < stylesImage.size(); ++i) {
        const ModaStyle style = ModaLibraryDAO::GetStyleByName(styles[i]);
        const bool isKnown = ChannelDAO::existsHint(suits->Id, std::int64_t(i), int(CommentHintType::MakeUp));
        Show(stylesImage[i], style != ModaStyle::None);
        stylesImage[i]->picture =
            isKnown ? ModaLibraryDAO::GetStyleIcon(style) : Picture::Load("GUI2.0/Moda/Styles/Style_unknown");
        stylesImage[i]->tooltip =
            isKnown ? ModaLibraryDAO::GetStyleName(style) : LocaleManager::getLiteral("?????");
    }
}
