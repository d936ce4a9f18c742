namespace Tarvenor.Ui.Widgets.Tweens;

/// Something that a tween moves from 0 to 1.
public interface IUiTweenValue
{
    /// Seconds.
    float Duration { get; }

    void TweenValue(float time);
}
