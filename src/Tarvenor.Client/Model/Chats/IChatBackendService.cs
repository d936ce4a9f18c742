/*
 * Declares the report of a chat line to the game server, which ChatReportMessageCommand sends
 * through it.
 */
using Tarvenor.Net;

namespace Tarvenor.Model.Chats;

public interface IChatBackendService : IService
{
    Promise ReportMessage(ITvChatMessage chatMessage, string reason);
}
