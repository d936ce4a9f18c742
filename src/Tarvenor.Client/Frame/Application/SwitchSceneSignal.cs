namespace Tarvenor.Frame.Application;

/// <summary>Asks for another game scene, by its name.</summary>
public sealed class SwitchSceneSignal : SignalWithHooks<string>;
