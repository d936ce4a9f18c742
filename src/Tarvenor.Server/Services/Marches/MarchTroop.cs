namespace Tarvenor.Server.Services.Marches;

/// The troops of one kind in a march.
public sealed class MarchTroop
{
    public Shr.TroopId Id { get; set; }
    /// The troops that are not wounded.
    public int Ready { get; set; }
    /// The wounded, which move to the hospital when the march is home.
    public int Wounded { get; set; }
}
