namespace Tarvenor.Engine;

/// <summary>The attenuation of a sound with its distance.</summary>
public enum Rolloff
{
    /// <summary>Physically correct: half the volume at twice the distance.</summary>
    Natural,
    /// <summary>Linear, down to silence at the maximum distance.</summary>
    Linear,
}
