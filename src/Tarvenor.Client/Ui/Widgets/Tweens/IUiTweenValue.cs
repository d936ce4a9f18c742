namespace Tarvenor.Ui.Widgets.Tweens;

/// <summary>A value that `UiTweenRunner` can drive from 0 to 1.</summary>
public interface IUiTweenValue
{
    /// <summary>Seconds.</summary>
    float Duration { get; }

    void TweenValue(float time);
}
