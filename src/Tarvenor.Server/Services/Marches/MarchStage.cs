namespace Tarvenor.Server.Services.Marches;

/// <summary>The stage of a march. Saved worlds contain these values.</summary>
public enum MarchStage
{
    OnTheWay = 0,
    AtTarget = 1,
    Returning = 2,
    /// <summary>Waits in its own city for the other armies of a rally.</summary>
    Gathering = 3,
    /// <summary>Accompanies the leader's army to the target of a rally.</summary>
    Following = 4,
}
