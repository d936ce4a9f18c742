using Tarvenor.Services.Modules;

namespace Tarvenor.Services.Logging.Native;

/// Lets native code write to the log. Modules with native code name it as a dependency.
public sealed class CoreLoggerModule() : BaseModule("loggerNativeModuleVersion")
{
    /// Set when the module is installed.
    public CoreLoggerNativeBridge? Bridge { get; private set; }

    public override void Install() => Bridge ??= ModularityUtils.CreateModularityChild("LoggerNativeModule").Add<CoreLoggerNativeBridge>();

    public override void Uninstall()
    {
        Life.Destroy(Bridge?.SceneObject);
        Bridge = null;
    }
}
