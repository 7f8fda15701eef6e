// What a manager keeps at hand of the running game, such as lists of rows. It is empty again when another
// game is begun or loaded, for those rows are gone then.
//     static DAO::OfThisGame<std::vector<DAO::Channel*>> mine;
//     mine->push_back(channel);
#pragma once

namespace DAO {

int GameNumber();  // another one whenever the tables are made anew

template <class Value>
class OfThisGame {
public:
    Value& operator*() {
        if (game_ != GameNumber()) value_ = {};
        game_ = GameNumber();
        return value_;
    }
    Value* operator->() { return &**this; }

private:
    int game_ = 0;
    Value value_{};
};

}  // namespace DAO
