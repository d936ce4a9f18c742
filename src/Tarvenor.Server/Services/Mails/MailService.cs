using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Handles requests to send, read and delete mails, and to claim the rewards in any mail.</summary>
[GameService("messages")]
sealed class MailService(MailBook mails, SystemMailBook systemMails, PostOffice post, ComplaintLog complaints) : InboxService<MailRow>(mails)
{
    readonly MailBook _mails = mails;

    [Method("create")]
    Answer Create(long player, Req.Message request, PushQueue push)
    {
        post.Send(player, request, push);
        return Answer.Ack;
    }

    [Method("read")]
    Answer Read(long player, Req.MessageId request, PushQueue push)
    {
        var row = _mails.Own(player, request.id);
        _mails.Open(row, push);
        var mail = MailBook.MessageOf(row);
        _mails.Renew(mail.header!);
        return mail;
    }

    /// <summary>Sent as a push, because clients ignore a deletion in the response.</summary>
    [Method("delete")]
    Answer Delete(long player, Req.MessageId request, PushQueue push)
    {
        var row = _mails.Own(player, request.id);
        push.Delete(player, new Resp.MessageId { id = request.id });
        _mails.Remove(player, [row], push);
        return Answer.Ack;
    }

    [Method("claim")]
    Answer Claim(long player, Req.MessageId request, PushQueue push) =>
        systemMails.Find(player, request.id) is { } news ? Claim(systemMails, news, push) : Claim(_mails, _mails.Own(player, request.id), push);

    [Method("report")]
    Answer Report(long player, Req.AffrontReport request)
    {
        var mail = MailBook.MessageOf(_mails.Own(player, request.id));
        complaints.Add(player, mail.header!.sender?.id ?? 0, request.reason, $"{mail.header.subject}\n{mail.body}");
        return Answer.Ack;
    }

    static Resp.Message Claim<TRow>(LetterBook<TRow> book, TRow row, PushQueue push) where TRow : LetterRow, new()
    {
        if (!book.Claim(row, push)) throw Refusal.WrongState();
        return LetterBook<TRow>.MessageOf(row);
    }
}
