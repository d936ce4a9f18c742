using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Sends changes of rallies to the players who can see them, whatever the cause.</summary>
sealed class RallyNews(RallyBook rallies, RallyMessages messages, RallyViewers viewers) : IPlayerPart, IWorldFollowUp
{
    /// <summary>The last states that were sent. They are also part of the state that is loaded at a login.</summary>
    readonly Dictionary<long, (List<long> Players, string State)> _told = [];

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.rallies = [.. viewers.VisibleTo(player).Select(rally => Info(rally, player))];
        state.rallyCount = new() { count = state.rallies.Count };
    }

    public void Follow(PushQueue push)
    {
        var present = rallies.All.ToDictionary(rally => rally.Id);
        foreach (var (id, (players, _)) in _told.Where(told => !present.ContainsKey(told.Key)).ToArray())
        {
            foreach (long player in players) push.Delete(player, new Resp.RallyInfo { id = id });
            _told.Remove(id);
        }
        foreach (var (id, rally) in present)
        {
            var players = viewers.PlayersOf(rally);
            string state = StateOf(rally);
            var (informed, old) = _told.GetValueOrDefault(id, ([], ""));
            foreach (long player in state == old ? players.Except(informed) : players) push.Save(player, Info(rally, player));
            _told[id] = (players, state);
        }
    }

    Resp.RallyInfo Info(RallyRow rally, long player) => messages.Info(rally, viewers.IsAlly(player, rally));

    /// <summary>Returns a string that changes with the contents of the message, except for names and ranks.</summary>
    string StateOf(RallyRow rally) => string.Join(
        ' ', rallies.SupportersOf(rally).Prepend(rallies.LeaderOf(rally)).Select(march => $"{march.Id}/{march.Stage}/{march.ArrivalAt}"));
}
