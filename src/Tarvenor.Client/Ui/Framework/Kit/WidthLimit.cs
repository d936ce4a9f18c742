namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Limits the preferred width of a text, so that it wraps beyond it.</summary>
public sealed class WidthLimit : Component, ILayoutElement
{
    [Authored] public float Most;

    public void CalculateHorizontal() { }
    public void CalculateVertical() { }
    public float MinWidth => 0;
    public float PreferredWidth => Math.Min(Get<Text>()?.PreferredWidth ?? 0, Most);
    public float FlexibleWidth => -1;
    public float MinHeight => -1;
    public float PreferredHeight => -1;
    public float FlexibleHeight => -1;
    public int Priority => 2;
}
