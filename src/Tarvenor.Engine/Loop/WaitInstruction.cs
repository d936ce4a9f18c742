namespace Tarvenor.Engine;

/// What a routine yields to wait. It only describes the wait, so several routines may share one.
public abstract class WaitInstruction;

/// Game seconds; at least one frame.
public sealed class WaitSeconds(float seconds) : WaitInstruction
{
    public float Seconds => seconds;
}

/// After all cameras have drawn.
public sealed class WaitEndOfFrame : WaitInstruction;

/// The same as waiting for the next frame.
public sealed class WaitFixedStep : WaitInstruction;

/// A condition that is asked once a frame.
public abstract class CustomWait
{
    public abstract bool KeepWaiting { get; }
}
