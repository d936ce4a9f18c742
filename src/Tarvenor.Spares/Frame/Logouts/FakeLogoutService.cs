/*
 * Answers a logout at once: the response signal is dispatched first, then the caller gets a
 * promise that is already done and has nothing to wait for.
 */
using Tarvenor.Frame.Services;

namespace Tarvenor.Frame.Logouts;

/// <summary>Offline double of the logout service.</summary>
public sealed class FakeLogoutService : FakeService, ILogoutService
{
    [Inject] public LogoutServiceResponseSignal LogoutServiceResponseSignal { get; set; }

    public override string ServiceName => "logout";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise Logout()
    {
        LogoutServiceResponseSignal.Dispatch();
        return Promise.Done();
    }
}
