#include "ui/video/recording/StarOnAir.h"

#include <algorithm>
#include <cmath>

#include "characters/avatar/BipedBones.h"
#include "characters/avatar/Gaze.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/camera/FadeObject.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/FilmStrip.h"
#include "platform/render/Light.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Renderer.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/PartOf.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Space.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "ui/video/WideScreen.h"
#include "ui/video/cards/CardAct.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TGenericUtensilio.h"
#include "world/objects/work/TModaDesk.h"
#include "world/objects/work/TWorktop.h"
#include "world/places/Extras.h"

using namespace platform;

COMPONENT(StarOnAir, picture)

namespace {
constexpr float actLasts = 2.8f, comes = .3f, goes = .45f;  // seconds: the whole act, its beginning, its end
constexpr float framedHeight = 1.2f, propSize = .34f, propAside = .5f, nearestView = 1.7f;  // metres
constexpr float faceBelowTop = .34f;  // share of the picture above the face, because cards cover its foot
constexpr float ringLight = .24f;     // the light's power at one metre from the face
constexpr vec3 face(0, .06f, 0);      // metres from the head's joint to the face

// The direction towards the right side of the picture, if the camera stands in the direction `towards`.
vec3 Aside(vec3 towards) {
    return glm::normalize(glm::cross(vec3(0, 1, 0), towards));
}

// Adds a light to the camera, so that the face can be seen at night.
void AddRingLight(SceneObject& eye) {
    Light& ring = eye.AddComponent<Light>();
    ring.colour = {1, .94f, .86f};
    ring.range = 6;
    ring.wrap = .7f;
    ring.castsShadow = false;
}

}  // namespace

void StarOnAir::Begin(PlayerStateManager* star) {
    End();
    if (!star || !star->GetBipedbones()) return;
    star_ = star->GetObject();
    body_ = star->GetObject().FindComponent<PlayerCustomizer>();
    head_ = star->GetBipedbones()->headBone;
    wider_ = 1;
    const auto video = VideoOrder::VideoOf(*star);
    const bool isInTwos = video && (video->IsWithFriend() || video->data->Id_interviewed) &&
                          star->targetPlayer && star->targetPlayer->GetBipedbones();
    partner_ = isInTwos ? star->targetPlayer : nullptr;
    // If the picture is framed for the star alone, a guest of the video still counts as the partner, and so
    // isn't hidden like other people.
    if (!partner_ && video && video->collaborator)
        partner_ = Game::instance->GetPlayerInSceneWithId(video->collaborator->GetID());
    partnersHead_ = isInTwos ? star->targetPlayer->GetBipedbones()->headBone : nullptr;
    if (!isInTwos)
        if (const Ref<Animator> root = star->root_animator_player())
            gaze_ = root->GetObject().NeedComponent<Gaze>();
    const Ref<TObject> used = star->currentOrderQueue ? star->currentOrderQueue->targetObject : nullptr;
    if (used) cameraWebRT = used->GetCameraWebcamController();
    if (dynamic_cast<TGenericInstrument*>(used.Get())) wider_ = 1.1f;
    if (dynamic_cast<TGenericUtensilio*>(used.Get()) || dynamic_cast<TGenericTaller*>(used.Get()))
        wider_ = 1.2f;
    const bool isAtBench = dynamic_cast<TGenericTaller*>(used.Get()) && !dynamic_cast<TModaDesk*>(used.Get());
    const auto* worktop = dynamic_cast<TGenericUtensilio*>(used.Get()) ? FindThing<TWorktop>() : nullptr;
    workbench_ = isAtBench ? &used->GetObject() : worktop ? &worktop->GetObject() : nullptr;
    // Hide mirrors, hoods and racks of the workbench, because they are as high as the star's face.
    atWall_ = isAtBench ? workbench_->Find("high") : nullptr;
    if (atWall_) atWall_->SetActive(false);
    walls_.clear();
    for (FadeObject* wall : World::Get().FindComponents<FadeObject>()) walls_.emplace_back(wall);
    onlookers_.clear();
    for (const Extras* crowd : World::Get().FindComponents<Extras>())
        for (const auto& place : crowd->GetObject().GetChildren()) onlookers_.emplace_back(place.get());
    machines_.clear();
    for (TGenericUtensilio* tool : World::Get().FindComponents<TGenericUtensilio>())
        if (tool->StandsTall()) machines_.emplace_back(tool);
    if (!cameraWebRT) {  // without a webcam, film from a point in front of the star
        lentWebcam_ = star->GetObject().AddChild("LentWebcam");
        lentWebcam_->SetLocalPosition(
            {0, head_->GetPosition().y - star->GetObject().GetPosition().y + .15f, 1.3f});
        cameraWebRT = lentWebcam_->AddComponent<CameraWebCamRealtimeRT>();
    }
    cameraWebRT->Setup();
    picture->GetObject().NeedComponent<WideScreen>().Fit();
    const Rect shown = picture->GetScreenRect();
    picture->texture = live_ = cameraWebRT->Film(ivec2(shown.width, shown.height));
    AddRingLight(cameraWebRT->GetEye()->GetObject());
    if (video) HangBackdrop(*video);
    framed_ = Heads();
    isMirrored_ = false;
    // In an interview the two look at each other and not at the webcam, so they can also be filmed from the
    // other side. Do that if only there both heads can be seen.
    const bool facesPartner = video && video->videoType == VideoType::Interview;
    if (facesPartner && partnersHead_ && !SeesPair(Webcam())) {
        isMirrored_ = true;
        isMirrored_ = SeesPair(Webcam());
    }
    Aim();
    for (const Ref<FadeObject>& wall : walls_) wall->CutTo(*cameraWebRT->GetEye());
    LeaveOutWhatIsCut();
}

