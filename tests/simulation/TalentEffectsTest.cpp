// Checks that every talent changes what its text says, and by the percentage in this text.
#include <doctest/doctest.h>

#include <cctype>
#include <functional>
#include <map>
#include <numeric>

#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Talent_tree_owned.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/market/JumpingSharkGrafData.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/commissions/StoryMakeVideoCocinaOutside.h"
#include "simulation/stories/commissions/StoryMakeVideoGaming.h"
#include "simulation/stories/commissions/StoryMakeVideoOutside.h"
#include "simulation/stories/offers/StoryEventConcert.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/cooking/UIRecipeBoard.h"

using DAO::DAOExcel;
using Kind = TalentTree::TalentType;
using Feature = ProgressController::ProgressElement;
using enum VideoType;

namespace {

using Numbers = std::vector<double>;
using Measure = std::function<Numbers()>;

// Applies look to each thing in order and turns the result into a double, so number i of a measure
// belongs to thing i of its list. The test compares two runs of one measure by index, so the list
// must not change between them. An empty list gives no numbers.
template <class Things, class Look>
Numbers Each(const Things& things, Look&& look) {
    Numbers numbers;
    for (const auto& thing : things) numbers.push_back(double(look(thing)));
    return numbers;
}

// ---- Talents for videos, measured by what a popular video gains in two hours.

std::int64_t MyChannel() {
    return ChannelDAO::getChannel()->Id;
}
std::int64_t Me() {
    return Engine::Get()->vidstar->GetID();
}
// The genre is written into the row of the newest game itself and stays there until the next call
// changes it. It has to be set first, because the video is then made from that same row.
Engine::Video OfGame(VideoType type, GamingGameLibraryDAO::GamingGameGenre genre) {
    Videos::NewestGame().Id_genre = int(genre);
    return Videos::OfNewestGame(type);
}
// Uses the first owned song, and at(0) throws if the player owns none. The song's own genre goes
// along as the last argument, so the video and the song agree.
std::shared_ptr<VideoMakerMusic> OfSong(VideoType type, const DAO::Instrument_data& instrument) {
    DAO::Music_song& song = *MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
    return std::make_shared<VideoMakerMusic>(type, MyChannel(), Me(), &song, &instrument, int(song.Id_genre));
}
// For measures in which the instrument doesn't matter: takes the first one in the table, so both
// runs use the same.
Engine::Video OfSong(VideoType type) {
    return OfSong(type, *DAOExcel::Instrument_data->fill().front());
}
// Rewrites the cuisine of the first owned recipe, so one dish can stand for each cuisine in turn.
// The same knife fills both places for a tool, which keeps the tools equal in all measures.
std::shared_ptr<VideoMakerCocina> OfDish(VideoType type, CocinaLibraryDAO::Gastronomia cuisine) {
    DAO::Cocina_receta& dish = *CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0);
    dish.Id_gastronomia = int(cuisine);
    const auto tool = UtensilioDAO::GetUtensilio(int(UtensilioDAO::Utensilio::Knife0));
    return std::make_shared<VideoMakerCocina>(type, MyChannel(), Me(), &dish, &*tool, &*tool);
}
// A set is created only while the holder is empty, and later calls reuse it. Both styles are
// written again on each call, so the style of an earlier call has no effect, and None as the
// second leaves one style to measure.
std::shared_ptr<VideoMakerModa> OfOutfit(VideoType type, ModaStyle style = ModaStyle::Basic) {
    static DAO::OfThisGame<DAO::Moda_set*> outfit;
    if (!*outfit) *outfit = &*ModaSetCreatorDAO::CreateRandomSet(style, 0, 0);
    (*outfit)->Id_style1 = int(style);
    (*outfit)->Id_style2 = int(ModaStyle::None);
    return std::make_shared<VideoMakerModa>(type, MyChannel(), Me(), *outfit, nullptr);
}

