using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Creates the initial state of new players. For existing ones, it adds the parts that did not exist when they joined.</summary>
public sealed class NewPlayer(World world, IReadOnlyList<IPlayerPart> parts)
{
    /// <summary>The parts that existed before accounts recorded them.</summary>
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
            // These parts were created when the player joined, and must not be reset.
            if (account.Begun.Count == 0) world.Table<AccountRow>().Edit(account).Begun.AddRange(s_oldest);
            Make(account);
        }
    }
}
