// Reads all models, templates and controllers under assets/ once. The game reads them only when it needs
// them, so a wrong name or a broken file would show only when somebody plays that far.
#include <doctest/doctest.h>

#include <algorithm>

#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Model.h"
#include "platform/render/Renderer.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"
#include "services/seasons/SeasonName.h"

using namespace platform;

namespace {

// Lists all files with this extension by the paths that the game loads them by, such as "house/desk".
std::vector<std::string> Assets(std::string_view extension) {
    // Makes each path relative to the assets folder, drops the last extension and writes forward
    // slashes on every platform. A file house/desk.glb in that folder becomes "house/desk".
    std::vector<std::string> found;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::Assets()))
        if (entry.path().extension() == extension)
            found.push_back(
                entry.path().lexically_relative(Files::Assets()).replace_extension().generic_string());
    // Without this, a wrong folder or extension would give an empty list, and the loops over it
    // would pass without checking anything.
    REQUIRE(!found.empty());
    return found;
}

// Says if a scene adds the object to the animated model, because a controller may move such objects, too.
bool IsInAScene(const std::string& object, const std::shared_ptr<Controller>& controller) {
    // Loads the templates one after another until one fits, which is slow, so callers should try
    // cheaper answers first.
    return std::ranges::any_of(Assets(".xml"), [&](const std::string& path) {
        // The animators found below belong to this scene and must not be used after it is gone.
        const std::unique_ptr<SceneObject> scene = LoadTemplate(path);
        return std::ranges::any_of(scene->FindComponents<Animator>(), [&](const Animator* animator) {
            // Compares pointers, so the animator must hold the very same Controller object, not
            // one with equal content.
            return animator->controller == controller && animator->GetObject().Find(object);
        });
    });
}

}  // namespace

TEST_SUITE("content") {
    TEST_CASE("every model can be read") {
        for (const std::string& path : Assets(".glb")) {
            // Counted anew for each path, so an error is blamed on the model that caused it and
            // not on those after it.
            const int errors = ErrorCount();
            Model::Load(path);
            CHECK_MESSAGE(ErrorCount() == errors, path);
        }
    }

    TEST_CASE("every scene and template finds its models, components and fields") {
        for (const std::string& path : Assets(".xml")) {
            const int errors = ErrorCount();
            // Two checks, because a template may load and still log an error on the way.
            CHECK_MESSAGE(LoadTemplate(path) != nullptr, path);
            CHECK_MESSAGE(ErrorCount() == errors, path);
        }
    }

    TEST_CASE("what a season puts on the floor stands on it") {
        for (const EnumMember& season : AllOf<SeasonName>()) {
            // None is a member of the enum too, but stands for no season and is passed over.
            if (SeasonName(season.value) == SeasonName::None) continue;
            SceneObject& corner = World::Get().Instantiate(Join("Seasons/", season.name));
            // Starts at floor height, so a season without renderers, or with all parts below the
            // floor, stays at 0 and fails.
            float top = 0;
            for (const Renderer* part : corner.FindComponents<Renderer>())
                top = std::max(top, part->GetBounds().high.y);
            CHECK_MESSAGE(top > .1f, season.name);
            // Removed before the next season, so that the corners don't pile up in the shared
            // world.
            corner.Destroy();
        }
    }

    TEST_CASE("every sound and prop that an animation asks for is there") {
        for (const std::string& path : Assets(".controller")) {
            const std::shared_ptr<Controller> controller = Controller::Load(path);
            for (const Controller::Layer& layer : controller->layers)
                for (const Controller::State& state : layer.states) {
                    // Shown only when a check in this state fails, and tells which controller and
                    // state asked for the missing file.
                    INFO(path, ": ", state.name);
                    // A mark named "Sound" with the value "step" needs the file sounds/step.sound.
                    // Marks with other names are not checked.
                    for (const Controller::FrameEvent& mark : state.events)
                        if (mark.name == "Sound")
                            CHECK_MESSAGE(Resources::Exists("sounds/" + mark.value, {".sound"}), mark.value);
                    // Unlike a sound, a prop is given by its whole path, so no folder is put
                    // before it.
                    for (const Controller::Hook& hook : state.hooks)
                        for (const auto& [field, value] : hook.fields)
                            if (field == "prop") CHECK_MESSAGE(Resources::Exists(value, {".xml"}), value);
                }
        }
    }

    TEST_CASE("every controller can be read, and moves what its model has") {
        for (const std::string& path : Assets(".controller")) {
            const int errors = ErrorCount();
            const std::shared_ptr<Controller> controller = Controller::Load(path);
            CHECK_MESSAGE(ErrorCount() == errors, path);
            // A controller belongs to the model with the same path. One without such a model is
            // checked only for being readable.
            if (!Resources::Exists(path, {".glb"})) continue;
            // The target "." is accepted without a search. Others are looked up in the model,
            // where a negative index means not found, and only then in the scenes, since that
            // reads many templates.
            for (const Controller::Target& target : controller->targets)
                CHECK_MESSAGE((target.object == "." || Model::Load(path)->FindNode(target.object) >= 0 ||
                               IsInAScene(target.object, controller)),
                              path, ": ", target.object);
        }
    }
}
