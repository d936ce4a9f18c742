using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>An alliance. All rows belong to the world, because alliance ids and player ids overlap.</summary>
[Table("alliance")]
public sealed class AllianceRow : Row
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    public string Language { get; set; } = "INT";
    /// <summary>True if players have to apply before they can join.</summary>
    public bool IsLocked { get; set; }
    public string Description { get; set; } = "";
    /// <summary>Visible to members only.</summary>
    public string InternalDescription { get; set; } = "";
    public long Experience { get; set; }
    /// <summary>The power that the alliance's buildings add to each member.</summary>
    public long BuildingPower { get; set; }
}
