namespace Tarvenor.Services.Campaigns;

/// What campaigns wait for.
public static class CrmSignals
{
    /// The player has come to "login", "city" or "map".
    public sealed class CrmDisplaypointReachedSignal : Signal<string>;
}
