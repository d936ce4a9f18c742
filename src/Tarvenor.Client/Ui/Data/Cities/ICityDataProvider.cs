using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>The player's city as a whole, and the cities of the world map. Times are those of the server's clock.</summary>
public interface ICityDataProvider
{
    long ServerTime { get; }

    long PlayerCityId { get; }
    IntVector2 PlayerCityPosition { get; }
    bool PlayerShieldActive { get; }
    /// <summary>In the past while it does not burn.</summary>
    long PlayerCityBurningUntil { get; }
    /// <summary>In tiles, as the crow flies.</summary>
    float GetDistanceFromPlayerCity(int x, int y);

    bool HasCity(int x, int y);
    MapDataCity? GetCity(int x, int y);
    /// <summary>The player's own one, too.</summary>
    bool IsAlly(MapDataCity? city);
    bool IsShieldActive(MapDataCity city);

    /// <summary>The one on the chosen tile. All that follows tells about it; without one it answers 0, false or none.</summary>
    MapDataCity? GetSelectedCity();
    /// <summary>Far outside of the map without one.</summary>
    IntVector2 SelectedCityPos { get; }
    long CityId { get; }
    int CityPlayerId { get; }
    long CityPlayerPower { get; }
    bool IsPlayerCity { get; }
    /// <summary>Of its palace.</summary>
    int GetLevel();
    string GetOccupantName();
    string? GetAllianceName();
    string? GetAllianceTag();
    /// <summary>-1 without one.</summary>
    int GetAvatarId();
    bool IsAlly();
    bool IsCitiesShieldActive();
}
