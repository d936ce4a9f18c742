namespace Tarvenor.Frame.FeatureFlags;

/// A feature flag has changed; its name.
public sealed class FeatureFlagsUpdatedSignal : Signal<string>;
