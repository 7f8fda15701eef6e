// The goals that the story line sets. `objetivos` of Engine.
#pragma once

enum class EObjetivo : int;

class ObjetivosNarrativa {
public:
    bool IsActive(EObjetivo objective) const;
};
