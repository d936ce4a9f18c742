using Tarvenor.Model.Cities;

namespace Tarvenor.Ui.Data.Cities;

/// Reads the player's city.
public sealed class CityDataProvider : ICityDataProvider
{
    [Inject] public PlayerCityModel PlayerCity { get; set; }

    public long PlayerCityBurningUntil => PlayerCity.BurningUntil;
}
