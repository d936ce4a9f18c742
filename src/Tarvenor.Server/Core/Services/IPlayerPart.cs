namespace Tarvenor.Server.Core.Services;

/// Looks after one part of what a player has. All classes that do are found by this.
public interface IPlayerPart
{
    /// Gives a new player what everybody begins with.
    void Begin(long player)
    {
    }

    /// Writes this part into the state that a client loads after each login.
    void Tell(long player, Resp.DynamicStartupData state);
}
