using Tarvenor.Frame.FeatureFlags;

namespace Tarvenor.Gallery.Samples.Data;

/// The features that a server switches on for everybody.
sealed class SampleFlags : ISampleData
{
    public void Fill(Binder binder, long now) => binder.Get<FeatureFlagModel>().Initialize([new() { flag = FeatureFlags.ENABLE_CRAFTING, isActive = true }]);
}
