namespace Tarvenor.Ui.Data.Definitions;

/// The game's definitions, with the player's bonuses where they change them.
public interface IStartupDataProvider
{
    /// A building task that ends within this time can be finished for free.
    long GetBuildingFreeSpeedUpDurationSecs();
    /// The item that does it; empty if there is none.
    string GetFreeSpeedUpId();
}
