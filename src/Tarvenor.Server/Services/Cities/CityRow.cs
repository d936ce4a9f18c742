using System.Text.Json.Serialization;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Cities;

/// <summary>A player's city on the map.</summary>
[Table("city")]
public sealed class CityRow : Row
{
    public long Id { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
    /// <summary>False until the city has been placed on a free tile. X and Y are invalid before.</summary>
    public bool IsPlaced { get; set; }
    public long ShieldUntil { get; set; }
    public long BurningUntil { get; set; }
    public long NextCeremonies { get; set; }

    [JsonIgnore] public Tile Tile => new(X, Y);
}
