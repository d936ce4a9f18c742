/*
 * Lets a bot's army reach the player's city and checks the warning, its end and the fire
 * afterwards. The second test sets the fire directly in the world and looks at it after a long
 * absence. Both move the game's clock instead of waiting.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Play.Tests;

/// <summary>A bot attacks while the game is running.</summary>
public sealed class RaidTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_player_is_warned_and_a_lost_city_burns()
    {
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        // Shield and troops are removed so that the attack is sure to be carried out and won.
        _play.Change(_ => _play.Server.Get<CityBook>().Shield(player, 0));
        _play.Command("troops/kill_all");
        _play.Command("march/attack_me", ("seconds", 30));
        Assert.True(_play.Get<IncomingReportsModel>().IsAttackIncoming(directlyTargeted: true));

        _play.Run(31);
        Assert.False(_play.Get<IncomingReportsModel>().IsAttackIncoming(directlyTargeted: true));
        Assert.True(_play.Get<PlayerCityModel>().BurningUntil > _play.Clock.Exact);
    }

    [Fact]
    public void A_city_that_burned_while_the_game_was_closed_burns_again_on_return()
    {
        const int hour = 3600;
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        // The fire ends 3610 seconds from now, but the clock moves on by 7200. It has thus been
        // over for 3590 seconds at the reload, and the client must still be given an end in the
        // future.
        _play.Change(world => world.Table<CityRow>().Edit(player)!.BurningUntil = world.Now + hour + 10);
        _play.Clock.Advance(2 * hour);
        _play.Reload();
        Assert.True(_play.Get<PlayerCityModel>().BurningUntil > _play.Clock.Exact);
    }
}
