/*
 * Declares a signal without arguments, so a listener learns only that it was dispatched.
 */
namespace Tarvenor.Frame.Bootstrap;

public sealed class BootstrapFinishedSignal : Signal;
