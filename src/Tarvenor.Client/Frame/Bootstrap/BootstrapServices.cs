using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;

namespace Tarvenor.Frame.Bootstrap;

/// Services that answer pushes have to exist before the first push, whether or not somebody has asked for them yet.
static class BootstrapServices
{
    /// In this order they register with the gateway.
    static readonly Action<Binder>[] s_services =
    [
        Get<ILoginService>,
        Get<IStartupDataService>,
    ];

    internal static void Make(Binder binder)
    {
        foreach (var make in s_services) make(binder);
    }

    static void Get<T>(Binder binder) where T : class => binder.Get<T>();
}
