namespace Tarvenor.Server.Services.Accounts;

/// Contributes to the power of players. Implementations are registered automatically.
interface IPowerSource
{
    long Power(long player);
}
