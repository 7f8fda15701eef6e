/*
 * Creates, looks up and raises the rows that say how good each Vidstar is at each skill. SkillsOf
 * turns a channel into its list of skills; the generators make one row per Vidstar and listed
 * skill through NewSkill, and then save them. Lookups read the table again each time, and
 * getAllVidstarSkills fills it for a Vidstar who has no rows. Update raises everybody but the
 * player a little, while getCocinaSkillIncrement works out a gain that is held back by the house
 * limits loaded in InitChannel.
 */
#include "simulation/vidstar/VidstarSkillDAO.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;

// The order matters: getVidstarSkill uses a position in this list as an index, and Update goes
// through it day by day.
const VidstarSkillDAO::SkillTypes VidstarSkillDAO::musicSkills{
    SkillType::Micros,    SkillType::Guitars,   SkillType::Basses, SkillType::Drums,
    SkillType::Keyboards, SkillType::Groovebox, SkillType::Horns,  SkillType::Strings};
// Must stay above `modaSkills`, which copies it: statics of one file are initialized in the order
// of their definitions, so the copy would otherwise read a vector not yet constructed.
const VidstarSkillDAO::SkillTypes VidstarSkillDAO::cocinaSkills{SkillType::Cortar,  SkillType::Hervir,
                                                                SkillType::Asar,    SkillType::Freir,
                                                                SkillType::Ligazon, SkillType::Gelificacion};
// Fashion has no skills of its own, so it uses those of cooking.
const VidstarSkillDAO::SkillTypes VidstarSkillDAO::modaSkills = cocinaSkills;
// These values hold until InitChannel replaces them, and remain on channels that it doesn't
// handle.
std::array<std::int64_t, 6> VidstarSkillDAO::house_cap_skill{7, 15, 27, 42, 62, 100};

namespace {

// Returns a reference to one of the static lists, so callers that reorder it must copy it first.
// Channels without a list of their own get the music skills.
const VidstarSkillDAO::SkillTypes& SkillsOf(ChannelType type) {
    switch (type) {
        case ChannelType::Moda:
            return VidstarSkillDAO::modaSkills;
        case ChannelType::Cocina:
            return VidstarSkillDAO::cocinaSkills;
        default:
            return VidstarSkillDAO::musicSkills;
    }
}

// Fills in a new row but doesn't save it; the caller must do that.
DAO::Vidstar_skill* NewSkill(const DAO::Vidstar& vidstar, VidstarSkillDAO::SkillType type, float amount,
                             int cap) {
    DAO::Vidstar_skill* skill = DAOExcel::Vidstar_skill->New();
    skill->Id_vidstar = vidstar.Id;
    skill->Skill_type = int(type);
    skill->Skill_amount = amount;
    skill->Skill_cap = cap;
    return skill;
}

// Returns about a third of the highest value that a skill can reach. This is where the skills of experts and
// of people with several good skills start.
float StartOf(int cap) {
    // A limit of 60 gives 19.8, so the skill starts at 19; a limit of 10 starts at 3.
    return std::trunc(cap * VidstarSkillDAO::initialSkillAmount);
}

VidstarSkillDAO::Skills RowsOf(std::int64_t vidstarId) {
    return DAOExcel::Vidstar_skill->FillData(
        [&](const DAO::Vidstar_skill& skill) { return skill.Id_vidstar == vidstarId; },
        [](const DAO::Vidstar_skill& a, const DAO::Vidstar_skill& b) {
            // Sorting by type hides the order in which rows were saved, which generateVersatiles
            // shuffles.
            return int(a.Skill_type - b.Skill_type);
        });
}

}  // namespace

