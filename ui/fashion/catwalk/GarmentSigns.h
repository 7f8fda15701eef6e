// The sign and the name of each kind of garment that counts in a fashion show.
#pragma once
#include <cstdint>
#include <string>

std::string SignOfGarment(std::int64_t kind);  // a TipoSimplificado
std::string NameOfGarment(std::int64_t kind);
