namespace Tarvenor.Server.Core.Services;

/// <summary>Manages one part of a player's state. Implementations are registered automatically.</summary>
public interface IPlayerPart
{
    /// <summary>Creates the initial state of a new player.</summary>
    void Begin(long player)
    {
    }

    /// <summary>Adds this part to the state that a client loads after each login.</summary>
    void Tell(long player, Resp.DynamicStartupData state);
}
