// A fashion video.
#pragma once
#include <cstdint>
#include <string>

#include "data/Link.h"
#include "simulation/video/makers/VideoMaker.h"

namespace DAO {
struct Moda_set;
struct Moda_shop_data;
}  // namespace DAO
enum class VideoType : int;

class VideoMakerModa : public VideoMaker {
public:
    VideoMakerModa() = default;
    VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar, DAO::Moda_set* modaSet,
                   const DAO::Moda_shop_data* atrezzo);
    VideoMakerModa(VideoType type, std::int64_t idChannel,
                   std::int64_t idVidstar);  // of a show on the catwalk

    DAO::Link<DAO::Moda_set> modaSet;
    DAO::Link<const DAO::Moda_shop_data> atrezzo;  // what stands behind
    std::int64_t ModaFashionShowScore = 0;         // per cent

    float GetTrendingModifierByTalent();
    void GenerateVideoModaGeneralComments(const std::string& videoTypeName, int videoCombo,
                                          bool videoTypeRepeated, bool attrezoRepeated);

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
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;
};