void VidstarSkillDAO::InitChannel() {
    if (!Engine::Get()) return;
    const auto& balance = *DAOExcel::Game_balance_channels;
    switch (Engine::GetChannelType()) {
        case ChannelType::Music:
            house_cap_skill = {balance.music_instrument_level_cap_house_1->Value,
                               balance.music_instrument_level_cap_house_2->Value,
                               balance.music_instrument_level_cap_house_3->Value,
                               balance.music_instrument_level_cap_house_4->Value,
                               balance.music_instrument_level_cap_house_5->Value,
                               balance.music_instrument_level_cap_house_6->Value};
            break;
        case ChannelType::Cocina:
        case ChannelType::Moda:
            house_cap_skill = {balance.cooking_instrument_level_cap_house_1->Value,
                               balance.cooking_instrument_level_cap_house_2->Value,
                               balance.cooking_instrument_level_cap_house_3->Value,
                               balance.cooking_instrument_level_cap_house_4->Value,
                               balance.cooking_instrument_level_cap_house_5->Value,
                               balance.cooking_instrument_level_cap_house_6->Value};
            break;
        default:
            break;
    }
}

float VidstarSkillDAO::getSkillHouseCap() {
    const auto engine = Engine::Get();
    // Houses count from 0, and the clamp keeps a number outside 0 to 5 from reading past the
    // array. Without an engine, the limit of the first house applies.
    return float(house_cap_skill[std::size_t(engine ? std::clamp(engine->current_house, 0, 5) : 0)]);
}

// `skillType` counts from 0 on music and fashion channels, but from `Cortar` on cooking channels.
DAO::Link<DAO::Vidstar_skill> VidstarSkillDAO::getVidstarSkill(std::int64_t vidstarId, int skillType) {
    const ChannelType channel = Engine::GetChannelType();
    // Channels other than the three below ignore `skillType` and get this skill.
    SkillType wanted = SkillType::Micros;
    if (channel == ChannelType::Music || channel == ChannelType::Cocina || channel == ChannelType::Moda) {
        const SkillTypes& types = SkillsOf(channel);
        // `Cortar` is 8 in the enum, so on a cooking channel 9 becomes position 1, `Hervir`. A
        // fashion channel passes 1 for the same skill.
        const int position = channel == ChannelType::Cocina ? skillType - int(SkillType::Cortar) : skillType;
        if (position < 0 || position >= int(types.size())) return nullptr;
        wanted = types[std::size_t(position)];
    }
    // Goes through getAllVidstarSkills rather than RowsOf, so asking for one skill also creates
    // the rows of a Vidstar who has none.
    for (DAO::Vidstar_skill* skill : getAllVidstarSkills(vidstarId))
        if (skill->Skill_type == int(wanted)) return skill;
    return nullptr;
}

VidstarSkillDAO::Skills VidstarSkillDAO::getAllVidstarSkills(std::int64_t vidstarId) {
    // Rows are made only if there are none at all; a Vidstar with just some of the skills keeps
    // those. An unknown id gives an empty list.
    Skills skills = RowsOf(vidstarId);
    if (!skills.empty()) return skills;
    const DAO::Link<DAO::Vidstar> vidstar = VidstarDAO::GetVidstar(vidstarId);
    if (!vidstar) return skills;
    platform::LogWarning("NO EXISTE EL VIDSTAR SKILL DEL VIDSTAR = ", vidstarId, "  vamos a crearlos =)");
    generateVidstarsBasicSkills(Engine::GetChannelType(), {vidstar});
    // Reads the table again because the generator returns nothing.
    return RowsOf(vidstarId);
}

VidstarSkillDAO::Skills VidstarSkillDAO::getOtherVidstarSkills(int skillType) {
    // Needs a running engine with its Vidstar controller, as neither is checked.
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    return DAOExcel::Vidstar_skill->FillData([&](const DAO::Vidstar_skill& skill) {
        return skill.Skill_type == skillType && skill.Id_vidstar != player;
    });
}

DAO::Link<DAO::Vidstar_skill> VidstarSkillDAO::getBestSkill(const Skills& skills) {
    // Of several equally good skills, the first in the list wins. An empty list gives null.
    const auto best = std::max_element(skills.begin(), skills.end(), [](const auto* a, const auto* b) {
        return a->Skill_amount < b->Skill_amount;
    });
    return best == skills.end() ? nullptr : *best;
}

