// Dyes and haircuts that are paid for. Each waits in the save until somebody has done it at the workbench.
#pragma once
#include <array>
#include <string>

namespace DAO {
struct Cloth_color;
struct Cloth_item;
struct Moda_dirty_dyed_cloth_data;
struct Moda_dirty_hairstyle_data;
}  // namespace DAO

namespace WorkshopJobs {

// Names of colours; empty: the garment's own. The player pays, or nothing is ordered.
void OrderDye(const DAO::Cloth_item& garment, const std::string& color1, const std::string& color2,
              float price = 0);
void OrderHair(const DAO::Cloth_item& hair, const DAO::Cloth_color* color);  // none: its own

// The garment's colours, or those that it is just being dyed in.
std::array<std::string, 2> ColoursSoon(const DAO::Cloth_item& garment);

// The player's Vidstar wears the result from now on.
void Apply(const DAO::Moda_dirty_dyed_cloth_data& job);
void Apply(const DAO::Moda_dirty_hairstyle_data& job);

// Nobody pays for nothing: what was interrupted is done when one comes back to the workbenches, and at the
// latest when the game is opened again.
void FinishAll();

}  // namespace WorkshopJobs
