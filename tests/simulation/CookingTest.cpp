#include <doctest/doctest.h>

#include "data/tables/Channel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/resources/Resources.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/ServedFood.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tests/simulation/NewGame.h"

using enum VideoType;

namespace {

struct Cook : NewGame {
    using Tools = UtensilioDAO::Utensilio;

    Cook() : NewGame(ChannelType::Cocina) {}

    static const DAO::Cocina_utensilio_data& Tool(Tools tool) {
        return *UtensilioDAO::GetUtensilio(int(tool));
    }
    std::shared_ptr<VideoMakerCocina> Make(VideoType type, Tools tool = Tools::Knife0) {
        const bool isAboutDish = type != RepasandoTecnica;
        const auto video = std::make_shared<VideoMakerCocina>(
            type, ChannelDAO::getChannel()->Id, engine().vidstar->GetID(), isAboutDish ? &recipe : nullptr,
            &Tool(tool), isAboutDish ? &Tool(Tools::Pan1) : nullptr);
        video->CreateVideo(1, 1, 1, 1, 1, 0);
        return video;
    }
    void Publish(VideoType type, Tools tool = Tools::Knife0) {
        const auto video = Make(type, tool);
        video->data->Status = int(VideoMaker::EState::Published);
        video->data->Publish_date = ++day_;
        video->data->Save();
    }

    DAO::Cocina_receta& recipe = *CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0);

private:
    float day_ = 0;
};

}  // namespace

TEST_CASE_FIXTURE(Cook, "cooking: viewers want the recipe first, and then what builds on it") {
    const auto interest = [this](VideoType type) { return Make(type)->getInterestSpecific(); };
    CHECK(interest(ConsejoCulinario) == 60);
    CHECK(interest(Receta) == 80);
    CHECK(interest(SpeedCook) == 15);
    CHECK(interest(Kyaraben) == 30);
    CHECK(interest(MenuDegustacion) == 10);
    Publish(Receta);
    CHECK(interest(Receta) == 60);
    CHECK(interest(ConsejoCulinario) == 90);
    CHECK(interest(SpeedCook) == 87);
    Publish(ConsejoCulinario);
    CHECK(interest(ConsejoCulinario) == 75);
    CHECK(interest(MenuDegustacion) == 30);
    Publish(ConsejoCulinario);
    CHECK(interest(MenuDegustacion) == 90);
    Publish(SpeedCook);
    CHECK(interest(Kyaraben) == 95);
    CHECK(interest(Receta) == 0);
}

TEST_CASE_FIXTURE(Cook, "cooking: the shelf marks only what the player has noted") {
    const auto mark = [this] { return VideoMakerCocina::getVideoComboAdequation(SpeedCook, recipe.Id); };
    CHECK(mark() == 0);
    using Reason = VideoComments::CommentExtraInfoType;
    ChannelDAO::addHint(int(Reason::VideoTypeAdecuationSpeedCookNumVideos), -1, int(CommentHintType::Video));
    CHECK(mark() == -1);
    Publish(Receta);
    CHECK(mark() == 0);
}

TEST_CASE_FIXTURE(Cook, "cooking: a tool needs a rest between two videos about it") {
    const auto interest = [this](Tools tool) { return Make(RepasandoTecnica, tool)->getInterestSpecific(); };
    CHECK(interest(Tools::Knife0) == 70);
    Publish(RepasandoTecnica);
    CHECK(interest(Tools::Knife0) == 10);
    CHECK(interest(Tools::Bowl) == 70);
    Publish(Receta);
    Publish(Receta);
    CHECK(interest(Tools::Knife0) == 55);
}

TEST_CASE_FIXTURE(Cook,
                  "cooking: of a technique viewers say how long ago the last one was, and how it went") {
    const auto said = [this] {
        const auto video = Make(RepasandoTecnica);
        video->getInterestSpecific();
        std::vector<std::string> keys;
        for (const DAO::Video_comment* comment : video->videoComments->generated_comments)
            keys.push_back(comment->Comment.substr(std::string("cook_comment_video_").size()));
        return keys;
    };
    using Keys = std::vector<std::string>;
    for (int time = 0; time < 5; ++time) CHECK(said() == Keys{"good_tool_02", "bad_tool_02"});
    Publish(RepasandoTecnica);
    for (int time = 0; time < 5; ++time) CHECK(said() == Keys{"bad_tool_01", "bad_tool_02"});
    Publish(Receta);
    Publish(Receta);
    for (int time = 0; time < 5; ++time) CHECK(said() == Keys{"good_tool_01", "bad_tool_02"});
}

TEST_CASE_FIXTURE(Cook,
                  "cooking: a technique suits who watches in that house: neither too hard nor too easy") {
    const int chopping = int(Make(RepasandoTecnica)->getUtensilioSkillsFromVideo().at(0)->Id_skill);
    struct {
        int house;
        float practice;
        const char* comment;
        float interest;
    } const cases[] = {{0, 3, "bad_tool_02", 70},  {0, 10, "good_tool_03", 70}, {0, 11, "bad_tool_03", 70},
                       {3, 23, "bad_tool_02", 70}, {3, 24, "good_tool_03", 85}, {3, 33, "bad_tool_03", 70},
                       {5, 39, "bad_tool_02", 70}, {5, 100, "good_tool_03", 95}};
    for (const auto& [house, practice, comment, interest] : cases) {
        CAPTURE(house);
        CAPTURE(practice);
        engine().current_house = house;
        VidstarSkillDAO::getVidstarSkill(engine().vidstar->GetID(), chopping)->Skill_amount = practice;
        const auto video = Make(RepasandoTecnica);
        CHECK(video->getInterestSpecific() == interest);
        CHECK(video->videoComments->generated_comments.back()->Comment ==
              std::string("cook_comment_video_") + comment);
    }
}

