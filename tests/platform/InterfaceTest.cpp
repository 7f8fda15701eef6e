#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Sounds.h"
#include "platform/ui/draw/DrawList.h"
#include "platform/ui/draw/Font.h"
#include "platform/ui/draw/Layer.h"
#include "platform/ui/draw/TextBlock.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Draggable.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tip.h"
#include "platform/ui/widgets/VirtualList.h"
#include "tests/RunFrames.h"

using namespace platform;

namespace {

// A canvas in an otherwise empty world. It gets its input as the real game does.
struct Screenful {
    explicit Screenful(std::string_view inside) {
        World::Get().Clear();
        Pointer::Reset();
        Sounds::SetPlayer([](std::string_view) {});
        canvas = &World::Get().Add(ReadTemplate(Join("<Canvas>", inside, "</Canvas>"), "test.xml"));
        Frames(40);
    }
    ~Screenful() {
        World::Get().Clear();
        Sounds::SetPlayer({});
    }

    void Frames(int count = 1) { RunScreenFrames(count); }
    template <class T>
    T& Get(std::string_view name) {
        return canvas->Need(name).NeedComponent<T>();
    }
    Widget& Shown(std::string_view name) {
        Widget* widget = Interface::Find(name);
        return widget ? *widget : Get<Widget>(name);
    }
    Rect Box(std::string_view name) { return Shown(name).GetRect(); }
    vec2 Middle(std::string_view name) { return Shown(name).GetScreenRect().Centre(); }
    void Press(vec2 at) {
        Input::FeedPointer(at);
        Input::FeedMouseButton(PointerEvent::Button::Left, true);
        Frames();
        Input::FeedMouseButton(PointerEvent::Button::Left, false);
        Frames(2);
    }
    void Key(platform::Key key) {
        Input::FeedKey(key, true);
        Frames();
        Input::FeedKey(key, false);
        Frames();
    }
    SceneObject* canvas;
};

// Shows where the text is broken: each letter becomes an x, each new line begins with a /.
std::string Lines(const TextBlock& block) {
    std::string lines;
    float y = -1;
    for (const TextBlock::Glyph& glyph : block.Glyphs()) {
        if (y >= 0 && std::abs(glyph.position.y - y) > 3) lines += '/';
        y = glyph.position.y;
        lines += glyph.isSpace ? ' ' : 'x';
    }
    return lines;
}

}  // namespace

TEST_SUITE_BEGIN("interface");

TEST_CASE("a script learns how many buttons have one name, and a path means one of them") {
    const Screenful screen(R"(<Widget layout="Column">
        <Widget name="Wave"><Button name="Accept" text="Take"/></Widget>
        <Widget name="Count"><Button name="Accept" text="Take"/></Widget></Widget>)");
    CHECK(ThingFinder::CountButtons("Accept") == 2);
    CHECK(ThingFinder::CountButtons("Take") == 2);
    CHECK(ThingFinder::Find("Wave/Accept")->GetParent()->name == "Wave");
}

TEST_CASE("texts break, end in dots and know their tags") {
    TextBlock block;
    block.Set("aaa bbb ccc", {.size = 20});
    const float word = block.Fit(endless).x / 3;
    CHECK(Lines(block) == "xxx xxx xxx");
    block.Fit(word * 2.2f);
    CHECK(Lines(block) == "xxx xxx /xxx");
    block.Fit(word * .8f);  // narrower than a word: the word is broken, but keeps all its letters
    CHECK(std::ranges::count(Lines(block), 'x') == 9);

    block.Set("aaa bbb ccc", {.size = 20, .wraps = false});
    CHECK(block.Fit(word * 2).x <= word * 2);
    CHECK(block.IsShortened());

    block.Set("I <3 <b>you</b> <color=bad>and</color> <nothing> <icon=money>x", {.size = 20});
    CHECK(block.PlainText() == "I <3 you and <nothing> x");
    block.Set("<b>bold</b>", {.size = 20, .hasTags = false});
    CHECK(block.PlainText() == "<b>bold</b>");

    block.Set("👩‍🦰", {.size = 20});  // three code points that make one emoji
    CHECK(block.Glyphs().size() == 1);
    block.Set("a\xFFz", {.size = 20});  // not UTF-8: must not crash, and must keep the letters around it
    CHECK(block.Glyphs().size() >= 2);
}

TEST_CASE("a comma has the shape of its country, beside a Latin name, too") {
    Fonts::SetLanguage("tw");
    const Font& font = Fonts::For(U'，', 0, false);
    CHECK(font.Shape("，").at(0).id == font.Shape("中，").at(1).id);
    Fonts::SetLanguage("en");
}

TEST_CASE(
    "Japanese breaks evenly and between words; no line begins with a full stop or ends with a bracket") {
    TextBlock block;
    block.Set("日", {.size = 20});
    const float sign = block.Fit(endless).x;
    const std::pair<const char*, const char*> cases[] = {
        {"日本語日本語", "xxx/xxx"}, {"日本語日。本", "xxx/xxx"},    {"日本語日<b></b>。", "xxx/xx"},
        {"日本語「日本", "xxx/xxx"}, {"日本を日本語日", "xxx/xxxx"}, {"日本語 Port", "xxx /xxxx"},
    };
    for (const auto& [text, lines] : cases) {
        block.Set(text, {.size = 20});
        block.Fit(sign * 4.3f);
        CHECK_MESSAGE(Lines(block) == lines, text);
    }
    block.Set("日。 本", {.size = 20});  // sentences that the game has joined
    CHECK(block.Fit(endless).x == doctest::Approx(sign * 3).epsilon(.01));
    block.Set("普通 电脑", {.size = 20});  // a maker and its model
    CHECK(block.Fit(endless).x == doctest::Approx(sign * 4).epsilon(.01));
    block.Set("普通 电脑", {.size = 20, .hasTags = false});  // typed by a player
    CHECK(block.Fit(endless).x > sign * 4.1f);
    block.Set("日本", {.size = 20});
    block.Fit(sign * .5f);
    CHECK(Lines(block) == "x/x");
}

