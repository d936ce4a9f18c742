using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Players;

namespace Tarvenor.Play.Tests;

/// What the client learns of the player's alliance.
public sealed class AllianceTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_new_member_knows_the_alliance_at_once_and_the_requests_of_allies_after_a_reload()
    {
        _play.PlayUntilCity();
        Assert.False(_play.Get<PlayerModel>().HasAlliance);
        _play.Command("alliance/fill", ("members", 5));
        _play.Until(() => _play.Get<PlayerModel>().HasAlliance, "member of an alliance");

        _play.Command("clock/advance", ("seconds", 600));
        _play.Reload();
        _play.Until(() => _play.Get<HelpRequestsModel>().GetIncoming().Count > 0, "asked for help by a bot");
    }
}
