// How well each Vidstar plays every kind of instrument, or cuts, boils and fries: the table Vidstar_skill.
#pragma once
#include <array>
#include <cstdint>
#include <span>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Routine.h"

namespace DAO {
struct Cocina_utensilio_skill;
struct Vidstar;
struct Vidstar_skill;
}  // namespace DAO
enum class ChannelType : int;

class VidstarSkillDAO {
public:
    ENUM_IN_CLASS(SkillType, int, Micros, Guitars, Basses, Drums, Keyboards, Groovebox, Horns,
                  Strings,                                             // instruments
                  Cortar, Hervir, Asar, Freir, Ligazon, Gelificacion)  // cooking
    using SkillTypes = std::vector<SkillType>;
    using Skills = std::vector<DAO::Vidstar_skill*>;
    using Vidstars = std::vector<DAO::Vidstar*>;

    // How far a skill can grow (the upper bound itself never comes).
    static constexpr int ExpertMinValue = 60, ExpertMaxValue = 100, NonExpertMin = 10, NonExpertMax = 30;
    static constexpr int VersatileMinBase = 40, VersatileMaxBase = 85, VersatileMinPenalty = 5,
                         VersatileMaxPenalty = 5;
    static constexpr int NoVidstarMinValue = 10, NoVidstarMaxValue = 30, VersatileInstrumentAmount = 2;
    static constexpr float initialSkillAmount = 0.33f;  // of what it can become
    static constexpr float skillPerDay = 0.2f;          // of everybody but the player
    static constexpr float MAX_SKILL_LEVEL = 100;

    static const SkillTypes musicSkills, cocinaSkills, modaSkills;
    static std::array<std::int64_t, 6> house_cap_skill;  // how far the player's skills can grow in each house

    static void InitChannel();
    static float getSkillHouseCap();

    static DAO::Link<DAO::Vidstar_skill> getVidstarSkill(std::int64_t vidstarId, int skillType);
    static Skills getAllVidstarSkills(std::int64_t vidstarId);  // who has none gets some
    static Skills getOtherVidstarSkills(int skillType);         // of everybody but the player
    static DAO::Link<DAO::Vidstar_skill> getBestSkill(const Skills& skills);

    static void generatePlayerInitialSkills(const DAO::Vidstar& vidstar, ChannelType type);
    static void generatePlayerSkills(const DAO::Vidstar& vidstar, const SkillTypes& types);
    static void generateVidstarsBasicSkills(ChannelType type, const Vidstars& vidstars);
    static void generateBasicSkills(const SkillTypes& types, const Vidstars& vidstars);
    static void generateVidstarsSkills(ChannelType type, const Vidstars& vidstars);
    static void generateExperts(const SkillTypes& types, SkillType expertIn, const Vidstars& vidstars);
    static void generateVersatiles(const SkillTypes& types, const Vidstars& vidstars);
    static void insertMultipleSkills(const Skills& skills);
    static void ShuffleSkills(SkillTypes& types);

    static platform::Routine Update(float current_date);

    static float getCocinaSkillIncrement(const DAO::Cocina_utensilio_skill& utensilSkill,
                                         DAO::Vidstar_skill* skill, float adequation);
    static float getCocinaTalentModifier(int skillType);
    static float getSkillIncrementFactor(float amount);
};
