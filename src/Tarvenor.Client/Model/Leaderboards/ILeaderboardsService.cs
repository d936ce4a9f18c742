using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// Requests leaderboards: first how long one is, then its pages.
public interface ILeaderboardsService : IService
{
    /// A page is under way.
    bool IsListRequestPending { get; }

    Promise Meta(UiLeaderboardContext context, UiLeaderboardType type);
    /// Returns false if nothing was sent, because another page is under way.
    bool List(UiLeaderboardContext context, UiLeaderboardType type, int offset, int count);
}
