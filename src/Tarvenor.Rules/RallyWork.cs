namespace Tarvenor.Rules;

/// What client and server both know of rallies.
public static class RallyWork
{
    /// How many seconds after the call a rally can set out. The first one is proposed.
    public static readonly IReadOnlyList<int> Delays = [300, 900, 3600, 28_800];
}
