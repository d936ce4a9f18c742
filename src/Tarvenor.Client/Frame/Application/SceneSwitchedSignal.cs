namespace Tarvenor.Frame.Application;

/// The new game scene stands.
public sealed class SceneSwitchedSignal : SignalWithHooks;
