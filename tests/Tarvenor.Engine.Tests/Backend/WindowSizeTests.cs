/*
 * Checks which window size is chosen for a 1920 by 1080 display from a stored text.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Backend;

public sealed class WindowSizeTests
{
    [Theory]
    [InlineData("1100x700", 1100, 700)]
    [InlineData("2560x1440", 1632, 918)]        // stored on a larger display
    [InlineData("500x700", 1632, 918)]          // too narrow for the screens
    [InlineData("-5x", 1632, 918)]
    public void The_stored_size_is_used_only_if_it_fits(string stored, int width, int height)
    {
        using var rig = new TestRig();
        Settings.SetText("window.size", stored);
        // The fallback is 85 % of the display: 0.85 * 1920 = 1632 and 0.85 * 1080 = 918.
        Assert.Equal((width, height), WindowSize.For(1920, 1080));
    }
}
