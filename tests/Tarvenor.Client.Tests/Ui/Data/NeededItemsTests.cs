/*
 * Checks how many items of one value cover a rest: For rounds the number up, Within rounds it
 * down, and neither exceeds what is owned.
 */
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Client.Tests.Ui.Data;

public class NeededItemsTests
{
    /// <summary>
    /// 9000 / 3600 = 2.5 gives 3 and 2, but owning 1 limits both to 1. An exact 7200 / 3600 needs
    /// no rounding.
    /// </summary>
    [Theory]
    [InlineData(9000, 3600, 12, 3, 2)]
    [InlineData(9000, 3600, 1, 1, 1)]
    [InlineData(7200, 3600, 12, 2, 2)]
    [InlineData(100, 3600, 12, 1, 0)]
    [InlineData(100, 0.5, 12, 12, 12)]                 // has no value of its own
    public void Enough_is_rounded_up_and_thrift_down(double rest, double value, int owned, int enough, int within) =>
        Assert.Equal((enough, within), (NeededItems.For(rest, value, owned), NeededItems.Within(rest, value, owned)));
}
