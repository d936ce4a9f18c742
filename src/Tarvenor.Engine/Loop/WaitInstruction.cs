namespace Tarvenor.Engine;

/// <summary>Base class for the values that a coroutine yields to wait. They contain no state, so coroutines can share them.</summary>
public abstract class WaitInstruction;

/// <summary>Waits for seconds of game time, but at least one frame.</summary>
public sealed class WaitSeconds(float seconds) : WaitInstruction
{
    public float Seconds => seconds;
}

/// <summary>Waits until all cameras have rendered.</summary>
public sealed class WaitEndOfFrame : WaitInstruction;

/// <summary>Equivalent to waiting for the next frame.</summary>
public sealed class WaitFixedStep : WaitInstruction;

/// <summary>Base class for conditions that are checked once per frame.</summary>
public abstract class CustomWait
{
    public abstract bool KeepWaiting { get; }
}
