using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Thrones;

/// Lets the ruler give titles away and take them back.
[GameService("player")]
sealed class TitleService(TitleBook titles, TitleNews news, AllianceNews people)
{
    [Method("title/list")]
    Answer List()
    {
        // A player may have started the game over.
        long[] holders = [.. titles.All.Values.Where(people.Exists)];
        return new Resp.PlayerTitleList
        {
            assignedTitles = [.. holders.Select(person => new Resp.AssignedPlayerTitle { player = people.Info(person) })],
            isEmpty = holders.Length == 0,
        };
    }

    /// No title means that the person loses the present one. Taking a title from somebody else has to be confirmed.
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
