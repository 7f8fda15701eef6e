/*
 * Lets the player choose a backdrop for an outfit and makes the fashion video from the two.
 * OnOpened sets the backdrop from the owned ones; its button then opens a list of all backdrops,
 * where a tile writes the choice into atrezzoSelected. Closing the list redraws the button, checks
 * again whether the video can be made and moves the focus. Backdrops are rated against the
 * outfit's style, but kinds of videos against the channel's last video.
 */
#include "ui/collections/options/UICollectionModaSetOptions.h"

#include <functional>

#include "data/tables/Channel.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoRules.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UIAnswerRow.h"
#include "ui/collections/options/UIBoxAtrezzoSelect.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

COMPONENT_FROM(UICollectionModaSetOptions, UICollectionOptions, atrezzoBut, answers)

void UICollectionModaSetOptions::Awake() {
    UICollectionOptions::Awake();
    for (const auto& kind : typeList->GetChildren())
        kind->NeedComponent<Widget>().height = 112.f;  // room for the backdrop
    // Backdrops come as tiles, so this list is four across.
    answers->items->NeedComponent<Widget>().columns = 4;
    Listen(atrezzoBut->clicked, [this] { OpenAtrezzoBox(); });
}

std::vector<Ref<ListRow>> UICollectionModaSetOptions::GetQuestions() const {
    return {atrezzoBut};
}

// Repeating the last video's outfit and kind is bad, anything else is good. The result is 0 until the player
// has learnt that from comments.
int UICollectionModaSetOptions::GetAdequation(VideoType type) const {
    using VideoRules::Reason;
    const auto last = ChannelDAO::GetLastRecordedVideo(ChannelDAO::getChannel()->Id);
    // After a video of outfit 5 and kind 3, the same pair gives -1, while outfit 5 with kind 4
    // gives 2. Each result has its own reason to learn, so one can still be 0 when the other is
    // known. Without a last video, anything counts as new.
    if (last && last->Extra_id == itemId && last->Video_type == int(type))
        return VideoRules::Knows(Reason::VideoTypeAdecuationVideoDuplicated, 1) ? -1 : 0;
    return VideoRules::Knows(Reason::VideoTypeAdecuationVideoMixed, 1) ? 2 : 0;
}

std::shared_ptr<VideoMaker> UICollectionModaSetOptions::MakeVideo(std::int64_t channel,
                                                                  std::int64_t vidstar) {
    return std::make_shared<VideoMakerModa>(videoSelected, channel, vidstar,
                                            ModaLibraryDAO::GetModaSetForId(itemId), atrezzoSelected);
}

// ---- The backdrop.

static bool IsOwned(const DAO::Moda_shop_data* backdrop) {
    return bool(ModaShopDAO::GetProductOwned(backdrop->Id));
}

void UICollectionModaSetOptions::OnOpened() {
    ModaLibraryDAO::Products owned = ModaLibraryDAO::GetAllAtrezzos();
    // Only owned backdrops may reach OnlyAnswer, or the window could start with one that the
    // player does not have.
    std::erase_if(owned, std::not_fn(IsOwned));
    atrezzoSelected = OnlyAnswer(owned);
    Show(answers, false);
}

bool UICollectionModaSetOptions::SuitsChoice(const VideoCommission& request) const {
    // Every request still fits while no backdrop is chosen; afterwards it has to allow this one.
    return !atrezzoSelected || request.Allows(atrezzoSelected->Id);
}

ModaStyle UICollectionModaSetOptions::StyleOfOutfit() const {
    // Only Id_style1 counts. The button and the tiles both take the style from here, so their
    // ratings agree.
    return ModaStyle(int(ModaLibraryDAO::GetModaSetForId(itemId)->Id_style1));
}

void UICollectionModaSetOptions::ShowChoices() {
    const std::string question = LocaleManager::getLiteral("outfit_backdrop");
    if (atrezzoSelected) {
        UIAnswerList::ShowAnswer(*atrezzoBut, ModaShopDAO::GetProductImage(*atrezzoSelected),
                                 ModaShopDAO::GetProductName(atrezzoSelected->Product), question);
        atrezzoBut->ShowFit(UIBoxAtrezzoSelect::KnownFit(*atrezzoSelected, StyleOfOutfit()), "backdrop_fit");
    } else {
        UIAnswerList::Ask(*atrezzoBut, "backdrop", question);
        // With no backdrop there is nothing to rate, so the bars and the question mark both go.
        atrezzoBut->HideFit();
    }
    AllowUnless(*botonCrear, RefuseIf(!IsReady(), "refused_not_all_chosen"));
    MarkRequests();
}

void UICollectionModaSetOptions::OpenAtrezzoBox() {
    // Also runs when the list closes without a choice; the old backdrop then stays and is drawn
    // again.
    answers->Open(LocaleManager::getLiteral("outfit_which_backdrop"), [this] {
        ShowChoices();
        Focus::Set(&NextToChoose());
    });
    answers->ExplainFit();
    ModaLibraryDAO::Products all = ModaLibraryDAO::GetAllAtrezzos();
    // Puts owned backdrops first and keeps the order within both groups: if b and d are owned, a b
    // c d becomes b d a c.
    std::ranges::stable_partition(all, IsOwned);
    for (const DAO::Moda_shop_data* backdrop : all) {
        // The lambda copies the pointer, because the loop variable is gone by the time a tile is
        // clicked.
        auto& tile = answers->Add<UIBoxAtrezzoSelect>("New_GUI/Moda/UIModaSetCollection/Backdrop",
                                                      atrezzoSelected == backdrop,
                                                      [this, backdrop] { atrezzoSelected = backdrop; });
        tile.Show(*backdrop, StyleOfOutfit());
        tile.encargoSign->SetActive(IsRequested(backdrop->Id));
    }
}
