namespace Tarvenor.Server.Services.Marches;

/// The stage of a march. Saved worlds contain these values.
public enum MarchStage
{
    OnTheWay = 0,
    AtTarget = 1,
    Returning = 2,
    /// Waits in its own city for the other armies of a rally.
    Gathering = 3,
    /// Accompanies the leader's army to the target of a rally.
    Following = 4,
}
