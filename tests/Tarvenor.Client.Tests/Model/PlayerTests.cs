/*
 * Checks how the player's own state and city follow the messages of the server and the passing of
 * time. Most tests push a first message, start to note signals and then push a second one, so that
 * the journal shows only the transition. The tests about time set ServerTimeModel and dispatch
 * OneSecondPassedSignal by hand. Others check what else depends on the player, such as rallies and
 * gifts of the alliance or the burning city.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Client.Tests.Model;

public class PlayerTests
{
    readonly FeatureRig _rig = new(serverTime: 1000);

    /// <summary>
    /// Only a rise brings the level-up signal, and it comes after the general one; a fall from 3 to
    /// 0 does not. Going from 0 to 1 also sets the last request time to -1, which holds back the
    /// automatic request tested further down.
    /// </summary>
    [Theory]
    [InlineData(2, 2, "PlayerModelChanged")]
    [InlineData(2, 3, "PlayerModelChanged VipLevelUp")]
    [InlineData(3, 0, "PlayerModelChanged")]
    [InlineData(0, 1, "PlayerModelChanged VipLevelUp", -1)]         // the welcome dialog claims the first reward itself
    public void Vip_levels(int before, int after, string told, long lastRequest = 0)
    {
        using var rig = _rig;
        rig.Push<IPlayerService>(new Shr.PlayerInfo { vipLevel = before });
        // The rig writes the name of the signal without its ending "Signal", as the expected texts
        // show.
        rig.Note<PlayerModelChangedSignal>();
        rig.Note<VipLevelUpSignal>();
        rig.Push<IPlayerService>(new Shr.PlayerInfo { vipLevel = after });
        Assert.Equal(told, string.Join(' ', rig.Journal));
        Assert.Equal(lastRequest, rig.Get<UiStateModel>().LastVipLoginStreakRequestTime);
    }

    [Fact]
    public void Vip_runs_out_once()
    {
        using var rig = _rig;
        rig.Push<IPlayerService>(new Shr.PlayerInfo { vipActiveUntil = 1002 });
        rig.Note<PlayerModelChangedSignal>();
        for (int second = 0; second < 5; second++)
        {
            // The clock must move before the signal, since the listeners compare with the current
            // time. The loop runs from 1001 to 1005 and passes the end at 1002, but only one
            // change may be reported.
            rig.Get<ServerTimeModel>().CurrentTime++;
            rig.Get<OneSecondPassedSignal>().Dispatch();
        }
        Assert.Single(rig.Journal);
    }

    /// <summary>
    /// The reward is due since 500 and the clock stands at 505. A request at 494 is 11 seconds old
    /// and may be repeated, one at 495 is exactly 10 seconds old and may not.
    /// </summary>
    [Theory]
    [InlineData(494, 1)]
    [InlineData(495, 0)]            // requested ten seconds ago
    [InlineData(-1, 0)]             // another component sends the request
    public void Due_vip_rewards_are_asked_for_every_ten_seconds(long lastRequest, int requests)
    {
        using var rig = _rig;
        rig.Push<IPlayerService>(new Shr.PlayerInfo { vipLevel = 1 });
        rig.Get<VipDailyLoginModel>().UpdateNextRewardClaimableAt(500);
        rig.Get<UiStateModel>().LastVipLoginStreakRequestTime = lastRequest;
        rig.Get<ServerTimeModel>().Init(505);
        rig.Get<OneSecondPassedSignal>().Dispatch();
        Assert.Equal(requests, rig.Requests.Count(url => url.EndsWith("dailylogin/vipstatus")));
    }

    [Fact]
    public void A_city_that_comes_before_the_players_state_is_ignored()
    {
        using var rig = _rig;
        // No other state was pushed before, so the id must not be taken over. In the test of the
        // shield, a MapCity comes first and the City after it is applied.
        rig.Push<ICityService>(new Resp.City { id = 5 });
        Assert.Equal(0, rig.Get<PlayerCityModel>().PlayerCityId);
    }

    [Fact]
    public void Who_leaves_the_alliance_loses_what_belonged_to_it()
    {
        using var rig = _rig;
        rig.Push<IPlayerService>(new Shr.PlayerInfo { alliance = new() { id = 7 } });
        rig.Get<RallyModel>().Initialize(1, [new() { id = 1 }]);
        rig.Get<AllianceGiftsDataModel>().Initialize(3, 0);
        // A change from one alliance to another keeps the data. Only the message without an
        // alliance below clears rallies and gifts.
        rig.Push<IPlayerService>(new Shr.PlayerInfo { alliance = new() { id = 9 } });
        Assert.Equal((1, 3), (rig.Get<RallyModel>().GetRallyCount(), rig.Get<AllianceGiftsDataModel>().ClaimableGiftsCount));
        rig.Push<IPlayerService>(new Shr.PlayerInfo());
        Assert.Equal((0, 0), (rig.Get<RallyModel>().GetRallyCount(), rig.Get<AllianceGiftsDataModel>().ClaimableGiftsCount));
    }

    /// <summary>
    /// The clock stands at 1000, so 900 means that the shield has ended. A mere extension is
    /// neither an activation nor an expiry but still updates the notifications, and an unchanged
    /// time raises no signal at all.
    /// </summary>
    [Theory]
    [InlineData(0, 2000, "PlayerCityModelChanged ObeliskShieldActivated UpdateObeliskLocalNotifications")]
    [InlineData(2000, 900, "PlayerCityModelChanged ObeliskShieldExpired UpdateObeliskLocalNotifications")]
    [InlineData(2000, 3000, "PlayerCityModelChanged UpdateObeliskLocalNotifications")]
    [InlineData(2000, 2000, "")]
    public void The_shield_of_the_city(long before, long after, string told)
    {
        using var rig = _rig;
        rig.Push<ICityService>(new Resp.MapCity { city = new() { shieldActiveUntil = before } });
        rig.Note<PlayerCityModelChangedSignal>();
        rig.Note<ObeliskShieldActivatedSignal>();
        rig.Note<ObeliskShieldExpiredSignal>();
        rig.Note<UpdateObeliskLocalNotificationsSignal>();
        rig.Push<ICityService>(new Resp.City { shieldActiveUntil = after });
        Assert.Equal(told, string.Join(' ', rig.Journal));
    }

    [Theory]
    [InlineData(long.MaxValue, 1500)]       // was never offline
    [InlineData(1600, 1500)]
    [InlineData(1450, 1500)]                // left after the fire had started
    [InlineData(1400, 2060)]
    public void A_city_that_was_set_on_fire_meanwhile_burns_before_the_players_eyes(long lastActive, long burnsUntil)
    {
        using var rig = _rig;
        rig.Push<ICityService>(new Resp.MapCity { city = new() { burningUntil = 1500 } });
        // The burning time is replaced only if the player was last active before the fire started:
        // 2000 + 60 = 2060. In the other cases the server's 1500 stays.
        rig.Get<PlayerCityModel>().UpdateBurnUntilOverride(2000, lastActive, 60);
        Assert.Equal(burnsUntil, rig.Get<PlayerCityModel>().BurningUntil);
    }
}
