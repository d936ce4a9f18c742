namespace Tarvenor.Engine;

/// <summary>Classes with static state register a reset action here. The test rig calls them, so that tests do not affect each other.</summary>
public static class Statics
{
    static readonly List<Action> s_resets = [];

    public static void OnReset(Action reset)
    {
        lock (s_resets) s_resets.Add(reset);
    }

    internal static void Reset()
    {
        Background.WaitForAll();                // first, because a late result would otherwise reach the next test
        Action[] resets;
        lock (s_resets) resets = [.. s_resets];
        foreach (var reset in resets) reset();
    }
}
