/*
 * Checks that the parser refuses wrong arguments with a FormatException and fills in defaults for
 * absent ones.
 */
namespace Tarvenor.Server.Tests.Core;

public sealed class CommandLineTests
{
    /// <summary>
    /// A wrong name, a number out of range and a missing value are all refused. An option name does
    /// not count as a value, so "--data" followed by "--port" fails.
    /// </summary>
    [Theory]
    [InlineData("--pase", "20")]
    [InlineData("--pace", "21")]
    [InlineData("--port", "2164o")]
    [InlineData("--listen")]
    [InlineData("--listen", "everybody")]
    [InlineData("--listen", "0.0.0.0")]
    [InlineData("--listen", "127.0.0.1")]
    [InlineData("--listen", "fd00::5")]
    [InlineData("--data", "--port", "21777")]
    public void Mistyped_options_and_values_are_refused(params string[] arguments) =>
        Assert.Throws<FormatException>(() => CommandLine.Parse(arguments));

    [Fact]
    public void Options_that_are_not_given_keep_their_defaults()
    {
        var options = CommandLine.Parse(["--data", "world", "--port", "0"]).Options;
        Assert.Equal(("world", 0, 1, true, false), (options.DataFolder, options.Port, options.Pace, options.Onboarding, options.Developer));
    }
}
