/*
 * Answers questions about leaderboards from what LeaderboardsDataModel has loaded, and keeps
 * nothing itself. Each call converts the UI type and context to those of the model, and all but
 * one then pick the board through Board. A caller asks GetRequiredRequestRange what is still to be
 * fetched, tests a place with EntryExists and only then reads it with GetEntryData.
 */
using Tarvenor.Model.Leaderboards;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Reads the leaderboards as far as they are loaded.</summary>
public sealed class LeaderboardsDataProvider : ILeaderboardsDataProvider
{
    [Inject] public LeaderboardsDataModel LeaderboardsDataModel { get; set; }

    public long GetLeaderboardTotalEntryCount(UiLeaderboardType type, UiLeaderboardContext context) =>
        Board(type).GetTotalSize(UiEnumHelper.Convert(context));

    public bool EntryExists(UiLeaderboardType type, UiLeaderboardContext context, int index) =>
        Board(type).GetEntry(UiEnumHelper.Convert(context), index) != null;

    public void GetEntryData(UiLeaderboardType type, UiLeaderboardContext context, int index, out int rank, out long score,
        out string name, out string allianceTag, out int playerId, out int allianceId)
    {
        var board = Board(type);
        // The entry must be loaded: the null check is silenced here, and a missing entry would
        // throw just below.
        var entry = board.GetEntry(UiEnumHelper.Convert(context), index)!;
        bool isPlayer = context == UiLeaderboardContext.Players;
        // In the players' context the alliance hangs on the player and may be missing; the tag is
        // then empty and the id -1.
        var alliance = isPlayer ? entry.playerInfo?.alliance : entry.allianceInfo;
        rank = entry.rank;
        score = entry.points;
        name = board.GetEntryName(UiEnumHelper.Convert(context), index);
        allianceTag = alliance?.tag ?? "";
        playerId = isPlayer ? entry.playerInfo?.id ?? -1 : -1;
        allianceId = alliance?.id ?? -1;
    }

    public bool GetRequiredRequestRange(UiLeaderboardType type, UiLeaderboardContext context, int requestedStartIdx,
        int requestedCount, out int requiredStartIdx, out int requiredCount) => LeaderboardsDataModel.GetRequiredRequestRange(
            UiEnumHelper.Convert(type), UiEnumHelper.Convert(context), requestedStartIdx, requestedCount, out requiredStartIdx, out requiredCount);

    public void GetOwnEntryData(UiLeaderboardType type, UiLeaderboardContext context, out int rank, out long score)
    {
        // Without an own entry both values become -1.
        var entry = Board(type).GetOwnEntryByContext(UiEnumHelper.Convert(context));
        (rank, score) = entry == null ? (-1, -1) : (entry.rank, entry.points);
    }

    LeaderboardsDataModel.LeaderboardData Board(UiLeaderboardType type) => LeaderboardsDataModel.GetLeaderBoardDataByType(UiEnumHelper.Convert(type));
}
