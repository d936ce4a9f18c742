namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Limits the preferred height of a wrapping text to a number of lines.</summary>
public sealed class LineLimit : Component, ILayoutElement
{
    [Authored] public float Most;

    public void CalculateHorizontal() { }
    public void CalculateVertical() { }
    public float MinWidth => 0;
    public float PreferredWidth => -1;
    public float FlexibleWidth => -1;
    public float MinHeight => -1;
    public float PreferredHeight => Math.Min(Get<Text>()?.PreferredHeight ?? 0, Most);
    public float FlexibleHeight => -1;
    public int Priority => 2;
}
