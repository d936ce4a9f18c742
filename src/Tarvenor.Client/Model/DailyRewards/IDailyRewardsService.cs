using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// Claims daily rewards.
public interface IDailyRewardsService : IService
{
    /// <param name="tier">From 0.</param>
    Promise ClaimTier(int tier);
}