// Brings a video to a fixed popular state and lets two hours pass. All inputs set here are the
// same in each run, so a difference between two runs comes from the talent. The returned row
// belongs to the video, which must live as long as the row is read.
const DAO::Video& Watched(VideoMaker& video) {
    // The seed comes before SetUp, so that chance draws the same sequence with the talent and
    // without it.
    platform::Random::Shared().Seed(3);
    Videos::SetUp(video);
    DAO::Video& row = *video.data;
    // These values replace what SetUp left in the row. Big numbers keep the gains of two hours
    // large enough to compare by ratio, since likes and subscribers would lose much to rounding if
    // they were few.
    row.Like_ratio = .8f;
    row.Interest = row.Trending_video_type = 80;
    row.Views = row.Views_organic = 50'000'000;
    row.Total_score_contents = row.Total_score_quality = row.Total_score_edition = 400;
    video.views_graf = std::make_unique<JumpingSharkGrafData>(80.f, 1.f, 1.f, 3.f);
    // Time is counted in days, so 2 / 24 is two hours.
    video.UpdatePublishedState(Engine::Get()->current_day, 2 / 24.f);
    return row;
}
double Likes(const Engine::Video& video) {
    return double(Watched(*video).Likes);
}
double Subs(const Engine::Video& video) {
    return double(Watched(*video).Subscribers);
}
// Watched() starts the row at 50'000'000 organic views. Without subtracting them, a talent that
// adds 10% to the gain would hardly move the ratio: a gain of 1'000'000 that becomes 1'100'000 is
// 1.1 by itself, but only about 1.002 with the start included.
double Strangers(const Engine::Video& video) {
    return double(Watched(*video).Views_organic - 50'000'000);
}
// Watched() is called for what it does to the video; its row isn't needed, because AdMoney() is
// asked of the video afterwards.
double Money(const Engine::Video& video) {
    Watched(*video);
    return video->AdMoney();
}

// Only packs the work: videos are made when the measure is called, once for the run without the
// talent and once for each rank. The list and the maker are copied into the lambda, because they
// must outlive this call.
template <class Make>
Measure SubsOf(Make make, std::vector<VideoType> kinds) {
    return [=] { return Each(kinds, [&](VideoType kind) { return Subs(make(kind)); }); };
}
using Genre = GamingGameLibraryDAO::GamingGameGenre;
using Cuisine = CocinaLibraryDAO::Gastronomia;
// The kind of video stays Gameplay and only the genre varies, so each number shows whether the
// talent reaches that genre.
Measure LikesOf(std::vector<Genre> genres) {
    return [=] { return Each(genres, [](Genre genre) { return Likes(OfGame(Gameplay, genre)); }); };
}
Measure LikesOf(std::vector<ModaStyle> styles) {
    return [=] { return Each(styles, [](ModaStyle style) { return Likes(OfOutfit(Outfit, style)); }); };
}
Measure SubsOf(std::vector<Cuisine> cuisines) {
    return [=] { return Each(cuisines, [](Cuisine cuisine) { return Subs(OfDish(Receta, cuisine)); }); };
}

// ---- Talents that open a kind of video or another feature.

Measure Opens(VideoType kind) {
    return [kind] { return Numbers{double(VideoRules::CanMake(KindOf(kind)))}; };
}
// For a talent without a line in Measures(): checks the kind of video that it opens.
Measure OpensItsKind(Kind talent) {
    // Searches the game's own table of kinds by the talent that opens them. If there is none, an
    // empty Measure comes back, which counts as false and stops the test at REQUIRE_MESSAGE.
    const auto kind = std::ranges::find(videoKinds, talent, &VideoKind::talent);
    return kind != videoKinds.end() ? Opens(kind->type) : Measure();
}
// Reads the kinds from the game's table instead of repeating them here, so a kind that is given
// this talent later is measured too.
std::vector<VideoType> HelpedBy(Kind talent) {
    std::vector<VideoType> kinds;
    for (const VideoKind& kind : videoKinds)
        if (kind.moreFans == talent) kinds.push_back(kind.type);
    return kinds;
}
Measure Opens(Feature feature) {
    return [feature] { return Numbers{double(Engine::Get()->progress->CheckProgressElement(feature))}; };
}
// Says whether a day is planned on which somebody makes this offer to the player.
template <class Offer>
bool IsPlanned(std::string_view savedAs, Story::StoryEvent trigger) {
    // The number is cleared first, so a plan left by an earlier run can't pass for a new one. Any
    // value other than 0 after the check means that a day was planned.
    DAO::SaveNumber(savedAs, 0);
    Offer::CheckCreateNewEvent(trigger, Engine::Get()->current_day);
    return DAO::SavedNumber(savedAs) != 0;
}

