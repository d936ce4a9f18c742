namespace Tarvenor.Server.Services.Marches;

/// Where a march is in its life. Saved worlds store these numbers.
public enum MarchStage
{
    OnTheWay = 0,
    AtTarget = 1,
    Returning = 2,
}
