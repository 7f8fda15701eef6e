#pragma once

bool CanPay(float price);  // in debt one still gets what is free