// ---- Talents for learning, measured by what one video adds to a skill.

Measure Practice(std::vector<InstrumentDAO::InstrumentFamilyType> families) {
    // Takes the first instrument of each family and asks what one cover with it would add. The
    // result of the search is used without a check, so the table must have an instrument for each
    // family that is listed.
    return [=] {
        return Each(families, [](InstrumentDAO::InstrumentFamilyType family) {
            const auto all = DAOExcel::Instrument_data->fill();
            const auto one = std::ranges::find(all, int(family), &DAO::Instrument_data::Instrument_family);
            return VidstarController::GetInstrumentGain(*OfSong(Cover, **one));
        });
    };
}
Measure Practice(std::vector<VidstarSkillDAO::SkillType> techniques) {
    return [=] {
        return Each(techniques, [](VidstarSkillDAO::SkillType technique) {
            // The skill is put back to 5 before each measurement, so both runs start at the same
            // amount even if something changed it in between.
            VidstarSkillDAO::getVidstarSkill(Me(), int(technique))->Skill_amount = 5;
            const auto all = DAOExcel::Cocina_utensilio_skill->fill();
            // Finds the first row that ties a tool to this technique; there must be one. The gain
            // is then asked for that row, with the same dish and cuisine for each technique.
            const auto one = std::ranges::find(all, int(technique), &DAO::Cocina_utensilio_skill::Id_skill);
            return OfDish(Receta, Cuisine::Carnivoros)->getUtensilioSkillIncrementFromVideo(**one);
        });
    };
}

// ---- Talents for prices, measured on expensive things, because prices are rounded.

Numbers PricesInGamingShops() {
    // Returns four prices, and the talent must lower each of them by the same percentage. The
    // game's price is raised to 10'000, where a 10% discount is 1'000 and rounding hardly shows in
    // the ratio.
    DAO::Gaming_game& game = Videos::NewestGame();
    game.Price = 10'000;
    const auto consoles = DAOExcel::Gaming_platform->fill();
    const auto dearest = *std::ranges::max_element(consoles, {}, &DAO::Gaming_platform::Price);
    // Finds the highest price among the items of one type. It starts at 0, so a type without items
    // gives 0, and the test then stops at its REQUIRE that the price without the talent is above
    // 0.
    const auto tech = [](TechnologyDAO::TYPE type) {
        double price = 0;
        for (const DAO::Technology_item* item : TechnologyDAO::GetAll())
            if (item->Model == int(type)) price = std::max(price, double(TechnologyDAO::GetTechPrice(*item)));
        return price;
    };
    return {double(GamingGameLibraryDAO::GetEditionPrice(game)),
            GamingGameLibraryDAO::GetConsolePrice(*dearest, dearest->Launch_date),
            tech(TechnologyDAO::TYPE::MONITOR), tech(TechnologyDAO::TYPE::MOBILE)};
}
// Only the dearest product is priced, for the same reason of rounding. The table must not be
// empty, because the result of max_element is used directly.
Numbers PricesAtBobbinHouse() {
    const auto all = DAOExcel::Moda_shop_data->fill();
    const auto dearest = *std::ranges::max_element(all, {}, &DAO::Moda_shop_data::Price);
    return {double(ModaShopDAO::GetProductPrice(*dearest, true))};
}

