namespace Tarvenor.Ui.Data.Cities;

/// The visitor who brings a chest now and then, and what was in the last one.
public interface IVisitorDataProvider
{
    /// Seconds until the chest can be opened.
    int GetRemainingTime();
    long GetVisitorId();
    long GetRewardAmount();
    string? GetRewardCategory();
    string? GetRewardType();
    string? GetNextChestType();
    string? GetPreviousChestType();
}
