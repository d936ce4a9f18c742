using Tarvenor.Services.Modules;

namespace Tarvenor.Services.Logging.Native;

/// <summary>Lets native code write to the log. Modules with native code name it as a dependency.</summary>
public sealed class CoreLoggerModule() : BaseModule("loggerNativeModuleVersion")
{
    /// <summary>Set when the module is installed.</summary>
    public CoreLoggerNativeBridge? Bridge { get; private set; }

    public override void Install() => Bridge ??= ModularityUtils.CreateModularityChild("LoggerNativeModule").Add<CoreLoggerNativeBridge>();

    public override void Uninstall()
    {
        Life.Destroy(Bridge?.SceneObject);
        Bridge = null;
    }
}
