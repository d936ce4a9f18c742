using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Troops;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Adds the troops, the guardian and the loot of a march to the owner's city. Does nothing for bots.</summary>
sealed class MarchReturn(World world, TroopBook troops, GuardianBook guardians, GuardianMessages guardianMessages, RewardBook rewards)
{
    public void Unload(MarchRow march, PushQueue push)
    {
        if (world.Table<PlayerRow>().Get(march.Owner) == null) return;
        foreach (var returning in march.Troops)
        {
            var row = troops.Edit(march.Owner, returning.Id);
            row.Ready += returning.Ready;
            row.Wounded += returning.Wounded;       // they wait for a bed if the hospital is full
            push.Save(march.Owner, TroopBook.Message(row));
        }
        if (guardians.Find(march.Owner, march.Guardian) is { } leader)
        {
            guardians.Edit(leader).MarchId = 0;
            guardianMessages.Push(leader, push);
        }
        rewards.Give(march.Owner, march.Loot.Select(loot => loot.ToReward()), push);
    }
}
