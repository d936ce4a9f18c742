namespace Tarvenor.Frame.FeatureFlags;

/// All feature flags are known.
public sealed class FeatureFlagsInitializedSignal : Signal;
