#include "ui/video/setup/DropDownImproved.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Option.h"
#include "platform/ui/widgets/Tag.h"
#include "ui/video/scores/SkillChip.h"

using namespace platform;

COMPONENT_FROM(DropDownImproved, DropDown, worth, question)

namespace {

Widget& AddBadges(SceneObject& parent, const DropDownImproved::Extra& extra) {
    SceneObject& row = parent.AddChild("Badges");
    Widget& badges = row.AddComponent<Widget>();
    badges.layout = Layout::Row;
    badges.gap = 4;
    badges.anchor = Anchor::Right;
    if (extra.numenergy) {
        Tag& render = row.AddChild("Render").AddComponent<Tag>();
        render.icon = "render";
        render.kind = TagKind::Info;
        render.text = ToText(*extra.numenergy);
    }
    std::int64_t skill = 0;
    for (const auto& points : {extra.numscript, extra.numacting, extra.numfx, extra.numaudio}) {
        ++skill;
        if (!points) continue;
        SkillChip& chip = row.AddChild("Points").AddComponent<SkillChip>();
        chip.size = 15;
        chip.isLoss = *points < 0;
        chip.Show(skill, Join(*points > 0 ? "+" : "", *points));
    }
    return badges;
}

}  // namespace

void DropDownImproved::Awake() {
    Listen(picked, [this](int index) { Choose(index); });
}

void DropDownImproved::ClearAndAddOptions(const std::vector<std::string>& texts, std::vector<Extra> extras) {
    std::vector<Entry> entries;
    for (const std::string& text : texts) entries.push_back({text, "", 0, true, false});
    SetOptions(std::move(entries));
    dataExtra = std::move(extras);
    Choose(0);
}

void DropDownImproved::Choose(int index) {
    chosen = index >= 0 && index < int(dataExtra.size()) ? index : 0;
    if (question) question->SetActive(chosen == 0);
    for (const auto& old : worth->GetChildren()) old->SetActive(false), old->Destroy();
    if (!dataExtra.empty()) AddBadges(*worth, dataExtra[std::size_t(chosen.Get())]);
}

void DropDownImproved::Update() {
    DropDown::Update();
    if (std::exchange(isDecorated_, IsOpen()) || !IsOpen()) return;
    const std::vector<Option*> lines = GetObject().FindComponents<Option>(false);
    for (std::size_t i = 0; i < std::min(lines.size(), dataExtra.size()); ++i)
        AddBadges(lines[i]->GetObject(), dataExtra[i]).margin = Sides(0, int(i) == chosen ? 38 : 6, 0, 0);
}

void DropDownImproved::PaintAbove(Painter& painter, const Rect& box) {
    if (Asks() && !IsOpen()) painter.Ring(box, FocusRadius(), 3, Style::warnFill);
}
