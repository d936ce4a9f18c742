/*
 * A board gets its total size from an info message and is then filled by pages whose offset counts
 * from 0, while ranks count from 1. The tests cover three steps of that cycle: finding the range
 * to request for the visible entries, storing a page, and allowing one list request at a time.
 * Players and alliances have separate lists within the same board.
 */
using Tarvenor.Model.Leaderboards;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.LeaderBoardContext;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests how leaderboards are filled page by page, and how missing entries are found.</summary>
public sealed class LeaderboardsModelTests : IDisposable
{
    const Shr.LeaderBoardType POWER = Shr.LeaderBoardType.LeaderBoardType_BY_POWER;

    readonly FeatureRig _rig = new();

    LeaderboardsDataModel Model => _rig.Get<LeaderboardsDataModel>();
    LeaderboardsDataModel.LeaderboardData Board => Model.GetLeaderBoardDataByType(POWER);

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The range covers the visible entries and nine more, starting at the first missing one: 10
    /// visible give 19, 20 give 29. With 30 loaded and 20 to 29 visible, the nine from 30 on are
    /// missing; with 10 to 19 visible, everything up to 28 is there, and -1, -1 means no request.
    /// </summary>
    [Theory]
    [InlineData(250, 0, 0, 10, 0, 19)]
    [InlineData(12, 0, 0, 10, 0, 12)]               // not beyond the end
    [InlineData(250, 30, 20, 10, 30, 9)]
    [InlineData(250, 30, 10, 10, -1, -1)]
    [InlineData(0, 0, 0, 10, -1, -1)]
    [InlineData(100, 0, 0, 20, 0, 29)]
    public void Missing_entries_near_the_visible_ones_are_requested(int total, int loaded, int start, int count, int requiredStart, int requiredCount)
    {
        Begin(LeaderBoardContext_PLAYERS, total);
        if (loaded > 0) Load(LeaderBoardContext_PLAYERS, offset: 0, loaded);
        var provider = _rig.Get<ILeaderboardsDataProvider>();
        bool isRequired = provider.GetRequiredRequestRange(UiLeaderboardType.ByPower, UiLeaderboardContext.Players, start, count, out int first,
            out int length);
        Assert.Equal((requiredCount > 0, requiredStart, requiredCount), (isRequired, first, length));
    }

    [Fact]
    public void Pages_fill_their_own_list_only_as_far_as_it_goes()
    {
        _rig.Get<LeaderboardsDataModelListChangedSignal>().AddListener((first, last) => _rig.Journal.Add($"{first}-{last}"));
        Begin(LeaderBoardContext_PLAYERS, 50);
        Begin(LeaderBoardContext_ALLIANCE, 250);
        // Twenty entries from offset 40 exceed the 50 places. The signal names the ranks 41 to 60
        // of the page, but the size stays 50 and the last entry has rank 50. The offsets -1 and 51
        // lie outside the list, so those pages are dropped without a signal.
        Load(LeaderBoardContext_PLAYERS, offset: 40, 20);
        Load(LeaderBoardContext_PLAYERS, offset: -1, 5);
        Load(LeaderBoardContext_PLAYERS, offset: 51, 5);
        Assert.Equal(["41-60"], _rig.Journal);
        Assert.Equal((50, 50, 7), (Board.GetTotalSize(LeaderBoardContext_PLAYERS), Board.GetEntry(LeaderBoardContext_PLAYERS, 49)!.rank,
            Board.GetOwnEntryByContext(LeaderBoardContext_PLAYERS)!.rank));
        // Places before the loaded page stay empty and return null.
        Assert.Null(Board.GetEntry(LeaderBoardContext_PLAYERS, 39));

        Load(LeaderBoardContext_ALLIANCE, offset: 0, 240);
        // An empty page at offset 240 means that nothing follows, so the size falls from 250 to
        // 240. The new info message for the players likewise shrinks a list that is already
        // filled.
        Load(LeaderBoardContext_ALLIANCE, offset: 240, 0);                  // the leaderboard has become shorter
        Begin(LeaderBoardContext_PLAYERS, 3);
        Assert.Equal((240, 3), (Board.GetTotalSize(LeaderBoardContext_ALLIANCE), Board.GetTotalSize(LeaderBoardContext_PLAYERS)));
    }

    /// <summary>After a lost response, the page can be requested again.</summary>
    [Fact]
    public void One_page_is_requested_at_a_time()
    {
        var service = _rig.Get<ILeaderboardsService>();
        Assert.True(service.List(UiLeaderboardContext.Players, UiLeaderboardType.ByPower, 20, 10));
        Assert.False(service.List(UiLeaderboardContext.Players, UiLeaderboardType.ByPower, 40, 10));
        // The second request is refused while the first has no answer. After 31 seconds the first
        // has expired, and the same request is accepted.
        _rig.Step(31);
        Assert.True(service.List(UiLeaderboardContext.Players, UiLeaderboardType.ByPower, 40, 10));
        Begin(LeaderBoardContext_PLAYERS, 50);
        // The answer ends the pending request, and its first entry, rank 41, must land at index
        // 40, the offset that was requested.
        _rig.Push<ILeaderboardsService>(Page(LeaderBoardContext_PLAYERS, 40, 10));
        Assert.Equal((false, 41), (service.IsListRequestPending, Board.GetEntry(LeaderBoardContext_PLAYERS, 40)!.rank));
    }

    void Begin(Shr.LeaderBoardContext context, long total) =>
        _rig.Push<ILeaderboardsService>(new Resp.LeaderBoardInfoResponse { identification = new() { type = POWER, context = context }, completeCount = total });

    /// <summary>
    /// Goes straight to the model, since a page pushed through the service would belong to a
    /// request, and none is pending here.
    /// </summary>
    void Load(Shr.LeaderBoardContext context, int offset, int count) => Model.Update(Page(context, offset, count), offset);

    /// <summary>
    /// Ranks follow from the offset, so the entry at index i has rank i + 1. The player's own rank
    /// is 7 on every page.
    /// </summary>
    static Resp.LeaderBoard Page(Shr.LeaderBoardContext context, int offset, int count) => new()
    {
        identification = new() { type = POWER, context = context },
        entries = [.. Enumerable.Range(offset + 1, count).Select(rank => new Resp.LeaderBoardEntry { rank = rank })],
        myEntry = new() { rank = 7 },
    };
}
