namespace Tarvenor.Ui.Data.Cities;

/// <summary>The visitor who brings a chest now and then, and what was in the last one.</summary>
public interface IVisitorDataProvider
{
    /// <summary>Seconds until the chest can be opened.</summary>
    int GetRemainingTime();
    long GetVisitorId();
    long GetRewardAmount();
    string? GetRewardCategory();
    string? GetRewardType();
    string? GetNextChestType();
    string? GetPreviousChestType();
}
