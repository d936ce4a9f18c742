namespace Tarvenor.Ui.Data.Cities;

/// The player's city as a whole.
public interface ICityDataProvider
{
    /// Seconds since 1970 on the server's clock; in the past while it does not burn.
    long PlayerCityBurningUntil { get; }
}
