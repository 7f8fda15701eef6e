#include <doctest/doctest.h>
#include <epoxy/gl.h>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Drawing.h"
#include "platform/render/Light.h"
#include "platform/render/Material.h"
#include "platform/render/Mesh.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/Particles.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/render/Shader.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"

using namespace platform;

namespace {

int CountDifferent(const Picture& a, const Picture& b, int tolerance = 3) {
    if (a.GetSize() != b.GetSize()) return -1;
    int count = 0;
    for (std::size_t i = 0; i < a.Pixels().size(); ++i)
        count += std::abs(int(a.Pixels()[i]) - int(b.Pixels()[i])) > tolerance;
    return count;
}

// A floor with a few things, the sun, and a camera that doesn't move.
struct Room {
    Camera* camera;

    Room() {
        World::Get().Clear();
        REQUIRE(Screen::Open({.size = {480, 270}, .hidden = true}));
        Screen::SetSize({480, 270});
        Drawing::SetQuality(Quality::Low);
        const auto add = [](const char* name, vec3 place, vec3 degrees = vec3(0)) -> SceneObject& {
            SceneObject& object = World::Get().GetScene().AddChild(name);
            object.SetLocalPosition(place);
            object.SetLocalDegrees(degrees);
            return object;
        };
        add("Sun", {}, {50, 112, 0}).AddComponent<Light>().kind = LightKind::Sun;
        add("Floor", {}).AddComponent<ModelRenderer>().SetModel(Model::Load("house/floor"));
        add("Chair", {.5f, 0, 0}).AddComponent<ModelRenderer>().SetModel(Model::Load("house/armchair"));
        add("Stool", {-1, 0, .6f}).AddComponent<ModelRenderer>().SetModel(Model::Load("house/stool"));
        camera = &add("Camera", {3, 4, 5}, {35, 211, 0}).AddComponent<Camera>();
        Draw();
    }
    ~Room() { World::Get().Clear(); }  // the screen stays open for the next test
    void Draw() {
        Time::Advance(1 / 60.f);
        World::Get().Update();
        World::Get().LateUpdate();
        Drawing::DrawCameras();
    }
    SceneObject& Get(const char* name) { return *World::Get().Find(name); }
    // Draws the whole picture anew, and counts the colour values that differ from the one updated by tiles.
    int CountStale() {
        const Picture mended = Screen::Shot();
        Drawing::Refresh();
        Draw();
        return CountDifferent(mended, Screen::Shot());
    }
};

// Does what some graphics drivers do while the computer sleeps.
void LoseWhatWasDrawn() {
    glDisable(GL_SCISSOR_TEST);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glDepthMask(GL_TRUE);
    glClearColor(1, 0, 1, 1);
    glClearDepth(0);
    for (GLuint framebuffer = 1; framebuffer < 1000; ++framebuffer) {
        if (!glIsFramebuffer(framebuffer)) continue;
        glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
    }
    glClearDepth(1);
}

}  // namespace

