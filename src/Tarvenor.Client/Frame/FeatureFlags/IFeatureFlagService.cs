namespace Tarvenor.Frame.FeatureFlags;

/// Hears of switched features. There is nothing to ask for.
public interface IFeatureFlagService;
