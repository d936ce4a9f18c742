namespace Tarvenor.Engine;

/// The attenuation of a sound with its distance.
public enum Rolloff
{
    /// Physically correct: half the volume at twice the distance.
    Natural,
    /// Linear, down to silence at the maximum distance.
    Linear,
}
