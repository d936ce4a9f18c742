namespace Tarvenor.Frame.FeatureFlags;

/// <summary>A feature flag has changed; its name.</summary>
public sealed class FeatureFlagsUpdatedSignal : Signal<string>;