void VidstarSkillDAO::generatePlayerInitialSkills(const DAO::Vidstar& vidstar, ChannelType type) {
    generatePlayerSkills(vidstar, SkillsOf(type));
}

void VidstarSkillDAO::generatePlayerSkills(const DAO::Vidstar& vidstar, const SkillTypes& types) {
    // The player starts every skill at 1 with a limit of 100, so in getCocinaSkillIncrement it is
    // the house that holds growth back.
    for (const SkillType type : types) NewSkill(vidstar, type, 1, int(MAX_SKILL_LEVEL))->Save();
}

void VidstarSkillDAO::generateVidstarsBasicSkills(ChannelType type, const Vidstars& vidstars) {
    generateBasicSkills(SkillsOf(type), vidstars);
}

void VidstarSkillDAO::generateBasicSkills(const SkillTypes& types, const Vidstars& vidstars) {
    Skills skills;
    for (const DAO::Vidstar* vidstar : vidstars)
        for (const SkillType type : types)
            skills.push_back(
                NewSkill(*vidstar, type, 1, MathFuncs::RandomRange(NoVidstarMinValue, NoVidstarMaxValue)));
    insertMultipleSkills(skills);
}

// Makes the same number of people experts in each skill, and the rest good at several.
void VidstarSkillDAO::generateVidstarsSkills(ChannelType type, const Vidstars& vidstars) {
    const SkillTypes& types = SkillsOf(type);
    // The two extra shares leave people for generateVersatiles. With 100 people and 8 music
    // skills, each skill gets 10 experts and 20 people remain; with 6 cooking skills, it is 12
    // each and 28 remain. Division rounds down, so fewer than 10 people on a music channel all
    // become versatile.
    const std::size_t each = vidstars.size() / (types.size() + 2);
    auto from = vidstars.begin();
    for (const SkillType skill : types) {
        generateExperts(types, skill, Vidstars(from, from + std::ptrdiff_t(each)));
        from += std::ptrdiff_t(each);
    }
    generateVersatiles(types, Vidstars(from, vidstars.end()));
}

void VidstarSkillDAO::generateExperts(const SkillTypes& types, SkillType expertIn, const Vidstars& vidstars) {
    Skills skills;
    for (const DAO::Vidstar* vidstar : vidstars)
        for (const SkillType type : types) {
            // Experts get a limit from 60 to 99 in their own skill, and from 10 to 29 in the
            // others.
            const int cap = type == expertIn ? MathFuncs::RandomRange(ExpertMinValue, ExpertMaxValue)
                                             : MathFuncs::RandomRange(NonExpertMin, NonExpertMax);
            skills.push_back(NewSkill(*vidstar, type, StartOf(cap), cap));
        }
    insertMultipleSkills(skills);
}

void VidstarSkillDAO::generateVersatiles(const SkillTypes& types, const Vidstars& vidstars) {
    Skills skills;
    for (const DAO::Vidstar* vidstar : vidstars) {
        // The upper bound never comes, so at least one skill stays weak: 2 to 7 of the 8 music
        // skills are strong, or 2 to 5 of the 6 cooking skills.
        const int strong = MathFuncs::RandomRange(VersatileInstrumentAmount, int(types.size()));
        // Shuffles a copy, so that the first `strong` entries are a random choice and the shared
        // list keeps its order.
        SkillTypes shuffled = types;
        ShuffleSkills(shuffled);
        for (int i = 0; i < int(shuffled.size()); ++i) {
            // The more strong skills, the lower their limits: 2 strong skills get limits from 30
            // to 74, but 7 get only 5 to 49.
            const int cap = i < strong
                                ? MathFuncs::RandomRange(VersatileMinBase - VersatileMinPenalty * strong,
                                                         VersatileMaxBase - VersatileMaxPenalty * strong)
                                : MathFuncs::RandomRange(NonExpertMin, NonExpertMax);
            skills.push_back(NewSkill(*vidstar, shuffled[std::size_t(i)], StartOf(cap), cap));
        }
    }
    insertMultipleSkills(skills);
}

