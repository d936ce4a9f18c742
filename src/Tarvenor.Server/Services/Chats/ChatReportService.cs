/*
 * Copies the author and text of a reported line into the complaint log, so that a complaint
 * outlasts the line in the chat.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Mails;

namespace Tarvenor.Server.Services.Chats;

/// <summary>Accepts complaints about chat messages.</summary>
[GameService("socketserver/chat")]
sealed class ChatReportService(ChatBook chat, ComplaintLog complaints)
{
    [Method("report")]
    Answer Report(long player, Req.ChatAffrontReport request)
    {
        if (!chat.IsMember(player, request.channel)) throw Refusal.NotAllowed();
        // A channel keeps only its newest 100 lines, so a report about an older one is refused.
        var line = chat.LinesOf(request.channel).FirstOrDefault(line => line.Uuid == request.uuid) ?? throw Refusal.UnknownId();
        complaints.Add(player, line.Author, request.reason, line.Text);
        return Answer.Ack;
    }
}
