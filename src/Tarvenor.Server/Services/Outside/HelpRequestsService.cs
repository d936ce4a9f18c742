using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Help among the members of an alliance.
[GameService("helprequests")]
sealed class HelpRequestsService
{
    // STAND-IN(alliances): nobody can ask for help, so there is nobody to assist.
    [Method("assist_all")]
    Answer AssistAll() => Answer.Ack;
}
