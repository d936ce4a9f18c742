namespace Tarvenor.Frame.FeatureFlags;

/// <summary>Hears of switched features. There is nothing to ask for.</summary>
public interface IFeatureFlagService;
