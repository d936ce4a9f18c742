using System.Text.Json.Serialization;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.AllianceBuildings;

namespace Tarvenor.Server.Services.Maps;

/// <summary>An object on the map. The row belongs to its sector, and its key is its id.</summary>
[Table("map_thing")]
public sealed class MapThingRow : Row
{
    public long Id { get; set; }
    public MapThingKind Kind { get; set; }
    /// <summary>The tile in the lower left corner.</summary>
    public int X { get; set; }
    public int Y { get; set; }
    /// <summary>The side length in tiles.</summary>
    public int Size { get; set; } = 1;
    /// <summary>The distance in tiles to which a citadel's territory or the throne's battleground extends beyond the object.</summary>
    public int Territory { get; set; }
    public int Level { get; set; }
    /// <summary>0 for permanent objects.</summary>
    public long ExpiresAt { get; set; }
    /// <summary>True for the sector's regular population, which is replaced when it disappears.</summary>
    public bool IsRenewed { get; set; }

    /// <summary>A monster's identifier, the throne's location id, or the kind of guardian that may gather at a shrine.</summary>
    public string Type { get; set; } = "";
    public int Evolution { get; set; }
    /// <summary>A monster's health, in percent.</summary>
    public double Health { get; set; }
    /// <summary>True for a dead monster that will be replaced by a shrine.</summary>
    public bool BecomesShrine { get; set; }

    public Shr.ResourceName Resource { get; set; }
    public int Amount { get; set; }

    /// <summary>The owner of a bot's city. In old worlds, alliance buildings have one, too, which determines the alliance.</summary>
    public int Bot { get; set; }
    public Shr.AllianceBuildingType Building { get; set; }
    /// <summary>Set for alliance buildings. Access it through `AllianceBuildingBook`, which adds it in old worlds.</summary>
    public AllianceSite? Site { get; set; }

    public List<Apostate> Apostates { get; set; } = [];

    [JsonIgnore] public Tile Tile => new(X, Y);
    [JsonIgnore] public TileArea Footprint => Tile.Square(Size);
    [JsonIgnore] public TileArea Reach => Footprint.Grown(Territory);

    public bool HasExpired(long now) => ExpiresAt != 0 && ExpiresAt <= now;
}
