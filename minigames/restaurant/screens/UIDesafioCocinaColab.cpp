/*
 * Fills the row of one dish. init looks up the tool, title and pictures that belong to the dish,
 * and onSelectColab then fills in the cook and the times. onSelectColab can run again for each new
 * choice, but it reads toolInfo and isContest_, so init has to come first.
 */
#include "minigames/restaurant/screens/UIDesafioCocinaColab.h"

#include "data/tables/Vidstar_skill.h"
#include "minigames/restaurant/FoodPictures.h"
#include "minigames/restaurant/screens/RestaurantLook.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT_FROM(UIDesafioCocinaColab, ListRow, utensilioIcon, playerIcon, skillValue, utensilioQuemandoValue)

void UIDesafioCocinaColab::init(int dish, const BaseGameData& gameData, bool isContest) {
    isContest_ = isContest;
    toolInfo = gameData.Tools.at(gameData.GetToolFromMain(dish));
    title = LocaleManager::getLiteral(Join("cook_minigame_food_", dish));
    portrait = FoodPictures::Cooked(dish);
    utensilioIcon->picture = FoodPictures::Tool(toolInfo.Icon);
    // Starts the row without a cook, which also fills the text and both times before anybody is
    // chosen.
    onSelectColab(nullptr);
}

void UIDesafioCocinaColab::onSelectColab(VidstarController* collab) {
    ShowFace(*playerIcon, collab);
    text = collab ? RestaurantLook::NameAndLevelOf(*collab)
                  : LocaleManager::getLiteral(isContest_ ? "restaurant_also_you" : "restaurant_no_cook");
    // The skill looked up is the one for this tool's technique. Without a cook or without an entry
    // it counts as 0, which gives the plain times.
    const auto skill =
        collab ? VidstarSkillDAO::getVidstarSkill(collab->GetID(), toolInfo.IdTechnique) : nullptr;
    ShowTimes(skill ? skill->Skill_amount : 0);
}

// Shows how many seconds cooking and burning take. A time is green if the cook's skill improves it.
void UIDesafioCocinaColab::ShowTimes(float skill) {
    const auto show = [skill](Label& label, float (*time)(float, float), float base) {
        const auto inSeconds = [](float seconds) { return LocaleManager::formatNumberShort(seconds, 1); };
        const std::string now = inSeconds(time(skill, base));
        label.text = LocaleManager::getLiteral("restaurant_seconds", "number", now);
        // Compares the texts as shown, not the numbers, so a gain too small to change the text
        // stays dim.
        label.tone = now == inSeconds(time(0, base)) ? Style::dim : Style::good;
    };
    show(*skillValue, &BaseGameData::calculateSpeedCocinando, toolInfo.CookTime);
    show(*utensilioQuemandoValue, &BaseGameData::calculateSpeedQuemando, toolInfo.OvercookTime);
}
