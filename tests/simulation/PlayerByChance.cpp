/*
 * Plays the game with random input, one step for each call of Act. A step looks at what has the
 * player's attention, from the pause down to the ordinary house, and passes control to a click on
 * a UI control, on a thing of the house or on a way forward. A step may end without a click. Every
 * choice is drawn from chance_, the one state kept here, so the seed fixes the sequence of draws.
 */
#include "tests/simulation/PlayerByChance.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/input/Input.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/hud/menus/MenuPill.h"
#include "world/objects/TActionObject.h"
#include "world/objects/outside/TPoseFor.h"
#include "world/objects/ways/TEventExiter.h"

using namespace platform;

void PlayerByChance::Act() {
    // Lets go of the Escape that an earlier step may have pressed, so that the key isn't held
    // beyond one step.
    Input::FeedKey(Key::Escape, false);
    const auto screens = UIController::instance;
    const PlayerStateManager& player = *Game::instance->player.front();
    // The order matters: a popup is dealt with before time standing still, and things are clicked
    // only when nothing covers them. The draws come one after another, so a thing gets its chance
    // only if the draw for a control has failed.
    if (screens->IsPauseActive())
        screens->HidePause();
    else if (screens->IsThereSomePopupOrScreenVisible())
        OneIn(5) ? Input::FeedKey(Key::Escape, true) : ClickControl();
    else if (Engine::Get()->isTimePaused)
        GoOn();
    else if (OneIn(60))
        ClickControl();
    else if (OneIn(player.currentOrder == EOrderActions::OA_None ? 4 : 30))
        ClickThing();
}

void PlayerByChance::ClickThing() {
    const auto& things = Game::instance->tObjects;
    auto* thing = dynamic_cast<TActionObject*>(things[chance_.Index(things.size())].Get());
    // The cast gives null for an object that can't be clicked; the step then passes without a
    // click.
    if (thing && thing->GetObject().IsActive()) thing->ClickedObject(thing->GetObject().GetPosition());
}

// Chooses an option, poses or walks on, because on a red carpet time stands still until the player does so.
void PlayerByChance::GoOn() {
    const std::vector<MenuPill*> options = World::Get().FindComponents<MenuPill>();
    if (!options.empty()) return options[chance_.Index(options.size())]->Click();
    // An order under way is left to finish, since a new click could replace it.
    if (Game::instance->player.front()->currentOrder != EOrderActions::OA_None) return;
    std::vector<TActionObject*> ways;
    for (const Ref<TObject>& thing : Game::instance->tObjects)
        if (dynamic_cast<TPoseFor*>(thing.Get()) || dynamic_cast<TEventExiter*>(thing.Get()))
            ways.push_back(dynamic_cast<TActionObject*>(thing.Get()));
    // Without a pose or an exit, any thing will do.
    if (ways.empty()) return ClickThing();
    TActionObject& way = *ways[chance_.Index(ways.size())];
    way.ClickedObject(way.GetObject().GetPosition());
}

void PlayerByChance::ClickControl() {
    const std::vector<Control*> controls = Focus::Controls();
    if (!controls.empty()) controls[chance_.Index(controls.size())]->Click();
}
