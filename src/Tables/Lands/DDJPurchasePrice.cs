namespace TableDataConfig;

/// <param name="plan">The group.</param>
/// <param name="upgrade_conditon">After so many completed weeks in a row the player moves up; below 1 never.</param>
/// <param name="demote_condition">After so many weeks in a row without a purchase the player moves down; below 1 never.</param>
public sealed record DDJPurchasePriceClass(int plan, int upgrade_conditon, int demote_condition);

/// <summary>When a player changes groups in the deep-dive journey.</summary>
public sealed class DDJPurchasePrice : ConfigTable<int, DDJPurchasePriceClass>;
