namespace Tarvenor.Services.Campaigns;

/// <summary>Signals that make campaigns appear.</summary>
public static class CrmSignals
{
    /// <summary>Raised with the display point that the player has reached: "login", "city" or "map".</summary>
    public sealed class CrmDisplaypointReachedSignal : Signal<string>;
}
