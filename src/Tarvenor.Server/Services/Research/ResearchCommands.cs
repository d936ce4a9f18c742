using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Research;

/// <summary>Developer commands for the temples.</summary>
[DeveloperCommands]
sealed class ResearchCommands(ResearchBook research, ResearchWork work)
{
    /// <summary>Sets a power's level without costs or requirements. Running research of the power is stopped without a refund.</summary>
    [Method("city/research_divine_power_to")]
    Answer ResearchTo(long player, Req.DivinePower request, PushQueue push)
    {
        var power = research.Find(request.id) ?? throw Refusal.UnknownId();
        if (request.level < 0 || request.level > power.Definition.maxLevel) throw Refusal.LimitReached();
        push.Save(player, research.Message(work.SetLevel(player, power.Id, request.level)));
        return Answer.Ack;
    }
}