void StarOnAir::HangBackdrop(const VideoMaker& video) {
    const auto* fashion = dynamic_cast<const VideoMakerModa*>(&video);
    if (!fashion || !fashion->atrezzo) return;
    const auto scenery = ModaShopDAO::GetAtrezzoChromaImage(*fashion->atrezzo);
    if (!scenery) return;
    SceneObject& hung = cameraWebRT->GetEye()->GetObject().AddChild("Backdrop");
    hung.layer = Layers::Named("Studio");  // the video room's camera sees only this layer and people
    backdrop_ = hung.AddComponent<SpriteRenderer>();
    backdrop_->texture = std::make_shared<Texture>(*scenery);
    backdrop_->isLit = false;
    for (const Ref<FadeObject>& wall : walls_) wall->MakeRoom(true);
}

void StarOnAir::End() {
    ClearStage();
    others_.clear();
    cut_.ShowAgain();
    if (atWall_) atWall_->SetActive(true);
    for (const Ref<FadeObject>& wall : walls_)
        if (wall) wall->MakeRoom(false);
    if (cameraWebRT) {
        cameraWebRT->DestroyChildCam();
        cameraWebRT->Release();
    }
    if (lentWebcam_) lentWebcam_->Destroy();
    cameraWebRT = nullptr, lentWebcam_ = nullptr, body_ = nullptr, gaze_ = nullptr;
}

vec3 StarOnAir::Heads() const {
    return glm::mix(head_->GetPosition(), (partnersHead_ ? partnersHead_ : head_)->GetPosition(), .5f);
}
float StarOnAir::Wider() const {
    return std::max(partnersHead_ ? 1.25f : 1, wider_);
}

// The point that the camera looks at: below the face, and a little towards the card's prop.
vec3 StarOnAir::Middle() const {
    const vec3 webcam = Webcam();
    return framed_ + face - vec3(0, (.5f - faceBelowTop) * Wider() * framedHeight, 0) +
           Aside(webcam - framed_) * propAside / 4.f;
}

vec3 StarOnAir::Webcam() const {
    const vec3 lens = cameraWebRT->GetObject().GetPosition();
    if (!isMirrored_) return lens;
    const vec3 across = Aside(partnersHead_->GetPosition() - head_->GetPosition());
    return lens - 2 * glm::dot(lens - framed_, across) * across;
}

// Whether the lens sees both heads, without a wall or another thing in between.
bool StarOnAir::SeesPair(vec3 lens) const {
    const unsigned things = ~Layers::Mask(Layers::Named("People"));
    return std::ranges::none_of(std::array{head_, partnersHead_}, [&](const Ref<SceneObject>& head) {
        const vec3 way = lens - head->GetPosition();
        return Space::Cast({head->GetPosition(), glm::normalize(way)}, glm::length(way), things).has_value();
    });
}

// Whether cloth hangs above the workbench, as it does where clothes are dyed.
static bool HangsAtWall(const Ref<SceneObject>& bench) {
    const auto* taller = bench ? bench->GetComponent<TGenericTaller>() : nullptr;
    return taller && NameOf(taller->taller).starts_with("dyeing");
}

