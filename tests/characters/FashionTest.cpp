// Every way to make a fashion video, in the real house; and what viewers think of it.
#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video_comment.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "tests/characters/Studio.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "ui/framework/UIController.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/work/TGenericTaller.h"

using namespace platform;
using enum EPlayerStates;
using enum VideoType;
using Step = VideoMaker::EState;

namespace {

struct Atelier : Studio {
    explicit Atelier(int house = 0, std::vector<std::string> more = {})
        : Studio(ChannelType::Moda, Settings(house, std::move(more))) {
        LiveSeconds(2);
        own_ = ClothesOf(player());
    }
    static std::vector<std::string> Settings(int house, std::vector<std::string> more) {
        more.insert(more.end(),
                    {Join("house=", house), "level=20", "outfits=3", "backdrops=1", "fashionable=1"});
        return more;
    }
    std::shared_ptr<VideoMakerModa> Of(VideoType type, const VidstarController* star = nullptr) const {
        return std::make_shared<VideoMakerModa>(type, ChannelDAO::getChannel()->Id,
                                                (star ? star : engine().vidstar.get())->GetID(), &Outfit(),
                                                ModaLibraryDAO::GetAllAtrezzos().at(0));
    }
    static DAO::Moda_set& Outfit() { return *ModaLibraryDAO::GetOwnedSets(0, 1, -1).at(0); }
    static void MakeOutfitOf(int garments) {
        DAO::Moda_set& outfit = Outfit();
        for (std::int64_t* const place :
             {&outfit.Id_cloth1, &outfit.Id_cloth2, &outfit.Id_cloth3, &outfit.Id_cloth4, &outfit.Id_cloth5,
              &outfit.Id_cloth6, &outfit.Id_cloth7, &outfit.Id_cloth8})
            *place = garments-- > 0 ? std::int64_t(ClothDAO::GetCloth(ClothType::torso, 0).at(0)->Id) : 0;
    }
    static bool IsSaid(const VideoMaker& video, std::string_view what) {
        return std::ranges::any_of(
            video.videoComments->generated_comments,
            [what](const DAO::Video_comment* comment) { return comment->Comment.starts_with(what); });
    }

    static std::vector<std::int64_t> ClothesOf(const PlayerStateManager& one) {
        std::vector<std::int64_t> ids;
        for (const auto& piece : one.customizer->GetCurrentAvatar()->pieces) ids.push_back(piece.Id_cloth);
        return ids;
    }
    bool WearsOwnClothes() const { return ClothesOf(player()) == own_; }
    void SeeTidiness() {
        SeePlayerAtRest();
        CHECK(WearsOwnClothes());
        CHECK(!engine().objectsLoader->GetModaSeat()->isBeingUsed);
        for (const auto& hand : {player().HookExtern1, player().HookExtern2})
            CHECK(std::ranges::none_of(hand->GetChildren(), &SceneObject::IsActive));
    }

private:
    std::vector<std::int64_t> own_;
};

constexpr struct {
    VideoType type;
    EPlayerStates state;
} ways[] = {{Outfit, PS_HouseModa},
            {Haul, PS_HouseModa},
            {BrandInfluencer, PS_HouseModa},
            {TotalColorLook, PS_HouseModaWorkshop},
            {DoItYourself, PS_HouseModaWorkshop}};

}  // namespace

TEST_CASE("what fans write about an outfit has its words, however many styles it has") {
    const Atelier atelier;
    DAO::Moda_set& outfit = Atelier::Outfit();
    for (const ModaStyle second : {ModaStyle::None, ModaStyle::Rock}) {
        outfit.Id_style2 = int(second);
        outfit.Num_used_styles = second == ModaStyle::None ? 1 : 2;
        for (const EnumMember& first : AllOf<ModaStyle>()) {
            outfit.Id_style1 = first.value;
            const auto video = atelier.Of(Outfit);
            video->generateSpecificComments();
            for (const DAO::Video_comment* comment : video->videoComments->generated_comments) {
                INFO(first.name, ": ", comment->Comment);
                CHECK(LocaleManager::getLiteral(comment->Comment) != comment->Comment);
                CHECK(comment->Param1.find('_') == std::string::npos);
                CHECK(comment->Param2.find('_') == std::string::npos);
            }
        }
    }
}

