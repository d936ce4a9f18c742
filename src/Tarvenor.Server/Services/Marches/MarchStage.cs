namespace Tarvenor.Server.Services.Marches;

/// Where a march is in its life. Saved worlds store these numbers.
public enum MarchStage
{
    OnTheWay = 0,
    AtTarget = 1,
    Returning = 2,
    /// Waits in its own city for the others of a rally.
    Gathering = 3,
    /// Goes to the target of a rally with the army of the one who has called it.
    Following = 4,
}
