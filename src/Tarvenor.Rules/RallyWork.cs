namespace Tarvenor.Rules;

/// <summary>Constants for rallies, shared by client and server.</summary>
public static class RallyWork
{
    /// <summary>The waiting times from which the leader can choose, in seconds. The first one is the default.</summary>
    public static readonly IReadOnlyList<int> Delays = [300, 900, 3600, 28_800];
}