TEST_CASE("no line ends with a word of one letter in Polish") {
    TextBlock block;
    block.Set("aaaa", {.size = 20});
    const float word = block.Fit(endless).x;
    const auto linesOf = [&](std::string_view text) {
        block.Set("", {});
        block.Set(text, {.size = 20});
        block.Fit(word * 1.7f);
        return Lines(block);
    };
    CHECK(linesOf("aaaa a aaaa") == "xxxx x /xxxx");
    TextBlock::SetLanguage("pl");
    CHECK(linesOf("aaaa a aaaa") == "xxxx /x xxxx");
    CHECK(linesOf("aaaa (a aaaa") == "xxxx /xx xxxx");
    CHECK(linesOf("aaaa a, aaaa") == "xxxx xx /xxxx");
    TextBlock::SetLanguage("en");
}

TEST_CASE("widgets find their places") {
    struct {
        const char* inside;
        Rect a, b;
    } cases[] = {
        {R"(<Widget name="a" width="100" height="40" anchor="BottomRight" margin="16"/><Widget name="b" width="fill" height="50%"/>)",
         {1164, 664, 100, 40},
         {0, 0, 1280, 360}},
        {R"(<Widget name="a" width="fill" maxWidth="300" height="40" anchor="BottomRight"/><Widget name="b" width="fill" maxWidth="2000" height="40"/>)",
         {980, 680, 300, 40},
         {0, 0, 1280, 40}},
        {R"(<Widget layout="Row" width="300" height="100" gap="10"><Widget name="a" width="50" height="20"/><Widget name="b" width="fill" height="fill"/></Widget>)",
         {0, 40, 50, 20},
         {60, 0, 240, 100}},
        {R"(<Widget layout="Row" width="300" gap="10"><Widget name="a" width="fill" height="20"/><Widget name="b" width="fill 2" height="20" margin="0 20"/></Widget>)",
         {0, 0, 250 / 3.f, 20},
         {250 / 3.f + 30, 0, 500 / 3.f, 20}},
        {R"(<Widget layout="Column" padding="8" gap="4"><Widget name="a" height="10"/><Widget name="b" width="70" height="10"/></Widget>)",
         {8, 8, 70, 10},
         {8, 22, 70, 10}},
        {R"(<Widget layout="Row" width="300" spread="Between"><Widget name="a" width="50" height="20"/><Widget name="b" width="50" height="20"/></Widget>)",
         {0, 0, 50, 20},
         {250, 0, 50, 20}},
        {R"(<Widget layout="Grid" columns="2" gap="10" width="210"><Widget name="a" width="fill" height="20"/><Widget width="fill"/><Widget name="b" width="fill" height="30"/></Widget>)",
         {0, 0, 100, 20},
         {0, 30, 100, 30}},
        {R"(<Widget scale="0.5" width="100" height="100"><Widget name="a" width="20" height="20"/><Widget name="b" width="20" height="20" anchor="BottomRight" offset="10 0"/></Widget>)",
         {25, 25, 10, 10},
         {70, 65, 10, 10}},
    };
    for (const auto& [inside, a, b] : cases) {
        CAPTURE(inside);
        Screenful screen(inside);
        for (const auto& [name, wanted] : {std::pair("a", a), std::pair("b", b)}) {
            CAPTURE(name);
            const Rect is = screen.Box(name);
            CHECK(is.x == doctest::Approx(wanted.x));
            CHECK(is.y == doctest::Approx(wanted.y));
            CHECK(is.width == doctest::Approx(wanted.width));
            CHECK(is.height == doctest::Approx(wanted.height));
        }
    }
}

TEST_CASE(
    "where another language needs more room, texts get smaller and rows narrower, but numbers stay whole") {
    TextBlock block;
    const auto fits = [&](std::string_view text, float part) {
        block.Set(text, {.size = 20, .smallest = 15});
        block.Fit(block.Fit(endless).x * part);
        return Lines(block).find('/') == std::string::npos;
    };
    CHECK(fits("Bildschirmauflösung", .8f));  // not broken within the word
    CHECK(fits("一時停止中", .8f));
    CHECK_FALSE(fits("a text of many words", .8f));
    for (const int lines : {2, 5}) {  // in a large box, a Chinese text keeps its size
        block.Set("钟走错了，但很自信", {.size = 22, .maxLines = lines, .smallest = 15});
        block.Fit(164);
        CHECK((block.Glyphs().front().size == 22) == (lines == 5));
    }

    Screenful screen(R"(<Widget name="row" layout="Row" gap="10" width="300">
        <Label name="words" text="All clips are in, and nothing fits better"/>
        <Label name="number" text="1,234,567"/><Button name="next" text="Next"/></Widget><Label name="free" text="1,234,567"/>)");
    CHECK(screen.Box("next").Right() <= screen.Box("row").Right() + 1);
    CHECK(screen.Box("number").width == screen.Box("free").width);
    CHECK(screen.Box("words").height > screen.Box("number").height);
}

TEST_CASE("the first sentence of a question is its title, also where no blank ends a sentence") {
    Screenful screen(R"(<Popup name="popup" active="false"/>)");
    Popup& popup = screen.Get<Popup>("popup");
    const struct {
        std::string_view message, title, text;
    } cases[] = {
        {"Delete it? It won't come back.", "Delete it?", "It won't come back."},
        {"Saved.", "Saved", ""},
        {"Bis 5. Januar? Das hilft.", "Bis 5. Januar?", "Das hilft."},
        {"You paid $50. Thank you.", "You paid $50", "Thank you."},
        {"Throw away “Wow! I won”? It is lost.", "Throw away “Wow! I won”?", "It is lost."},
        {"„Feat. Tilly“ wegwerfen? Es ist weg.", "„Feat. Tilly“ wegwerfen?", "Es ist weg."},
        {"『やった！勝った』を捨てますか？消えます。", "『やった！勝った』を捨てますか？", "消えます。"},
        {"このデータを消しますか？元には戻せません。", "このデータを消しますか？", "元には戻せません。"},
        {"保存しました。", "保存しました", ""}};
    for (const auto& one : cases) {
        popup.Say(one.message);
        CHECK(popup.title.Get() == one.title);
        CHECK(popup.text.Get() == one.text);
    }
}

