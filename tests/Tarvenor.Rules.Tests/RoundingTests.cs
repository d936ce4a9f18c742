/*
 * Checks rounding, shares, text cleaning and the distances between building places against fixed
 * expectations.
 */
namespace Tarvenor.Rules.Tests;

public sealed class RoundingTests
{
    /// <summary>
    /// As a float, 1.15 is slightly too small, so 1000 * 1.15f lies just below 1150 and a plain
    /// floor would give 1149. Down cuts towards zero: -30.6 becomes -30.
    /// </summary>
    [Theory]
    [InlineData(1000, 1.15f, 1150, 1150)]
    [InlineData(100, 1.05f, 105, 105)]
    [InlineData(100, 1.2f, 120, 120)]
    [InlineData(3, 10.2f, 30, 31)]
    [InlineData(-3, 10.2f, -30, -30)]
    [InlineData(double.NaN, 1, 0, 0)]
    [InlineData(1e30, 1, long.MaxValue, long.MaxValue)]
    public void Whole_results_stay_whole(double amount, float factor, long down, long up)
    {
        Assert.Equal(down, GameRound.Down(amount * factor));
        Assert.Equal(up, GameRound.Up(amount * factor));
    }

    [Theory]
    [InlineData(1, 4, 0.25f)]
    [InlineData(5, 4, 1)]
    [InlineData(-1, 4, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(1, -1, 0)]
    public void Share_of_anything_lies_between_nothing_and_all(double value, double total, float share) => Assert.Equal(share, Share.Of(value, total));

    [Fact]
    public void Foreign_text_keeps_its_look_and_loses_its_markup() => Assert.Equal("‹size=300›Ω", ForeignText.Clean("<size=300>Ω"));

    [Fact]
    public void No_two_building_places_touch()
    {
        Assert.Equal(41, CitySlots.All.Count);
        foreach (var a in CitySlots.All)
            foreach (var b in CitySlots.All)
            {
                // Takes each pair once and skips a place paired with itself, whose distance of 0
                // would fail.
                if (a.Id >= b.Id) continue;
                // Places are given by radius and angle in degrees, so the law of cosines yields
                // their distance.
                double apart = Math.Sqrt(
                    Math.Pow(a.Radius, 2) + Math.Pow(b.Radius, 2) - 2 * a.Radius * b.Radius * Math.Cos((a.Angle - b.Angle) * Math.PI / 180));
                Assert.True(apart > 20, $"slots {a.Id} and {b.Id} are {apart:0.0} apart");
            }
    }
}
