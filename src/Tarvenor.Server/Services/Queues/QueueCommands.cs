/*
 * Ends the hired builder's time at once through QueueBook; the permanent builder stays, and
 * without a hired one nothing changes.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Queues;

/// <summary>Developer commands for builders.</summary>
[DeveloperCommands]
sealed class QueueCommands(QueueBook queues)
{
    [Method("taskqueue/expire/premium")]
    Answer ExpirePremium(long player, PushQueue push)
    {
        queues.DismissBought(player, push);
        return Answer.Ack;
    }
}
