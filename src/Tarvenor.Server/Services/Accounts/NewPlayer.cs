using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Accounts;

/// Gives players what everybody begins with: all of it to a new one, and to the others what the game did not have when they came.
public sealed class NewPlayer(World world, IReadOnlyList<IPlayerPart> parts)
{
    /// The parts of the game that there were before accounts noted them.
    static readonly string[] s_oldest =
        [
            "BuildingBook", "CityBook", "DailyLoginService", "ItemBook", "PlayerBook", "QueueBook", "ResourceBook", "TroopBook", "VisitorService",
        ];

    public void Make(AccountRow account)
    {
        foreach (var part in parts)
        {
            string name = part.GetType().Name;
            if (account.Begun.Contains(name)) continue;
            part.Begin(account.Player);
            world.Table<AccountRow>().Edit(account).Begun.Add(name);
        }
    }

    public void MakeUp()
    {
        foreach (var account in world.Table<AccountRow>().All.ToArray())
        {
            // The player has long begun with these, and must not lose what he has built since.
            if (account.Begun.Count == 0) world.Table<AccountRow>().Edit(account).Begun.AddRange(s_oldest);
            Make(account);
        }
    }
}
