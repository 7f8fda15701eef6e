// The choices before a video about something from the shelf: their texts are true and aren't cut off.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/ui/draw/TextBlock.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/UICollectionShelf.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UICollectionSongOptions.h"
#include "ui/framework/UIController.h"

using namespace platform;

namespace {

constexpr int guitar = 6;

bool IsWhole(const Label& label) {
    const Style::Type& type = Style::TypeOf(label.style);
    TextBlock block;
    block.Set(label.text.Get(), {.size = type.size, .bold = type.bold, .maxLines = label.lines});
    block.Fit(label.GetSize().x);
    return !block.IsShortened();
}

// A song with one cover, played on `guitar` and in the song's own genre. There is also a lesson on that
// guitar, and the week's goal asks for covers.
struct CoveredSong {
    CoveredSong() {
        for (const VideoType type : {VideoType::Cover, VideoType::Music_Lessons}) {
            DAO::Video& video = *DAO::DAOExcel::Video->New();
            video.Id_savegame = Engine::GetSavegame();
            video.Id_channel = ChannelDAO::getChannel()->Id;
            video.Video_type = int(type);
            video.Extra_id = type == VideoType::Cover ? song.Id : 0;
            video.Extra_id2 = guitar;
            video.Extra_id3 = song.Id_genre;
            video.Status = int(VideoMaker::EState::Published);
            video.Save();
        }
        Ui::ShowScreen(EPopup::CollectionMusic);
        house.LiveSeconds(1);
        auto& shelf =
            dynamic_cast<UICollectionShelf&>(*UIController::instance->GetScreen(EPopup::CollectionMusic));
        for (auto* const box : shelf.scrollParent->FindComponents<UICollectionItemBox>(false))
            if (box->GetItemId() == song.Id) shelf.OnButtonCreate(*box);
        options = dynamic_cast<UICollectionSongOptions*>(shelf.optionsPanel.Get());
        house.LiveSeconds(.5f);
    }

    // Clicks on the only answer that mentions an earlier video.
    void ChooseAsBefore(ListRow& question) {
        question.Click();
        house.Frame();
        std::vector<ListRow*> played;
        for (auto* const row : options->answers->items->FindComponents<ListRow>(false))
            if (row->text.Get().ends_with(LocaleManager::getLiteral("song_videos_made", "made", "1")))
                played.push_back(row);
        REQUIRE(played.size() == 1);
        played.front()->Click();
        house.Frame();
    }

    LivingHouse house{ChannelType::Music, 5, {"quiet=1", Join("instrument=", guitar), "goal=21"}};
    const DAO::Music_song& song = *MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
    Ref<UICollectionSongOptions> options;
};

}  // namespace

TEST_SUITE_BEGIN("shelf options");

TEST_CASE("before a kind is chosen, instruments and genres count what was made of the song with them") {
    CoveredSong covered;
    REQUIRE(covered.options);
    covered.ChooseAsBefore(*covered.options->instrumentBut);
    covered.ChooseAsBefore(*covered.options->genreBut);

    covered.options->SelectVideoType(0);  // a cover
    covered.house.Frame();
    const Label& advice = *covered.options->advice;
    CHECK(advice.text.Get().ends_with(LocaleManager::getLiteral("_shelf_goal_wants_it")));
}

TEST_CASE("the arrow closes an open question first, and what was chosen stays") {
    CoveredSong covered;
    REQUIRE(covered.options);
    covered.ChooseAsBefore(*covered.options->genreBut);
    const std::string chosen = covered.options->genreBut->title;
    covered.options->instrumentBut->Click();
    covered.house.Frame();
    const auto goBack = [] {
        dynamic_cast<UICollectionShelf&>(*UIController::instance->GetScreen(EPopup::CollectionMusic))
            .closeButton->Click();
    };
    goBack();
    CHECK_FALSE(covered.options->answers->IsActive());
    CHECK(covered.options->IsActive());
    CHECK(covered.options->genreBut->title.Get() == chosen);
    goBack();
    CHECK_FALSE(covered.options->IsActive());
}

TEST_CASE("there is room for what each kind of video is, and the week's goal") {
    CoveredSong covered;
    REQUIRE(covered.options);
    Label& advice = *covered.options->advice;
    for (const VideoKind& kind : videoKinds) {
        if (!kind.shelfPlace) continue;
        advice.text = LocaleManager::getLiteral(Join("video_advice_", Lower(NameOf(kind.type)))) + " " +
                      LocaleManager::getLiteral("_shelf_goal_wants_it");
        CHECK_MESSAGE(IsWhole(advice), advice.text.Get());
    }
}

TEST_CASE("the page of a requested outfit names the backdrop that the player lacks") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2", "quiet=1", "outfits=1"});
    const std::int64_t outfit = ModaLibraryDAO::GetOwnedSets(0, 1, -1).at(0)->Id;
    const DAO::Moda_shop_data& backdrop = *ModaLibraryDAO::GetAllAtrezzos().back();
    REQUIRE_FALSE(ModaShopDAO::GetProductOwned(backdrop.Id));
    DAO::Story& request = *DAO::DAOExcel::Story->New();
    request.Type = StoryDAO::GetStoryData(EStoryType::MakeVideoModa)->Id;
    request.Id_savegame = Engine::GetSavegame();
    request.Started = 1;
    request.Param1 = outfit;
    request.Param2 = int(VideoType::Outfit);
    request.Param3 = backdrop.Id;
    request.Finish_date = house.engine().current_day + 5;
    request.Save();
    house.engine().storyFactory->LoadStories();
    Ui::ShowScreen(EPopup::CollectionModa);
    house.LiveSeconds(1);
    auto& shelf =
        dynamic_cast<UICollectionShelf&>(*UIController::instance->GetScreen(EPopup::CollectionModa));
    for (auto* const box : shelf.scrollParent->FindComponents<UICollectionItemBox>(false))
        if (box->GetItemId() == outfit) shelf.OnButtonCreate(*box);
    auto& options = dynamic_cast<UICollectionOptions&>(*shelf.optionsPanel);
    options.SelectVideoType(0);
    CHECK(options.advice->text->find(ModaShopDAO::GetProductName(backdrop.Product)) != std::string::npos);
}

TEST_SUITE_END();
