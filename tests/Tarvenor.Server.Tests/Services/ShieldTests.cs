/*
 * Checks that an active shield stops the energy income of a city and that dropping it starts the
 * income again, by moving the test clock and reading the stock.
 */
namespace Tarvenor.Server.Tests.Services;

public sealed class ShieldTests : CityTest
{
    [Fact]
    public async Task The_shield_takes_energy_and_the_obelisk_gathers_none_until_it_ends()
    {
        var city = await Player.Ask<Resp.MapCity>("city/activateshield");
        Assert.Equal(START + 8 * 3600, city.city!.shieldActiveUntil);
        await Refused(TOO_POOR, "city/activateshield");

        // Stops one hour past the shield's end, so nine hours of income would show.
        Clock.Advance(9 * 3600);
        Assert.Equal(10, Amount(await State(), "ENERGY"));
    }

    [Fact]
    public async Task Dropping_the_shield_lets_the_obelisk_gather_again()
    {
        Clock.Advance(3600);
        await Player.Ask<Resp.MapCity>("city/deactivateshield");
        Clock.Advance(3600);
        Assert.Equal(110, Amount(await State(), "ENERGY"));
    }
}
