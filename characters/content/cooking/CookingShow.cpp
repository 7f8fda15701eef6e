#include "characters/content/cooking/CookingShow.h"

#include "characters/animation/Props.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/ServedFood.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/objects/work/HandHold.h"
#include "world/objects/work/TGenericIngrediente.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;
using enum CookingShow::CocinaState;

static ObjectsLoader& Kitchen() {
    return *Engine::Get()->objectsLoader;
}

CookingShow::Tool CookingShow::TakeTool(const DAO::Cocina_utensilio_data& row) const {
    const Tool tool = Kitchen().GetUtensilio(row, false);
    if (row.Size < 1) Show(tool, false);  // hide small tools until they are used
    return tool;
}

void CookingShow::Begin(const CocinaStateData& plan) {
    plan_ = plan;
    actualState = None;
    utensilioCookingInicializado = utensilioCookingDescartado = false;
    tObject1 = TakeTool(*plan.util1);
    if (plan.util2) tObject2 = TakeTool(*plan.util2);
    cook_.currentObject = tObject1;
    ingrediente = TGenericIngrediente::HandTo(cook_, *plan.ingrediente);
    plato = Props::Take("cocina_plato", cook_.HookExtern3);
    EndShowAnimation();  // hides food and plate for now
    if (tObject1) camera_ = tObject1->GetCameraWebcamController();
    webCameraDestination = plan.myCocinaStartAction->baseCameraPosition;
    if (camera_) plan.myCocinaStartAction->Aim(camera_->GetObject());
}

void CookingShow::Update() {
    struct Turn {
        CocinaState from;
        std::string_view at;
        CocinaState to;
    };
    static constexpr Turn turns[] = {{None, "Base Layer.House Cooking.PreShow", Showing},
                                     {Showing, "Base Layer.House Cooking.PrePreparation", Preparation},
                                     {Preparation, "Base Layer.House Cooking.PreCooking", Cooking},
                                     {Cooking, "Base Layer.House Cooking.PreTalk", Talking}};
    const Animator& body = *cook_.root_animator_player();
    if (!body.IsInTransition())
        for (const Turn& turn : turns)
            if (actualState == turn.from && body.IsIn(turn.at)) {
                ChangeCocinaState(turn.to);
                break;
            }
    GlideCamera();
    if (actualState == Showing || actualState == Talking)
        HoldPlate(!body.IsInTransition() && !body.GetState().IsTagged("hands_down"));
    if (actualState != Cooking) return;
    const Animator::State now = body.GetState();
    if (!utensilioCookingInicializado && now.IsTagged("ADD_UTENSILIO"))
        InitCookingUtil();
    else if (!utensilioCookingDescartado && now.IsTagged("CLEAN_UTENSILIO"))
        ReleaseCookingUtil();
}

void CookingShow::ChangeCocinaState(CocinaState next) {
    switch (next) {
        case Showing:
            StartShowAnimation();
            break;
        case Preparation:
            EndShowAnimation();
            StartPreparationAnimation();
            break;
        case Cooking:
            EndPreparationAnimation();
            StartCookingAnimation();
            break;
        case Talking:
            StartTalkAnimation();
            break;
        default:
            break;
    }
    actualState = next;
}

void CookingShow::Finish() {
    if (actualState == Showing) EndShowAnimation();
    if (actualState == Preparation) EndPreparationAnimation();
    if (actualState == Talking) EndTalkAnimation();
    if (!utensilioCookingDescartado) ReleaseCookingUtil();
    actualState = End;
    const auto engine = Engine::Get();
    if (!engine || !engine->objectsLoader) return;  // the scene is being closed
    for (Tool* tool : {&tObject1, &tObject2})
        Kitchen().ReUpdateCocinaUtensilio(std::exchange(*tool, {}), false);
    Kitchen().DisposeIngredient(std::exchange(ingrediente, {}));
    Props::GiveBack(plato);
}

// ---- The steps.

void CookingShow::ServePlate() const {
    if (plato) HandHold::ApplyAll(*plato, cook_.GetObject());
}
// Shows plate and ingredient only while the hand is up. Once the finished dish is on the plate,
// the ingredient stays hidden.
void CookingShow::HoldPlate(bool isHandUp) const {
    Show(plato, isHandUp);
    Show(ingrediente, isHandUp && !dish_);
}