void VidstarSkillDAO::insertMultipleSkills(const Skills& skills) {
    for (DAO::Vidstar_skill* skill : skills) skill->Save();
}

void VidstarSkillDAO::ShuffleSkills(SkillTypes& types) {
    // Settles places from the back, swapping each with one drawn by Index(left), so a settled
    // place isn't touched again.
    for (std::size_t left = types.size(); left > 1; --left)
        std::swap(types[left - 1], types[platform::Random::Shared().Index(left)]);
}

// Raises one skill of everybody but the player, up to its limit. The next day, it raises the next skill.
platform::Routine VidstarSkillDAO::Update(float current_date) {
    const ChannelType channel = Engine::GetChannelType();
    if (channel != ChannelType::Music && channel != ChannelType::Cocina && channel != ChannelType::Moda)
        co_return;
    const SkillTypes& types = SkillsOf(channel);
    for (DAO::Vidstar_skill* skill :
         getOtherVidstarSkills(int(types[std::size_t(current_date) % types.size()]))) {
        // A limit below 1 counts as 1, the amount at which basic skills start.
        const float most = std::max(float(skill->Skill_cap), 1.0f);
        if (skill->Skill_amount < most)
            skill->Skill_amount += skillPerDay;
        else
            skill->Skill_amount = most;
    }
}

float VidstarSkillDAO::getSkillIncrementFactor(float amount) {
    // Growth slows with the cube of the amount: at 50, 100 - 11.25 gives a factor of 0.8875, and
    // at 100 about 0.1, which is also the least it can be.
    const float left = 100 - 0.00009f * amount * amount * amount;
    return left < 10 ? 0.1f : std::min(left, 100.0f) / 100;
}

// Returns the gain without adding it to the skill; a null skill gains nothing.
float VidstarSkillDAO::getCocinaSkillIncrement(const DAO::Cocina_utensilio_skill& utensilSkill,
                                               DAO::Vidstar_skill* skill, float adequation) {
    if (!skill) return 0;
    // The stricter of the two limits counts, the house's or the skill's own.
    const float cap = std::min(getSkillHouseCap(), float(skill->Skill_cap));
    // With no talent bonus, an amount of 50, an adequation of 1, a utensil amount of 3 and a
    // multiplier of 100, this is 1 * 2 * 0.8875 * 1 * 1 = 1.775. The product under the root must
    // not be negative, or the result is not a number.
    const float gain = getCocinaTalentModifier(int(utensilSkill.Id_skill)) * 2 *
                       getSkillIncrementFactor(skill->Skill_amount) *
                       std::sqrt((adequation + 1) * utensilSkill.Skill_amount / 6) *
                       (DAOExcel::Game_balance->skills_cooking_increment_mult->Value / 100.0f);
    // Cuts the gain to the room left: 1.775 becomes 0.5 if the skill is at 50 and the limit is
    // 50.5. A skill already above the limit gains 0 instead of losing points.
    return std::min(gain, std::max(0.f, cap - skill->Skill_amount));
}

float VidstarSkillDAO::getCocinaTalentModifier(int skillType) {
    const auto bonus = [](TalentTree::TalentType talent) {
        const auto& tree = Engine::Get()->talentController->talentTree;
        // Without a talent tree there is no bonus, but the engine and its talent controller must
        // exist.
        return tree ? tree->getValue(talent) : 0;
    };
    int value = 0;
    switch (SkillType(skillType)) {
        case SkillType::Hervir:
        case SkillType::Asar:
        case SkillType::Freir:
            value = bonus(TalentTree::TalentType::Gourmet);
            break;
        case SkillType::Cortar:
        case SkillType::Gelificacion:
        case SkillType::Ligazon:
            value = bonus(TalentTree::TalentType::Meticuloso);
            break;
        default:
            break;
    }
    // The talent's value is a percentage: 15 gives 1.15. Skills outside cooking keep a factor of
    // 1.
    return 1 + value / 100.0f;
}
