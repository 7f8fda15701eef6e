#include "ui/fashion/catwalk/DifficultyTag.h"

#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"

void ShowDifficulty(platform::Tag& tag, ModaCatwalkDAO::EDifficulty difficulty) {
    using enum ModaCatwalkDAO::EDifficulty;
    using platform::TagKind;
    tag.text = LocaleManager::getLiteral(difficulty == EASY     ? "_dificultad_Baja"
                                         : difficulty == NORMAL ? "_dificultad_Media"
                                                                : "_dificultad_Alta");
    tag.kind = difficulty == EASY ? TagKind::Good : difficulty == NORMAL ? TagKind::Warn : TagKind::Bad;
}
