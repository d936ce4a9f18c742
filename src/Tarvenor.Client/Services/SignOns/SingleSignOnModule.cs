using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Modules;

namespace Tarvenor.Services.SignOns;

/// Provides the sign-in service.
public sealed class SingleSignOnModule() : BaseModule("singleSignOnModuleVersion")
{
    /// Set when the module is installed.
    public ISingleSignOnService? SingleSignOnService { get; private set; }

    public override void Install() => SingleSignOnService ??= new SingleSignOnService();

    public override void VerifyDependencies(IModuleGetter getter)
    {
        if (!getter.Contains<CoreLoggerModule>()) throw new ModularityException("No module of this ${0} type installed.", nameof(CoreLoggerModule));
    }

    public override void Uninstall() => SingleSignOnService = null;
}
