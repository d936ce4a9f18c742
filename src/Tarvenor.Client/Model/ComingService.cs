using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model;

/// The service of a feature to come. It owns its messages, so that none goes astray, but keeps nothing of them: whoever builds the feature takes `TvService`.
public abstract class ComingService(string serviceName, params Type[] associatedResponses) : TvService
{
    public override string ServiceName => serviceName;
    public override IReadOnlyList<Type> AssociatedResponses => associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => ResolvePromise();
}