TEST_CASE("the layout follows what changes in the tree") {
    Screenful screen(
        R"(<Widget layout="Column"><Label name="a" text="one"/><Widget name="b" height="10"/><Widget name="c" height="10"/></Widget>)");
    const float before = screen.Box("b").y;
    screen.Get<Label>("a").text = "one\ntwo";
    CHECK(screen.Box("b").y == doctest::Approx(2 * before));
    screen.canvas->Need("a").SetActive(false);
    CHECK(screen.Box("b").y == 0);
    screen.canvas->Need("c").SetIndex(0);
    CHECK(screen.Box("b").y == 10);
    screen.canvas->Need("c").Destroy();
    screen.Frames();
    CHECK(screen.Box("b").y == 0);
}

TEST_CASE("an unknown widget leaves a trace, and the others stand") {
    Screenful screen(R"(<Widget layout="Column"><Buton name="a"/><Label name="b" text="b"/></Widget>)");
    CHECK(ErrorCount() > 0);
    ForgetErrors();
    CHECK(Interface::Find("<Buton>?"));
    CHECK(screen.Box("b").y > 0);
}

TEST_CASE("a press reaches what the player sees") {
    Screenful screen(
        R"(<Button name="below" text="Below" width="200"/><Button name="off" text="Off" margin="100 0" interactable="false"/>
        <Popup name="popup" active="false" title="Sure?"><Button name="no" text="No"/><Button name="yes" text="Yes"/></Popup>)");
    int clicks = 0;
    const Subscription below = screen.Get<Button>("below").clicked.Subscribe([&] { ++clicks; });
    const Subscription off = screen.Get<Button>("off").clicked.Subscribe([&] { clicks += 100; });
    screen.Press(screen.Middle("below"));
    CHECK(clicks == 1);
    screen.Press(screen.Middle("off"));
    CHECK(clicks == 1);

    screen.canvas->Need("popup").SetActive(true);
    screen.Press(screen.Middle("below"));  // the popup covers the whole screen, so the click doesn't arrive
    CHECK(clicks == 1);
    screen.Frames(30);
    CHECK(Focus::Get() == &screen.Get<Button>("no"));
    screen.Key(Key::Right);  // the first key only shows the ring around the focus
    screen.Key(Key::Right);
    CHECK(Focus::Get() == &screen.Get<Button>("yes"));
    screen.Key(Key::Up);  // the focus stays in the popup
    CHECK(Focus::Get() == &screen.Get<Button>("yes"));
    screen.canvas->Need("popup").SetActive(false);
    screen.Frames(30);
    CHECK(Focus::Get() == &screen.Get<Button>("below"));
}

TEST_CASE("a tooltip comes to a resting pointer, and a press ends it: a menu may open there") {
    Screenful screen(R"(<Button name="more" text="More" tooltip="What it does" anchor="Centre"/>)");
    const auto isTold = [] {
        const Tip* const tip = World::Get().FindComponent<Tip>();
        return tip && tip->IsActive();
    };
    Input::FeedPointer(screen.Middle("more"));
    screen.Frames(40);
    CHECK(isTold());
    screen.Get<Button>("more").tooltip = "Two days left";
    screen.Frames(1);
    CHECK(World::Get().FindComponent<Tip>()->text.Get() == "Two days left");
    screen.Press(screen.Middle("more"));
    screen.Frames(40);
    CHECK_FALSE(isTold());

    // A press on a button that can't be used, or that does nothing, shows its tooltip at once.
    Button& more = screen.Get<Button>("more");
    for (const bool isDisabled : {true, false}) {
        CAPTURE(isDisabled);
        more.interactable = !isDisabled;
        more.onlyExplains = !isDisabled;
        screen.Press(screen.Middle("more"));
        screen.Frames(1);
        CHECK(isTold());
        screen.Frames(40);
        CHECK(isTold());
    }
}

TEST_CASE("what opens under a resting pointer tells nothing until the pointer moves") {
    Screenful screen(R"(<Button name="more" tooltip="What it does" anchor="Centre" active="false"/>)");
    const vec2 middle = vec2(Screen::Size()) / 2.f;
    const auto isTold = [] {
        const Tip* const tip = World::Get().FindComponent<Tip>();
        return tip && tip->IsActive();
    };
    Input::FeedPointer(middle);
    screen.Frames(20);
    screen.canvas->Need("more").SetActive(true);
    screen.Frames(60);
    CHECK_FALSE(isTold());

    SUBCASE("or until a press asks why the button can't be used") {
        screen.Get<Button>("more").interactable = false;
        screen.Press(middle);
        screen.Frames(40);
        CHECK(isTold());
        return;
    }
    Input::FeedPointer(middle + vec2(2, 0));
    screen.Frames(40);
    CHECK(isTold());
}

