/*
 * Answers from three sources: the player's own city from its model, other cities from the map
 * provider, and shield times against the server's clock. The members that take no city or tile go
 * through GetSelectedCity, which looks up the chosen tile anew on each call. Their answers can
 * therefore change between two calls when the selection or the map does.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>Reads the player's city, and what the world map knows of others.</summary>
public sealed class CityDataProvider : ICityDataProvider
{
    static readonly IntVector2 s_nowhere = new(-10000, -10000);

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IPlayerDataProvider Player { get; set; }
    [Inject] public IDynamicMapDataProvider Map { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public long ServerTime => ServerTimeModel.CurrentTime;

    public long PlayerCityId => PlayerCityModel.PlayerCityId;
    public IntVector2 PlayerCityPosition => PlayerCityModel.Coordinates;
    /// <summary>
    /// Without city data the comparison is with null and gives false. The end second itself still
    /// counts as shielded.
    /// </summary>
    public bool PlayerShieldActive => PlayerCityModel.CityData?.ShieldActiveUntil >= ServerTime;
    public long PlayerCityBurningUntil => PlayerCityModel.BurningUntil;
    public float GetDistanceFromPlayerCity(int x, int y) => IntVector2.Distance(PlayerCityPosition, new(x, y));

    public bool HasCity(int x, int y) => GetCity(x, y) != null;
    /// <summary>
    /// The casts wrap rather than fail in C#'s default unchecked context: -1 asks for 65535, so a
    /// tile outside the range of ushort is looked up as another one.
    /// </summary>
    public MapDataCity? GetCity(int x, int y) => Map.GetCity((ushort)x, (ushort)y);
    /// <summary>
    /// The id is compared first, so the player's own city counts even without an alliance.
    /// </summary>
    public bool IsAlly(MapDataCity? city) => city != null && (city.CityData.Id == PlayerCityId || Player.IsAllied(city.AllianceId));
    public bool IsShieldActive(MapDataCity city) => city.CityData.ShieldActiveUntil >= ServerTime;

    public MapDataCity? GetSelectedCity() => GetCity(SelectionModel.SelectedMapPosition.x, SelectionModel.SelectedMapPosition.y);
    public IntVector2 SelectedCityPos => GetSelectedCity()?.Position ?? s_nowhere;
    public long CityId => GetSelectedCity()?.CityData.Id ?? 0;
    public int CityPlayerId => GetSelectedCity()?.PlayerId ?? 0;
    public long CityPlayerPower => GetSelectedCity()?.CityData.Power ?? 0;
    /// <summary>
    /// Compares null, not CityId, when no city is chosen; CityId would be 0 and match a
    /// PlayerCityId of 0.
    /// </summary>
    public bool IsPlayerCity => GetSelectedCity()?.CityData.Id == PlayerCityId;
    public int GetLevel() => GetSelectedCity()?.PalaceLevel ?? 0;
    public string GetOccupantName() => GetSelectedCity()?.CityData.Name ?? "";
    public string? GetAllianceName() => GetSelectedCity()?.AllianceName;
    public string? GetAllianceTag() => GetSelectedCity()?.AllianceTag;
    public int GetAvatarId() => GetSelectedCity()?.AvatarId ?? -1;
    public bool IsAlly() => IsAlly(GetSelectedCity());
    public bool IsCitiesShieldActive() => GetSelectedCity() is { } city && IsShieldActive(city);
}
