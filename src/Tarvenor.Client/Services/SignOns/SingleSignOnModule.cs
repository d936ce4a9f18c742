/*
 * Owns the sign-in service from `Install` until `Uninstall`. `SingleSignOnManager.Initialize`
 * takes the service from here, so installation must come first.
 */
using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Modules;

namespace Tarvenor.Services.SignOns;

/// <summary>Provides the sign-in service.</summary>
public sealed class SingleSignOnModule() : BaseModule("singleSignOnModuleVersion")
{
    /// <summary>Set when the module is installed.</summary>
    public ISingleSignOnService? SingleSignOnService { get; private set; }

    /// <summary>
    /// Installing again keeps the existing service, and with it the callbacks passed to its `Init`.
    /// </summary>
    public override void Install() => SingleSignOnService ??= new SingleSignOnService();

    public override void VerifyDependencies(IModuleGetter getter)
    {
        if (!getter.Contains<CoreLoggerModule>()) throw new ModularityException("No module of this ${0} type installed.", nameof(CoreLoggerModule));
    }

    public override void Uninstall() => SingleSignOnService = null;
}
