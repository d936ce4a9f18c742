namespace Tarvenor.Engine;

/// Touches and keys, read once a frame.
public static class Input
{
    internal static void Sample() { }
}
