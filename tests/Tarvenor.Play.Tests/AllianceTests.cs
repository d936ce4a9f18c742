/*
 * Plays joining, membership and leaving of an alliance with a client that the constructor has
 * brought into the city. An order returns before its effect is visible, so the tests poll the data
 * provider, a model or a signal with Until before they assert. Data and Orders are looked up in
 * the rig on each access, so neither test holds one of them across Reload.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the alliance orders of the screens against the real server.</summary>
public sealed class AllianceTests : IDisposable
{
    readonly PlayRig _play = new();

    public AllianceTests() => _play.PlayUntilCity();

    IAllianceDataProvider Data => _play.Get<IAllianceDataProvider>();
    AllianceOrders Orders => _play.Get<AllianceOrders>();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_player_joins_an_alliance_looks_at_its_members_and_leaves()
    {
        Orders.Load(service => service.List(20));
        _play.Until(() => Data.GetAlliancesCount() > 0, "shown alliances");
        // First throws if no listed alliance is open, so the server has to offer at least one that
        // is not locked.
        int alliance = Enumerable.Range(0, Data.GetAlliancesCount()).Select(i => Data.GetAllianceInfo(i)!.id).First(id => !Data.IsLocked(id));
        int joined = 0;
        // The listener is added before the order is sent, as a signal that comes earlier would go
        // unheard and the wait below would run out.
        _play.Get<AllianceJoinedSignal>().AddListener(id => joined = id);

        Orders.Join(alliance);
        _play.Until(() => joined == alliance, "a member");
        Assert.Equal((alliance, UiAllianceRank.Rank1), (Data.GetAllianceId(), Data.GetOwnRank()));
        Assert.False(Data.HasPermission(UiAlliancePermission.EditInfo));

        Orders.Load(service => service.ListMembers(0, int.MaxValue, forceNewData: true));
        _play.Until(() => Data.GetMemberCount(alliance) > 0, "shown the members");
        // The number that the alliance states and the number of members loaded come from two
        // different calls and must agree.
        Assert.Equal(Data.GetAllianceMembersCount(alliance), Data.GetMemberCount(alliance));
        Assert.True(Data.GetMemberIndex((int)_play.PlayerId) >= 0);

        Orders.Leave();
        _play.Until(() => !Data.IsPartOfAlliance(), "alone again");
        Assert.Equal(UiAllianceRank.Invalid, Data.GetOwnRank());
    }

    [Fact]
    public void A_new_member_knows_the_alliance_at_once_and_the_requests_of_allies_after_a_reload()
    {
        Assert.False(_play.Get<PlayerModel>().HasAlliance);
        _play.Command("alliance/fill", ("members", 5));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");

        _play.Command("clock/advance", ("seconds", 600));
        _play.Reload();
        _play.Until(() => _play.Get<HelpRequestsModel>().GetIncoming().Count > 0, "asked for help by a bot");
        // A negative level counts as not yet known, so this waits until the client has been told
        // one.
        _play.Until(() => Data.GetAllianceLevel(Data.GetAllianceId()) >= 0, "told the level of the alliance");
    }
}
