using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// <summary>Requests leaderboards: first how long one is, then its pages.</summary>
public interface ILeaderboardsService : IService
{
    /// <summary>A page is under way.</summary>
    bool IsListRequestPending { get; }

    Promise Meta(UiLeaderboardContext context, UiLeaderboardType type);
    /// <summary>Returns false if nothing was sent, because another page is under way.</summary>
    bool List(UiLeaderboardContext context, UiLeaderboardType type, int offset, int count);
}
