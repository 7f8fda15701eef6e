// A video is done: how good it is, what the Vidstar learnt, and the question whether it goes online.
#pragma once
#include <memory>
#include <vector>

#include "data/Link.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Button;
class Image;
class Label;
class Portrait;
class SceneObject;
class Stars;
class Tag;
class Widget;
}  // namespace platform
namespace DAO {
struct Music_song_owned;
}
class SkillRow;
class UIColorBar;
class VideoMaker;
class VidstarController;

class UIVideoResult : public UIGenericScreen {
public:
    void publishvideo();   // unless something is in the way
    void OnButtonClose();  // throws the video away
    void OnButtonLater();  // it waits for money, or for a strike to be settled
    void OnSkip();

    std::shared_ptr<VideoMaker> videoMaker;

    // ---- Set by its template.
    float effectDuration = 1, effectPeriod = .5f;  // seconds: of a bar, between two
    platform::Ref<platform::Button> goButtonPublish, goButtonCancel, goButtonLater, skipLeyenda;
    platform::Ref<platform::SceneObject> penaltyHelp, friendBox, musicRoyaltiesPanel, musicRoyalties_advise;
    platform::Ref<platform::Label> titulo, creatividad, nameFriend, musicRoyalties_amount, whenOnline;
    platform::Ref<platform::Image> imgVideo;
    platform::Ref<platform::Stars> stars;
    platform::Ref<platform::Tag> boxRecord1, motivacionFriend;
    platform::Ref<platform::Portrait> pictureFriend;
    platform::Ref<UIColorBar> _interestBar, _trendingBar_1, _trendingBar_2;
    std::vector<platform::Ref<SkillRow>> skills, extraSkills;  // as videoSkills; of instruments or of cooking
    platform::Ref<SkillRow> companyRelation;

    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnCancel() override;

private:
    void FillSkills();
    void FillExtraSkills();
    void FillLicence();
    DAO::Link<DAO::Music_song_owned> Licence() const;  // none unless the song needs one
    bool IsLicenceUsedUp() const;

    platform::Routine StartAnimation();
    platform::Routine WaitForSecondsOrClick(float seconds);
    platform::Routine UpgradeTemperaturaAsync(platform::Ref<UIColorBar> bar, float final_value,
                                              float modifier);
    void ShowFriend();
    void ShowCreativity();
    void ShowButtons();
    void RealPublishVideo();

    struct Gain {
        platform::Ref<SkillRow> row;
        float to;
    };
    std::vector<Gain> gains_;
    platform::Ref<VidstarController> vidstar;
    bool has_record = false, skip = false;
};