// Where to film from: the webcam, unless a star who is filmed alone looks past it, as at a workbench. Then it
// is a point in front of the face, between the star and the wall behind the bench.
vec3 StarOnAir::Viewpoint() const {
    constexpr float widest = 40, aside = 4;                   // degrees
    constexpr float wallIsLeft = .03f, farthest = 1.2f;       // metres
    const float above = HangsAtWall(workbench_) ? .2f : .1f;  // metres: higher, to look over the clothes line
    const vec3 webcam = Webcam(), way = webcam - framed_;
    const float ahead = DegreesFromTurn(star_->GetTurn()).y,
                off = std::remainder(glm::degrees(std::atan2(way.x, way.z)) - ahead, 360.f);
    if (partnersHead_ || std::abs(off) < widest) return webcam;
    const vec3 towards = TurnFromDegrees({0, ahead + std::copysign(aside, off), 0}) * vec3(0, 0, 1);
    float away = farthest;
    for (const Ref<FadeObject>& wall : walls_)
        if (const auto metres = wall ? wall->MetresFrom(framed_, towards) : std::nullopt)
            away = std::min(away, *metres - wallIsLeft);
    return Middle() + vec3(0, above, 0) + towards * away;
}

// Shows the star in the same size, however far away the webcam is. A very near camera would distort the face,
// so it is moved back, and draws nothing that is between its new place and its old one.
void StarOnAir::Aim() {
    Camera& eye = *cameraWebRT->GetEye();
    const vec3 middle = Middle(), webcam = viewpoint_ = Viewpoint();
    const float height = Wider() * framedHeight;
    const float away = glm::distance(webcam, middle), distance = std::max(away, nearestView);
    eye.GetObject().SetPosition(middle + (webcam - middle) * distance / away);
    eye.GetObject().LookAt(middle);
    const Camera* const own = cameraWebRT->GetObject().GetComponent<Camera>();
    const float unseen = webcam == Webcam() ? std::max(.15f, own ? own->nearest : 0)  // hides the webcam
                         : backdrop_        ? 0
                                            : .1f;  // hides the wall
    eye.nearest = distance - away + unseen;
    eye.fieldOfView = glm::degrees(2 * std::atan(height / 2 / distance));
    eye.GetObject().NeedComponent<Light>().power = ringLight * distance * distance;
    if (backdrop_) {
        constexpr float behind = .6f, spare = 1.1f;  // metres behind the star; size, 1 fills the picture
        const float depth = distance + behind, seen = height * depth / distance;
        backdrop_->GetObject().SetLocalPosition({0, 0, depth});
        backdrop_->size = vec2(2, 1) * seen * spare;
    }
}

// Hides small things that the camera's near plane would cut in two, and things in front of a backdrop. They
// stay hidden until the recording ends.
void StarOnAir::LeaveOutWhatIsCut() {
    const Camera& eye = *cameraWebRT->GetEye();
    constexpr float largest = 1.3f, flat = .3f;  // metres; desks and walls are larger, and floors flatter
    const auto isKept = [this](const SceneObject& part) {
        if (part.FindComponentAbove<PlayerStateManager>()) return true;  // people fade as a whole
        if (workbench_ && IsPartOf(part, *workbench_)) return true;
        const auto* tool = part.FindComponentAbove<TGenericUtensilio>();
        return tool && tool->IsOven();  // pots and pans stand on it
    };
    cut_.LeaveOut(eye, largest, isKept);
    if (!backdrop_) return;
    cut_.ClearUntil(backdrop_->GetObject().GetLocalPosition().z, eye, [&](const SceneObject& part) {
        return isKept(part) || IsPartOf(part, backdrop_->GetObject()) ||
               part.NeedComponent<Renderer>().GetBounds().Size().y < flat;
    });
}

// Returns false for near people whom the clip's edge would cut.
bool StarOnAir::IsWholeInPicture(const SceneObject& person) const {
    constexpr float halfWide = .42f, near = 1.6f;  // metres; times the star's distance
    const Camera& eye = *cameraWebRT->GetEye();
    const mat4 view = eye.GetView();
    const vec3 seen(view * vec4(person.GetPosition(), 1));
    const float away = -seen.z, starAway = -(view * vec4(star_->GetPosition(), 1)).z;
    const float edge = CameraWebCamRealtimeRT::closeUp * away / eye.GetProjection()[0][0];
    return away > near * starAway || std::abs(seen.x) + halfWide < edge;
}

// Fades somebody or something a little further in or out, and shows at most the given share of them. At first
// they are there or gone at once, because a recording doesn't begin with people who appear.
void StarOnAir::Show(const SceneObject& thing, bool in, float most) {
    constexpr float fades = .3f;  // seconds
    const auto [known, isNew] = others_.try_emplace(&thing, thing);
    Other& other = known->second;
    const float step = isNew ? 1 : Time::Delta() / fades;
    other.comes = glm::clamp(other.comes + (in ? step : -step), 0.f, 1.f);
    other.Show(glm::clamp(most, 0.f, other.comes));
}

