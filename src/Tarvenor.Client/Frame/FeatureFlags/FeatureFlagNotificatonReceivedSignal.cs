using Tarvenor.Net;

namespace Tarvenor.Frame.FeatureFlags;

/// <summary>The server has switched a feature.</summary>
public sealed class FeatureFlagNotificatonReceivedSignal : Signal<Resp.FeatureFlag, ServerActionType>;
