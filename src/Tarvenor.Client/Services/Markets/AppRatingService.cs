using Tarvenor.Frame;

namespace Tarvenor.Services.Markets;

/// Leads to the game's page in the store, where players rate it and find newer versions.
public static class AppRatingService
{
    /// Returns false if the page cannot be opened.
    public static bool Start() => Device.OpenWeb(ClientSettings.Current.StoreUrl);
}
