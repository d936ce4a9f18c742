namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Hides a text when it does not fit completely.
/// Use it where a neighbouring element carries the same information, or can do so once the text is hidden.</summary>
public sealed class GiveWay : Component
{
    const float ROUNDING = 0.1f;

    public event Action? Changed;

    public bool IsHidden { get; private set; }

    protected override void OnEnabled()
    {
        if (Get<Text>() is not { } text) return;
        text.LayoutDirty += Look;
        Look();
    }

    protected override void OnDisabled()
    {
        if (Get<Text>() is { } text) text.LayoutDirty -= Look;
    }

    protected override void OnRectChanged() => Look();

    void Look()
    {
        if (Get<Text>() is not { } text) return;
        var settings = text.Settings(TextSettings.Unlimited) with { BestFit = false, FontSize = Math.Min(text.FontSize, Theme.SmallestText) };
        bool isHidden = Texts.Measure(text.Value, settings).PreferredWidth / settings.PixelsPerUnit > text.SceneObject.Rect!.Size.X + ROUNDING;
        text.Renderer.Alpha = isHidden ? 0 : 1;
        if (isHidden == IsHidden) return;
        IsHidden = isHidden;
        Changed?.Invoke();
    }
}
