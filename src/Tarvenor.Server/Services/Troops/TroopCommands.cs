using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Troops;

/// Developer commands for troops. They act on the player who asks, whomever the message names.
[DeveloperCommands]
sealed class TroopCommands(TroopBook troops, Hospital hospital)
{
    /// Sets how many of each listed kind stand ready.
    [Method("troops/set")]
    Answer Set(long player, Req.TroopDataList request, PushQueue push)
    {
        foreach (var wish in request.troops)
        {
            troops.Edit(player, troops.Definition(wish.troopId).id).Ready = 0;
            troops.Add(player, wish.troopId, wish.amount, push);
        }
        return Answer.Ack;
    }

    /// Needs the troops, and a free bed for each of them.
    [Method("troops/injuretroops")]
    Answer Injure(long player, Req.TroopDataList request, PushQueue push)
    {
        foreach (var wish in request.troops) hospital.Injure(player, wish.troopId, wish.amount, push);
        return Answer.Ack;
    }

    /// Removes the ready and the wounded. Running trainings and healings go on.
    [Method("troops/kill_all")]
    Answer KillAll(long player, PushQueue push)
    {
        foreach (var id in troops.Of(player).Select(t => t.Id).ToArray())
        {
            var row = troops.Edit(player, id);
            row.Ready = row.Wounded = 0;
            push.Save(player, TroopBook.Message(row));
        }
        return Answer.Ack;
    }
}
