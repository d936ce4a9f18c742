namespace Tarvenor.Engine;

/// How a sound gets quieter with its distance.
public enum Rolloff
{
    /// As in nature: half as loud at twice the distance.
    Natural,
    /// Evenly, down to silence at the largest distance.
    Linear,
}
