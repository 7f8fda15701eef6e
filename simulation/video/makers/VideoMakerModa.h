// A video about an outfit, in front of a backdrop.
#pragma once
#include <cstdint>
#include <string>

#include "data/Link.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"

namespace DAO {
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO
enum class ModaStyle : int;
enum class VideoType : int;

// Covers two cases: an outfit with or without a backdrop, and a show that has neither. Methods
// that need the outfit must therefore test modaSet or be called only when it is there.
class VideoMakerModa : public VideoMaker {
public:
    VideoMakerModa() = default;
    VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar, DAO::Moda_set* modaSet,
                   const DAO::Moda_shop_data* atrezzo);
    VideoMakerModa(VideoType type, std::int64_t idChannel,
                   std::int64_t idVidstar);  // of a show on the catwalk

    // Not const, since RetroAlimentarTrending changes the outfit's popularity; the backdrop is
    // only read.
    DAO::Link<DAO::Moda_set> modaSet;              // none for a show
    DAO::Link<const DAO::Moda_shop_data> atrezzo;  // what stands behind

    // This and the next method don't override anything, so they can be called only through this
    // type and not through a VideoMaker.
    float GetTrendingModifierByTalent();
    void GenerateVideoModaGeneralComments(const std::string& videoTypeName, int videoCombo,
                                          bool videoTypeRepeated, bool attrezoRepeated);

    bool HasSubject() const override;
    void LoadSpecific() override;
    void generateBadInterestComment() override;
    void generateGoodInterestComment() override;
    void generateSpecificComments() override;
    float loadSpecificTrending(float current_date) override;
    void RetroAlimentarTrending() override;
    float CalculeTalentSubsModifier() override;
    float CalculeChannelSubsModifier() override;
    float CalculeTalentLikeModifier() override;
    float getInterestSpecific() override;
    Sprite getItemIconSpecific() override;
    void finishPublish(float current_time) override;
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;

private:
    using Reason = VideoComments::CommentExtraInfoType;
    // Strings left out when the braces are filled stay empty, so a caller can give just the first.
    struct Words {
        std::string first, second, third;
    };

    // Needs an outfit; a show has no main style.
    ModaStyle MainStyle() const;
    // Gives 0 also if the outfit or the backdrop is missing, so a 0 alone doesn't prove a bad
    // match.
    std::int64_t BackdropFit() const;  // 0 to 5
    void Judge(const std::string& key, int karma, const Words& words, Reason why);
    void JudgeOutfit(bool isGood);

    // The only one of these that is const: it can't change the maker's own fields, whereas the six
    // below may.
    float InterestOfOutfit() const;
    float InterestOfColours();
    float InterestOfHaul();
    float InterestOfOwnWork();
    float InterestOfBrand();
    float InterestOfShow();
    float InterestOfTalk();
    float WithVariety(float interest);  // and with the same clothes in another kind of video
    std::int64_t NewWaysInARow() const;
    // The number is found again by this name, so a change to how the name is built would lose the
    // count in existing saves.
    std::string KeyOfNewWays() const;  // the name under which the save holds their number

    void JudgeSeason(std::int64_t trend, const std::string& name);
    void JudgeMakeUp();
    void JudgeStyles();
    void JudgeColours();
};
