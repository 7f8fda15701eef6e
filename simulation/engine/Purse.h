#pragma once

bool CanPay(float price);    // in debt one still gets what is free
bool CanSpare(float price);  // and the next bills, too: what others may ask the player to pay
float SpareMoney();
