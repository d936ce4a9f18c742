namespace Tarvenor.Ui.Data.Flags;

/// <summary>Whether this player sees what only some players see.</summary>
public interface ICohortiaDataProvider
{
    bool IsPlayerInDailyShopTestGroup();
    bool IsPlayerInCraftingBannerTestGroup();
}
