namespace Tarvenor.Model.Marches;

/// <summary>What a march that comes here means to the player. The numbers index the tables of reports.</summary>
public enum InternalMarchType
{
    Invalid = -1,
    Hostile = 0,
    Allied = 1,
    Count = 2,
}
