namespace Tarvenor.Ui.Widgets.Tweens;

/// <summary>A tween that passes a number between two values, along a curve, to a callback.</summary>
public sealed class UiFloatTween : Component, IUiTweenValue
{
    [Authored] public float m_durationSec = 1;
    [Authored] public Curve m_curve = Curve.EaseInOut(0, 0, 1, 1);
    [Authored] public float m_minValue;
    [Authored] public float m_maxValue = 1;

    public Action<float>? Callback { get; set; }
    public float Duration => m_durationSec;

    public void TweenValue(float time) => Callback?.Invoke(m_minValue + (m_maxValue - m_minValue) * m_curve.Evaluate(time));
}
