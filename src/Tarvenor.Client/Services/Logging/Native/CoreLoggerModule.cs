using Tarvenor.Services.Modules;

namespace Tarvenor.Services.Logging.Native;

/// The door through which code outside the runtime reaches the log. Modules with such code name it as their dependency.
public sealed class CoreLoggerModule() : BaseModule("loggerNativeModuleVersion")
{
    /// There once the module is installed.
    public CoreLoggerNativeBridge? Bridge { get; private set; }

    public override void Install() => Bridge ??= ModularityUtils.CreateModularityChild("LoggerNativeModule").Add<CoreLoggerNativeBridge>();

    public override void Uninstall()
    {
        Life.Destroy(Bridge?.SceneObject);
        Bridge = null;
    }
}
