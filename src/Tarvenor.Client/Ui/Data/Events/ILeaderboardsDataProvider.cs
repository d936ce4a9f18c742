namespace Tarvenor.Ui.Data.Events;

/// <summary>The best players and alliances. Lists come page by page; places count from 0.</summary>
public interface ILeaderboardsDataProvider
{
    long GetLeaderboardTotalEntryCount(UiLeaderboardType type, UiLeaderboardContext context);
    /// <summary>It is loaded.</summary>
    bool EntryExists(UiLeaderboardType type, UiLeaderboardContext context, int index);
    /// <summary>Of a loaded entry.</summary>
    void GetEntryData(UiLeaderboardType type, UiLeaderboardContext context, int index, out int rank, out long score,
        out string name, out string allianceTag, out int playerId, out int allianceId);
    /// <summary>True if entries of the wanted part have to be asked for; which ones.</summary>
    bool GetRequiredRequestRange(UiLeaderboardType type, UiLeaderboardContext context, int requestedStartIdx,
        int requestedCount, out int requiredStartIdx, out int requiredCount);
    void GetOwnEntryData(UiLeaderboardType type, UiLeaderboardContext context, out int rank, out long score);
}
