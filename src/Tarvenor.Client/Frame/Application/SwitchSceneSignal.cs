namespace Tarvenor.Frame.Application;

/// Asks for another game scene, by its name.
public sealed class SwitchSceneSignal : SignalWithHooks<string>;
