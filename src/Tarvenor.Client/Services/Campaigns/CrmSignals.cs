namespace Tarvenor.Services.Campaigns;

/// Signals that make campaigns appear.
public static class CrmSignals
{
    /// Raised with the display point that the player has reached: "login", "city" or "map".
    public sealed class CrmDisplaypointReachedSignal : Signal<string>;
}
