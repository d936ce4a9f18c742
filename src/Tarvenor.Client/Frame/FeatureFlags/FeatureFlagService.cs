/*
 * Receives pushed feature flags and passes each with its action to ReceivedSignal. It changes no
 * model itself; the command bound to that signal does.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.FeatureFlags;

/// <summary>Takes in the features that the server switches while the player plays.</summary>
public sealed class FeatureFlagService : TvService, IFeatureFlagService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.FeatureFlag)];

    [Inject] public FeatureFlagNotificatonReceivedSignal ReceivedSignal { get; set; }

    public override string ServiceName => "featureflags";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // Null and responses of other types are dropped without a word.
        if (response is Resp.FeatureFlag flag) ReceivedSignal.Dispatch(flag, action);
    }
}