void CookingShow::StartShowAnimation() {
    cook_.AnimatorSetTrigger("house_cocina_show_ingredient");
    ServePlate();
}
void CookingShow::EndShowAnimation() {
    Show(ingrediente, false);
    Show(plato, false);
}

void CookingShow::StartPreparationAnimation() {
    Show(tObject1, true);
    Show(ingrediente, true);
    cook_.AnimatorSetTrigger("house_cocina_preparation");
    cook_.AnimatorSetInteger("house_cocina_utensilio", int(plan_.util1->Id));
    if (tObject1) tObject1->StartAnimation(&cook_);
}
void CookingShow::EndPreparationAnimation() {
    if (tObject1) tObject1->StopAnimation(&cook_);
    if (plan_.util1->Size < 1) Show(tObject1, false);
    Show(ingrediente, false);
}

void CookingShow::StartCookingAnimation() {
    cook_.currentObject = tObject2;
    if (plan_.util2) cook_.AnimatorSetInteger("house_cocina_utensilio", int(plan_.util2->Id));
    cook_.AnimatorSetTrigger("house_cocina_cooking");
    if (plan_.util2) webCameraDestination = CameraPointOf(plan_.util2->Id_family);
}
void CookingShow::InitCookingUtil() {
    utensilioCookingInicializado = true;
    Show(ingrediente, true);
    Show(tObject2, true);
    if (tObject2) tObject2->StartAnimation(&cook_);
}
void CookingShow::ReleaseCookingUtil() {
    utensilioCookingDescartado = true;
    if (tObject2) tObject2->StopAnimation(&cook_);
    if (plan_.util2 && plan_.util2->Size < 1) Show(tObject2, false);
    Show(ingrediente, false);
}

// Puts the finished dish on the plate, arranged as on the recipe's cover.
void CookingShow::ServeDish() {
    const auto video = std::dynamic_pointer_cast<VideoMakerCocina>(VideoOrder::VideoOf(cook_));
    if (!plato || !video || !video->receta) return;
    constexpr float radius = .08f, bottom = .011f;  // of the plate, in metres
    dish_ = plato->AddChild("Dish");
    for (const ServedFood& food : ServedFood::Of(*video->receta)) {
        SceneObject& part = dish_->AddChild(food.name);
        part.SetLocalPosition({food.at.x * radius, bottom, food.at.y * radius});
        part.SetLocalScale(food.size);
        part.AddComponent<ModelRenderer>().SetModel(Model::Load("house/" + food.name));
    }
}

void CookingShow::StartTalkAnimation() {
    cook_.AnimatorSetTrigger("house_cocina_talk");
    ServePlate();
    ServeDish();
    webCameraDestination = plan_.myCocinaStartAction->baseCameraPosition;
}
void CookingShow::EndTalkAnimation() {
    EndShowAnimation();
    if (dish_) std::exchange(dish_, nullptr)->Destroy();
}

// ---- The camera looks where the cooking is.

Node CookingShow::CameraPointOf(std::int64_t family) const {
    using enum UtensilioDAO::UtensilioFamilyType;
    const ObjectsLoaderCocina_StartAction& points = *plan_.myCocinaStartAction;
    switch (UtensilioDAO::UtensilioFamilyType(int(family))) {
        case Grill:
        case Fryer:
            return points.grillCameraPosition;
        case Microwave:
            return points.microwaveCameraPosition;
        case CookingPot:
        case Pan:
        case Oven:
            return points.ovenCameraPosition;
        default:
            return points.baseCameraPosition;
    }
}

void CookingShow::GlideCamera() const {
    constexpr float near = .05f;
    if (!camera_ || !webCameraDestination) return;
    SceneObject& camera = camera_->GetObject();
    if (glm::distance(camera.GetPosition(), webCameraDestination->GetPosition()) <= near) return;
    const float part = std::min(Time::Delta(), 1.f);
    camera.SetPosition(glm::mix(camera.GetPosition(), webCameraDestination->GetPosition(), part));
    camera.SetTurn(glm::slerp(camera.GetTurn(), webCameraDestination->GetTurn(), part));
}
