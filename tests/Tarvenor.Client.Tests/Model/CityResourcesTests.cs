/*
 * Checks how CityResourcesModel works out an amount for a later second from the stored rates and
 * limits, and how a pushed amount is announced as a gain. The first test sets the model directly;
 * the second goes through the service, because the signal comes from comparing two messages.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;

namespace Tarvenor.Client.Tests.Model;

public class CityResourcesTests
{
    const string GOLD = "ResourceName_GOLD";
    const string ANKHS = "ResourceName_ANKHS";

    readonly FeatureRig _rig = new();

    /// <summary>
    /// With 995 + 10 * 5 = 1045, gold stops at 1000 while ankhs go on. With 80 + 40 - 60 = 60, the
    /// safe amount holds the result at 90: production may lift it that far, but consumption can't
    /// take it lower.
    /// </summary>
    [Theory]
    [InlineData(GOLD, 100, 10, 0, 0, 5, 150)]
    [InlineData(GOLD, 995, 10, 0, 0, 5, 1000)]          // full
    [InlineData(GOLD, 1200, 10, 0, 0, 5, 1200)]         // amounts above the limit are kept
    [InlineData(GOLD, 100, 0, 2, 90, 10, 90)]           // consumption stops at the safe amount
    [InlineData(GOLD, 80, 0, 2, 90, 10, 80)]            // below it nothing is consumed
    [InlineData(GOLD, 80, 4, 6, 90, 10, 90)]
    [InlineData(GOLD, 5, 0, 2, 0, 10, 0)]
    [InlineData(GOLD, 100, 10, 0, 0, -5, 100)]          // the clock was set back
    [InlineData(ANKHS, -5, 0, 2, 0, 10, -5)]            // can be negative
    [InlineData(ANKHS, 995, 10, 0, 0, 5, 1045)]         // has no upper limit
    public void Amounts_of_a_later_second(string name, double amount, double add, double sub, double safe, long seconds, double expected)
    {
        using var rig = _rig;
        var model = rig.Get<CityResourcesModel>();
        model.SetValue(new()
        {
            resourceName = name,
            amount = amount,
            autoAddPerSecond = add,
            autoSubPerSecond = sub,
            safeAmount = safe,
            maxAmount = 1000,
            lastModificationTimestamp = 1000,
        });
        Assert.Equal(expected, model.GetValue(name, 1000 + seconds));
    }

    /// <summary>
    /// Fractions are cut off, so 12.9 is told as 12 and 0.7 not at all. A gain too large for an int
    /// is told as its highest value.
    /// </summary>
    [Theory]
    [InlineData(0.7, "")]
    [InlineData(12.9, "Gold 12")]
    [InlineData(3e9, "Gold 2147483647")]
    public void Gains_are_announced_in_whole_units(double gain, string announced)
    {
        using var rig = _rig;
        // This sets the base of 100 before the listener is added. Messages carry absolute amounts,
        // so the gain is the difference to this one.
        rig.Push<ICityResourcesService>(new Resp.Resource { resourceName = GOLD, amount = 100 });
        string told = "";
        rig.Get<CityResourcesAddedSignal>().AddListener((type, amount) => told = $"{type} {amount}");
        rig.Push<ICityResourcesService>(new Resp.Resource { resourceName = GOLD, amount = 100 + gain });
        Assert.Equal(announced, told);
    }
}
