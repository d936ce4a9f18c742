namespace Tarvenor.Frame.FeatureFlags;

/// Features that the server switches.
public sealed class FeatureFlagBindings : IComponentMapping;
