/*
 * Checks what is known about player profiles: the player's own data from PlayerModel and the one
 * profile received last. Profiles arrive through Receive, which pushes them as a message of the
 * profile service, and the tests then ask the provider by id or name.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class ProfileTests : IDisposable
{
    readonly FeatureRig _rig = new();

    IPlayerProfileDataProvider Profiles => _rig.Get<IPlayerProfileDataProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Only_the_last_profile_is_known()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = 7, name = "Neferu", alliance = new() { id = 3 } }, vipLevelUp: false);
        Receive(new() { playerInfo = new() { id = 8, name = "Ahmose", power = 50, alliance = new() { id = 3 } } });
        // Player 8 is friendly because he shares alliance 3 with the reader.
        Assert.Equal((50, true, 8), (Profiles.GetPower(8), Profiles.IsFriendlyProfile(8), Profiles.GetProfileIdForName("Ahmose")));

        Receive(new() { playerInfo = new() { id = 9, alliance = new() { id = 4 } } });
        // The profile of player 9 has displaced that of player 8, who now answers like a stranger:
        // -1 for power and id, and not friendly.
        Assert.Equal((-1, false, -1), (Profiles.GetPower(8), Profiles.IsFriendlyProfile(8), Profiles.GetProfileIdForName("Ahmose")));
        // The reader himself stays friendly whichever profile came last.
        Assert.Equal((false, true), (Profiles.IsFriendlyProfile(9), Profiles.IsFriendlyProfile(7)));
        // The reader's name is found without a profile of his own, but it must match in case.
        Assert.Equal((7, -1, -1), (Profiles.GetProfileIdForName("Neferu"), Profiles.GetProfileIdForName("neferu"), Profiles.GetProfileIdForName("")));
    }

    [Fact]
    public void The_own_profile_follows_the_players_power()
    {
        var player = _rig.Get<PlayerModel>();
        player.Initialize(new() { id = 7, power = 50 }, vipLevelUp: false);
        Receive(new() { playerInfo = new() { id = 7, power = 50 } });
        // The new power arrives after the profile, so an answer of 50 would mean that the stored
        // profile was read without the update.
        player.UpdatePower(new() { power = 20 });
        Assert.Equal(20, Profiles.GetPower(7));
    }

    /// <summary>
    /// The share is won / (won + lost): 30 of 40 battles are 75 %. Without any battles the method
    /// returns false and 0, so nothing is divided by zero.
    /// </summary>
    [Theory]
    [InlineData(30, 10, true, 75)]
    [InlineData(0, 10, true, 0)]
    [InlineData(3, 0, true, 100)]
    [InlineData(0, 0, false, 0)]
    public void Battles_won_are_a_share_of_all(int won, int lost, bool isKnown, double percent)
    {
        Receive(new() { playerInfo = new() { id = 8 }, stats = [new() { type = "WON", value = won }, new() { type = "LOST", value = lost }] });
        Assert.Equal((isKnown, percent), (Profiles.TryGetRatioStatValue(8, "WON", "LOST", out double ratio), ratio));
    }

    void Receive(Resp.PlayerProfile profile) => _rig.Push<IPlayerProfileService>(profile);
}
