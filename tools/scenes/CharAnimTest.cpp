#include "tools/scenes/CharAnimTest.h"

#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"

using namespace platform;

COMPONENT(CharAnimTest, table, anim, anim_player2, desplegable, play)

static std::vector<CharAnimTest::AnimationCycle> Read(const std::string& table) {
    std::vector<CharAnimTest::AnimationCycle> read;
    const std::string text = Resources::Text(table, {".tsv"});
    for (const std::string_view line : Split(text, '\n')) {
        if (line.empty() || line.starts_with('#')) continue;
        std::vector<std::string_view> fields = Split(line, '\t');
        fields.resize(4);
        read.push_back({std::string(fields[0]), std::string(fields[1]), std::string(fields[2]),
                        float(ToNumber(fields[3]).value_or(0)), fields[3] == "together"});
    }
    return read;
}

void CharAnimTest::Start() {
    animations = Read(table);
    std::vector<DropDown::Entry> entries;
    for (const AnimationCycle& cycle : animations) entries.push_back({cycle.name, {}});
    desplegable->SetOptions(std::move(entries));
    Listen(play->clicked, [this] { buttonPlay(); });
    Show(anim_player2, false);
    anim->Play("anim_stand_idle");
    for (const AnimationCycle& cycle : animations)
        for (const std::string& state : {cycle.in_anim, cycle.out_anim})
            if (!state.empty() && !anim->HasState(state)) LogError(table, ": nobody moves like ", state);
}

void CharAnimTest::buttonPlay() {
    const AnimationCycle& cycle = animations.at(std::size_t(desplegable->chosen.Get()));
    if (cycle.in_anim.empty()) return;  // the list's headings have no animation
    playing_ = &cycle;
    CancelCalls();
    Show(anim_player2, cycle.two_players);
    anim->Play(cycle.in_anim);
    if (cycle.two_players)
        anim_player2->Play(cycle.out_anim);
    else if (!cycle.out_anim.empty())
        CallLater(cycle.delay, [this] { playNextStep(); });
}
void CharAnimTest::playNextStep() {
    anim->Play(playing_->out_anim);
}