TEST_SUITE("render") {
    TEST_CASE("Pictures survive PNG, nearly survive JPEG, and broken ones say why") {
        Picture picture({5, 3}, {.2f, .4f, .6f, 1});
        picture.Set({4, 2}, {1, 0, 0, .5f});
        const std::optional<Picture> png = Picture::Decode(picture.ToPng());
        REQUIRE(png);
        CHECK(png->GetSize() == ivec2(5, 3));
        CHECK(png->Pixels() == picture.Pixels());
        const std::optional<Picture> jpeg = Picture::Decode(Picture({16, 16}, {.2f, .4f, .6f, 1}).ToJpeg());
        REQUIRE(jpeg);
        CHECK(CountDifferent(*jpeg, Picture({16, 16}, {.2f, .4f, .6f, 1}), 4) == 0);

        std::string reason;
        const std::string whole = picture.ToPng();
        for (const std::string& broken :
             {std::string(), std::string("hello"), whole.substr(0, whole.size() / 2),
              std::string("\xFF\xD8 nothing"), std::string("\x89PNG\r\n")}) {
            reason.clear();
            CHECK_FALSE(Picture::Decode(broken, &reason));
            CHECK_FALSE(reason.empty());
        }
    }

    TEST_CASE("Smaller copies keep the mean colour, and transparent pixels lend no colour") {
        Picture picture({8, 8}, {0, 1, 0, 0});
        for (int y = 0; y < 8; ++y)
            for (int x = 0; x < 4; ++x) picture.Set({x, y}, {1, 0, 0, 1});
        const Picture small = picture.Scaled({1, 1});
        CHECK(small.Get({0, 0}).r == doctest::Approx(1).epsilon(.02));
        CHECK(small.Get({0, 0}).g == doctest::Approx(0).epsilon(.02));
        CHECK(small.Get({0, 0}).a == doctest::Approx(.5).epsilon(.02));
    }

    TEST_CASE("Only changed tiles are drawn again, and the picture is as if all were") {
        Room room;
        room.Draw();
        CHECK(Drawing::LastFrame().tiles == 0);  // nothing has moved
        const auto frames = [&](int count, auto&& each) {
            for (int i = 0; i < count; ++i) each(i), room.Draw();
        };
        SUBCASE("something is dragged about, and rests") {
            frames(5,
                   [&](int i) { room.Get("Chair").SetPosition({.5f + .1f * float(i), 0, .2f * float(i)}); });
            CHECK(Drawing::LastFrame().tiles < Drawing::LastFrame().allTiles);
            CHECK(room.CountStale() == 0);
            frames(30, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something is dragged over a large mesh, which is drawn in pieces") {
            SceneObject& land = World::Get().GetScene().AddChild("Land");
            land.SetPosition({0, .01f, 0});
            const std::shared_ptr<Model> model = Model::Load("homes/flat/ground");
            REQUIRE(model->mesh->pieces.size() > 1);
            land.AddComponent<ModelRenderer>().SetModel(model);
            frames(5, [&](int i) { room.Get("Chair").SetPosition({.5f + .1f * float(i), 0, 0}); });
            CHECK(Drawing::LastFrame().tiles < Drawing::LastFrame().allTiles);
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something moves behind a page") {
            const auto countDrawn = [](const Rect& page) {
                Drawing::DrawCameras(true, page);
                return Drawing::LastFrame().tiles;
            };
            room.Get("Chair").SetPosition({.3f, 0, .1f});
            CHECK(countDrawn({-9, -9, 498, 288}) == 0);
            CHECK(countDrawn({100, 50, 300, 180}) < countDrawn({}));
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something is taken away") {
            room.Get("Chair").Destroy();
            frames(2, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something is added") {
            SceneObject& lamp = World::Get().GetScene().AddChild("New");
            lamp.SetPosition({-.4f, 0, -1});
            lamp.AddComponent<ModelRenderer>().SetModel(Model::Load("house/plant"));
            frames(2, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something is added far off, so that shadows have to reach farther") {
            SceneObject& parcel = World::Get().GetScene().AddChild("New");
            parcel.SetPosition({9, 0, -9});
            parcel.AddComponent<ModelRenderer>().SetModel(Model::Load("house/plant"));
            frames(2, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something fades, gets another colour and is hidden") {
            ModelRenderer& chair = *room.Get("Chair").GetComponent<ModelRenderer>();
            frames(3, [&](int i) { chair.alpha = 1 - .2f * float(i + 1); });
            CHECK(room.CountStale() == 0);
            chair.GetMaterial().SetColour("_Color", Colour::FromHex("8FBDE6"));
            frames(1, [](int) {});
            CHECK(room.CountStale() == 0);
            room.Get("Chair").SetActive(false);
            frames(1, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("two veils cover something, and the thicker one is taken away") {
            ModelRenderer& chair = *room.Get("Chair").GetComponent<ModelRenderer>();
            const auto thin = std::make_shared<Veil>(Veil{.5f});
            auto thick = std::make_shared<Veil>(Veil{0, false});
            for (const auto& veil : {thick, thin}) chair.Cover(veil);
            frames(1, [](int) {});
            CHECK((chair.GetSeenAlpha() == 0 && !chair.ThrowsShadow()));
            CHECK(room.CountStale() == 0);
            thick.reset();
            frames(1, [](int) {});
            CHECK((chair.GetSeenAlpha() == .5f && chair.ThrowsShadow()));
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("something without a shadow moves, also while it is faded out, and gets its shadow back") {
            ModelRenderer& chair = *room.Get("Chair").GetComponent<ModelRenderer>();
            const auto move = [&](int i) { room.Get("Chair").SetPosition({.1f * float(i), 0, .3f}); };
            chair.castsShadow = false;
            frames(5, move);
            CHECK(room.CountStale() == 0);
            chair.alpha = 0;
            frames(9, move);
            CHECK(room.CountStale() == 0);
            chair.alpha = 1;
            frames(3, move);
            CHECK(room.CountStale() == 0);
            chair.castsShadow = true;
            frames(1, [](int) {});
            CHECK(room.CountStale() == 0);
        }
        SUBCASE("the sun moves and the window gets another size") {
            room.Get("Sun").SetDegrees({40, 90, 0});
            frames(1, [](int) {});
            CHECK(room.CountStale() == 0);
            Screen::SetSize({400, 300});
            frames(1, [](int) {});
            CHECK(Screen::Shot().GetSize() == ivec2(400, 300));
            CHECK(room.CountStale() == 0);
        }
    }

    TEST_CASE("A refreshed picture is whole again, with its shadows and the interface, after all was lost") {
        Room room;
        World::Get().Add(ReadTemplate(
            R"(<Canvas><Panel surface="Panel" width="200" height="90" anchor="Centre"/></Canvas>)",
            "test.xml"));
        const auto look = [&] {
            room.Draw();
            Interface::Draw();
            Screen::Present();
            return Screen::Shot();
        };
        const Picture whole = look();
        LoseWhatWasDrawn();
        CHECK(CountDifferent(whole, look()) > 0);
        Drawing::Refresh();
        Interface::Refresh();
        CHECK(CountDifferent(whole, look()) == 0);
        Screen::Present();  // without the interface, as the other tests expect it
    }

    TEST_CASE("Every kind of shader compiles, also those that few things need") {
        Room room;
        const int errors = ErrorCount();
        for (const char* defines : {"PLACES 16\nLAMPS 0\nPICTURES", "PLACES 128\nBENDS\nLAMPS 2\nSEE_THROUGH",
                                    "PLACES 16\nLAMPS 8\nUNLIT\nPICTURES\nSEE_THROUGH",
                                    "PLACES 16\nLAMPS 2\nSHADOWS\nBLOCKER_TAPS 4\nEDGE_TAPS 4"})
            CHECK(Shader("solid.vert", "solid.frag", defines).Use());
        CHECK(Shader("flat.vert", "flat.frag", "LIT\nLAMPS 2\nSHADOWS\nBLOCKER_TAPS 4\nEDGE_TAPS 4").Use());
        for (int filter = 0; filter <= int(CameraFilter::Dream); ++filter)
            CHECK(Shader("piece.vert", "filter.frag", Join("FILTER ", filter)).Use());
        CHECK(ErrorCount() == errors);
    }

    TEST_CASE("From the world to the screen and back") {
        Room room;
        const vec3 point(.3f, .5f, -.2f);
        const vec3 seen = room.camera->WorldToScreen(point);
        CHECK(seen.z > 0);
        const Ray ray = room.camera->ScreenToRay(vec2(seen));
        CHECK(glm::length(glm::cross(ray.direction, point - ray.from)) < .002f);
        CHECK(room.camera
                  ->WorldToScreen(room.camera->GetObject().GetPosition() -
                                  room.camera->GetObject().GetForward())
                  .z < 0);
        // On the screen y grows downwards, so a higher point has a smaller y.
        CHECK(room.camera->WorldToScreen(point + vec3(0, 1, 0)).y < seen.y);
    }

    TEST_CASE("Materials are shared until somebody wants his own") {
        Room room;
        ModelRenderer& first = *room.Get("Chair").GetComponent<ModelRenderer>();
        SceneObject& other = World::Get().GetScene().AddChild("Second");
        ModelRenderer& second = other.AddComponent<ModelRenderer>();
        second.SetModel(first.model);
        CHECK(&first.GetSharedMaterial() == &second.GetSharedMaterial());
        first.GetMaterial().SetColour("_Color", {0, 0, 1});
        CHECK(&first.GetSharedMaterial() != &second.GetSharedMaterial());
        CHECK_FALSE(second.GetSharedMaterial().GetColour("_Color") == Colour{0, 0, 1});
        CHECK(&first.GetMaterial() == &first.GetMaterial());
    }

    TEST_CASE("A colour on a fresh copy of a material is a change, wherever the copy lies") {
        const Material shared;
        const auto paint = [&](const char* colour) {
            Material copy = shared;
            copy.SetColour("_Color", Colour::FromHex(colour));
            return copy.GetChanges();
        };
        CHECK(paint("FF0000") != paint("00FF00"));
    }

    TEST_CASE("A portrait has a transparent background and leaves the window's picture alone") {
        Room room;
        const Picture before = Screen::Shot();
        SceneObject& studio = World::Get().GetScene().AddChild("Studio");
        Camera& camera = studio.AddComponent<Camera>();
        camera.SetEnabled(false);
        studio.SetPosition({.5f, .6f, 3});
        studio.LookAt({.5f, .4f, 0});
        camera.background = Background::Plain;
        camera.target = std::make_shared<RenderTexture>(ivec2(64, 64));
        SceneObject& floor = room.Get("Floor");
        floor.SetActive(false);
        camera.Draw();
        const Picture portrait = camera.target->Read();
        CHECK(portrait.Get({0, 0}).a == 0);
        CHECK(portrait.Get({32, 40}).a == 1);
        floor.SetActive(true);
        room.Draw();
        CHECK(CountDifferent(before, Screen::Shot()) == 0);
    }

    TEST_CASE("What is missing is logged and can be seen") {
        const int errors = ErrorCount();
        Room room;
        const std::shared_ptr<Model> missing = Model::Load("house/no_such_thing");
        CHECK(ErrorCount() == errors + 1);
        CHECK(missing->CountTriangles() > 0);
        CHECK(Texture::Load("pictures/no_such_thing")->GetSize() == ivec2(64, 64));
        ForgetErrors();
    }

    TEST_CASE("Effects say where they are wrong") {
        const auto read = [](std::string_view text) {
            return ParticleEffect::Read(Resources::File{"effects/test.effect", text});
        };
        CHECK(read("picture heart\nlife 1 2 # seconds\ncolours FF0000 00FF00")->colours.size() == 2);
        struct Wrong {
            const char *text, *says;
        };
        for (const Wrong& wrong :
             {Wrong{"rate 1\nflavour 3", "2"}, Wrong{"life", "1"}, Wrong{"\n\nspeed fast", "3"}})
            try {
                read(wrong.text);
                FAIL("it was read: " << wrong.text);
            } catch (const std::exception& error) {
                CHECK(std::string_view(error.what()).find(std::string("effects/test.effect:") + wrong.says) !=
                      std::string_view::npos);
            }
    }

    TEST_CASE("Particles live, fade and end") {
        World::Get().Clear();
        SceneObject& object = World::Get().GetScene().AddChild("Stars");
        Particles& particles = object.AddComponent<Particles>();
        particles.effect = ParticleEffect::Load("effects/stars");
        particles.Play();
        const auto run = [](int frames) {
            for (int i = 0; i < frames; ++i)
                Time::Advance(.05f), World::Get().Update(), World::Get().LateUpdate();
        };
        run(4);
        CHECK(particles.IsPlaying());
        CHECK(particles.GetBounds().Size().x > .1f);
        run(40);
        CHECK_FALSE(particles.IsPlaying());
        World::Get().Clear();
    }
}
