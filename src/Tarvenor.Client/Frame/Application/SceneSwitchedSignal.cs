namespace Tarvenor.Frame.Application;

/// <summary>The new game scene stands.</summary>
public sealed class SceneSwitchedSignal : SignalWithHooks;
