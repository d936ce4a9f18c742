namespace Tarvenor.Server.Core.Services;

/// Manages one part of a player's state. Implementations are registered automatically.
public interface IPlayerPart
{
    /// Creates the initial state of a new player.
    void Begin(long player)
    {
    }

    /// Adds this part to the state that a client loads after each login.
    void Tell(long player, Resp.DynamicStartupData state);
}
