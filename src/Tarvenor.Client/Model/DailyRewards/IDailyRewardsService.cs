using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>Claims daily rewards.</summary>
public interface IDailyRewardsService : IService
{
    /// <param name="tier">From 0.</param>
    Promise ClaimTier(int tier);
}
