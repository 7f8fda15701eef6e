/*
 * Reads from the publication table how many posts of a kind to write, from how many texts and with
 * what weight, and picks numbered texts.
 */
#include "simulation/channel/PostPlan.h"

#include "data/DAOExcel.h"
#include "data/tables/Socialmedia_publication_data.h"
#include "services/texts/AnyKey.h"

PostPlan PostPlan::Of(std::string_view type, std::string_view key, PostPlan otherwise) {
    // The last matching row wins; without one, the caller's fallback returns unchanged.
    for (const DAO::Socialmedia_publication_data* row : DAO::DAOExcel::Socialmedia_publication_data->fill())
        if (row->Type == type && row->Keys == key)
            otherwise = {int(row->Max_tweet), int(row->Num_keys), row->Weight_outstanding};
    return otherwise;
}

std::string Numbered(std::string_view stem, int count) {
    return AnyKey(stem, 1, count);
}
