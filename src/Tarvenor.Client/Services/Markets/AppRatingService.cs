using Tarvenor.Frame;

namespace Tarvenor.Services.Markets;

/// <summary>Leads to the game's page in the store, where players rate it and find newer versions.</summary>
public static class AppRatingService
{
    /// <summary>Returns false if the page cannot be opened.</summary>
    public static bool Start() => Device.OpenWeb(ClientSettings.Current.StoreUrl);
}
