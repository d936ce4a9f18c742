namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a clickable resource amount in the top bar.</summary>
public sealed class StockPart : Component, IControlLook
{
    [field: Authored] public Plate Pill { get; set; }
    [field: Authored] public Text Amount { get; set; }

    public void Show(ControlState state, bool instant) =>
        Pill.Look = state is ControlState.Highlighted or ControlState.Pressed ? Looks.StockHover : Looks.Stock;
}
