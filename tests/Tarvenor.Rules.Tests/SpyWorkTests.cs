/*
 * Checks that an estimate, whatever the luck, keeps the real amount within the reported tolerance.
 */
namespace Tarvenor.Rules.Tests;

public sealed class SpyWorkTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(0.2)]
    [InlineData(0.8)]
    public void Real_amount_is_as_near_to_an_estimate_as_the_report_says(double tolerance)
    {
        foreach (long amount in new[] { 1, 2, 7, 1770 })
            foreach (double luck in new[] { 0, 0.5, 0.999 })
            {
                long told = SpyWork.Estimate(amount, tolerance, luck);
                // Rounding must respect this too: for 1 at 0.2, an estimate of 2 would claim 1.6
                // to 2.4.
                Assert.InRange(amount, told * (1 - tolerance), told * (1 + tolerance));
            }
    }
}
