namespace Tarvenor.Ui.Data.Flags;

/// Whether this player sees what only some players see.
public interface ICohortiaDataProvider
{
    bool IsPlayerInDailyShopTestGroup();
    bool IsPlayerInCraftingBannerTestGroup();
}
