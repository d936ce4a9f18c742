using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Handles the ruler's requests to give and remove titles.</summary>
[GameService("player")]
sealed class TitleService(TitleBook titles, TitleNews news, AllianceNews people)
{
    [Method("title/list")]
    Answer List() => news.List();

    /// <summary>An empty title removes the person's current one. Taking a title from another person requires a confirmation.</summary>
    [Method("title/change")]
    Answer Change(long player, Req.ChangePlayerTitle request, PushQueue push)
    {
        if (!titles.IsRuler(player) || request.playerId == player) throw Refusal.NotAllowed();
        if (!people.Exists(request.playerId)) throw Refusal.UnknownId();
        if (request.title.Length == 0)
        {
            titles.Take(request.playerId);
            news.Tell([request.playerId], push);
            return Answer.Ack;
        }
        if (titles.Find(request.title) is not { isRuler: false } title) throw Refusal.UnknownName();
        long holder = titles.All.GetValueOrDefault(title.title);
        if (holder != 0 && holder != request.playerId && !request.confirmed) throw Refusal.WrongState();
        titles.Give(title.title, request.playerId);
        news.Tell([holder, request.playerId], push);
        return Answer.Ack;
    }
}
