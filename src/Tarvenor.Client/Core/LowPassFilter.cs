namespace Tarvenor.Core;

/// <summary>Follows a value softly, equally fast at every frame rate.</summary>
public sealed class LowPassFilter(float speed, float initialValue)
{
    const float STEP_SIZE = 1f / 60;

    float m_time;

    /// <summary>The part of the remaining way that each sixtieth of a second goes.</summary>
    public float Speed { get; set => field = Math.Clamp(value, 0, 1); } = speed;
    public float TargetValue { get; set; } = initialValue;
    public float CurrentValue { get; private set; } = initialValue;
    /// <summary>How far the last call went.</summary>
    public float RateOfChange { get; private set; }

    /// <summary>Jumps there.</summary>
    public void Set(float value) => TargetValue = CurrentValue = value;

    public float Process() => Process(Time.Delta);

    public float Process(float deltaTimeSeconds)
    {
        float old = CurrentValue;
        for (m_time += deltaTimeSeconds; m_time > STEP_SIZE; m_time -= STEP_SIZE) CurrentValue += Speed * (TargetValue - CurrentValue);
        RateOfChange = CurrentValue - old;
        return CurrentValue;
    }
}