// ---- Talents that need some preparation before they can be measured.

Numbers RequestsForUnreleasedGames() {
    // Adds a game for the newest game's console with a date 20 days ahead, then counts how often
    // games with a later launch date are among those to ask for. Each call adds one more such
    // game.
    const auto console = GamingPlatformDAO::GetPlatformById(Videos::NewestGame().Id_platform);
    GamingGameLibraryDAO::GenerateNewRandomgame(*console, Engine::Get()->current_day + 20,
                                                {DAOExcel::Gaming_genre->getByid(1)}, Engine::savegame, -1);
    // Thirty lists are added up, so that a single list without such a game doesn't decide the
    // result.
    int unreleased = 0;
    for (int i = 0; i < 30; ++i)
        for (const DAO::Gaming_game* game : StoryMakeVideoGaming::GamesToAskFor())
            unreleased += game->Launch_date > Engine::Get()->current_day;
    return {double(unreleased)};
}
// Finishes and saves a video without letting time pass. The row that comes back is later looked up
// in the table by its address, so it must be the stored row and not a copy.
DAO::Video& Done(const Engine::Video& video) {
    Videos::SetUp(*video);
    video->status = VideoMaker::EState::Finish;
    video->Save();
    return *video->data;
}
// How many strangers watch the `next` video if there is already a `first` one about the same thing.
Numbers StrangersOfTheNext(const std::function<Engine::Video(VideoType)>& make, VideoType first,
                           VideoType next) {
    // The first video has to be finished and saved before the next one is made, because the
    // measure is about what a second video on the same subject gains.
    DAO::Video& earlier = Done(make(first));
    const Numbers strangers{Strangers(make(next))};
    // Removes exactly the earlier row, found by its address. If it stayed, the following run would
    // start with one more earlier video than this one.
    DAOExcel::Video->DeleteData([&](const DAO::Video& row) { return &row == &earlier; });
    return strangers;
}
Numbers ChatWithPartner() {
    // Takes the first of the other vidstars, so both runs talk to the same person. A friendship is
    // created only if there is none yet, which keeps a second run from adding another.
    const std::int64_t partner = VidstarDAO::GetOtherVidstars().front()->Id;
    DAO::Friend_data* known = FriendData::GetByVidstar(partner);
    if (!known) known = FriendData::NewFriendData(partner);
    known->Relation = int(EFriendRelation::Dating);
    const auto video = std::make_shared<VideoMakerModa>(TalkAboutModa, MyChannel(), Me(), nullptr, nullptr);
    // The collaborator must be set before the interest is asked for, or the number would be that
    // of a video made alone.
    video->collaborator = VidstarDAO::GetVidstarController(partner);
    return {video->getInterestSpecific()};
}
Numbers GainOfOutfitShownAnew() {
    // The saved number is stored under the id of the set, and both calls get the same set from
    // OfOutfit(). Both starting trends are fixed at 60, so the subtraction leaves only what 3
    // instead of 0 changes. Each call writes its own number first, so the order of the two calls
    // doesn't matter.
    const auto interestAfter = [](int others) {
        const auto video = OfOutfit(Outfit);
        DAO::SaveNumber(platform::Join("video_moda_combo_", std::int64_t(video->modaSet->Id)), others);
        video->data->Starting_trending_1 = video->data->Starting_trending_2 = 60;
        return video->getInterestSpecific();
    };
    return {interestAfter(3) - interestAfter(0)};
}
Numbers ReachOfQuietPlayer() {
    // With the desire fixed at 0, both runs start from the same point, whatever the game set
    // before.
    ChannelDAO::getChannel()->PublicationDesire = 0;
    return {VideoMaker::GetReachOfPromotion()};
}

