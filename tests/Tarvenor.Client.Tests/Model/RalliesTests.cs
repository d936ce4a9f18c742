/*
 * Checks how rallies are grouped into wars, announced, counted as seen, completed with details and
 * judged by their times. The constructor puts the player into alliance 8 first, because the
 * invitations depend on who he is. Rallies then come in through IRallyService one by one or
 * through Initialize as a full list, and the tests read RallyModel, the data provider, the journal
 * or the requests sent. The clock stands at NOW, and the border cases lie one second around it.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests the client's data about the rallies of the player's alliance.</summary>
public sealed class RalliesTests : IDisposable
{
    const int ME = 12, ALLY = 13, NOW = 1000;

    readonly FeatureRig _rig = new(serverTime: NOW);

    public RalliesTests() => _rig.Get<PlayerModel>().Initialize(new() { id = ME, alliance = new() { id = 8 } }, vipLevelUp: false);

    RallyModel Model => _rig.Get<RallyModel>();
    IRallyInfoDataProvider Rallies => _rig.Get<IRallyInfoDataProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Rallies_on_one_building_are_one_war_and_all_others_stand_alone()
    {
        // The two cities share target 50 and still make two wars. Only rallies on the same
        // alliance building are joined, and the repeated rally 3 must not appear twice in its war.
        Push(Rally(1, TargetType_CITY, target: 50), Rally(2, TargetType_CITY, target: 50));
        Push(Rally(3, TargetType_ALLIANCE_BUILDING, target: 60), Rally(4, TargetType_ALLIANCE_BUILDING, target: 60),
            Rally(3, TargetType_ALLIANCE_BUILDING, 60));
        Assert.Equal(["1", "2", "3 4"], Wars());
        // A war lasts as long as one of its rallies: 4 stays after 3 is gone, and the war
        // disappears with 4.
        Delete(3);
        Delete(1);
        Assert.Equal(["2", "4"], Wars());
        Delete(4);
        Assert.Equal(["2"], Wars());

        IEnumerable<string> Wars() => Model.GetRallyWarInfos().Select(war => string.Join(" ", war.RalliesIds));
    }

    [Fact]
    public void Each_change_is_told_once_and_only_new_rallies_are_announced()
    {
        _rig.Get<RallyIdAddedOrRemoved>().AddListener(() => _rig.Journal.Add("ids"));
        _rig.Note<RallyModelChangedSignal>();
        _rig.Get<RallyIdAddedSignal>().AddListener(rally => _rig.Journal.Add($"new {rally.id}"));
        Push(Rally(1, TargetType_DUNGEON));
        // A known rally only changes the model. It is neither announced nor reported as an added
        // id.
        Push(Rally(1, TargetType_DUNGEON));
        // The deletion of an unknown rally and the list with the same id below add one general
        // change between them and no report of ids.
        Delete(7);
        Model.Initialize(1, [Rally(1, TargetType_DUNGEON)]);
        // The list replaces rally 1 by rally 2, so the ids are reported, but rallies from a full
        // list are not announced as new.
        Model.Initialize(1, [Rally(2, TargetType_DUNGEON)]);
        Delete(2);
        Assert.Equal(["ids", "new 1", "RallyModelChanged", "RallyModelChanged", "RallyModelChanged", "ids", "RallyModelChanged", "ids", "RallyModelChanged"],
            _rig.Journal);
    }

    /// <summary>
    /// The leader must be someone else and belong to the player's alliance 8.
    /// </summary>
    [Theory]
    [InlineData(ALLY, 8, true)]
    [InlineData(ME, 8, false)]
    [InlineData(ALLY, 9, false)]
    public void The_player_is_invited_to_the_rallies_of_his_allies(int leader, int alliance, bool isInvited)
    {
        _rig.Get<NotificationAdded>().AddListener(notification => _rig.Journal.Add($"{notification.Type}"));
        var rally = Rally(1, TargetType_ALLIANCE_BUILDING);
        rally.initiator!.playerInfo = new() { id = leader, alliance = new() { id = alliance } };
        Push(rally);
        Assert.Equal(isInvited, _rig.Journal.Contains("RallyStarted"));
    }

    [Fact]
    public void Rallies_that_are_gone_no_longer_count_as_seen()
    {
        Push(Rally(5, TargetType_CITY));
        _rig.Get<RallyOverviewIsShownSignal>().Dispatch([5]);
        Assert.Equal(0, Rallies.GetUnseenRallyCount());
        // Rally 5 is gone and 6 was never shown. Subtracting the number of seen ids from the
        // number of rallies would give 0 here, so seen ids have to be matched or dropped.
        Model.Initialize(1, [Rally(6, TargetType_CITY)]);
        Assert.Equal(1, Rallies.GetUnseenRallyCount());
    }

    /// <summary>
    /// With no details known the whole list is fetched, with some known only the missing ids, and
    /// with all known nothing is sent.
    /// </summary>
    [Theory]
    [InlineData(new long[0], "list")]
    [InlineData(new long[] { 1 }, "get_by_ids")]
    [InlineData(new long[] { 1, 2 }, null)]
    public void Only_missing_details_are_requested(long[] known, string? method)
    {
        Push(Rally(1, TargetType_CITY), Rally(2, TargetType_CITY));
        _rig.Push<IRallyService>(new Resp.RallyDetailList { rally = [.. known.Select(id => new Resp.RallyDetail { id = id })] });
        _rig.Get<RallyOrders>().RequestAllUnknownDetails();
        // The method name is picked out of the address as the last piece that has an underscore or
        // is "list". SingleOrDefault also fails if more than one request was sent.
        Assert.Equal(method, _rig.Requests.SingleOrDefault()?.Split('/', '?').Last(part => part.Contains('_') || part == "list"));
    }

    /// <summary>
    /// Both limits include the current second: a rally expiring at NOW is still waiting, and one
    /// arriving at NOW is still on its way. Between expiry and departure, and after arrival, the
    /// state is Invalid.
    /// </summary>
    [Theory]
    [InlineData(NOW, 1050, 1060, UiRallyState.WaitingToBeLaunched)]
    [InlineData(NOW - 1, NOW + 1, 1060, UiRallyState.Invalid)]
    [InlineData(NOW - 1, NOW, NOW, UiRallyState.OnWayToTarget)]
    [InlineData(NOW - 1, NOW - 1, NOW - 1, UiRallyState.Invalid)]
    public void The_state_follows_from_the_times(long expires, long departs, long arrives, UiRallyState state)
    {
        var rally = Rally(1, TargetType_CITY);
        (rally.expiresAt, rally.marchStartedAt, rally.marchArrivalAt) = (expires, departs, arrives);
        Push(rally);
        Assert.Equal(state, Rallies.GetRallyState(1));
    }

    /// <summary>
    /// The limits are 5 participants and 100 troops. Reaching either one closes the rally, even if
    /// the other still has room.
    /// </summary>
    [Theory]
    [InlineData(4, 99, true)]
    [InlineData(5, 99, false)]
    [InlineData(4, 100, false)]
    public void A_rally_can_be_joined_while_there_is_room(int participants, long troops, bool isJoinable)
    {
        _rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { data = new() { maximumRallyParticipants = 5 } });
        var rally = Rally(1, TargetType_DUNGEON);
        // The ids start at 20, so the player with id 12 is not among them and cannot count as
        // having joined.
        rally.participants = [.. Enumerable.Range(20, participants).Select(Participant)];
        (rally.expiresAt, rally.currentTroopCapacity, rally.maxTroopCapacity) = (NOW + 10, troops, 100);
        Push(rally);
        Assert.Equal(isJoinable, Rallies.IsJoinable(1));
        Assert.False(Rallies.AlreadyJoinedRally(1));
    }

    /// <summary>
    /// Each rally goes out as a message of its own, in the given order.
    /// </summary>
    void Push(params Resp.RallyInfo[] rallies)
    {
        foreach (var rally in rallies) _rig.Push<IRallyService>(rally);
    }

    void Delete(long id) => _rig.Push<IRallyService>(new Resp.RallyInfo { id = id }, ServerActionType.DELETE);

    static Resp.RallyInfo Rally(long id, Shr.TargetType type, long target = 50) =>
        new() { id = id, targetType = type, targetId = target, initiator = Participant(ALLY) };

    static Resp.RallyParticipant Participant(int player) => new() { playerInfo = new() { id = player }, marchId = player * 10 };
}