TEST_CASE("fans say which season an outfit is for, as one says it in a sentence") {
    const Atelier atelier;
    for (const auto& [day, season] :
         {std::pair{10.f, "winter"}, {100.f, "spring"}, {200.f, "summer"}, {290.f, "fall"}}) {
        CAPTURE(season);
        atelier.engine().current_day = day;
        const auto video = atelier.Of(Outfit);
        video->generateSpecificComments();
        const auto& comments = video->videoComments->generated_comments;
        const auto said = std::ranges::find_if(comments, [](const DAO::Video_comment* comment) {
            return comment->Comment.starts_with("moda_comment_video_season_");
        });
        REQUIRE(said != comments.end());
        CHECK((*said)->Param1 == season);
    }
}

TEST_SUITE_BEGIN("videos");

TEST_CASE(
    "fashion: every kind is shown in every house, in the outfit, and one's own clothes are back after it") {
    for (int house = 0; house <= 5; ++house)
        for (const auto& way : ways) {
            CAPTURE(house);
            CAPTURE(NameOf(way.type));
            Atelier atelier(house, {"workbench=9"});
            const auto video = atelier.Begin(atelier.Of(way.type));
            REQUIRE(atelier.Opens(EPopup::VideoCardsGame));
            CHECK(!atelier.WearsOwnClothes());
            atelier.Record(*video, way.state);
            atelier.Edit(*video);
            atelier.SeeOnline(*video);
            atelier.SeeTidiness();
        }
}

TEST_CASE("fashion: a video is cut also while the player looks at another floor") {
    Atelier atelier(3);
    const auto* const desk = FindThing<TBasicPCBuyer>([](TBasicPCBuyer& one) {
        const ObjectFloor* const floor = one.GetObject().FindComponentAbove<ObjectFloor>();
        return floor && floor->floor == 1;
    });
    REQUIRE(desk);
    const int upstairs = desk->GetZone();
    REQUIRE(atelier.engine().PurchaseBasicPC(upstairs, 0));
    atelier.GoOnFrom(atelier.Save());

    const auto video = atelier.Begin(atelier.Of(::Outfit));
    video->data->Id_group_pc = upstairs;
    atelier.Record(*video, PS_HouseModa);
    Game::instance->SetCurrentFloor(1);
    REQUIRE(atelier.Until([&] { return atelier.player().currentStateEnum == PS_ComputerUse; }));
    Game::instance->SetCurrentFloor(0);
    CHECK(atelier.Opens(EPopup::CreateVideo));
    atelier.Edit(*video);
}

TEST_CASE("fashion: a video makes itself, and two talk about clothes") {
    for (const bool inTwos : {false, true}) {
        CAPTURE(inTwos);
        Atelier atelier;
        const auto video = atelier.Begin(atelier.Of(inTwos ? TalkAboutModa : ::Outfit),
                                         inTwos ? &atelier.Guest() : nullptr, !inTwos);
        if (inTwos) {
            atelier.Record(*video, PS_HouseModaDuo);
            atelier.Edit(*video);
        } else {
            REQUIRE(atelier.Until([&] { return video->status == Step::Pending; }, 120));
            video->data->Publish_asap = 1;
            Ui::HideAllScreens();
        }
        atelier.SeeOnline(*video);
        atelier.SeeTidiness();
    }
}

TEST_CASE_FIXTURE(Atelier, "fashion: a video that makes itself goes on at the better workbench that comes") {
    engine().AddMoney(50000);
    const auto video = Begin(Of(DoItYourself), nullptr, true);
    REQUIRE(Until([this] { return player().currentStateEnum == PS_HouseModaWorkshopAuto; }));
    const auto& old = dynamic_cast<TGenericTaller&>(*player().currentObject);
    REQUIRE(engine().PurchaseModaWorkshop(
        *ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName(int(old.taller) + 1)), false));
    REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }));
    Game::instance->box->Open();
    CHECK(Until([&] { return video->status == Step::Pending; }, 120));
    SeeTidiness();
}