TEST_CASE("what a click opens under the pointer tells nothing until the hand moves on") {
    Screenful screen(R"(<Button name="open" width="300" anchor="Centre"/>
                        <Button name="page" width="300" tooltip="What it does" anchor="Centre" active="false"/>)");
    const vec2 middle = vec2(Screen::Size()) / 2.f;
    const auto isTold = [] {
        const Tip* const tip = World::Get().FindComponent<Tip>();
        return tip && tip->IsActive();
    };
    const Subscription opens = screen.canvas->Need("open").NeedComponent<Button>().clicked.Subscribe(
        [&] { screen.canvas->Need("page").SetActive(true); });
    Input::FeedPointer(middle);
    screen.Frames(1);
    Input::FeedMouseButton(Input::MouseButton::Left, true);
    screen.Frames(1);
    Input::FeedMouseButton(Input::MouseButton::Left, false);
    screen.Frames(1);
    Input::FeedPointer(middle + vec2(1, 0));  // the hand on the mouse trembles a little
    screen.Frames(60);
    REQUIRE(screen.canvas->Need("page").IsActive());
    CHECK_FALSE(isTold());
    Input::FeedPointer(middle + vec2(9, 0));
    screen.Frames(40);
    CHECK(isTold());
}

TEST_CASE("a sign in a row has a tooltip of its own, and a click on it means the row") {
    Screenful screen(
        R"(<ListRow name="row" anchor="Centre" width="300"><Image name="sign" width="24" height="24" tooltip="A network"/></ListRow>)");
    int clicks = 0;
    const Subscription click = screen.Get<ListRow>("row").clicked.Subscribe([&] { ++clicks; });
    Input::FeedPointer(screen.Middle("sign"));
    screen.Frames(40);
    const Tip* const tip = World::Get().FindComponent<Tip>();
    REQUIRE((tip && tip->IsActive()));
    CHECK(tip->text.Get() == "A network");
    screen.Press(screen.Middle("sign"));
    CHECK(clicks == 1);
}

TEST_CASE("a tooltip covers nothing that stands on the same panel") {
    Screenful screen(
        R"(<Panel name="Bar" surface="Hud" anchor="Bottom" width="300" height="50"><Button name="OnBar" tooltip="Me" width="40" height="40"/>
        <Panel name="Phone" floating="true" anchor="Bottom" margin="0 0 60 0" width="140" height="150"><Button name="OnPhone" tooltip="Agenda" width="40" height="40" anchor="Centre"><TipAside/></Button></Panel></Panel>)");
    for (const auto& [button, panel] : {std::pair("OnBar", "Bar"), std::pair("OnPhone", "Phone")}) {
        CAPTURE(button);
        Input::FeedPointer(screen.Middle(button));
        screen.Frames(60);
        const Tip* const tip = World::Get().FindComponent<Tip>();
        REQUIRE((tip && tip->IsActive()));
        const Rect told = tip->GetRect(), box = screen.Box(panel);
        CHECK((told.Bottom() <= box.y || told.Right() <= box.x));
        CHECK(told.Bottom() > box.y - 50);
    }
}

TEST_CASE("what follows a thing goes beside it rather than behind a panel, and stays on the screen") {
    Screenful screen(
        R"(<Object name="Eye"><Camera/></Object><Object name="Head"/><Panel name="Above" width="fill" height="300"/>
        <Widget name="Sign" width="40" height="40"><Follower target="Head" above="1"/></Widget>)");
    screen.canvas->Need("Head").SetPosition({0, 0, 6});
    screen.Frames(2);
    const Rect above = screen.Box("Sign");
    REQUIRE(above.Bottom() < 300);
    screen.canvas->FindComponent<Follower>()->isTaken = [&](const Rect& box) {
        return box.Overlaps(screen.Box("Above"));
    };
    screen.Frames(60);
    const Rect beside = screen.Box("Sign");
    const vec2 head = Interface::GetSize() / 2.f;
    CHECK(beside.y >= 300);
    CHECK(glm::distance(beside.Centre(), head) ==
          doctest::Approx(glm::distance(above.Centre(), head)).epsilon(.01));

    // Half the width of the view at the distance of the head, in metres.
    const float halfWide = 6 * std::tan(glm::radians(15.f)) * head.x / head.y;
    screen.canvas->Need("Head").SetPosition({-.97f * halfWide, 0, 6});
    screen.Frames(60);
    const Rect atEdge = screen.Box("Sign");
    CHECK(atEdge.x >= 0);
    CHECK(atEdge.Right() <= Interface::GetSize().x);
    CHECK(atEdge.y >= 300);
}

TEST_CASE("a name that had to be cut is told whole to a resting pointer") {
    Screenful screen(
        R"(<Button name="card" width="120" height="40"><Label name="name" width="90" lines="1"/></Button>)");
    const auto told = [&](std::string_view name) {
        screen.Get<Label>("name").text = std::string(name);
        Input::FeedPointer({-1, -1});
        screen.Frames(2);
        Input::FeedPointer(screen.Middle("name"));
        screen.Frames(40);
        const Tip* const tip = World::Get().FindComponent<Tip>();
        return tip && tip->IsActive() ? tip->text.Get() : "";
    };
    CHECK(told("Sunday Rice under a Blanket of Leek") == "Sunday Rice under a Blanket of Leek");
    CHECK(told("Rice").empty());
}

TEST_CASE("a name that had to be cut is told whole to who comes with keys, though its screen only fades in") {
    Screenful screen(
        R"(<Button name="card" alpha="0" width="120" height="40"><Label name="name" width="90" lines="1" text="Sunday Rice under a Blanket of Leek"/></Button>)");
    Focus::Set(&screen.Get<Button>("card"));
    Focus::ShowRing(true);
    screen.Frames(2);
    screen.Get<Button>("card").alpha = 1;
    screen.Frames(10);
    const Tip* const tip = World::Get().FindComponent<Tip>();
    CHECK((tip && tip->IsActive()));
    Focus::ShowRing(false);
}

TEST_CASE("the focus goes to what lies straight ahead, though something aside is nearer") {
    Screenful screen(
        R"(<Button name="ahead" text="Ahead" width="80" margin="100 0 0 20"/>
        <Button name="aside" text="Aside" width="80" margin="180 0 0 300"/>
        <Button name="here" text="Here" width="80" margin="100 0 0 420"/>)");
    Focus::Set(&screen.Get<Button>("here"));
    Focus::ShowRing(true);
    screen.Key(Key::Left);
    CHECK(Focus::Get() == &screen.Get<Button>("ahead"));
    screen.Key(Key::Down);  // nothing is straight below, so the focus goes down to the side
    CHECK(Focus::Get() == &screen.Get<Button>("aside"));
}

