namespace Tarvenor.Ui.Widgets.Tweens;

/// A value that `UiTweenRunner` can drive from 0 to 1.
public interface IUiTweenValue
{
    /// Seconds.
    float Duration { get; }

    void TweenValue(float time);
}
