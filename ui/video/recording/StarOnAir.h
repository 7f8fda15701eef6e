// The star as the webcam sees them while a video is recorded, acting out the cards that are played.
#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <vector>

#include "characters/camera/CutThings.h"
#include "characters/camera/LeftOut.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class FilmStrip;
class Image;
class RenderTexture;
class SceneObject;
class SpriteRenderer;
}  // namespace platform
class CameraWebCamRealtimeRT;
class FadeObject;
class Gaze;
class PlayerCustomizer;
class PlayerStateManager;
class TGenericUtensilio;
class VideoMaker;

class StarOnAir : public platform::Component {
public:
    void Begin(PlayerStateManager* star);  // without one the picture stays empty
    void End();
    void Act(std::int64_t card);  // 0: nothing came to mind
    platform::Routine CaptureInto(platform::Ref<platform::Image> still);
    bool IsActing() const { return IsRunning(acting_); }
    // Of the last act; it grows until that is over.
    const std::shared_ptr<platform::FilmStrip>& GetFilm() const { return film_; }

    // ---- Set by its template.
    platform::Ref<platform::Image> picture;

    void Update() override;
    void OnDisable() override { End(); }

private:
    platform::Routine Perform(std::int64_t card);
    platform::vec3 Heads() const;  // between them, if there are two
    platform::vec3 Middle() const;
    platform::vec3 Webcam() const;
    bool SeesPair(platform::vec3 lens) const;
    platform::vec3 Viewpoint() const;
    float Wider() const;
    void Aim();
    void LeaveOutWhatIsCut();
    void HangBackdrop(const VideoMaker& video);
    bool IsWholeInPicture(const platform::SceneObject& person) const;
    void Show(const platform::SceneObject& thing, bool in, float most = 1);
    void FadeWhatIsInTheWay();
    void ClearStage();
    void Expose(float part);  // of the act that is over

    platform::Ref<PlayerCustomizer> body_;
    platform::Ref<Gaze> gaze_;
    platform::Ref<PlayerStateManager> partner_;
    platform::Ref<platform::SceneObject> star_, head_, partnersHead_, prop_, lentWebcam_, workbench_, atWall_;
    platform::Ref<CameraWebCamRealtimeRT> cameraWebRT;
    platform::Ref<platform::SpriteRenderer> backdrop_;  // of a fashion video
    std::vector<platform::Ref<FadeObject>> walls_;
    std::vector<platform::Ref<platform::SceneObject>> onlookers_;  // the crowd of a place in town
    std::vector<platform::Ref<TGenericUtensilio>> machines_;       // whose backs would fill the picture
    struct Other : LeftOut {
        using LeftOut::LeftOut;
        float comes = 0;  // how far it has come into the picture, from 0 to 1
    };
    std::map<const platform::SceneObject*, Other> others_;  // who and what may be left out
    CutThings cut_;
    bool isMirrored_ = false;                  // the lens, to the other side of the pair
    float wider_ = 1;                          // so that the hands are seen, and what they hold
    platform::vec3 framed_{0}, viewpoint_{0};  // where the head was when the camera was last aimed, and that
    std::shared_ptr<platform::RenderTexture> live_;
    std::shared_ptr<platform::FilmStrip> film_;
    platform::Routines::Id acting_ = 0;
};