TEST_CASE("a field takes what is typed") {
    Screenful screen(
        R"(<Field name="name" text="Mía" most="6"/><Field name="digits" margin="100 0" allowed="0123456789"/>
        <Field name="address" margin="200 0" text="Gizmo Goose" clickSelectsAll="true" needsReturn="true"/>)");
    Field& field = screen.Get<Field>("name");
    std::string entered;
    const Subscription subscription =
        field.entered.Subscribe([&](const std::string& text) { entered = text; });
    screen.Press(screen.Middle("name"));
    screen.Key(Key::End);
    Input::FeedText(" ñandú");  // longer than the field allows
    screen.Frames();
    CHECK(field.text.Get() == "Mía ña");
    screen.Key(Key::Backspace);
    screen.Key(Key::Backspace);  // deletes both bytes of the ñ
    CHECK(field.text.Get() == "Mía ");
    screen.Key(Key::Home);
    screen.Key(Key::Right);
    screen.Key(Key::Delete);
    CHECK(field.text.Get() == "Ma ");
    screen.Key(Key::Return);
    CHECK(entered == "Ma ");
    CHECK(!Input::IsTyping());

    screen.Press(screen.Middle("digits"));
    Input::FeedText("1a2");
    screen.Frames();
    CHECK(screen.Get<Field>("digits").text.Get() == "12");
    screen.Key(Key::Escape);  // brings back the text from before the typing
    CHECK(screen.Get<Field>("digits").text->empty());

    screen.Press(screen.Middle("address"));  // selects the whole address, as in a browser: typing replaces it
    screen.Frames(30);
    screen.Press(screen.Middle("address"));  // and so does a slow double click
    Input::FeedText("Sock Drawer");
    screen.Frames();
    CHECK(screen.Get<Field>("address").text.Get() == "Sock Drawer");

    Input::FeedPadButton(PadButton::B, true);  // B on a gamepad does what Escape does
    screen.Frames();
    Input::FeedPadButton(PadButton::B, false);
    CHECK_FALSE(Input::IsTyping());
    CHECK(screen.Get<Field>("address").text.Get() == "Gizmo Goose");
    screen.Press(screen.Middle("address"));
    Input::FeedText("Sock Drawer");
    Input::FeedPadAxis(PadAxis::LeftY, 1);  // the stick does what Return does
    screen.Frames();
    Input::FeedPadAxis(PadAxis::LeftY, 0);
    CHECK_FALSE(Input::IsTyping());
    CHECK(screen.Get<Field>("address").text.Get() == "Sock Drawer");

    // Who clicks elsewhere in the text soon after the first click wants to write there, not to replace all.
    const Rect address = screen.Shown("address").GetScreenRect();
    screen.Press(address.Centre());
    screen.Press({address.x + 2, address.Centre().y});
    Input::FeedText("My ");
    screen.Key(Key::Return);
    CHECK(screen.Get<Field>("address").text.Get() == "My Sock Drawer");

    screen.Press(screen.Middle("address"));
    Input::FeedText("Green");
    screen.Frames();
    // A click elsewhere drops the new text, because `needsReturn` is set.
    screen.Press(screen.Middle("name"));
    CHECK(screen.Get<Field>("address").text.Get() == "My Sock Drawer");
}

TEST_CASE("a click elsewhere ends the typing, and keeps the whole text") {
    Screenful screen(
        R"(<Field name="name" text="Lan " clickSelectsAll="true"/><Button name="start" text="Start" margin="100 0"/>)");
    const Field& field = screen.Get<Field>("name");
    screen.Press(screen.Middle("name"));
    screen.Press(screen.Middle("start"));
    CHECK(field.text.Get() == "Lan ");  // all of it was selected

    screen.Press(screen.Middle("name"));
    screen.Key(Key::End);
    Input::FeedComposition("Anh");  // what an input method hasn't finished
    screen.Frames();
    screen.Press(screen.Middle("start"));
    CHECK(field.text.Get() == "Lan Anh");
}

TEST_CASE("a text that is corrected while the player types keeps the caret at its place") {
    Screenful screen(R"(<Field name="name" text="Иван"/>)");
    Field& field = screen.Get<Field>("name");
    screen.Press(screen.Middle("name"));
    screen.Key(Key::Home);
    screen.Key(Key::Right);
    Input::FeedText("€");
    screen.Frames();
    field.Correct("Иван");
    Input::FeedText("л");
    screen.Frames();
    CHECK(field.text.Get() == "Илван");
}

TEST_CASE(
    "the first Return only shows what it would press; in a question it ends the typing, and then answers") {
    Screenful screen(
        R"(<Popup layout="Column"><Field name="name"/><Button name="yes" kind="Go" text="Yes"/></Popup>)");
    int answers = 0;
    const Subscription subscription = screen.Get<Button>("yes").clicked.Subscribe([&] { ++answers; });
    Focus::ShowRing(false);
    screen.Key(Key::Return);
    CHECK(answers == 0);
    screen.Key(Key::Return);
    CHECK(answers == 1);
    screen.Press(screen.Middle("name"));
    screen.Key(Key::Return);
    CHECK_FALSE(Input::IsTyping());
    CHECK(answers == 1);
    screen.Key(Key::Return);
    CHECK(answers == 2);
}

