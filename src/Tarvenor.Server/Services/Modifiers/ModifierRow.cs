using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Modifiers;

/// <summary>An active modifier.</summary>
[Table("modifier")]
public sealed class ModifierRow : Row
{
    public long Id { get; set; }
    public Shr.ModifierSource Source { get; set; }
    public Shr.ModifierTarget Target { get; set; }
    public float Factor { get; set; }
    public float Summand { get; set; }
    /// <summary>0 for modifiers that last as long as their source.</summary>
    public long ExpiresAt { get; set; }
    public Shr.BoostCategory Category { get; set; }
    public string Item { get; set; } = "";
}
