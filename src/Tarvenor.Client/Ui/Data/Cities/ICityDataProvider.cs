using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Cities;

/// The player's city as a whole, and the cities of the world map. Times are those of the server's clock.
public interface ICityDataProvider
{
    long ServerTime { get; }

    long PlayerCityId { get; }
    IntVector2 PlayerCityPosition { get; }
    bool PlayerShieldActive { get; }
    /// In the past while it does not burn.
    long PlayerCityBurningUntil { get; }
    /// In tiles, as the crow flies.
    float GetDistanceFromPlayerCity(int x, int y);

    bool HasCity(int x, int y);
    MapDataCity? GetCity(int x, int y);
    /// The player's own one, too.
    bool IsAlly(MapDataCity? city);
    bool IsShieldActive(MapDataCity city);

    /// The one on the chosen tile. All that follows tells about it; without one it answers 0, false or none.
    MapDataCity? GetSelectedCity();
    /// Far outside of the map without one.
    IntVector2 SelectedCityPos { get; }
    long CityId { get; }
    int CityPlayerId { get; }
    long CityPlayerPower { get; }
    bool IsPlayerCity { get; }
    /// Of its palace.
    int GetLevel();
    string GetOccupantName();
    string? GetAllianceName();
    string? GetAllianceTag();
    /// -1 without one.
    int GetAvatarId();
    bool IsAlly();
    bool IsCitiesShieldActive();
}