TEST_CASE("a mouse that only trembles doesn't hide the ring, and one that moves does") {
    Screenful screen(R"(<Button name="yes" text="Yes"/>)");
    int answers = 0;
    const Subscription subscription = screen.Get<Button>("yes").clicked.Subscribe([&] { ++answers; });
    const vec2 rests(300, 300);
    Input::FeedPointer(rests);
    screen.Frames();
    Focus::Set(&screen.Get<Button>("yes"));
    Focus::ShowRing(true);
    Input::FeedPointer(rests + vec2(1, -1));
    screen.Key(Key::Return);
    CHECK(answers == 1);
    Input::FeedPointer(rests + vec2(9, 0));
    screen.Frames();
    CHECK_FALSE(Focus::IsRingShown());

    Focus::SetAutomatic(false);  // as in the house, where the arrows belong to the game
    Focus::ShowRing(true);
    Input::FeedPointer(rests);
    screen.Frames();
    CHECK_FALSE(Focus::IsRingShown());
    Focus::SetAutomatic(true);
}

TEST_CASE("a drop-down opens, chooses and closes") {
    Screenful screen(
        R"(<DropDown name="console" options="All, Mine, Wobbo 2"/><Button name="other" text="Other" margin="0 0 0 600"/>
        <Field name="name" margin="100 0 0 600"/>)");
    DropDown& list = screen.Get<DropDown>("console");
    int picked = -1;
    const Subscription subscription = list.picked.Subscribe([&](int index) { picked = index; });
    screen.Press(screen.Middle("console"));
    REQUIRE(list.IsOpen());
    screen.Frames(20);
    screen.Press(screen.Middle("Wobbo 2"));
    CHECK(picked == 2);
    CHECK(!list.IsOpen());
    CHECK(list.ShownText() == "Wobbo 2");
    screen.Press(screen.Middle("console"));
    screen.Press(screen.Middle("other"));  // a press elsewhere closes the list
    CHECK(!list.IsOpen());
    screen.Press(screen.Middle("console"));
    screen.Press(screen.Middle("name"));  // and it does there what it always does
    Input::FeedText("Mia");
    screen.Frames();
    CHECK(screen.Get<Field>("name").text.Get() == "Mia");
}

TEST_CASE("lists scroll to what has the focus") {
    Screenful screen(
        R"(<ScrollView name="view" width="100" height="100"><Button name="first" text="1"/><Widget height="500"/><Button name="last" text="2"/></ScrollView>)");
    ScrollView& view = screen.Get<ScrollView>("view");
    CHECK(!screen.Get<Widget>("last").IsVisible());
    Input::FeedPointer(screen.Middle("view"));
    Input::FeedScroll({0, -1});
    screen.Frames();
    CHECK(view.GetPlace() > 0);
    Focus::Set(&screen.Get<Button>("last"));
    screen.Frames(30);
    CHECK(screen.Get<Widget>("last").IsVisible());
}

TEST_CASE("a press on what a list shows only in part moves nothing away from under the pointer") {
    Screenful screen(
        R"(<ScrollView name="view" width="200" height="100"><Widget width="fill" height="80"><Button name="buy" text="$5" anchor="Bottom"/></Widget><Widget height="300"/></ScrollView>)");
    ScrollView& view = screen.Get<ScrollView>("view");
    view.ScrollTo(40);
    screen.Frames();
    int bought = 0;
    const Subscription subscription = screen.Get<Button>("buy").clicked.Subscribe([&] { ++bought; });
    Input::FeedPointer(screen.Middle("buy"));
    Input::FeedMouseButton(PointerEvent::Button::Left, true);
    screen.Frames(20);
    CHECK(view.GetPlace() == 40);
    Input::FeedMouseButton(PointerEvent::Button::Left, false);
    screen.Frames();
    CHECK(bought == 1);
    screen.Key(Key::Down);  // keys scroll the focused button into view
    screen.Frames(20);
    CHECK(view.GetPlace() < 40);
}

TEST_CASE("keys lead through all of a long list before they leave it") {
    std::string cards;
    for (int i = 1; i <= 5; ++i)
        cards += Join(R"(<Widget width="fill" height="240"><Button name="buy )", i,
                      R"(" text="Buy" anchor="Bottom"/></Widget>)");
    Screenful screen(
        Join(R"(<ScrollView name="goods" width="200" height="260">)", cards,
             R"(</ScrollView><Button name="below" text="Done" width="200" margin="270 0 0 0"/>)"));
    const auto focused = [] { return Focus::Get() ? Focus::Get()->GetObject().name : ""; };
    Focus::Set(&screen.Get<Button>("buy 1"));
    Focus::ShowRing(true);
    for (const char* next : {"buy 2", "buy 3", "buy 4"}) {  // the keys come faster than the list scrolls
        screen.Key(Key::Down);
        CHECK(focused() == next);
    }
    screen.Frames(30);
    screen.Get<ScrollView>("goods").ScrollTo(0);
    screen.Key(Key::Down);  // goes on from "buy 4", although the list shows its beginning now
    CHECK(focused() == "buy 5");
    screen.Frames(30);
    CHECK(screen.Get<Widget>("buy 5").IsVisible());
    screen.Key(Key::Down);
    CHECK(focused() == "below");
}

TEST_CASE("keys go on from the place of a price that is gone because the thing was bought") {
    std::string goods;
    for (const char* name : {"first", "second", "third"})
        goods += Join(R"(<Widget width="90" height="90"><Button name=")", name, R"(" text="$5"/></Widget>)");
    Screenful screen(
        Join(R"(<Button name="back" text="Back"/><ScrollView width="300" height="90" margin="100 0 0 0">)",
             R"(<Widget layout="Row">)", goods,
             R"(</Widget><Button name="scrolled away" text="$5"/></ScrollView>)"));
    Focus::Set(&screen.Get<Button>("second"));
    Focus::ShowRing(true);
    for (const auto& [key, next] : {std::pair{Key::Right, "third"}, std::pair{Key::Down, "scrolled away"}}) {
        Focus::Get()->GetObject().SetActive(false);
        screen.Frames(2);
        screen.Key(key);
        REQUIRE(Focus::Get());
        CHECK(Focus::Get()->GetObject().name == next);
    }
}

