/*
 * Puts the notes of one level on a track and slides that track with the song. Start reads the
 * chart once and places each matching note at minus its time; Update moves content the other way
 * by the seconds played, so a note reaches zero when its time comes.
 */
#include "tools/beats/InstantiateNotas.h"

#include "platform/core/Text.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundSource.h"
#include "tools/beats/LevelColours.h"

using namespace platform;

COMPONENT(InstantiateNotas, chart, prefab, content, aus, distancePerSec, levelSelected)

void InstantiateNotas::Start() {
    const std::string text = Resources::Text(chart, {".txt"});
    for (const std::string_view piece : Split(Trim(text), '|')) {
        if (piece.empty()) continue;
        const std::vector<std::string_view> fields = Split(piece, ',');
        const auto time = ToNumber(fields[0]);
        const auto level = fields.size() > 1 ? ToWhole(fields[1]) : std::nullopt;
        // Checked before the level is filtered, so a bad piece of another level stops the loading
        // too.
        if (!time || !level)
            throw std::runtime_error(Join(chart, ".txt: \"", piece, "\" should be a time and a level"));
        if (*level != levelSelected) continue;
        SceneObject& note = World::Get().Instantiate(prefab, content.Get());
        // With distancePerSec 2, a note at 3 s stands at -6, and content stands at +6 when the
        // song is there.
        note.SetLocalPosition({-float(*time) * distancePerSec, 0, 0});
        note.NeedComponent<SpriteRenderer>().colour = ColourOfLevel(levelSelected);
    }
}

void InstantiateNotas::Update() {
    content->SetLocalPosition({distancePerSec * aus->GetSeconds(), -2, 0});
}
