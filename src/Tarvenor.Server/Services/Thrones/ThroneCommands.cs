using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;

namespace Tarvenor.Server.Services.Thrones;

/// Developer commands for the throne wars.
[DeveloperCommands]
sealed class ThroneCommands(ThroneWar war, TitleBook titles, TitleNews news)
{
    const int WEEK = 7 * 86_400;

    /// Gives the player any title, also the ruler's. Whoever had it loses it.
    [Method("player/set_title")]
    Answer SetTitle(long player, Req.GenericMessage request, PushQueue push)
    {
        string wanted = request.Text("title");
        if (wanted.Length > 0 && titles.Find(wanted) == null) throw Refusal.UnknownName();
        long holder = titles.All.GetValueOrDefault(wanted);
        if (wanted.Length > 0) titles.Give(wanted, player);
        else titles.Take(player);
        news.Tell([holder, player], push);
        return Answer.Ack;
    }

    /// A throne war begins at once and lasts for so many seconds.
    [Method("throne/start_war")]
    Answer StartWar(Req.GenericMessage request)
    {
        war.Begin(request.Number("seconds", least: 1, most: WEEK));
        return Answer.Ack;
    }
}
