namespace Tarvenor.Model.Chats;

public interface IChatBackendService
{
    Promise ReportMessage(ITvChatMessage chatMessage, string reason);
}
