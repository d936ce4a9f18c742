using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Helps;

/// <summary>Requests for help and their answers within an alliance.</summary>
[GameService("helprequests")]
sealed class HelpRequestsService(HelpBook helps)
{
    [Method("list_own")]
    Answer ListOwn(long player) => new Resp.HelpRequestListOwn { helpRequests = [.. helps.Of(player).Select(helps.Message)] };

    [Method("grant_assistance")]
    Answer Grant(long player, long id, PushQueue push)
    {
        var help = helps.Around(player).FirstOrDefault(help => help.Id == id) ?? throw Refusal.UnknownId();
        if (!helps.CanHelp(player, help)) throw Refusal.WrongState();
        helps.Help(player, help, push);
        return helps.Message(help);
    }

    /// <summary>Returns an empty list, which replaces the client's list, because no request is left.</summary>
    [Method("assist_all")]
    Answer GrantAll(long player, PushQueue push)
    {
        foreach (var help in helps.OpenTo(player).ToArray()) helps.Help(player, help, push);
        push.Save(player, new Resp.HelpRequestList());
        return Answer.Ack;
    }
}
