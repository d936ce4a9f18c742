using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Accounts;

/// Gives a new player what everybody begins with.
public sealed class NewPlayer(IReadOnlyList<IPlayerPart> parts)
{
    public void Make(long player)
    {
        foreach (var part in parts) part.Begin(player);
    }
}
