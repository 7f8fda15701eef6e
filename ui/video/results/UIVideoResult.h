// A video is done: how good it is, what the Vidstar learnt, and the question whether it goes online.
#pragma once
#include <functional>
#include <memory>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Video;
}
class VideoMaker;
class VidstarController;
struct EventSongLicenceRenew;

class UIVideoResult : public UIGenericScreen {
public:
    static std::shared_ptr<VideoMaker> videoMaker;  // whose result is shown; set before it opens

    void publishButton();
    void publishvideo();  // unless something is in the way
    void RealPublishVideo();
    void OnButtonClose();  // throws the video away
    void OnSkip();
    void OnSongLicenseChange(const EventSongLicenceRenew& message);

    // ---- Companies: affinity as a level from 0 to 4.
    static float CalculateCompanyLevelFrom1to4(float affinity);
    static float CalculateCompanyIncrementBasedOnCompanyLevel(int affinity, int increment);
    static int CapCompanyIncrement(int affinity, int increment);

    DAO::Link<DAO::Video> video;
    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    float effectDuration = 1, effectPeriod = .5f;  // seconds: of a bar, between two

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
};
