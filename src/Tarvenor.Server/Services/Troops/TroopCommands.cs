using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Troops;

/// <summary>Developer commands for troops. They act on the requesting player, whichever player the message names.</summary>
[DeveloperCommands]
sealed class TroopCommands(TroopBook troops, Hospital hospital)
{
    /// <summary>Sets the number of ready troops for each listed kind.</summary>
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

    /// <summary>Requires the troops, and a free bed for each of them.</summary>
    [Method("troops/injuretroops")]
    Answer Injure(long player, Req.TroopDataList request, PushQueue push)
    {
        foreach (var wish in request.troops) hospital.Injure(player, wish.troopId, wish.amount, push);
        return Answer.Ack;
    }

    /// <summary>Removes all ready and wounded troops. Running trainings and healings continue.</summary>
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