TEST_CASE("keys find the rows that are left when the focused one was the last and is gone") {
    Screenful screen(
        R"(<VirtualList name="list" row="../docs/examples/row" width="300" height="300" rowHeight="50"/>)");
    VirtualList& list = screen.Get<VirtualList>("list");
    const auto fill = [](int index, SceneObject& row) {
        row.NeedComponent<ListRow>().title = Join("Row ", index);
    };
    list.Show(3, fill);
    screen.Frames(2);
    Focus::Set(list.GetRow(2)->GetComponent<ListRow>());
    Focus::ShowRing(true);
    list.Show(2, fill);
    screen.Frames(2);
    screen.Key(Key::Down);
    REQUIRE(Focus::Get());
    CHECK(Focus::Get()->ShownText() == "Row 0");
}

TEST_CASE("keys move a list on where there is only something to read") {
    Screenful screen(
        R"(<VirtualList name="list" row="../docs/examples/row" width="300" height="300" rowHeight="50" gap="10"/><Button name="below" text="Done" width="300" margin="310 0 0 0"/>)");
    VirtualList& list = screen.Get<VirtualList>("list");
    list.Show(60, [](int index, SceneObject& row) {
        row.NeedComponent<ListRow>().canFocus = index % 30 == 0;
        row.NeedComponent<ListRow>().title = Join("Row ", index);
    });
    screen.Frames(2);
    const auto focused = [] { return Focus::Get() ? Focus::Get()->ShownText() : ""; };
    Focus::Set(list.GetRow(0)->GetComponent<ListRow>());
    Focus::ShowRing(true);
    for (const char* next : {"Row 30", "Done"}) {
        for (int i = 0; i < 40 && focused() != next; ++i) {
            screen.Key(Key::Down);
            screen.Frames(10);
        }
        CHECK(focused() == next);
    }
    CHECK(list.GetPlace() == doctest::Approx(list.GetEnd()));
}

TEST_CASE("the first key begins on a screen behind the arrow that leaves it") {
    Screenful screen(
        R"(<Button name="back" icon="back"/><Button name="page" text="Page" margin="60 0 0 0"/>)");
    screen.Key(Key::Down);
    CHECK(Focus::Get() == &screen.Get<Button>("page"));
}

TEST_CASE("keys read a text to its end and back where nothing else lies ahead") {
    Screenful screen(
        R"(<Button name="back" text="Back"/><ScrollView name="text" width="300" height="200" margin="60 0 0 0"><Widget height="900"/></ScrollView>
        <Button name="done" text="Done" margin="300 0 0 0"/>)");
    const ScrollView& text = screen.Get<ScrollView>("text");
    Focus::Set(&screen.Get<Button>("back"));
    Focus::ShowRing(true);
    const auto push = [&](Key key) {
        for (int i = 0; i < 20; ++i) screen.Key(key), screen.Frames(10);
    };
    push(Key::Down);
    CHECK(Focus::Get() == &screen.Get<Button>("done"));
    CHECK(text.GetPlace() == doctest::Approx(text.GetEnd()));
    push(Key::Up);
    CHECK(Focus::Get() == &screen.Get<Button>("back"));
    CHECK(text.GetPlace() == 0);
}

TEST_CASE("a script presses a button of a list only where it isn't cut off") {
    Screenful screen(
        R"(<Panel takesPointer="true" width="300" height="300"><ScrollView name="view" width="100" height="100"><Widget height="90"/><Button name="half" width="100" height="60"/><Button name="gone" text="2"/></ScrollView></Panel>)");
    std::string problem;
    const std::optional<vec2> spot = ThingFinder::FindSpot("half", problem);
    REQUIRE(spot);
    CHECK(screen.Box("view").Contains(*spot));
    CHECK(!ThingFinder::FindSpot("gone", problem));
}

TEST_CASE("long lists hold only the rows that show") {
    Screenful screen(
        R"(<VirtualList name="list" row="../docs/examples/row" width="300" height="300" rowHeight="50" gap="10"/>)");
    VirtualList& list = screen.Get<VirtualList>("list");
    list.Show(10000,
              [](int index, SceneObject& row) { row.NeedComponent<ListRow>().title = Join("Row ", index); });
    screen.Frames(2);
    REQUIRE(Interface::Find("Row 2"));
    CHECK(screen.Box("Row 2").y == doctest::Approx(120));
    list.ScrollToRow(5000);
    screen.Frames(2);
    CHECK(Interface::Find("Row 5000"));
    CHECK(!Interface::Find("Row 2"));
    CHECK(list.GetObject().GetChildren().size() < 12);
    for (const float place : {400.f, 0.f, 400.f}) {  // scrolling back and forth must not lose a row
        list.ScrollTo(place);
        screen.Frames(2);
    }
    for (int i = 7; i < 12; ++i) CHECK(Interface::Find(Join("Row ", i)));
    list.Show(3,
              [](int index, SceneObject& row) { row.NeedComponent<ListRow>().title = Join("New ", index); });
    screen.Frames(2);
    CHECK(Interface::Find("New 2"));
    CHECK(!Interface::Find("Row 5000"));
}

