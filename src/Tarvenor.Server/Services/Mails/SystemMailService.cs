using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Handles requests to read and delete the mails from the game.</summary>
[GameService("systemmails")]
sealed class SystemMailService(SystemMailBook mails) : InboxService<SystemMailRow>(mails)
{
    /// <summary>Sent as a push, because clients ignore the content in the response.</summary>
    [Method("read")]
    Answer Read(long player, Req.MessageId request, PushQueue push)
    {
        var row = Box.Own(player, request.id);
        Box.Open(row, push);
        push.Save(player, SystemMailBook.MessageOf(row));
        return Answer.Ack;
    }

    [Method("delete")]
    Answer Delete(long player, Req.MessageId request, PushQueue push)
    {
        Box.Remove(player, [Box.Own(player, request.id)], push);
        return new Resp.SystemMailId { id = request.id };
    }
}
