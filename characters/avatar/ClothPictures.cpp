/*
 * Photographs garments on an invisible dummy and hands the pictures to callbacks. Get answers at
 * once from the pictures already taken, or else puts a request into the queue. Update serves one
 * request in each frame: Take poses the dummy, puts the model on, colours it, aims the camera and
 * reads the picture back. Dummy, models and camera are shared by all requests, so each picture
 * must set afresh whatever an earlier one may have changed.
 */
#include "characters/avatar/ClothPictures.h"

#include "data/tables/Cloth_item.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/Material.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/World.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"

using namespace platform;
using enum ClothType;

COMPONENT(ClothPictures)

namespace {

bool IsInFace(ClothType type) {  // too small to be seen if the picture shows the whole head
    return type == eyes || type == mouth || type == eyebrows;
}

const Colour dummy = Colour::FromHex("EADCCB");  // skin colour of the dummy's head
constexpr int drawnSize = 512;                   // pixels; larger than the final picture, for smooth edges

// Pictures of these pieces also show the dummy's head, because they are hard to recognise without a face.
bool NeedsHead(ClothType type) {
    return type == head || type == hair || type == beard || type == piercing || type == headset ||
           IsInFace(type);
}

void Paint(SkinnedModel& piece, Colour main, Colour trim, bool hasColors, bool isOnHead) {
    for (int i = 0; i < piece.CountMaterials(); ++i) {
        // The same SkinnedModel shows one garment after another, so the model's own materials come
        // back first; otherwise colours of the last picture could remain.
        piece.SetMaterial(i, piece.model->materials[std::size_t(i)]);
        const std::string name = Lower(piece.GetSharedMaterial(i).name);
        // Hair counts as body only on clothes, where it is hidden like skin. On a piece for the
        // head it is an ordinary material and takes the chosen colour.
        const bool isBody = name.starts_with("skin") || (!isOnHead && name.starts_with("hair"));
        if (isBody && isOnHead) {
            piece.GetMaterial(i).SetColour("_Color", dummy);
        } else if (isBody) {  // hide the skin, because clothes are shown without a body
            piece.GetMaterial(i).SetColour("_Color", {0, 0, 0, 0});
            piece.GetMaterial(i).SetNumber("_Mode", 1);
        } else if (hasColors && !name.starts_with("nocol")) {
            piece.GetMaterial(i).SetColour("_Color", main);
            piece.GetMaterial(i).SetColour("_Color2", trim);
        }
    }
}

// The direction from the piece to the camera. It depends on the type of the piece.
vec3 WayTo(ClothType type) {
    // Each direction has length 1, so that the factor 3 in Take is the camera's distance from the
    // centre of the box.
    if (IsInFace(type)) return {0, 0, 1};
    if (type == piercing) return glm::normalize(vec3(.6f, .05f, 1));
    if (type == shoes) return glm::normalize(vec3(.75f, .5f, 1));
    if (type == hat || type == hair) return glm::normalize(vec3(.45f, .25f, 1));
    if (type == neck) return glm::normalize(vec3(.3f, .28f, 1));  // from above, to see that it is a ring
    return glm::normalize(vec3(.3f, .12f, 1));
}

}  // namespace

ClothPictures& ClothPictures::Instance() {
    static Ref<ClothPictures> instance;
    if (!instance) {
        SceneObject& studio = World::Get().Add(std::make_unique<SceneObject>("Cloth pictures"));
        World::Get().KeepAcrossScenes(studio);
        instance = studio.AddComponent<ClothPictures>();
    }
    return *instance;
}

void ClothPictures::Awake() {
    const int layer = Layers::Named("Studio");
    SceneObject& dummyObject = GetObject().AddChild("Dummy");
    // Far below the house, so that the camera sees only the dummy.
    dummyObject.SetPosition({0, -360, 0});
    dummy_ = dummyObject.AddComponent<Skeleton>();
    dummy_->rig = Rig::Load("people/skeleton");
    const auto hang = [&](const char* name) {
        SceneObject& object = dummyObject.AddChild(name);
        object.layer = layer;
        SkinnedModel& piece = object.AddComponent<SkinnedModel>();
        piece.castsShadow = false;
        return Ref<SkinnedModel>(piece);
    };
    piece_ = hang("Piece");
    head_ = hang("Head");

    SceneObject& eye = GetObject().AddChild("Eye");
    // The camera's object stays off between pictures; Take turns it on just for its drawing.
    eye.SetActive(false);
    Camera& camera = eye.AddComponent<Camera>();
    camera.SetLayers(Layers::Mask(layer));
    camera.background = Background::Plain;
    // An alpha of 0 leaves everything around the garment transparent.
    camera.backgroundColour = {0, 0, 0, 0};
    camera.nearest = .1f;
    camera.farthest = 10;
    camera.target = std::make_shared<RenderTexture>(ivec2(drawnSize));
    camera.showsInsides = true;
    camera.lights = &World::Get().Instantiate("studio/light", &GetObject());  // the same by day and by night
    camera_ = camera;
}