// Built once and used for all four channels, although each has its own game. That works because
// the entries are functions that look up the current game when they are called; an entry must not
// keep a pointer or reference to something of one game.
const std::map<Kind, Measure>& Measures() {
    using Family = InstrumentDAO::InstrumentFamilyType;
    using Skill = VidstarSkillDAO::SkillType;
    // These makers fix everything except the kind of video. The entries that use them capture by
    // copy, since the map outlives this call and the makers don't.
    const auto game = [](VideoType kind) { return OfGame(kind, Genre::Racing); };
    const auto song = [](VideoType kind) { return OfSong(kind); };
    const auto dish = [](VideoType kind) -> Engine::Video { return OfDish(kind, Cuisine::Carnivoros); };
    const auto outfit = [](VideoType kind) -> Engine::Video { return OfOutfit(kind); };
    // Gives 0 or 1 for each family, asked of its first instrument. All listed families must go
    // from 0 to 1, so a talent that covers only one of two fails.
    const auto instruments = [](std::vector<Family> families) {
        return [=] {
            return Each(families, [](Family family) {
                const auto all = DAOExcel::Instrument_data->fill();
                return InstrumentDAO::HasTalentFor(
                    **std::ranges::find(all, int(family), &DAO::Instrument_data::Instrument_family));
            });
        };
    };
    using Trigger = Story::StoryEvent;
    static const std::map<Kind, Measure> measures{
        {Kind::Gameplay, Opens(Gameplay)},
        {Kind::PrimerasImpresiones, Opens(FirstImpressions)},
        {Kind::Unboxing, Opens(Game_Unboxing)},
        {Kind::Review, Opens(Review)},
        {Kind::Tutorial, Opens(Tutorial)},
        {Kind::LiveGamingFriend, Opens(Live_GamingWFriends)},
        {Kind::SpeedRun, Opens(Proeza)},
        {Kind::Casual, LikesOf(std::vector{Genre::Casual, Genre::Sports, Genre::Racing, Genre::Platforms,
                                           Genre::Sandbox, Genre::Puzzle})},
        {Kind::Hardcore, LikesOf(std::vector{Genre::Action, Genre::Adventure, Genre::RPG, Genre::Simulation,
                                             Genre::Strategy, Genre::GraphicalAdventure})},
        {Kind::OffPrice, PricesInGamingShops},
        {Kind::Torma, SubsOf(game, HelpedBy(Kind::Torma))},
        {Kind::EasterEgg, SubsOf(game, HelpedBy(Kind::EasterEgg))},
        {Kind::Gresol, SubsOf(game, HelpedBy(Kind::Gresol))},
        {Kind::Viciadillo, [=] { return StrangersOfTheNext(game, Review, Review); }},
        {Kind::AmigoDeLasEditoras, RequestsForUnreleasedGames},
        {Kind::Capitulos,
         [] {
             // Kind::CocinandoCon uses the same saved name for its plan. The two don't disturb
             // each other, because IsPlanned() clears the number before each check.
             return Numbers{
                 double(IsPlanned<StoryMakeVideoOutside>("next_video_elsewhere", Trigger::VideoEnd))};
         }},

        {Kind::Cover, Opens(Cover)},
        {Kind::OriginalSong, Opens(OriginalSong)},
        {Kind::MusicLesson, Opens(Music_Lessons)},
        {Kind::VideoClip, Opens(VideoClip)},
        {Kind::Dueto, Opens(Duet)},
        {Kind::ConcertLive, Opens(Concert)},
        {Kind::Ritmico, Practice({Family::Micros, Family::Basses, Family::Drums, Family::Groovebox})},
        {Kind::Melodico,
         Practice({Family::Micros, Family::Guitars, Family::Keyboards, Family::Horns, Family::Strings})},
        {Kind::Modernillo, instruments({Family::Drums, Family::Groovebox})},
        {Kind::Classico, instruments({Family::Horns, Family::Strings})},
        {Kind::Cantante, SubsOf(song, HelpedBy(Kind::Cantante))},
        {Kind::Cantautor, SubsOf(song, HelpedBy(Kind::Cantautor))},
        {Kind::Performance, [=] { return Numbers{Likes(song(VideoClip)), Likes(song(Concert))}; }},
        {Kind::MastroInstrumental, [=] { return Numbers{Strangers(song(Cover))}; }},
        {Kind::Telonero,
         [] {
             return Numbers{double(IsPlanned<StoryEventConcert>("next_opening_act", Trigger::DailyUpdate))};
         }},
        {Kind::RockBand, [] { return Numbers{double(ConcertPlan::MayPlay(2))}; }},

        {Kind::ConsejosCulinarios, Opens(ConsejoCulinario)},
        {Kind::Receta, Opens(Receta)},
        {Kind::Kyaraben, Opens(Kyaraben)},
        {Kind::SpeedCook, Opens(SpeedCook)},
        {Kind::Menu, Opens(MenuDegustacion)},
        {Kind::RepasandoTecnicas, Opens(RepasandoTecnica)},
        {Kind::LiveRestaurant, Opens(Restaurant)},
        {Kind::CocinandoCon,
         [] {
             // Two numbers, because this talent does two things: it opens its kind of video and
             // brings offers from elsewhere. Each is checked separately, so one can't hide that
             // the other is missing.
             return Numbers{
                 double(VideoRules::CanMake(KindOf(CocinandoCon))),
                 double(IsPlanned<StoryMakeVideoCocinaOutside>("next_video_elsewhere", Trigger::VideoEnd))};
         }},
        {Kind::IngredienteMas, [] { return Numbers{double(UIRecipeBoard::Talent() - 1)}; }},
        {Kind::IngredienteMas2, [] { return Numbers{double(UIRecipeBoard::Talent() - 1)}; }},
        {Kind::Goloso,
         SubsOf(std::vector{Cuisine::Carnivoros, Cuisine::Pastalovers, Cuisine::PasionCupcake})},
        {Kind::Sibarita, SubsOf(std::vector{Cuisine::Veggies, Cuisine::Healthies, Cuisine::Creativos})},
        {Kind::Gourmet, Practice({Skill::Hervir, Skill::Asar, Skill::Freir})},
        {Kind::Meticuloso, Practice({Skill::Cortar, Skill::Ligazon, Skill::Gelificacion})},
        {Kind::GuruCocina, [=] { return StrangersOfTheNext(dish, ConsejoCulinario, Receta); }},

        {Kind::Outfit, Opens(Outfit)},
        {Kind::TotalColor, Opens(TotalColorLook)},
        {Kind::Haul, Opens(Haul)},
        {Kind::DIY, Opens(DoItYourself)},
        {Kind::BrandInfluencer, Opens(BrandInfluencer)},
        {Kind::ModaShow, Opens(ModaShow)},
        {Kind::TalkAboutModa, Opens(TalkAboutModa)},
        {Kind::Mainstream, LikesOf(std::vector{ModaStyle::Basic, ModaStyle::Formal, ModaStyle::Sporty})},
        {Kind::Poser, LikesOf(std::vector{ModaStyle::Boho, ModaStyle::Rock, ModaStyle::Psychodelic})},
        {Kind::Creator, SubsOf(outfit, HelpedBy(Kind::Creator))},
        {Kind::Trendy, SubsOf(outfit, HelpedBy(Kind::Trendy))},
        {Kind::Sponsored, [=] { return Numbers{Money(outfit(Outfit))}; }},
        {Kind::VIPShopper, PricesAtBobbinHouse},
        {Kind::Couple, ChatWithPartner},
        {Kind::Combo, GainOfOutfitShownAnew},
        {Kind::Charisma, ReachOfQuietPlayer},

        {Kind::ModerarComentarios, Opens(Feature::ModerarComentarios)},
        {Kind::Vlog, Opens(Feature::Vlog)},
        {Kind::AmistadesMarket, Opens(Feature::ActividadAmistades)},
        {Kind::Interview, Opens(Feature::VideoInterview)},
        {Kind::Hashtag, Opens(Feature::Hashtag)},
        {Kind::Lazy, [=] { return Numbers{double(VideoRules::CanMakeItself(KindOf(Vlog)))}; }},
        {Kind::ParaLaCaridad, Opens(Feature::ActividadParaLaCaridad)},
        {Kind::ReferalMarketing, Opens(Feature::ActividadReferralMarketing)},
    };
    return measures;
}

