namespace Tarvenor.Server.Services.Marches;

/// <summary>The troops of one kind in a march.</summary>
public sealed class MarchTroop
{
    public Shr.TroopId Id { get; set; }
    /// <summary>The troops that are not wounded.</summary>
    public int Ready { get; set; }
    /// <summary>The wounded, which move to the hospital when the march is home.</summary>
    public int Wounded { get; set; }
}