TEST_CASE("fashion: an outfit is sewn on at the better machine that comes") {
    Atelier atelier(2, {"money=50000", "wardrobe=4"});
    atelier.player().vidstar->SetMaxStats();
    REQUIRE(atelier.engine().PurchaseModaWorkshop(*ModaShopDAO::GetProductByName("sewing_slot_2"), true));
    REQUIRE(atelier.Until([&] { return atelier.engine().deliverySystem->isShowing; }));
    atelier.Order(EOrderActions::OA_CreateModaSet, nullptr);
    REQUIRE(atelier.Opens(EPopup::CreateModaSet));
    atelier.LiveSeconds(1);
    auto& design = dynamic_cast<UIModaSetCreation&>(*UIController::instance->activePopup);
    const auto tops = ClothDAO::GetClothPurchased(ClothType::torso, 0);
    design.SelectNewCloth(**std::ranges::find_if_not(
        tops, [](const DAO::Cloth_item* top) { return ClothDAO::IsBasicCloth(*top); }));
    REQUIRE(design.OpenCreationResult());
    REQUIRE(atelier.Until([&] { return atelier.player().currentStateEnum == PS_CreateModaSetCraft; }, 20));
    Game::instance->box->Open();
    CHECK(atelier.Until([&] { return atelier.engine().vidstar->hasModaSetReady; }, 60));
}

