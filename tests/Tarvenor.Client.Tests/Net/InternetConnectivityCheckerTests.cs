/*
 * Feeds the checker a network drawn as one character per second, with four updates in each, and
 * notes the second at which a change is told.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Net;

public class InternetConnectivityCheckerTests
{
    /// <summary>
    /// A loss that begins at second 3 is told at 7 and its end at 12, without delay. A loss of
    /// three seconds goes untold, but a network missing from the start is told at 0.
    /// </summary>
    [Theory]
    [InlineData("++++---+++++", "")]
    [InlineData("+++---------++", "7-, 12+")]
    [InlineData("--+", "0-, 2+")]
    public void Only_a_loss_that_lasts_is_told(string networkBySeconds, string expected)
    {
        using var rig = new TestRig();
        var told = new List<string>();
        int second = 0;
        var checker = new InternetConnectivityChecker(() => networkBySeconds[second] == '+');
        checker.reachabilityChangedDelegate += reachable => told.Add($"{second}{(reachable ? '+' : '-')}");
        for (; second < networkBySeconds.Length; second++)
        {
            for (int i = 0; i < 4; i++)
            {
                rig.Step(1, dt: 0.25f);
                checker.Update();
            }
        }
        Assert.Equal(expected, string.Join(", ", told));
    }
}
