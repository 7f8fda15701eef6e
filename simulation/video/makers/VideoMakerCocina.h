// A cooking video, or one of a restaurant night.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "simulation/video/makers/VideoMaker.h"

namespace DAO {
// These rows are only declared here, so a source file that reads their fields must include their
// table headers itself.
struct Cocina_desafio_data;
struct Cocina_receta;
struct Cocina_utensilio_data;
struct Cocina_utensilio_skill;
}  // namespace DAO
// Naming the underlying type lets the enum be passed by value without its header; it has to match
// the one in the enum's definition.
enum class VideoType : int;

class VideoMakerCocina : public VideoMaker {
public:
    VideoMakerCocina() = default;
    VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                     DAO::Cocina_receta* receta, const DAO::Cocina_utensilio_data* utensilio1,
                     const DAO::Cocina_utensilio_data* utensilio2);
    VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                     DAO::Cocina_desafio_data* restaurantData);
    // Static, so a choice of recipe can be judged before any maker exists.
    static int getVideoComboAdequation(VideoType type, std::int64_t recipeId);  // see VideoMakerGaming

    // The recipe and the restaurant row can be changed through their links, while the tools are
    // const and can only be read.
    DAO::Link<DAO::Cocina_receta> receta;  // none when a technique is shown, and at a restaurant
    DAO::Link<const DAO::Cocina_utensilio_data> utensilio1, utensilio2;  // to prepare, and to cook with
    DAO::Link<DAO::Cocina_desafio_data> restaurantData;

    std::vector<const DAO::Cocina_utensilio_skill*> getUtensilioSkillsFromVideo() const;
    // Not const, unlike the getter above, so a caller that holds a const maker can ask for the
    // skills but not for this.
    float getUtensilioSkillIncrementFromVideo(const DAO::Cocina_utensilio_skill& utensilioSkill);

    bool HasSubject() const override;
    void LoadSpecific() override;
    void generateBadInterestComment() override;
    void generateGoodInterestComment() override;
    void generateTrendingComments() override;
    void generateSpecificComments() override;
    float loadSpecificTrending(float current_date) override;
    float GetModifyPercentTalent() override;
    void RetroAlimentarTrending() override;
    float CalculeTalentSubsModifier() override;
    float CalculeChannelSubsModifier() override;
    float getInterestSpecific() override;
    Sprite getItemIconSpecific() override;
    void setVideoCompanyRewards() override;
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;

private:
    bool IsAboutDish() const;
    std::int64_t Adequation(
        const DAO::Cocina_utensilio_data* tool) const;  // for the recipe's cuisine, 0 to 5

    // None of the four is const, unlike the two helpers above: judging interest may change the
    // maker too.
    float InterestOfDish();
    float InterestOfTwoCooks();
    float InterestOfTechnique();
    float InterestOfRestaurant();
};
