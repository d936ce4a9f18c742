namespace Tarvenor.Ui.Data.Definitions;

/// The game's definitions, with the player's bonuses where they change them.
public interface IStartupDataProvider
{
    /// A building task that ends within this time can be finished for free.
    long GetBuildingFreeSpeedUpDurationSecs();
    /// The item that does it; empty if there is none.
    string GetFreeSpeedUpId();
    /// How long a shield holds that is raised now.
    long GetTotalShieldDurationSecs();
    /// In energy; 0 if it takes all that the obelisk can hold.
    int GetObeliskShieldCost();
    int GetObeliskRandomTeleportCost();
    /// The share of the fallen who rise again, 0..1.
    float GetNecromancyPercentage();
    Resp.VipLevelData? GetVipLevelData(int level);
    int GetVipMaxLevel();
}
