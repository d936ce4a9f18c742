namespace Tarvenor.Frame.FeatureFlags;

/// <summary>All feature flags are known.</summary>
public sealed class FeatureFlagsInitializedSignal : Signal;
