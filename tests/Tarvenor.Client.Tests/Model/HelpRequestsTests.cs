/*
 * Pushes help requests of the player and of an ally through the service and compares the
 * notifications with the Journal. Helpers of the player's own requests are recorded as "51 helps,
 * 1 left", new requests of others as "43 asks". The tests also query the model's sent and incoming
 * requests, as an update may be stored without being announced.
 */
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Players;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests when the player is notified of help requests.</summary>
public sealed class HelpRequestsTests : IDisposable
{
    const int ME = 42, ALLY = 43, SLOT = 5;

    readonly FeatureRig _rig = new();

    public HelpRequestsTests()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = ME, alliance = new() { id = 8 } }, vipLevelUp: false);
        _rig.Get<HelpRequestReceivedSignal>().AddListener((_, _, helper, rest) => _rig.Journal.Add($"{helper.id} helps, {rest} left"));
        _rig.Get<HelpRequestSentSignal>().AddListener((_, _, requester, _) => _rig.Journal.Add($"{requester.id} asks"));
    }

    HelpRequestsModel Model => _rig.Get<HelpRequestsModel>();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The request starts with helper 50 and three assists left. In the first row 51 and 52 are
    /// new; both are told with the final count of 1, and 50 is not repeated. In the second row the
    /// count stays at 3, so 51 is not announced, though the update is stored.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 50, 51, 52 }, new[] { "51 helps, 1 left", "52 helps, 1 left" })]
    [InlineData(3, new[] { 50, 51 }, new string[0])]                                            // the number of requests has not decreased
    public void Each_new_helper_is_announced_once(int remaining, int[] helpers, string[] told)
    {
        _rig.Push<IHelpRequestsService>(Request(1, ME, 3, 50));
        _rig.Push<IHelpRequestsService>(Request(1, ME, remaining, helpers));
        Assert.Equal(told, _rig.Journal);
        Assert.Equal(remaining, Model.GetSentRequest(SLOT)?.remainingAssists);
    }

    [Fact]
    public void Requests_of_allies_are_listed_until_they_are_deleted()
    {
        _rig.Push<IHelpRequestsService>(new Resp.HelpRequestList { helpRequests = [Request(2, ALLY, 3), Request(3, ALLY, 0)] });
        Assert.Equal(["43 asks", "43 asks"], _rig.Journal);
        Assert.Equal((2, 0), (Model.GetIncoming().Count, Model.GetSent().Count));
        // Deletion goes by id and works for a list as well as for a single request; the unknown id
        // 9 has no effect. Request 3 stays listed although it has no assists left.
        _rig.Push<IHelpRequestsService>(new Resp.HelpRequestList { helpRequests = [Request(2, ALLY, 3)] }, ServerActionType.DELETE);
        _rig.Push<IHelpRequestsService>(Request(9, ALLY, 0), ServerActionType.DELETE);
        Assert.Equal([3L], Model.GetIncoming().Keys);
    }

    [Fact]
    public void A_new_request_of_an_ally_is_announced_once()
    {
        // The first push is announced, the second is an update of a known id. Request 3 is new to
        // the model but already has a helper, so it stays silent, as does the complete reload by
        // Initialize.
        _rig.Push<IHelpRequestsService>(Request(2, ALLY, 3));
        _rig.Push<IHelpRequestsService>(Request(2, ALLY, 2, 50));
        _rig.Push<IHelpRequestsService>(Request(3, ALLY, 2, 50));       // already known before the player has helped
        Model.Initialize([], [Request(2, ALLY, 2, 50)]);                // after an outage
        Assert.Equal(["43 asks"], _rig.Journal);
    }

    static Resp.HelpRequest Request(long id, int requester, int remaining, params int[] helpers) => new()
    {
        id = id,
        requester = new() { id = requester },
        building = new() { slotId = SLOT },
        remainingAssists = remaining,
        helpers = [.. helpers.Select(helper => new Shr.PlayerInfo { id = helper })],
    };
}
