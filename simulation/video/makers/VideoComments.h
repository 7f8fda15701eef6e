// Writes what viewers say about one video. At most five comments are kept.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Video;
struct Video_comment;
struct Vidstar;
}  // namespace DAO

class VideoComments {
public:
    // Why an interest comment is as it is: the player can learn it. Stored by name and by number.
    ENUM_IN_CLASS(CommentExtraInfoType, int, None, InstrumentGenreAdecuation, Utensilio1GastronomiaAdecuation,
                  Utensilio2GastronomiaAdecuation, VideoTypeAdecuationGameplayNum,
                  VideoTypeAdecuationFirstImpressionsGameLife, VideoTypeAdecuationFirstImpressionsNum,
                  VideoTypeAdecuationFirstImpressionsNumVideos, VideoTypeAdecuationReviewNumGameplays,
                  VideoTypeAdecuationReviewNumVideos, VideoTypeAdecuationReviewNum,
                  VideoTypeAdecuationTutorialNumGameplays, VideoTypeAdecuationTutorialNum,
                  VideoTypeAdecuationLiveGamingWFriendsNum, VideoTypeAdecuationProezaGameLife,
                  VideoTypeAdecuationProezaNumTutorials, VideoTypeAdecuationProezaNumGameplays,
                  VideoTypeAdecuationProezaNum, VideoTypeAdecuationGameUnboxingTrending,
                  VideoTypeAdecuationCoverNum, VideoTypeAdecuationOriginalSongNum,
                  VideoTypeAdecuationVideoclipNum, VideoTypeAdecuationDuetNum,
                  VideoTypeAdecuationConsejoCulinarioNum, VideoTypeAdecuationConsejoCulinarioNumRecetas,
                  VideoTypeAdecuationRecetaNum, VideoTypeAdecuationRecetaNumVideos,
                  VideoTypeAdecuationKyarabenNum, VideoTypeAdecuationKyarabenNumVideos,
                  VideoTypeAdecuationSpeedCookNum, VideoTypeAdecuationSpeedCookNumVideos,
                  VideoTypeAdecuationMenuDegustacionNum, VideoTypeAdecuationMenuDegustacionNumVideos,
                  VideoTypeAdecuationMenuDegustacionNumCulinarios,
                  VideoTypeAdecuationMenuDegustacionNumRecetas, VideoTypeAdecuationCocinandoConNum,
                  VideoTypeAdecuationRestaurantNum, VideoTypeAdecuationTotalColorLookNumColors,
                  VideoTypeAdecuationHaulSeason, VideoTypeAdecuationDoItYourselfModification,
                  VideoTypeAdecuationBrandInfluencer, VideoTypeAdecuationTalkAboutModa,
                  VideoTypeAdecuationModaShow, VideoTypeAdecuationAtrezzo, VideoTypeAdecuationVideoDuplicated,
                  VideoTypeAdecuationVideoMixed, ModaSetSeason, ModaSetNumCloths, ModaSetMakeup,
                  ModaSetStyles, ModaSetColors)
    using Comments = std::vector<DAO::Video_comment*>;

    explicit VideoComments(DAO::Video* data);
    void LoadComments();
    void Save() const;      // what has been said so far
    void Withdraw() const;  // the same
    void Forget();          // and it was never said
    static Comments GetVideoComments(std::int64_t id_video);

    static constexpr std::int64_t anybody = 0,
                                  anybodyOnInterest = -1;  // users; the comment is about interest
    // With a `min` above 0 the key gets a number from min to max.
    void saveComment(const std::string& key, int min, int max, const std::string& param1,
                     const std::string& param2, const std::string& param3, int karma, std::int64_t id_user,
                     CommentExtraInfoType extraInfo);
    // Why people do or don't care for the video. With `variants`, the key gets a number from 1 to that.
    void Remark(const std::string& key, int variants, int karma, const std::string& item = {},
                CommentExtraInfoType why = CommentExtraInfoType::None);
    // Anything else; `about` is its first parameter.
    void Say(const std::string& key, int variants, int karma, const std::string& about = {});
    int generateComments();  // gives how many of the stored ones are friendly
    void GenerateHaterComments();
    void GenerateRandomComments();
    void ShuffleAndOrganizeComments();

    Comments generated_comments;
    std::vector<DAO::Vidstar*> users;  // who hasn't said anything yet
    int comment_likes = 0, comment_dislikes = 0;

private:
    std::vector<std::string> SaidLately() const;
    void JudgeScores();
    void DrawByWeight();

    DAO::Link<DAO::Video> data;
};
