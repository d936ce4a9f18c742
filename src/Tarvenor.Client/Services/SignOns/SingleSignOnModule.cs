using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Modules;

namespace Tarvenor.Services.SignOns;

/// Installs the service for sign-ins with other providers.
public sealed class SingleSignOnModule() : BaseModule("singleSignOnModuleVersion")
{
    /// There once the module is installed.
    public ISingleSignOnService? SingleSignOnService { get; private set; }

    public override void Install() => SingleSignOnService ??= new SingleSignOnService();

    public override void VerifyDependencies(IModuleGetter getter)
    {
        if (!getter.Contains<CoreLoggerModule>()) throw new ModularityException("No module of this ${0} type installed.", nameof(CoreLoggerModule));
    }

    public override void Uninstall() => SingleSignOnService = null;
}
