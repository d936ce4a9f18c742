namespace Tarvenor.Engine;

/// Base class for the values that a coroutine yields to wait. They contain no state, so coroutines can share them.
public abstract class WaitInstruction;

/// Waits for seconds of game time, but at least one frame.
public sealed class WaitSeconds(float seconds) : WaitInstruction
{
    public float Seconds => seconds;
}

/// Waits until all cameras have rendered.
public sealed class WaitEndOfFrame : WaitInstruction;

/// Equivalent to waiting for the next frame.
public sealed class WaitFixedStep : WaitInstruction;

/// Base class for conditions that are checked once per frame.
public abstract class CustomWait
{
    public abstract bool KeepWaiting { get; }
}