// Fades out people who stand between the star and the lens, or between the star and the partner, and near
// people whom the edge of the clip would cut. Also fades out tall kitchen machines before a cook that
// aren't in use, or that would only show their backs.
void StarOnAir::FadeWhatIsInTheWay() {
    // Metres from the line between star and lens. People nearer than `gone` are invisible. People farther
    // away than `whole` don't fade because of this line.
    constexpr float gone = .54f, whole = .6f;
    // Distances from the line between star and partner count half, so that no face shows between the two.
    constexpr float asNear = .5f;
    std::erase_if(others_, [](const auto& known) { return !known.second.whole; });
    const vec3 star = star_->GetPosition(), onFloor(1, 0, 1);
    const vec3 lens = cameraWebRT->GetEye()->GetObject().GetPosition(), way = (lens - star) * onFloor;
    const vec3 toPartner = partner_ ? (partner_->GetObject().GetPosition() - star) * onFloor : vec3(0);
    const auto fade = [&](const SceneObject& person) {
        const vec3 place = (person.GetPosition() - star) * onFloor;
        const auto away = [place](vec3 line) {
            const float along = glm::dot(place, line) / std::max(glm::dot(line, line), .01f);
            return glm::distance(place, line * glm::clamp(along, 0.f, 1.f));
        };
        const float free = std::min(away(way), partner_ ? asNear * away(toPartner) : whole);
        Show(person, IsWholeInPicture(person), (free - gone) / (whole - gone));
    };
    IsAnybodyHere([&](const PlayerStateManager& one) {
        if (&one.GetObject() != star_.Get() && &one != partner_.Get()) fade(one.GetObject());
        return false;
    });
    for (const Ref<SceneObject>& onlooker : onlookers_)
        if (onlooker) fade(*onlooker);
    for (const Ref<TGenericUtensilio>& machine : machines_)
        if (machine) Show(machine->GetObject(), !machine->HidesCook(star, lens));
}

// The camera stays still while a card is acted out. Otherwise it follows the star's larger movements.
void StarOnAir::Update() {
    if (!cameraWebRT || !head_) return;
    if (gaze_) gaze_->LookAt(cameraWebRT->GetEye()->GetObject().GetPosition());
    FadeWhatIsInTheWay();
    constexpr float slack = .06f, still = .01f;
    const vec3 off = Heads() - framed_;
    const bool isLeaving = glm::length(off) > slack;
    if (IsActing() || (!isLeaving && glm::distance(Viewpoint(), viewpoint_) < still)) return;
    if (isLeaving) framed_ += off * std::min(1.f, 3 * Time::Delta());
    Aim();
    LeaveOutWhatIsCut();
}

void StarOnAir::Act(std::int64_t card) {
    ClearStage();
    if (body_ && cameraWebRT) acting_ = StartRoutine(Perform(card));
}

Routine StarOnAir::Perform(std::int64_t card) {
    const CardAct& act = CardAct::Of(card);
    act.Begin(*body_);
    film_ = std::make_shared<FilmStrip>();
    prop_ = act.MakeProp();
    const vec3 eye = cameraWebRT->GetEye()->GetObject().GetPosition(),
               towards = glm::normalize(eye - framed_);
    const vec3 place = framed_ + face + Aside(towards) * propAside * Wider() * Wider() + vec3(0, .06f, 0);
    for (float t = 0; t < actLasts && body_ && prop_; t += Time::Delta()) {
        const float in = std::min(t / comes, 1.f), out = std::min((actLasts - t) / goes, 1.f);
        CardAct::SetStrength(*body_, Eased(Ease::InOutQuad, std::min(in, out)));
        prop_->SetPosition(place + vec3(0, .02f * std::sin(5 * t), 0));
        prop_->LookAt(eye);
        prop_->SetTurn(prop_->GetTurn() * TurnFromDegrees({0, 16 * std::sin(3 * t), 7 * std::sin(4 * t)}));
        prop_->SetLocalScale(propSize * std::max(Eased(Ease::OutBack, std::min(in, out)), .01f));
        Expose(t / actLasts);
        co_await NextFrame();
    }
    acting_ = 0;
    ClearStage();
}

void StarOnAir::Expose(float part) {
    constexpr float closeUp = CameraWebCamRealtimeRT::closeUp;
    if (part * FilmStrip::mostFrames >= float(film_->GetLength()))
        film_->Take(*live_, {(1 - closeUp) / 2, 0, closeUp, closeUp});
}

void StarOnAir::ClearStage() {
    StopRoutine(std::exchange(acting_, 0));
    if (!prop_) return;
    std::exchange(prop_, nullptr)->Destroy();
    if (body_) CardAct::End(*body_);
}

Routine StarOnAir::CaptureInto(Ref<Image> still) {
    if (cameraWebRT) co_await cameraWebRT->CaptureCamIntoSprite(still);
}
