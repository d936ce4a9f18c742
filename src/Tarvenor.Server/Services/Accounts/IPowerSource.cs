namespace Tarvenor.Server.Services.Accounts;

/// <summary>Contributes to the power of players. Implementations are registered automatically.</summary>
interface IPowerSource
{
    long Power(long player);
}
