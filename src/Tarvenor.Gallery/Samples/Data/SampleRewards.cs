using Tarvenor.Model.Cities;
using Tarvenor.Model.DailyLogins;

namespace Tarvenor.Gallery.Samples.Data;

/// A visitor's chest on its way, and a daily gift that can be claimed.
sealed class SampleRewards : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<VisitorModel>().Initialize(new() { id = 1, chestType = "CONTINUOUS_REWARD_CHEST_2", nextAvailableAt = now + 8_049 });
        binder.Get<DailyLoginModel>().UpdateNextRewardClaimableAt(now);
    }
}