TEST_CASE("fashion: a teammate shows an outfit beside the player") {
    Atelier atelier(3, {"team=1"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto clothes = Atelier::ClothesOf(teammate);
    const auto theirs = atelier.Of(Haul, teammate.vidstar.Get());
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    CHECK(atelier.Until([&] { return teammate.currentStateEnum == PS_HouseModaAuto; }));
    const auto own = atelier.Begin(atelier.Of(Haul));
    REQUIRE(atelier.Opens(EPopup::VideoCardsGame));
    atelier.Record(*own, PS_HouseModa);
    VideoOrder::DropVideo(atelier.player());
    CHECK(atelier.Until([&] { return theirs->status > Step::Recording; }, 120));
    CHECK(Atelier::ClothesOf(teammate) == clothes);
}

TEST_CASE("fashion: whatever ends a show, one's own clothes are back, and it can go on") {
    for (const bool atWorkbench : {false, true})
        for (const int mishap : {0, 1, 2}) {
            CAPTURE(atWorkbench);
            CAPTURE(mishap);
            Atelier atelier;
            const auto video = atelier.Begin(atelier.Of(atWorkbench ? DoItYourself : BrandInfluencer));
            REQUIRE(atelier.Opens(EPopup::VideoCardsGame));
            atelier.LiveSeconds(3);
            if (mishap == 0) atelier.player().CancelCurrentAction();
            if (mishap == 1) VideoOrder::DropVideo(atelier.player());
            if (mishap == 2) {
                atelier.GoOnFrom(atelier.Save());
                atelier.player().CancelAllOrders();  // otherwise the star goes on at once
            }
            atelier.SeeTidiness();
            const auto left = atelier.engine().GetMyVidstarWorkingVideo();
            REQUIRE(bool(left) == (mishap != 1));
            if (!left) continue;
            atelier.player().EnqueueAction({EOrderActions::OA_CreateVideo, atelier.player()});
            atelier.Record(*left, atWorkbench ? PS_HouseModaWorkshop : PS_HouseModa);
        }
}

TEST_CASE_FIXTURE(Atelier, "fashion: the backdrop still hangs there after loading") {
    const auto room = [this] { return engine().objectsLoader->GetModaVideoRoom(); };
    CHECK(!room()->atrezzo);
    room()->SetAtrezzo(ModaLibraryDAO::GetAllAtrezzos().at(2));
    GoOnFrom(Save());
    CHECK(room()->atrezzo == ModaLibraryDAO::GetAllAtrezzos().at(2));
}

TEST_CASE_FIXTURE(Atelier, "fashion: a partner who leaves ends the talk, and the player gets dressed again") {
    PlayerStateManager& guest = Guest();
    const auto video = Begin(Of(TalkAboutModa), &guest);
    REQUIRE(Opens(EPopup::VideoCardsGame));
    LiveSeconds(3);
    guest.GetObject().Destroy();
    SeeTidiness();
    CHECK(engine().GetMyVidstarWorkingVideo() == video);
}

TEST_CASE_FIXTURE(Atelier,
                  "fashion: an outfit that was thrown away and a piece that was sold don't stop its video") {
    const auto video = Begin(Of(::Outfit));
    REQUIRE(Opens(EPopup::VideoCardsGame));
    for (const DAO::Cloth_item* piece : ModaLibraryDAO::GetUsedClothsFromSet(&Outfit()))
        ClothDAO::RemoveCloth(piece->Id);
    ModaLibraryDAO::RemoveModaSet(video->data->Extra_id);
    Record(*video, PS_HouseModa);
    Edit(*video);
    SeeOnline(*video);
    SeeTidiness();
}

TEST_CASE_FIXTURE(
    Atelier, "fashion: viewers like an outfit in many ways, and tire of the same before the same backdrop") {
    MakeOutfitOf(5);
    const auto film = [this](VideoType type, std::size_t backdrop = 0) {
        const auto video = Of(type);
        video->data->Extra_id2 = ModaLibraryDAO::GetAllAtrezzos().at(backdrop)->Id;
        Videos::SetUp(*video);
        video->data->Starting_trending_1 = video->data->Starting_trending_2 = 50;
        video->status = Step::Editing;
        return std::pair(video, video->getInterestSpecific());
    };
    const auto publish = [&](VideoType type, std::size_t backdrop = 0) {
        const auto [video, interest] = film(type, backdrop);
        video->finishPublish(engine().current_day);
        return interest;
    };
    CHECK(publish(::Outfit) == 80);
    CHECK(film(Haul).second == 90);  // what is thrown away doesn't count
    CHECK(publish(Haul) == 90);
    CHECK(film(Haul).second == 50);
    CHECK(film(DoItYourself).second == 65);
    CHECK(publish(Haul) == 50);
    CHECK(publish(DoItYourself) == 55);
    CHECK(publish(Haul, 1) == 75);
}

TEST_CASE_FIXTURE(Atelier, "fashion: a haul is worth what is in it, and viewers say so") {
    struct Case {
        int garments;
        float worth;
        std::string_view said;
    };
    for (const Case& one : {Case{2, 0, "_moda_comment_video_Haul_bad_"},
                            {3, 15, "_moda_comment_video_Haul_regular_"},
                            {4, 15, "_moda_comment_video_Haul_regular_"},
                            {5, 30, "_moda_comment_video_Haull_good_"}}) {
        CAPTURE(one.garments);
        MakeOutfitOf(one.garments);
        DAO::SaveNumber(Join("video_moda_combo_", std::int64_t(Outfit().Id)), 0);
        const auto video = Of(Haul);
        CHECK(video->getInterestSpecific() == 55 + one.worth);
        CHECK(IsSaid(*video, one.said));
    }
}

TEST_CASE_FIXTURE(Atelier, "fashion: one color needs no second one, and black with white is a classic") {
    struct Case {
        std::string_view first, second;
        float worth;
        std::string_view said;
    };
    for (const Case& one :
         {Case{"color_raven_hex", "color_none", 0, "moda_comment_video_TotalColorLook_single_"},
          {"color_raven_hex", "color_tomato_hex", 0, "moda_comment_video_TotalColorLook_good_0"},
          {"color_paper_hex", "color_raven_hex", 15, "moda_comment_video_TotalColorLook_good_bw_"},
          {"color_white_hex", "color_black_hex", 15, "moda_comment_video_TotalColorLook_good_bw_"}}) {
        CAPTURE(one.second);
        Outfit().Id_color1 = ClothDAO::GetColor(std::string(one.first))->Id;
        Outfit().Id_color2 = ClothDAO::GetColor(std::string(one.second))->Id;
        DAO::SaveNumber(Join("video_moda_combo_", std::int64_t(Outfit().Id)), 0);
        const auto video = Of(TotalColorLook);
        CHECK(video->getInterestSpecific() == 55 + one.worth);
        CHECK(IsSaid(*video, one.said));
    }
}

TEST_SUITE_END();
