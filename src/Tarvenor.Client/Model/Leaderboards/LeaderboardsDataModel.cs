using Tarvenor.Frame;

namespace Tarvenor.Model.Leaderboards;

/// <summary>The leaderboards as far as they are loaded.</summary>
public sealed partial class LeaderboardsDataModel : TvModel
{
    /// <summary>The number of entries that are loaded before and after the visible ones.</summary>
    const int REQUEST_BUFFER = 5;
    /// <summary>More entries than any leaderboard has.</summary>
    const int MAX_TOTAL_COUNT = 1_000_000;

    readonly Dictionary<Shr.LeaderBoardType, LeaderboardData> m_leaderboards = [];

    [Inject] public LeaderboardsDataModelMetaChangedSignal LeaderboardsDataModelMetaChangedSignal { get; set; }
    [Inject] public LeaderboardsDataModelListChangedSignal LeaderboardsDataModelListChangedSignal { get; set; }

    public LeaderboardData GetLeaderBoardDataByType(Shr.LeaderBoardType type) =>
        m_leaderboards.TryGetValue(type, out var data) ? data : m_leaderboards[type] = new();

    /// <summary>The leaderboard begins anew, with as many empty places as it has entries.</summary>
    public void Update(Resp.LeaderBoardInfoResponse info)
    {
        var board = info.identification ?? new();
        if (board.context is Shr.LeaderBoardContext.LeaderBoardContext_ALLIANCE or Shr.LeaderBoardContext.LeaderBoardContext_PLAYERS)
        {
            int total = (int)Math.Clamp(info.completeCount, 0, MAX_TOTAL_COUNT);
            GetLeaderBoardDataByType(board.type).Begin(board.context, new(this, total, prefillList: true));
        }
        LeaderboardsDataModelMetaChangedSignal.Dispatch();
        RecycleResponseObject(info);
    }

    /// <param name="offset">Where the page begins. An empty page tells that the leaderboard has become shorter.</param>
    public void Update(Resp.LeaderBoard page, int offset)
    {
        var board = page.identification ?? new();
        var data = GetLeaderBoardDataByType(board.type);
        int count = page.entries.Count;
        if (count == 0) data.RemoveEmptyEnd(board.context);
        else if (offset >= 0 && offset <= data.GetTotalSize(board.context)) data.Merge(board.context, page, offset);
        else count = 0;
        RecycleResponseObject(page);
        if (count > 0) LeaderboardsDataModelListChangedSignal.Dispatch(offset + 1, offset + count);
    }

    /// <summary>Returns whether entries in or near the visible ones have to be requested, and which.</summary>
    public bool GetRequiredRequestRange(Shr.LeaderBoardType type, Shr.LeaderBoardContext context, int requestedStartIdx, int requestedCount,
        out int requiredStartIdx, out int requiredCount)
    {
        requiredStartIdx = requiredCount = -1;
        if (GetLeaderBoardDataByType(type).GetListByContext(context) is not { } list) return false;
        int end = Math.Min(list.Count, requestedStartIdx + requestedCount + REQUEST_BUFFER);
        for (int i = Math.Max(0, requestedStartIdx - REQUEST_BUFFER); i < end; i++)
        {
            if (list[i] != null) continue;
            requiredStartIdx = i;
            requiredCount = Math.Min(end - 1 - i + REQUEST_BUFFER, list.Count - i);
            return true;
        }
        return false;
    }
}
