namespace Tarvenor.Rules;

/// Constants for rallies, shared by client and server.
public static class RallyWork
{
    /// The waiting times from which the leader can choose, in seconds. The first one is the default.
    public static readonly IReadOnlyList<int> Delays = [300, 900, 3600, 28_800];
}
