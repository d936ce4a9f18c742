using System.Text.Json.Serialization;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.AllianceBuildings;

namespace Tarvenor.Server.Services.Maps;

/// Something that stands on the map. The row belongs to its sector and is keyed by its id.
[Table("map_thing")]
public sealed class MapThingRow : Row
{
    public long Id { get; set; }
    public MapThingKind Kind { get; set; }
    /// The lower-left tile.
    public int X { get; set; }
    public int Y { get; set; }
    /// The side of its square in tiles.
    public int Size { get; set; } = 1;
    /// How many tiles a citadel's territory or the throne's battleground reaches beyond it.
    public int Territory { get; set; }
    public int Level { get; set; }
    /// 0 for things that stay.
    public long ExpiresAt { get; set; }
    /// True for the sector's regular population: when it goes, another of its kind appears.
    public bool IsRenewed { get; set; }

    /// A monster's identifier, the throne's location id, or the kind of guardian that a shrine demands.
    public string Type { get; set; } = "";
    public int Evolution { get; set; }
    /// A monster's health in percent.
    public double Health { get; set; }
    /// True for a dead monster whose body turns into a shrine.
    public bool BecomesShrine { get; set; }

    public Shr.ResourceName Resource { get; set; }
    public int Amount { get; set; }

    /// The bot who lives in a city. Buildings of alliances have one only in old worlds, where it tells the alliance.
    public int Bot { get; set; }
    public Shr.AllianceBuildingType Building { get; set; }
    /// For buildings of alliances. Use `AllianceBuildingBook`, which fills it in old worlds.
    public AllianceSite? Site { get; set; }

    public List<Apostate> Apostates { get; set; } = [];

    [JsonIgnore] public Tile Tile => new(X, Y);
    [JsonIgnore] public TileArea Footprint => Tile.Square(Size);
    [JsonIgnore] public TileArea Reach => Footprint.Grown(Territory);

    public bool HasExpired(long now) => ExpiresAt != 0 && ExpiresAt <= now;
}