void ClothPictures::Get(const DAO::Cloth_item& cloth, const std::string& color1, const std::string& color2,
                        OnPicture callback) {
    if (cloth.Path_prefab.empty() || cloth.Path_prefab.ends_with("/")) return;  // no model yet
    Request request{&cloth,
                    color1.empty() ? cloth.Color_1 : color1,
                    color2.empty() ? cloth.Color_2 : color2,
                    {},
                    std::move(callback)};
    // The key holds the colours after empty ones were replaced, so asking with "" and asking with
    // the garment's own colour name share one picture.
    request.key = Join(cloth.Path_prefab, " ", request.color1, " ", request.color2);
    if (const auto found = taken_.find(request.key); found != taken_.end())
        return request.callback(found->second);
    queue_->push_back(std::move(request));
}

void ClothPictures::Update() {
    if (queue_->empty()) return;
    // The request leaves the queue before its callback runs, because a callback may call Get and
    // push another one.
    const Request request = std::move(queue_->front());
    queue_->pop_front();
    constexpr std::size_t kept = 100;
    // Pictures that somebody still holds survive, so the map can grow beyond 100. If 30 of 100 are
    // held elsewhere, 70 go and the new one makes 31.
    if (taken_.size() >= kept && !taken_.contains(request.key))
        std::erase_if(taken_,
                      [](const auto& one) { return one.second.use_count() == 1; });  // not shown anywhere now
    // A new key gives an empty pointer, which Take fills. If the same picture was queued twice,
    // the second request finds it here and draws nothing.
    Picture& picture = taken_[request.key];
    if (!picture) picture = Take(request);
    request.callback(picture);
}

// Puts the dummy into its rest pose. For dresses and clothes on the legs, also spreads its legs a little.
void ClothPictures::Stand(ClothType type) {
    // Starting from rest keeps the turns from adding up: a second dress would otherwise spread
    // each leg by 32 degrees instead of 16.
    dummy_->Rest();
    if (type != legs && type != dress) return;
    std::vector<JointPose>& pose = dummy_->EditPose();
    for (const auto& [joint, degrees] : {std::pair("thigh_l", 16.f), std::pair("thigh_r", -16.f)})
        pose[std::size_t(dummy_->Find(joint))].turn *= TurnFromDegrees({0, 0, degrees});
    dummy_->PoseChanged();
}

ClothPictures::Picture ClothPictures::Take(const Request& request) {
    const auto type = ClothType(request.cloth->Type);
    const std::string& model = request.cloth->Path_prefab;
    const bool isOnHead = NeedsHead(type);
    Stand(type);
    piece_->SetModel(Model::Load(model));
    Paint(*piece_, ClothDAO::GetColorEngine(request.color1), ClothDAO::GetColorEngine(request.color2),
          request.cloth->Num_editable_colors > 0, isOnHead);
    // The head may still be on from the picture before, so it is switched both ways.
    head_->GetObject().SetActive(isOnHead);
    if (isOnHead) {
        // The test must look for "woman", since "man" is part of both words.
        const bool isWoman = model.find("woman") != std::string::npos;
        head_->SetModel(Model::Load(isWoman ? "people/woman/head/round" : "people/man/head/round"));
        Paint(*head_, dummy, dummy, false, true);
    }

    const bool isClose = IsInFace(type) || type == piercing;
    Box box = piece_->GetBounds();
    if (type == piercing) {  // show only one of a pair of earrings, from close by
        // The bounds of the model itself are moved to where the dummy stands. Anything wider than
        // .12 counts as a pair: from -.08 to .08 is .16 wide, so the box shrinks to .03 to .08,
        // around one earring.
        const Box& own = piece_->model->bounds;
        const vec3 at = dummy_->GetObject().GetPosition();
        box = {own.low + at, own.high + at};
        if (own.Size().x > .12f) box.low.x = box.high.x - .05f;
    }
    // The box grows to hold the whole head, so that a beard, say, isn't shown with half a face.
    if (isOnHead && !isClose) {
        const Box head = head_->GetBounds();
        box = {glm::min(box.low, head.low), glm::max(box.high, head.high)};
    }
    SceneObject& eye = camera_->GetObject();
    const vec3 extent = box.Size();
    // The picture is square, so the larger extent decides. Half the depth is added because the
    // slanted view shows some of it. A box of .5 by .7 by .2 gives 1.1 * max(.8, .6) = .88.
    camera_->height = 1.1f * std::max(extent.y + .5f * extent.z, extent.x + .5f * extent.z);
    // A stud .02 high still gets a view of .14; an earring .1 high gets .2.
    if (type == piercing) camera_->height = std::max(.14f, 2 * extent.y);
    // Fixed heights show all pieces of one kind at the same scale, whatever their size.
    if (IsInFace(type)) camera_->height = type == mouth ? .19f : .25f;
    eye.SetActive(true);
    eye.SetPosition(box.Centre() + WayTo(type) * 3.f);
    eye.LookAt(box.Centre());
    camera_->Draw();
    eye.SetActive(false);
    const platform::Picture drawn = camera_->target->Read();
    // Close pictures are only scaled from 512 to 256 pixels, which keeps the section chosen above.
    return std::make_shared<platform::Picture>(isClose ? drawn.Scaled(ivec2(size))
                                                       : drawn.Framed(ivec2(size), .92f));
}
