using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Cities;

/// A player's city as a place on the map.
[Table("city")]
public sealed class CityRow : Row
{
    public long Id { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
    public long ShieldUntil { get; set; }
    public long BurningUntil { get; set; }
    public long NextCeremonies { get; set; }
}
