using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.MarchPresets;

/// <summary>An army that a player has saved. The key is the number of its slot.</summary>
[Table("march_preset")]
public sealed class MarchPresetRow : Row
{
    public int Index { get; set; }
    public string Name { get; set; } = "";
    /// <summary>The id of the guardian's kind; empty for none.</summary>
    public string Guardian { get; set; } = "";
    /// <summary>A colour in hexadecimal notation.</summary>
    public string Color { get; set; } = "";
    public Dictionary<Shr.TroopId, int> Troops { get; set; } = [];
}