TEST_CASE("a list that is thrown runs on equally far at any frame rate and with any mouse") {
    constexpr float pixelsPerSecond = 1200, seconds = .25f;
    struct Hand {
        int frames, reports;  // a second
        float rests;          // seconds before it lets go
    };
    const auto runsOn = [](const Hand& hand) {
        Screenful screen(
            R"(<ScrollView name="view" width="300" height="600"><Widget height="9000"/></ScrollView>)");
        const ScrollView& view = screen.Get<ScrollView>("view");
        const auto wait = [&](float time) {
            for (int i = 0; i < int(std::lround(time * float(hand.frames))); ++i)
                RunScreenFrames(1, 1 / float(hand.frames));
        };
        const float scale = Screen::Scale();
        vec2 at = vec2(100, 500) * scale;
        Input::FeedPointer(at);
        Input::FeedMouseButton(PointerEvent::Button::Left, true);
        wait(1 / float(hand.frames));
        const int rate = std::max(hand.frames, hand.reports);
        for (int tick = 1; tick <= int(seconds * float(rate)); ++tick) {
            if (tick % (rate / hand.reports) == 0) {
                at.y -= pixelsPerSecond / float(hand.reports) * scale;
                Input::FeedPointer(at);
            }
            if (tick % (rate / hand.frames) == 0) wait(1 / float(hand.frames));
        }
        wait(hand.rests);
        Input::FeedMouseButton(PointerEvent::Button::Left, false);
        const float from = view.GetPlace();
        wait(2);
        return view.GetPlace() - from;
    };
    const float usual = runsOn({60, 60, 0});
    CHECK(usual > 100);
    for (const Hand& hand : {Hand{360, 120, 0}, Hand{60, 960, 0}, Hand{30, 120, 0}, Hand{360, 360, 0}}) {
        CAPTURE(hand.frames);
        CAPTURE(hand.reports);
        CHECK(runsOn(hand) == doctest::Approx(usual).epsilon(.25));
    }
    CHECK(runsOn({60, 60, .12f}) == 0);
    CHECK(runsOn({360, 120, .12f}) == 0);
}

TEST_CASE("a list is thrown by a flick that begins and ends within one slow frame") {
    Screenful screen(
        R"(<ScrollView name="view" width="300" height="600"><Widget height="9000"/></ScrollView>)");
    const ScrollView& view = screen.Get<ScrollView>("view");
    Input::FeedPointer(vec2(100, 500) * Screen::Scale());
    Input::FeedMouseButton(PointerEvent::Button::Left, true);
    Input::FeedPointer(vec2(100, 440) * Screen::Scale());
    Input::FeedMouseButton(PointerEvent::Button::Left, false);
    RunScreenFrames(1, .05f);
    const float from = view.GetPlace();
    RunScreenFrames(20, .05f);
    CHECK(view.GetPlace() > from + 60);
}

TEST_CASE("what is dragged lands where it is dropped, or goes home") {
    Screenful screen(R"(<Widget name="clip" width="50" height="50" takesPointer="true"><Draggable/></Widget>
        <Widget name="area" width="100" height="100" margin="0 0 0 300" takesPointer="true"><DropArea/></Widget>)");
    SceneObject& area = screen.canvas->Need("area");
    int dropped = 0;
    const Subscription subscription =
        area.NeedComponent<DropArea>().dropped.Subscribe([&](Draggable&) { ++dropped; });
    const auto drag = [&](vec2 to) {
        Input::FeedPointer(screen.Middle("clip"));
        Input::FeedMouseButton(PointerEvent::Button::Left, true);
        screen.Frames();
        Input::FeedPointer(to);
        screen.Frames(2);
        Input::FeedMouseButton(PointerEvent::Button::Left, false);
        screen.Frames(30);
    };
    drag({200, 400});
    CHECK(dropped == 0);
    CHECK(screen.Box("clip").x == 0);
    drag(screen.Middle("area"));
    CHECK(dropped == 1);

    // A picture that its owner hides at the drop, as the last portion of food, is at home when it comes back.
    SceneObject& clip = screen.canvas->Need("clip");
    const Subscription hides =
        area.NeedComponent<DropArea>().dropped.Subscribe([&](Draggable&) { clip.SetActive(false); });
    drag(screen.Middle("area"));
    clip.SetActive(true);
    screen.Frames(2);
    CHECK(screen.Box("clip").x == 0);
    drag(screen.Middle("area"));
    CHECK(dropped == 3);
}

TEST_CASE("only what changed is drawn again, and the picture is the same as a fresh one") {
    // Skip this on a machine without OpenGL.
    if (!Screen::IsOpen() && !Screen::Open({.size = {640, 360}, .hidden = true})) return;
    {
        Screenful screen(
            R"(<Panel name="card" surface="Panel" layout="Column" padding="16" gap="8" width="500" margin="40">
            <Label name="title" text="Goal Goats" style="Heading"/><ProgressBar name="bar" value="0.5"/>
            <Widget name="row" layout="Row" gap="8"><Button name="one" kind="Go" text="One"/><Tag name="tag" text="88" kind="Good"/><Stars count="3"/></Widget>
            </Panel><Icon name="goat" icon="🐐" size="60" anchor="BottomRight" margin="30"/>)");
        const ivec2 size = Screen::Size();
        Layer layer;
        const auto draw = [&](Layer& to) {
            Canvas& canvas = screen.canvas->NeedComponent<Canvas>();
            canvas.RefreshShapes();
            to.Update({&canvas.GetShapes()}, size);
            return to.GetTexture()->Read().Pixels();
        };
        draw(layer);
        const std::function<void()> changes[] = {
            [&] { screen.Get<ProgressBar>("bar").value = .8f; },
            [&] { screen.Get<Label>("title").text = "Moon"; },
            [&] { screen.canvas->Need("tag").SetActive(false); },
            [&] { screen.Get<Widget>("goat").turn = 30; },
            [&] { screen.canvas->Need("one").SetIndex(2); },
            [&] { screen.Get<Widget>("card").alpha = .5f; },
            [&] { screen.canvas->Need("tag").SetActive(true); },
            [&] { screen.Get<Widget>("goat").offset = vec2(-500, -300); },
            [&] { screen.canvas->Need("goat").SetIndex(0); },
        };
        int number = 0;
        for (const auto& change : changes) {
            CAPTURE(number++);
            change();
            const std::vector<std::uint8_t> partly = draw(layer);
            CHECK(layer.GetPixelsPainted() < size.x * size.y);
            Layer fresh;
            CHECK(partly == draw(fresh));
        }
    }
    Interface::Close();
    Screen::Close();
}

TEST_SUITE_END();
