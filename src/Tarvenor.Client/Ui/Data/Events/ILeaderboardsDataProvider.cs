namespace Tarvenor.Ui.Data.Events;

/// The best players and alliances. Lists come page by page; places count from 0.
public interface ILeaderboardsDataProvider
{
    long GetLeaderboardTotalEntryCount(UiLeaderboardType type, UiLeaderboardContext context);
    /// It is loaded.
    bool EntryExists(UiLeaderboardType type, UiLeaderboardContext context, int index);
    /// Of a loaded entry.
    void GetEntryData(UiLeaderboardType type, UiLeaderboardContext context, int index, out int rank, out long score,
        out string name, out string allianceTag, out int playerId, out int allianceId);
    /// True if entries of the wanted part have to be asked for; which ones.
    bool GetRequiredRequestRange(UiLeaderboardType type, UiLeaderboardContext context, int requestedStartIdx,
        int requestedCount, out int requiredStartIdx, out int requiredCount);
    void GetOwnEntryData(UiLeaderboardType type, UiLeaderboardContext context, out int rank, out long score);
}