// ---- The text of a talent.

// The factor that a text promises: .9 for "10% less", 0 if it has no percentage.
double FactorNamedIn(const std::string& text) {
    // Only the first percentage in the text counts, and it must be a whole number. For "10% less"
    // the digits 10 give a share of .1 and a factor of .9; "15% more" gives 1.15.
    const std::size_t percent = text.find('%');
    if (percent == std::string::npos) return 0;
    // Walks back from the sign over the digits before it. If there is no digit, the piece of text
    // is empty and std::stod throws, which fails the test case.
    std::size_t begin = percent;
    while (begin > 0 && std::isdigit(text[begin - 1])) --begin;
    const double share = std::stod(text.substr(begin, percent - begin)) / 100;
    // Anything that isn't "% less" is taken as an increase, so the wording of a text decides the
    // direction of the check.
    return text.find("% less") == std::string::npos ? 1 + share : 1 - share;
}

}  // namespace

TEST_CASE("every talent changes what its text names, by the number that it names") {
    for (const auto channel :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        // Each channel gets its own house and game, because the talents and what the player owns
        // depend on the channel.
        LivingHouse house(channel, 5, {"house=3", "level=30"});
        VidstarController& player = *house.engine().vidstar;
        auto& talents = house.engine().talentController->talentTree->talentsData;
        // All ranks go to 0 before the first measurement, so that only the talent under test has
        // an effect. The loop below puts each one back to 0 when it is done.
        for (auto& [kind, talent] : talents) talent.rank = 0;
        for (auto& [kind, talent] : talents) {
            const bool isByLevel = talent.talentType == ::TalentType::AUTOMATIC;
            if (isByLevel && channel != ChannelType::Gaming) continue;  // the same for every channel
            CAPTURE(platform::NameOf(kind));
            const auto known = Measures().find(kind);
            // An entry in Measures() comes first; the table of video kinds is asked only for
            // talents without one.
            const Measure measure = known != Measures().end() ? known->second : OpensItsKind(kind);
            REQUIRE_MESSAGE(measure, "Measures() doesn't say how to see what it does");
            // Talents that come by themselves depend on the level as well as on the rank. For one
            // that needs level 12, the run without it is made at 11 and the others at 12.
            if (isByLevel) player.mainLevel = talent.conditions.requirementLevel - 1;
            const Numbers without = measure();
            if (isByLevel) player.mainLevel = talent.conditions.requirementLevel;
            // The talent's own rank is the counter, so the game sees the rank under test during
            // each round. After the loop it stands one above rankMax, which is why it must be
            // reset below.
            for (talent.rank = 1; talent.rank <= talent.rankMax; ++talent.rank) {
                const std::string text = TalentTreeController::GetDescription(talent, talent.rank);
                CAPTURE(text);
                const double factor = FactorNamedIn(text);
                const Numbers with = measure();
                for (std::size_t i = 0; i < with.size(); ++i) {
                    CAPTURE(i);
                    // No percentage in the text means that only a direction can be checked: each
                    // number must be strictly higher than without the talent.
                    if (factor == 0) {
                        CHECK(with[i] > without[i]);
                    } else {
                        // The ratio below needs a base above 0. REQUIRE ends the test case here
                        // instead of comparing a division by zero.
                        REQUIRE(without[i] > 0);
                        // doctest multiplies the epsilon by one plus the larger value. For a
                        // factor of .9 this allows about .0038 to either side, enough for rounded
                        // prices but far too little to take 10% for 11%.
                        CHECK(with[i] / without[i] == doctest::Approx(factor).epsilon(.002));
                    }
                }
            }
            talent.rank = 0;
        }
    }
}
