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

const Colour dummy = Colour::FromHex("EADCCB");  // the shop dummy that wears it

bool IsOnHead(ClothType type) {
    return type == hair || type == hat || type == glasses || type == beard || type == piercing ||
           type == headset || type == eyes || type == mouth || type == eyebrows;
}

bool IsInFace(ClothType type) {  // too small to be seen with the whole head
    return type == eyes || type == mouth || type == eyebrows;
}

void Paint(SkinnedModel& piece, Colour main, Colour trim, bool hasColors) {
    for (int i = 0; i < piece.CountMaterials(); ++i) {
        piece.SetMaterial(i, piece.model->materials[std::size_t(i)]);
        const std::string name = Lower(piece.GetSharedMaterial(i).name);
        if (name.starts_with("skin"))
            piece.GetMaterial(i).SetColour("_Color", dummy);
        else if (hasColors && !name.starts_with("nocol")) {
            piece.GetMaterial(i).SetColour("_Color", main);
            piece.GetMaterial(i).SetColour("_Color2", trim);
        }
    }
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
    dummyObject.SetPosition({0, -360, 0});  // below the other studios, where nobody else is filmed
    dummyObject.AddComponent<Skeleton>().rig = Rig::Load("people/skeleton");
    const auto hang = [&](const char* name) {
        SceneObject& object = dummyObject.AddChild(name);
        object.layer = layer;
        SkinnedModel& piece = object.AddComponent<SkinnedModel>();
        piece.castsShadow = piece.isLit = false;  // the same by day and by night
        return Ref<SkinnedModel>(piece);
    };
    piece_ = hang("Piece");
    head_ = hang("Head");

    SceneObject& eye = GetObject().AddChild("Eye");
    eye.SetActive(false);
    Camera& camera = eye.AddComponent<Camera>();
    camera.SetLayers(Layers::Mask(layer));
    camera.background = Background::Plain;
    camera.backgroundColour = {0, 0, 0, 0};
    camera.nearest = .1f;
    camera.farthest = 10;
    camera.target = std::make_shared<RenderTexture>(ivec2(size));
    camera_ = camera;
}

void ClothPictures::Get(const DAO::Cloth_item& cloth, const std::string& color1, const std::string& color2,
                        OnPicture callback) {
    if (cloth.Path_prefab.empty()) return;
    Request request{&cloth,
                    color1.empty() ? cloth.Color_1 : color1,
                    color2.empty() ? cloth.Color_2 : color2,
                    {},
                    std::move(callback)};
    request.key = Join(cloth.Path_prefab, " ", request.color1, " ", request.color2);
    if (const auto found = taken_.find(request.key); found != taken_.end())
        return request.callback(found->second);
    queue_.push_back(std::move(request));
}

void ClothPictures::Update() {
    if (queue_.empty()) return;
    const Request request = std::move(queue_.front());
    queue_.pop_front();
    Picture& picture = taken_[request.key];
    if (!picture) picture = Take(request);
    request.callback(picture);
}

ClothPictures::Picture ClothPictures::Take(const Request& request) {
    const auto type = ClothType(request.cloth->Type);
    const std::string& model = request.cloth->Path_prefab;
    piece_->SetModel(Model::Load(model));
    Paint(*piece_, ClothDAO::GetColorEngine(request.color1), ClothDAO::GetColorEngine(request.color2),
          request.cloth->Num_editable_colors > 0);
    head_->GetObject().SetActive(IsOnHead(type));
    if (IsOnHead(type)) {
        const bool isWoman = model.find("woman") != std::string::npos;
        head_->SetModel(Model::Load(isWoman ? "people/woman/head/round" : "people/man/head/round"));
        Paint(*head_, dummy, dummy, false);
    }

    // From the front and a little from the side, as near as the whole thing fits.
    Box box = piece_->GetBounds();
    if (IsOnHead(type) && !IsInFace(type)) {
        const Box head = head_->GetBounds();
        box = {glm::min(box.low, head.low), glm::max(box.high, head.high)};
    }
    SceneObject& eye = camera_->GetObject();
    const vec3 way = IsInFace(type) ? vec3(0, 0, 1) : glm::normalize(vec3(.35f, .22f, 1));
    const vec3 extent = box.Size();
    camera_->height =
        (IsOnHead(type) ? .92f : .84f) * std::max(extent.y + .2f * extent.z, extent.x + .3f * extent.z);
    if (IsInFace(type)) camera_->height = type == mouth ? .19f : .25f;
    eye.SetActive(true);
    eye.SetPosition(box.Centre() + way * 3.f);
    eye.LookAt(box.Centre());
    camera_->Draw();
    eye.SetActive(false);
    return std::make_shared<platform::Picture>(camera_->target->Read());
}