TEST_CASE_FIXTURE(Cook,
                  "cooking: viewers praise the hottest dish and the best tools, but no dish in a technique") {
    const auto said = [](VideoMaker& video) {
        video.generateTrendingComments();
        std::vector<std::string> keys;
        for (const DAO::Video_comment* comment : video.videoComments->generated_comments)
            keys.push_back(comment->Comment);
        return keys;
    };
    recipe.Trending_current = 100;
    recipe.Valoracion = 5;
    const auto dish = Make(Receta);
    dish->loadBaseTrending(0);
    dish->data->Starting_trending_2 = DAO::DAOExcel::Game_balance->videomaker_trending_recipe_mult->Value;
    CHECK(said(*dish) == std::vector<std::string>{"cook_comment_video_trending_tool_01",
                                                  "cook_comment_video_trending_recipe_01"});
    const auto technique = Make(RepasandoTecnica);
    technique->loadBaseTrending(0);
    CHECK(said(*technique).empty());
}

TEST_CASE_FIXTURE(Cook, "cooking: a partner counts by the places that they are ahead") {
    const auto video = Make(CocinandoCon);
    CHECK(video->getInterestSpecific() == 30);  // without a partner
    const auto others = VidstarDAO::GetOtherVidstars();
    const auto unknown = std::ranges::find_if(
        others, [](const DAO::Vidstar* one) { return VidstarDAO::GetRanking(*one) == 0; });
    REQUIRE(unknown != others.end());  // somebody without a channel
    video->collaborator = VidstarDAO::GetVidstarController((*unknown)->Id);
    CHECK(video->getInterestSpecific() == 30);
}

TEST_CASE_FIXTURE(Cook, "cooking: practice stops at what the house allows, and never takes away") {
    const auto video = Make(Receta);
    const DAO::Cocina_utensilio_skill& chopping = *video->getUtensilioSkillsFromVideo().at(0);
    DAO::Vidstar_skill& skill =
        *VidstarSkillDAO::getVidstarSkill(engine().vidstar->GetID(), int(chopping.Id_skill));
    const float cap = VidstarSkillDAO::getSkillHouseCap();
    skill.Skill_cap = 100;
    skill.Skill_amount = 5;
    const float gain = video->getUtensilioSkillIncrementFromVideo(chopping);
    CHECK(gain > 0);
    CHECK(Make(RepasandoTecnica)->getUtensilioSkillIncrementFromVideo(chopping) > gain);
    skill.Skill_amount = cap - .01f;
    CHECK(video->getUtensilioSkillIncrementFromVideo(chopping) <= .011f);
    skill.Skill_amount = cap + 10;  // above the limit of this house
    engine().vidstar->addVideoCocinaSkills(*video);
    CHECK(skill.Skill_amount == cap + 10);
}

TEST_CASE_FIXTURE(Cook, "cooking: a loaded video finds its recipe and its tools again") {
    Publish(Receta);
    const std::int64_t id = recipe.Id;
    GoOnFrom(Save());
    const auto& videos = engine().videoMaker;
    REQUIRE(videos.size() == 1);
    const auto video = std::dynamic_pointer_cast<VideoMakerCocina>(videos.front());
    REQUIRE(video);
    CHECK(video->receta->Id == id);
    CHECK(video->utensilio1->Id == int(Tools::Knife0));
    CHECK(video->utensilio2->Id == int(Tools::Pan1));
}

TEST_CASE_FIXTURE(Cook, "cooking: on the plate lies what went into the recipe") {
    constexpr int beef = 1, tomato = 17, leek = 18, pasta = 33, garlic = 49, steakWithPepper = 18;
    struct Dish {
        std::array<int, 4> ingredients;
        int special;
        std::vector<std::string> food;
    };
    const Dish dishes[] = {
        {{tomato, leek, -1, -1}, 0, {"served_shy_tomato", "served_worried_leek"}},
        {{garlic, tomato, 0, 0}, 0, {"served_shy_tomato", "served_bold_garlic"}},  // seasoning comes last
        {{pasta, beef, 0, leek}, 0, {"served_serious_pasta", "served_patient_beef", "served_worried_leek"}},
        {{leek, leek, -1, -1}, 0, {"served_worried_leek"}},
        {{beef, garlic, -1, -1}, steakWithPepper, {"dish_steak_with_pepper"}},
    };
    for (const Dish& dish : dishes) {
        CAPTURE(dish.food.front());
        recipe.Id_ingrediente1 = dish.ingredients[0], recipe.Id_ingrediente2 = dish.ingredients[1];
        recipe.Id_ingrediente3 = dish.ingredients[2], recipe.Id_ingrediente4 = dish.ingredients[3];
        recipe.Special_image_id = dish.special;
        std::vector<std::string> food;
        for (const ServedFood& one : ServedFood::Of(recipe)) food.push_back(one.name);
        CHECK(food == dish.food);
    }
    for (const DAO::Cocina_ingrediente_data* ingredient : IngredienteDAO::Ingredients()) {
        const std::string name = ServedFood::NameOf(*ingredient);
        CAPTURE(name);
        CHECK(platform::Resources::Exists("house/" + name, {".glb"}));
        CHECK(platform::Resources::Exists("GUI2.0/Cocina/Dishes/" + name, {".png"}));
    }
}
