using Tarvenor.Net;

namespace Tarvenor.Frame.FeatureFlags;

/// The server has switched a feature.
public sealed class FeatureFlagNotificatonReceivedSignal : Signal<Resp.FeatureFlag, ServerActionType>;
